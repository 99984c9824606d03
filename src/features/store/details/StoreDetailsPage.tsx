/*
 * Draws the frame around one store: app bar, scrollable sections, the proceed button and the
 * overlays for scanning, check-in, passcode and category forms. The page builds the `Provider` it
 * is given, observes that object's `state` and turns taps into calls on it or on storePageLinks.
 * Effects drive the provider: focus handling is registered first, then `start` for the settings,
 * then `fetchData`, and a quiet `reload` follows changes made elsewhere.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { BottomSheet } from '../../../components/sheets/BottomSheet';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { UserContext } from '../../../context/UserContext';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import type { AppDispatch } from '../../../store/AppStore';
import { useAppDispatch } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/Button';
import { Loader } from '../../../uikit/status/Loader';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { useObservable } from '../../../utils/useObservable';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { BorderLessButton } from '../shared/StoreDetailsStyledViews';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { addStoreCTACheck } from './addStoreCTACheck';
import { CategoryFormsBottomSheet } from './parts/CategoryFormsBottomSheet';
import { StoreDetailsSections } from './StoreDetailsSections';
import type { StorePageProvider } from './StorePageProvider';
import { storePageLinks } from './storePageLinks';

const Container = styled(Page)`
  background-color: ${Color.Background.mediumLite};
`;

/**
 * Shows its busy state while the passcode request runs, since `loading` comes from
 * `isSendingPasscode`; when the passcode is bypassed that flag is not raised.
 */
const AddStoreButton = ({ onPress, loading }: { onPress: () => void; loading: boolean }) => {
  const { text, background } = useThemeInComp().theme.color;
  return (
    <Button
      text={StoreDetailTexts.ADD_STORE}
      svgIcon={IconRegistry.Add}
      svgIconColor={text.lite}
      svgIconSize={ScaledSizes.n16}
      textStyle={{ color: text.lite }}
      buttonColor={background.whiteTransparent}
      buttonBorderColor={background.transparent}
      loading={loading}
      onPress={onPress}
    />
  );
};

/**
 * The constructor signature is what lets either version be passed in; a subclass that required
 * further constructor arguments would no longer fit.
 */
interface StoreDetailsPageProps {
  /** The logic of the page's version. */
  Provider: new (
    life: ScreenLife,
    dispatch: AppDispatch,
    ids: StoreIds,
  ) => StorePageProvider;
  /**
   * Fixed for the life of a provider, which receives them once in its constructor; the container
   * puts them in the page's key, so other ids mount a new page.
   */
  ids: StoreIds;
  parentScreen: unknown;
  selectedStoreIndex: unknown;
  /**
   * Never read, only compared as an effect dependency. Going from 1 to 2 loads again, passing 2
   * twice does not, and an object built anew on every render would load each time.
   */
  isRefresh: unknown;
}

/** One store, in either version of the page. */
export const StoreDetailsPage = ({
  Provider,
  ids,
  parentScreen,
  selectedStoreIndex,
  isRefresh,
}: StoreDetailsPageProps) => {
  const dispatch = useAppDispatch();
  const life = useScreenLife();
  const provider = useDataProvider(() => new Provider(life, dispatch, ids));
  const state = useObservable(provider.state);
  // Stays set while a later load runs, so a store and `isLoading` can both be there: the sections
  // then give way to the loader, but the proceed and add-store buttons keep working on the record
  // from before.
  const { store } = state;

  // Before the first load, which would carry the last merchant's session.
  useFocusedEffectWrapper(() => provider.onFocus());
  // Kept apart from `fetchData`, so pulling to refresh loads the store again but does not read the
  // settings again.
  useEffect(() => provider.start(), [provider]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `isRefresh` asks for another load
  useEffect(() => provider.fetchData(), [provider, isRefresh]);
  // Passes the method itself, without a call; it is an arrow property and so keeps its `this`.
  useReloadAfterChange(provider.reload);
  useScreenTransition({ workFlow: AppConstants.WORKFLOW_TYPE.STORE_DETAILS });
  // Serves both the app bar and the back handler, so the two lead to the same place.
  const goBack = () => void wayOut(life, parentScreen);
  useOnTopBackHandler(goBack);

  const { businessUnit } = UserContext.getInstance().getUserInfo();
  // Passes false rather than the opposite of the current state, so closing twice cannot open the
  // sheet again.
  const closeSheet = () => provider.toggleCategoryFormsBottomSheetState(false);
  return (
    <Container>
      <RootAppBar
        title={StoreDetailTexts.STORE_DETAIL_HEADER}
        hideClose
        onBackPress={goBack}
        rightComponent={
          store && addStoreCTACheck({ merchantType: store.merchantType, businessUnit }) ? (
            <AddStoreButton
              loading={state.isSendingPasscode}
              onPress={() => void provider.handleAddNewStoreClick(store)}
            />
          ) : null
        }
      />
      <KefScrollView onRefresh={() => provider.fetchData()}>
        {state.isLoading ? <Loader /> : null}
        {store && !state.isLoading ? (
          <StoreDetailsSections
            provider={provider}
            state={state}
            store={store}
            selectedStoreIndex={selectedStoreIndex}
          />
        ) : null}
      </KefScrollView>
      <BorderLessButton
        text={AppConstants.BUTTON_PROCEED}
        // Until the record is there, the menu would work on the store visited before.
        disabled={!store}
        onPress={() => store && storePageLinks.navigateToServiceFlow(store)}
      />
      {state.showQRScanner ? (
        <Scan onResult={(scan) => provider.onScanResults(scan)} onClose={() => provider.closeScanner()} />
      ) : null}
      {state.isCheckingIn ? <WaitingModal header={AppConstants.CHECKING_IN} /> : null}
      {store ? (
        <OTPVerification
          life={life}
          profileType={AppConstants.SERVICER}
          onSuccess={() => provider.onOTPVerificationSuccess(store.merchantId)}
        />
      ) : null}
      {store && state.showCategoryFormsBottomsheet ? (
        <BottomSheet contentPadding={0} onBackDropPress={closeSheet}>
          <CategoryFormsBottomSheet
            itemsList={state.settings.categoryForms}
            onClose={closeSheet}
            onItemPress={(form) => storePageLinks.onPressCategoryFormItem(store, form)}
          />
        </BottomSheet>
      ) : null}
    </Container>
  );
};
