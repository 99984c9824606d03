/*
 * Renders either a scrolling list of buttons, one per key of the exhibits table, or the single
 * exhibit whose key is held in state. Pressing a button stores its key, the matching function is
 * looked up and called with a close callback, and close empties the key so that the list returns.
 * The first key comes from the URL hash, so a page can open straight on one exhibit. Store, safe
 * area and theme providers wrap both views, so the parts beneath can read them. Exhibits that need
 * state or a timed exit are small components of their own above the table.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { ImageCarousel } from '../../src/components/images/ImageCarousel';
import { RemoteSvg } from '../../src/components/images/RemoteSvg';
import { LabelledSwitch } from '../../src/components/inputs/LabelledSwitch';
import { Banner } from '../../src/components/layout/Banner';
import { CardTitle } from '../../src/components/layout/CardTitle';
import { CopyToClipboard } from '../../src/components/layout/CopyToClipboard';
import { EdgeComponent } from '../../src/components/layout/EdgeComponent';
import { MerchantIDCell } from '../../src/components/layout/MerchantIDCell';
import { StringFormatter } from '../../src/components/layout/StringFormatter';
import { EmptyContainer } from '../../src/components/lists/EmptyContainer';
import { GenericList } from '../../src/components/lists/GenericList';
import { HorizontalScrollWrapper } from '../../src/components/lists/HorizontalScrollWrapper';
import { KefScrollView } from '../../src/components/lists/KefScrollView';
import { BasicDialog } from '../../src/components/modals/BasicDialog';
import { DialogButton } from '../../src/components/modals/DialogButton';
import { GPSError } from '../../src/components/modals/GPSError';
import { ModalButton } from '../../src/components/modals/ModalButton';
import { ModalWrapper } from '../../src/components/modals/ModalWrapper';
import { ProgressHud } from '../../src/components/modals/ProgressHud';
import { SlidingModal } from '../../src/components/modals/SlidingModal';
import { WaitingModal } from '../../src/components/modals/WaitingModal';
import { CountdownEnabledComponent } from '../../src/components/otp/CountdownEnabledComponent';
import { VerifyOtpTextInput } from '../../src/components/otp/VerifyOtpTextInput';
import { BottomSheet } from '../../src/components/sheets/BottomSheet';
import { BottomSheetWithImage } from '../../src/components/sheets/BottomSheetWithImage';
import { SheetPanel } from '../../src/components/sheets/SheetPanel';
import { StepLayoutWrapper } from '../../src/components/steps/StepLayoutWrapper';
import { SuccessScreen } from '../../src/components/steps/SuccessScreen';
import { TimerScreen } from '../../src/components/steps/TimerScreen';
import { deploymentSettings, imageUrl } from '../../src/constants/deploymentSettings';
import { IconRegistry } from '../../src/constants/IconRegistry';
import { AppStore } from '../../src/store/AppStore';
import { openGPSModal } from '../../src/store/ModalActions';
import { Button, ButtonTypes } from '../../src/uikit/buttons/Button';
import { KefImage } from '../../src/uikit/images/KefImage';
import { Body } from '../../src/uikit/text/textStyles';
import { AppTheme } from '../../src/uikit/theme/AppTheme';
import { SampleForm } from './SampleForm';
import { SampleMap } from './SampleMap';

/**
 * Long enough to wrap over several lines on a phone, so it shows how a part copes when its text
 * outgrows the usual label.
 */
const LONG =
  'The device could not be reached. Check that its light is green, that the SIM card sits firmly in its slot and that the shop has a mobile signal, then try once more.';
/**
 * Devanagari puts marks above and below its letters, so this text can bring out clipped lines that
 * Latin text would not.
 */
const HINDI = 'डिवाइस से संपर्क नहीं हो सका। कृपया सिम कार्ड जाँचें और दोबारा कोशिश करें।';
/**
 * Both MerchantIDCell samples get this one object; the second also passes a phoneNumber of its
 * own, "76", beside the one held here.
 */
const merchant = { merchantId: 'M22071900012345', phoneNumber: '9876543210' };

/**
 * Body.M() runs once at module load, so renders share one component type. Called inside a
 * component it could hand React a new type each time, and React remounts a subtree whose type
 * changes.
 */
const Text = Body.M().Regular;

/**
 * What an exhibit is given. Calling close clears the chosen name in ComponentGallery, which
 * unmounts the exhibit.
 */
interface Shown {
  close: () => void;
}

/**
 * Array.from counts from 0, so the ids run from "Row 1" to "Row 40". They are unique, which lets
 * them serve as list keys as well.
 */
const rows = Array.from({ length: 40 }, (_, row) => ({ id: `Row ${row + 1}` }));

