/*
 * Lays out the basic interface parts on one long scrolling page, grouped into titled sections.
 * Each section is a component without props, listed in the sections object; the page walks over
 * its entries and wraps each in a Section with the key as heading. No state is kept here, as the
 * samples get fixed props. A slider follows the scroll view as its sibling, so it does not scroll
 * with the page, and the 200 of bottom padding leaves room below the last section. Only safe area
 * and theme providers wrap the page, so a part that reads the Redux store from context would need
 * a Provider added.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import styled, { ThemeProvider } from 'styled-components/native';
import { OutlinedTextInput } from '../../src/components/inputs/OutlinedTextInput';
import { IconRegistry } from '../../src/constants/IconRegistry';
import { AttachAppBar } from '../../src/packages/shared/kit/AttachAppBar';
import { RootAppBar } from '../../src/uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../src/uikit/buttons/Button';
import { FooterButton } from '../../src/uikit/buttons/FooterButton';
import { Button as SubmitButton } from '../../src/uikit/buttons/FullWidthButton';
import { ButtonTypesEnum, FullWidthFooterButton } from '../../src/uikit/buttons/FullWidthFooterButton';
import { AvatarType, ImageAvatar } from '../../src/uikit/images/ImageAvatar';
import { SvgIcon } from '../../src/uikit/images/SvgIcon';
import { CSpace } from '../../src/uikit/layout/CSpace';
import { DisableView } from '../../src/uikit/layout/DisableView';
import { GridView } from '../../src/uikit/layout/GridView';
import { SliderWrapper } from '../../src/uikit/slider/Slider';
import { ErrorComponent } from '../../src/uikit/status/ErrorComponent';
import { Loader } from '../../src/uikit/status/Loader';
import { StepperStatus } from '../../src/uikit/stepper/StepIcon';
import { Stepper } from '../../src/uikit/stepper/Stepper';
import { NoteText } from '../../src/uikit/text/NoteText';
import { Body, Heading } from '../../src/uikit/text/textStyles';
import { AppTheme } from '../../src/uikit/theme/AppTheme';
import { KefPressable } from '../../src/uikit/touchables/KefPressable';
import { DebouncedTouchable } from '../../src/uikit/touchables/OpacityTouchable';

/**
 * Too wide for one line on a phone, so a button or bar title has to wrap, shrink or cut it.
 */
const LONG = 'A label that is far too long for the space that a button on a small phone has for it';
/**
 * A short label, for samples where the script matters more than the length. Headers joins it with
 * LONG to get both at once.
 */
const HINDI = 'दुकान का पता बदलें';

/**
 * styled() wraps the Bold component of the H5 set and adds margins. The slider's header reuses it
 * and replaces the 24px top margin with 12 through the style prop, which wins over the template.
 */
const SectionTitle = styled(Heading.H5().Bold)`
  margin: 24px 16px 8px;
`;

/**
 * The colour is read from AppTheme when the module loads, not from the ThemeProvider, so handing
 * the provider another theme would not change it. Stage and Card take their backgrounds the same
 * way.
 */
const Caption = styled(Body.S().Regular)`
  margin-bottom: 4px;
  color: ${AppTheme.color.text.medium};
`;

/**
 * The gap puts 12px between children, so the samples inside need no margins of their own.
 */
const Padded = styled.View`
  padding: 0 16px;
  gap: 12px;
`;

/** Holds a part that places itself over the bottom of its parent. */
const Stage = styled.View`
  height: 72px;
  margin-bottom: 12px;
  background-color: ${AppTheme.color.background.mediumLite};
`;

const Card = KefPressable`
  padding: 16px;
  border-radius: 8px;
  background-color: ${AppTheme.color.background.secondaryTint};
`;

/**
 * Returns a fragment, not a view, so the title and the parts become direct children of the scroll
 * content. Side padding is left to each section: Texts brings Padded, while Headers runs from edge
 * to edge.
 */
const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <>
    <SectionTitle>{title}</SectionTitle>
    {children}
  </>
);

/**
 * Each size function is called once, at load, and gives an object with Regular and Bold
 * components. "as const" keeps every row a fixed pair; without it TypeScript would see arrays of a
 * mixed type, and Texts could not destructure the second member. A new size appears on the page
 * once it has a row here.
 */
const texts = [
  ['H1', Heading.H1()],
  ['H2', Heading.H2()],
  ['H3', Heading.H3()],
  ['H4', Heading.H4()],
  ['H5', Heading.H5()],
  ['H6', Heading.H6()],
  ['XL', Body.XL()],
  ['L', Body.L()],
  ['M', Body.M()],
  ['S', Body.S()],
  ['XS', Body.XS()],
  ['XXS', Body.XXS()],
] as const;