/**
 * The data is fixed at 40 rows, so a pull fetches nothing and only turns the refresh loader on and
 * off again.
 */
const Rows = () => {
  const [isRefreshing, setRefreshing] = useState(false);
  return (
    <GenericList
      data={rows}
      renderItem={({ item }) => <Text style={{ padding: 12 }}>{item.id}</Text>}
      keyExtractor={({ id }) => id}
      enablePagination
      showPaginationLoader
      showRefreshLoader={isRefreshing}
      onPullToRefresh={() => {
        setRefreshing(true);
        // setTimeout hands its third argument to the callback, so after 1.5 seconds this calls
        // setRefreshing(false) with no wrapping function. Without it the flag would stay true, and
        // the loader prop with it.
        setTimeout(setRefreshing, 1500, false);
      }}
    />
  );
};

/** Leaves time to see how a modal goes. */
const useWayOut = (close: () => void) => {
  // Starts as true because mounting the exhibit is what opens the modal.
  const [isVisible, setVisible] = useState(true);
  const leave = () => {
    // Hiding comes first and close follows 700 ms later. Since close unmounts the whole exhibit,
    // calling it at once would take the modal away before a closing animation could play; an
    // animation longer than 700 ms would be cut short.
    setVisible(false);
    setTimeout(close, 700);
  };
  return { isVisible, leave };
};

/**
 * The wrapper's onClose and the APPLY button both go through leave. Passing close to either would
 * skip the hiding step.
 */
const ListFrame = ({ close }: Shown) => {
  const { isVisible, leave } = useWayOut(close);
  return (
    <ModalWrapper isVisible={isVisible} onClose={leave}>
      <SheetPanel style={{ padding: 16 }}>
        <Rows />
        <Button type={ButtonTypes.primary} text="APPLY" onPress={leave} />
      </SheetPanel>
    </ModalWrapper>
  );
};

/**
 * Back key, backdrop press and swipe lead to the same leave, so they hide the drawer first and
 * return to the list afterwards. The panel is 85 percent wide, which leaves 15 percent of its
 * parent's width uncovered.
 */
const Drawer = ({ close }: Shown) => {
  const { isVisible, leave } = useWayOut(close);
  return (
    <SlidingModal
      isVisible={isVisible}
      from="left"
      onBackKey={leave}
      onBackdropPress={leave}
      onSwipeOut={leave}
    >
      <View style={{ width: '85%', height: '100%', backgroundColor: '#fff', padding: 16 }}>
        <Text>{LONG}</Text>
      </View>
    </SlidingModal>
  );
};

/**
 * The code starts with two digits, so the field is seen partly filled, and typing shows up only
 * because setOtp feeds the new text back in. Of the two countdowns, one has 5 seconds and no
 * request to start at once, while the other has 90, more than a minute, and asks to start on
 * mounting.
 */
const Passcode = () => {
  const [otp, setOtp] = useState('12');
  return (
    <View style={{ padding: 16, gap: 24 }}>
      <VerifyOtpTextInput otp={otp} onChange={setOtp} invalidOtpErrorMsg="Please enter all 5 digits" />
      <CountdownEnabledComponent countdownSeconds={5} onPress={() => {}} buttonText="Resend OTP" />
      <CountdownEnabledComponent countdownSeconds={90} initiallyStartCountdown onPress={() => {}} />
    </View>
  );
};

/**
 * Samples with fixed props, so nothing here keeps state. The horizontal wrapper gets slice(0, 9),
 * that is "Row 1" to "Row 9", keyed by id. Banner stands outside the padded view and so is not
 * held in by its 16 of padding.
 */
const Blocks = () => (
  <KefScrollView>
    <View style={{ padding: 16, gap: 16 }}>
      <CardTitle title="Only a title" />
      <CardTitle
        title={LONG}
        subTitle={HINDI}
        leftIcon={IconRegistry.Account}
        actionText="EDIT"
        onClickAction={() => {}}
      />
      <CardTitle
        title="With an arrow"
        actionIcon={IconRegistry.ArrowRight}
        rightIconSize={14}
        subTitle={LONG}
      />
      <MerchantIDCell item={merchant} />
      <MerchantIDCell item={merchant} phoneNumber="76" />
      <CopyToClipboard value="S2207190001" property="storeId" showCopy />
      <StringFormatter text="Shown as <b>Asha Stores<b> on the receipt" style={{ fontSize: 14 }} />
      <View style={{ height: 64, borderRadius: 14, backgroundColor: '#E5F1FB' }}>
        <EdgeComponent edgeTitle="OFFER" />
      </View>
      <DialogButton button1Text="CANCEL" button2Text="VERIFY" button2Disabled />
      <ModalButton>REGENERATE</ModalButton>
      <ModalButton buttonDisabled>REGENERATE</ModalButton>
      <ModalButton loading>REGENERATE</ModalButton>
      <HorizontalScrollWrapper
        contentContainerStyle={{ gap: 8 }}
        body={rows.slice(0, 9).map(({ id }) => (
          <Text key={id} style={{ padding: 12, backgroundColor: '#ECEFF1' }}>
            {id}
          </Text>
        ))}
      />
    </View>
    <Banner heading={HINDI} subHeading={LONG} svg={IconRegistry.CheckCircle} />
  </KefScrollView>
);

/**
 * KefImage is used as a template tag, which yields a new styled component; like Text it is made
 * once, at module level. At 250px it leaves 10 of the carousel's height of 260 free.
 */
const Photo = KefImage`
  width: 100%;
  height: 250px;
  border-radius: 8px;
`;

const PicturesAndSwitches = () => {
  // One flag drives all three switches. The middle one is wired the other way round: while isOn is
  // true it shows off, and turning it on reports true, which setOn(!value) stores as false, so the
  // other two go off. The disabled one still follows the flag.
  const [isOn, setOn] = useState(true);
  // The host is the first value that Object.values yields for DOCSTORE_HOST, so reordering that
  // object's keys can change where the pictures come from.
  const photos = ['shop-1', 'photo-2', 'shop-3'].map(
    (id) => `${Object.values(deploymentSettings.DOCSTORE_HOST)[0]}/${id}`,
  );
  // Each name becomes the file part of the path, so "kyc" asks imageUrl for
  // /images/zub/store/96/96/kyc.svg. The results double as React keys and therefore have to
  // differ.
  const icons = ['health', 'kyc', 'loan'].map((name) => imageUrl(`/images/zub/store/96/96/${name}.svg`));
  return (
    <View style={{ padding: 16, gap: 8 }}>
      <ImageCarousel
        images={photos}
        height={260}
        renderImage={(uri) => <Photo source={{ uri }} resizeMode="cover" />}
      />
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        {icons.map((uri) => (
          <RemoteSvg key={uri} uri={uri} />
        ))}
        <RemoteSvg uri="data:text/html,<p>Sign in</p>" style={{ backgroundColor: '#ECEFF1' }} />
        <Text>The last address holds no icon</Text>
      </View>
      <LabelledSwitch label="Hide pending merchants" value={isOn} onValueChange={setOn} />
      <LabelledSwitch label={HINDI} value={!isOn} onValueChange={(value) => setOn(!value)} />
      <LabelledSwitch label="Locked" value={isOn} onValueChange={setOn} disabled />
    </View>
  );
};

/**
 * Common props of the step exhibits. They are spread first, so a prop written after the spread
 * wins: "Step with progress" replaces stepTitle and buttonText but keeps stepNumber 3 and the
 * header title.
 */
const step = {
  headerTitle: 'Replace device',
  stepNumber: 3,
  stepTitle: 'Scan the new device',
  buttonText: 'Next',
};