/**
 * Bold is nested in Regular, so it flows on as inline text and the two weights can be compared on
 * one line. The blank before the closing backtick matters: JSX drops whitespace at a line break,
 * so outside the template the bold name would stick to the Hindi text.
 */
const Texts = () => (
  <Padded>
    {texts.map(([name, { Regular, Bold }]) => (
      <Regular key={name}>
        {`${name} Store ₹1,240 ${HINDI} `}
        <Bold>{name}</Bold>
      </Regular>
    ))}
  </Padded>
);

/**
 * The second bar joins both sample texts into one title that cannot fit on a line. AttachAppBar
 * gets a parent of its own, 72 high, which sets it apart from the bars stacked above.
 */
const Headers = () => (
  <View style={{ gap: 8 }}>
    <RootAppBar title="Store details" />
    <RootAppBar title={`${HINDI} ${LONG}`} hideClose showReminderWidget />
    <RootAppBar
      title="Light bar"
      backgroundColor="#ECEFF1"
      titleColor="#212121"
      backIconColor="#424242"
      closeIconColor="#424242"
    />
    <RootAppBar title="No way back" hideBackButton hideClose />
    <View style={{ height: 72 }}>
      <AttachAppBar title="Payment" titleSubHeading="Step 2 of 3" />
    </View>
  </View>
);

/**
 * Walks over the values of ButtonTypes, so a type added there shows up here without a change. A
 * value serves as key, caption and type prop in turn, which needs the values to be distinct. The
 * last sample passes no type and so shows whatever Button falls back to.
 */
const Buttons = () => (
  <Padded>
    {Object.values(ButtonTypes).map((type) => (
      <View key={type}>
        <Caption>{type}</Caption>
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <Button type={type} text="Continue" />
          <Button type={type} text="Disabled" disabled />
          <Button type={type} text="Saving" loading />
        </View>
      </View>
    ))}
    <Button type={ButtonTypes.primary} text={LONG} />
    <Button type={ButtonTypes.primary} text={HINDI} svgIcon={IconRegistry.Phone} />
    <Button
      text="Call the shop"
      svgIcon={IconRegistry.Phone}
      svgIconColor={AppTheme.color.main.secondary}
      iconPosition="right"
    />
  </Padded>
);

/**
 * testOnly_pressed is the React Native Pressable prop that forces the pressed state, so that look
 * can be seen without a touch. The button inside DisableView is not disabled itself; whatever it
 * shows of that state comes from the wrapper.
 */
const Pressables = () => (
  <Padded>
    <Card>
      <Caption>At rest</Caption>
    </Card>
    <Card testOnly_pressed>
      <Caption>Pressed</Caption>
    </Card>
    <DebouncedTouchable>
      <Caption>An opacity touchable</Caption>
    </DebouncedTouchable>
    <DisableView isDisabled>
      <Button type={ButtonTypes.primary} text="Inside a disabled view" />
    </DisableView>
  </Padded>
);

/**
 * Each overlaying button gets its own Stage. Without one, they would settle at the bottom of the
 * same ancestor and cover each other. The FullWidthFooterButton samples need no Stage and are
 * stacked in a plain view with a gap.
 */
const Footers = () => (
  <>
    <Stage>
      <FooterButton leftButtonTitle="Later" rightButtonTitle="Update now" />
    </Stage>
    <Stage>
      <FooterButton rightButtonTitle="Continue" />
    </Stage>
    <Stage>
      <FooterButton rightButtonTitle={HINDI} rightButtonDisabled />
    </Stage>
    <Stage>
      <FooterButton rightButtonTitle="Square" hasRoundedCorners={false} />
    </Stage>
    <Stage>
      <FooterButton leftButtonTitle="Cancel" rightButtonTitle="Remove" errorType />
    </Stage>
    <Stage>
      <FooterButton leftButtonTitle="Only a link" />
    </Stage>
    <Stage>
      <SubmitButton>Submit</SubmitButton>
    </Stage>
    <Stage>
      <SubmitButton buttonDisabled>Submit</SubmitButton>
    </Stage>
    <Stage>
      <SubmitButton loading>Submit</SubmitButton>
    </Stage>
    <Stage>
      <SubmitButton complete>Done</SubmitButton>
    </Stage>
    <View style={{ gap: 8 }}>
      <FullWidthFooterButton buttonTitle="Primary" />
      <FullWidthFooterButton buttonTitle="Primary" disabled />
      <FullWidthFooterButton buttonTitle="Secondary" type={ButtonTypesEnum.SECONDARY} />
      <FullWidthFooterButton buttonTitle="Secondary" type={ButtonTypesEnum.SECONDARY} disabled />
    </View>
  </>
);

/**
 * The fields get defaultValue instead of value, so typing works without state on this page. The
 * Phone sample's errorState is a constant, so its message stays whatever is typed, and its "+91"
 * is passed apart from the editable "98".
 */