/** Each is shown alone, over the list of names. */
const exhibits: Record<string, (shown: Shown) => ReactNode> = {
  // Entries are plain functions that ComponentGallery calls instead of mounting. A hook used
  // directly in one would join the gallery's own hook order and break it when the name changes, so
  // anything with state is returned as an element, as with Passcode or Rows.
  Dialog: ({ close }) => (
    <BasicDialog heading="Are you sure?" primaryMsg={LONG} primaryBtnTxt="OK" onPimaryBtnClick={close} />
  ),
  'Dialog, two buttons': ({ close }) => (
    <BasicDialog
      heading="क्या आप बाहर जाना चाहते हैं?"
      primaryMsg={HINDI}
      contentAlignment="center"
      primaryBtnTxt="CANCEL"
      onPimaryBtnClick={close}
      secondaryBtnTxt="TRY ONCE MORE"
      onSecondaryBtnClick={close}
    />
  ),
  'Dialog, endless text': ({ close }) => (
    <BasicDialog heading="Terms" primaryMsg={LONG.repeat(12)} primaryBtnTxt="OK" onPimaryBtnClick={close} />
  ),
  'Dialog, busy': () => <BasicDialog heading="Saving" primaryMsg={HINDI} showLoader />,
  'Frame with a list': ({ close }) => <ListFrame close={close} />,
  Drawer: ({ close }) => <Drawer close={close} />,
  // No close is taken here, so nothing passed to the part leads back to the list; loading the page
  // again starts over from the hash.
  Progress: () => <ProgressHud loaderText="Fetching your location" />,
  'Progress, no box': () => <ProgressHud showHud={false} loaderText={HINDI} />,
  Waiting: () => <WaitingModal header="Checking the QR code" text={LONG} />,
  'GPS off': () => {
    // GPSError gets no props, so the action is dispatched first, to the same AppStore that the
    // Provider below hands down.
    AppStore.dispatch(openGPSModal());
    return <GPSError />;
  },
  // Here close is passed directly, without useWayOut, so the sheet is unmounted as soon as it
  // calls back.
  Sheet: ({ close }) => (
    <BottomSheet onBackDropPress={close}>
      <Text>{LONG}</Text>
    </BottomSheet>
  ),
  'Sheet with image': ({ close }) => (
    <BottomSheetWithImage
      onCloseClick={close}
      imgUrl="/images/zub/1120/480/no-gps.png"
      heading="Stick the QR code at the counter"
      description={LONG}
      descriptionTextAlignment="center"
      btnTxt="DONE"
      onButtonClick={close}
      secondaryBtnTxt="LATER"
      onSecondaryButtonClick={close}
    />
  ),
  'Sheet, stacked': ({ close }) => (
    <BottomSheetWithImage
      svgIcon={IconRegistry.CheckCircle}
      imageWidth={96}
      imageHeight={96}
      heading={HINDI}
      isFooterButtonLayoutVertical
      btnTxt="SEND THE MAIL AGAIN"
      buttonSvgIcon={IconRegistry.Phone}
      onButtonClick={close}
      secondaryBtnTxt="CLOSE"
      onSecondaryButtonClick={close}
    />
  ),
  Form: ({ close }) => <SampleForm close={close} />,
  'Pictures and switches': () => <PicturesAndSwitches />,
  Map: () => <SampleMap />,
  Passcode: () => <Passcode />,
  Step: () => (
    <StepLayoutWrapper {...step}>
      <Text style={{ padding: 16 }}>{LONG}</Text>
    </StepLayoutWrapper>
  ),
  'Step with progress': () => (
    <StepLayoutWrapper
      {...step}
      stepTitle={HINDI}
      stepperText="Device replacement 3 of 10"
      stepperProgress={30}
      buttonText="Confirm and proceed"
    />
  ),
  'Step, disabled': () => <StepLayoutWrapper {...step} buttonDisabled />,
  'Step, busy': () => (
    <StepLayoutWrapper {...step} showButtonLoader stepperText="3 of 10" stepperProgress={30} />
  ),
  'Waiting screen': () => <TimerScreen title="Activating the device" message={LONG} />,
  'Waiting is over': () => <TimerScreen isTimeout />,
  Success: () => (
    <SuccessScreen successText="The device works" redirectMessage="Back to the shop" note={LONG} />
  ),
  'Success, button': () => (
    <SuccessScreen successText={HINDI} successSubText={LONG} autoRedirect={false} redirectButtonText="DONE" />
  ),
  // The same rows as in the frame, without a modal around them. The empty list that follows can
  // pass null as renderItem, since with no data there is no item to render.
  List: () => <Rows />,
  'List, empty': () => (
    <GenericList
      data={[]}
      renderItem={null}
      ListEmptyComponent={<EmptyContainer message="No shops here" />}
    />
  ),
  Blocks: () => <Blocks />,
};

/** The shared components in their states; the page's address may name one: `#Dialog`. */
export const ComponentGallery = () => {
  // The initialiser function runs on the first render only, so later changes of the hash are not
  // picked up. slice(1) drops the "#" and decoding restores blanks: "#Sheet%20with%20image" gives
  // "Sheet with image". Without a hash the name is empty.
  const [name, setName] = useState(() => decodeURIComponent(window.location.hash.slice(1)));
  // An empty name finds no entry, and the undefined result is what selects the list of buttons.
  const Exhibit = exhibits[name];
  // Only the state is emptied. The address keeps its hash, so a reload opens the exhibit named
  // there again.
  const close = () => setName('');
  // The exhibit function runs in this component's render, above the providers, while the elements
  // it returns mount beneath them. Context is therefore available to those elements but not to the
  // function itself.
  return (
    <Provider store={AppStore}>
      <SafeAreaProvider>
        <ThemeProvider theme={AppTheme}>
          <View style={{ flex: 1, backgroundColor: '#fff' }}>
            {Exhibit ? (
              Exhibit({ close })
            ) : (
              <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
                {Object.keys(exhibits).map((exhibit) => (
                  <Button key={exhibit} text={exhibit} onPress={() => setName(exhibit)} />
                ))}
              </ScrollView>
            )}
          </View>
        </ThemeProvider>
      </SafeAreaProvider>
    </Provider>
  );
};