const Inputs = () => (
  <Padded>
    <OutlinedTextInput label="Shop name" placeholder="As on the sign" optional />
    <OutlinedTextInput label={HINDI} defaultValue={HINDI} textBold extraInfo="Shown to customers" />
    <OutlinedTextInput
      label="Phone"
      fixedValue="+91"
      defaultValue="98"
      errorState={{ error: true, errorMsg: 'Please enter a valid mobile number of 10 digits' }}
    />
    <OutlinedTextInput label="Distance" defaultValue="12" rightFixedValue="km" />
    <OutlinedTextInput label="Agent" defaultValue="Asha" disabled />
    <OutlinedTextInput label="Remarks" placeholder="What did you see?" multiline />
  </Padded>
);

/**
 * One step per status, with the status itself as id and title, so the second Stepper labels each
 * state it draws. The ids stay distinct as long as no two statuses share a value.
 */
const steps = Object.values(StepperStatus).map((status) => ({ id: status, status, title: status }));

/**
 * The first Stepper shows a usual run of completed, focused and pending steps. The second avatar
 * is given neither icon nor tag, which shows its bare form. GridView gets five items, so with two,
 * three or four columns the last row is left partly empty.
 */
const Atoms = () => (
  <>
    <Stepper
      stepperInfo={[
        { id: '1', status: StepperStatus.COMPLETED, title: 'Choose Hotspot Type' },
        { id: '2', status: StepperStatus.FOCUSED, title: 'Choose Sector' },
        { id: '3', status: StepperStatus.PENDING, title: HINDI },
      ]}
    />
    <Stepper stepperInfo={steps} currentlySelectedStepIndex={3} />
    <CSpace V={16} />
    <View style={{ flexDirection: 'row', gap: 32, padding: 16 }}>
      <ImageAvatar size={48} svgIcon={IconRegistry.Account} tag="New" />
      <ImageAvatar size={48} type={AvatarType.CIRCULAR} />
      <ImageAvatar
        size={48}
        svgIcon={IconRegistry.Account}
        SupportiveAvatar={<SvgIcon svg={IconRegistry.CheckCircleFilled} width={14} height={14} />}
      />
    </View>
    <GridView
      items={['Sell', 'Visit', 'Collect', 'Train', 'Repair'].map((id) => ({ id }))}
      renderItem={({ id }) => (
        <View style={{ padding: 8, alignItems: 'center', borderWidth: 1, borderColor: '#d8d8d8' }}>
          <Caption>{id}</Caption>
        </View>
      )}
    />
    <CSpace V={16} />
    <NoteText
      title="Note:"
      text="Keep the speaker within reach of the phone while it rings, and wait for the second tone."
    />
    <NoteText title="Note:" text="Short" CTAText="Change" CTAOnPress={() => {}} bgColor="#FFF8E8" />
  </>
);

/**
 * Both parts sit in boxes of fixed height, because scroll content has no set height that a part
 * filling its parent could take up. The handlers are empty, so pressing Retry or the footer button
 * changes nothing on the page.
 */
const Waiting = () => (
  <>
    <View style={{ height: 120 }}>
      <Loader loaderText="Looking for shops near you" />
    </View>
    <View style={{ height: 320 }}>
      <ErrorComponent
        errorText="No shops found"
        extraMsg="Move closer to the market and try again."
        buttonText="Retry"
        onRetry={() => {}}
        buttonType={ButtonTypes.primary}
        onBackButton={() => {}}
        footerButtonText="Go to the dashboard"
        footerButtonCallback={() => {}}
      />
    </View>
  </>
);

/**
 * The shorthand keys are the headings and React keys of the page, and their order here is the
 * order on screen. Renaming a section component therefore renames its heading, and a new one is
 * shown only once it is listed.
 */
const sections = { Texts, Headers, Buttons, Pressables, Footers, Inputs, Atoms, Waiting };

/** Every part of the kit in its states, on one page. */
export const KitGallery = () => (
  <SafeAreaProvider>
    <ThemeProvider theme={AppTheme}>
      <View style={{ flex: 1, backgroundColor: '#fff' }}>
        <ScrollView contentContainerStyle={{ paddingBottom: 200 }}>
          {Object.entries(sections).map(([title, Parts]) => (
            <Section key={title} title={title}>
              <Parts />
            </Section>
          ))}
        </ScrollView>
        <SliderWrapper
          headerHeight={48}
          headerComponent={<SectionTitle style={{ marginTop: 12 }}>A sheet: drag me</SectionTitle>}
        >
          <Padded>
            <Caption>{LONG}</Caption>
          </Padded>
        </SliderWrapper>
      </View>
    </ThemeProvider>
  </SafeAreaProvider>
);
