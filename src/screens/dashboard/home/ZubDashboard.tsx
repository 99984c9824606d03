/*
 * Composes the home screen from a header, a scrolling column of cards and the layers above them,
 * and keeps their view state in hooks. The setters go to a ZubDashboardDataProvider, which decides
 * when they are called; the JSX reads the values and passes the provider's handlers on. Control
 * runs in a loop: a tap or a focus calls the provider, the provider calls a setter, and the new
 * state draws the screen again. The scanner stands outside this loop, opened and closed through
 * its own setter.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, RefreshControl, ScrollView } from 'react-native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Banner } from '../../../components/layout/Banner';
import { ProgressHud } from '../../../components/modals/ProgressHud';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { EmbeddedScanner } from '../../../features/sectors/shared/EmbeddedScanner';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import type { UnknownRecord } from '../../../utils/object';
import { RenderHeader } from '../header/RenderHeader';
import { UserKycInfoWidget } from '../kyc/UserKycInfoWidget';
import { DrawerMenu } from '../profile/DrawerMenu';
import { RenderProfile } from '../profile/RenderProfile';
import { RenderWidget } from '../widgets/RenderWidget';
import { SOSWidget } from '../widgets/SOSWidget';
import { useDashboardStyles } from '../widgets/useDashboardStyles';
import { ScorecardCard } from './ScorecardCard';
import { ZubDashboardDataProvider } from './ZubDashboardDataProvider';

interface ZubDashboardProps {
  showDrawer: boolean;
  drawerMenuItems: UnknownRecord[];
  showReferralCode: boolean;
  referralCodeShareText: string;
  showHelpInHeader: boolean;
  showPNWidget: boolean;
  /**
   * May be absent; pull-to-refresh then leaves this step out.
   */
  syncPNInbox?: () => void;
  scorecardBtnAction: () => void;
  /**
   * The setLoading passed in is the provider's wrapper, not the bare state setter: calling it with
   * false also renews the quick links, so that call belongs at the end of the work.
   */
  handleWidgetItemAction: (item: UnknownRecord, setLoading: (isLoading: boolean) => void) => void;
}

/** On its own: a request would else draw the whole home screen twice. */
const RequestSpinner = () => {
  const { theme } = useThemeInComp();
  // Both hooks run before the choice between spinner and null, so their order is the same on every
  // render.
  return useIsRequestRunning() ? (
    <ActivityIndicator
      color={theme.color.main.secondary}
      style={{ paddingTop: theme.n8 }}
      aria-label="Loading"
    />
  ) : null;
};

/** The agent's home screen. */
export const ZubDashboard = ({
  showDrawer,
  drawerMenuItems,
  showReferralCode,
  referralCodeShareText,
  showHelpInHeader,
  showPNWidget,
  syncPNInbox,
  scorecardBtnAction,
  handleWidgetItemAction,
}: ZubDashboardProps) => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  const dispatch = useAppDispatch();
  // Comes from the store, as nothing in this component sets it. Only its truthiness counts here:
  // the overlay shows a constant text instead of this value.
  const isLocating = useAppSelector(({ modal }) => modal.openFetchingLocationText);
  // Carries no data. The provider puts a new UUID here, and the difference from the last value is
  // the whole signal.
  const [refreshToken, setRefreshToken] = useState('');
  const [isRefreshing, setRefreshing] = useState(false);
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  // Kept apart from isRefreshing: this one shows the overlay during a widget action, the other
  // drives the pull-to-refresh indicator.
  const [isLoading, setLoading] = useState(false);
  const [isScannerOpen, setScannerOpen] = useState(false);
  const [successBanner, setSuccessBanner] = useState('');
  // React keeps the identity of state setters, so the provider can hold them across renders.
  const provider = useDataProvider(
    () =>
      new ZubDashboardDataProvider({
        dispatch,
        setRefreshToken,
        setRefreshing,
        setDrawerOpen,
        setLoading,
        setSuccessBanner,
        syncPNInbox,
        handleWidgetItemAction,
      }),
  );

  // Depends on the provider's identity, so the mount steps run for a new provider and not on every
  // render.
  useEffect(() => provider.onMount(), [provider]);
  // The handler calls closeApp, so going back from here ends the app instead of leading to another
  // screen.
  useOnTopBackHandler(provider.closeHandler);
  // Nothing is filtered here: the provider tells the first focus from a return by its own flag.
  useFocusedEffectWrapper(() => provider.willRouteFocus());

  // Place decides behaviour here. The KYC card stands above the ScrollView and so does not scroll
  // away, and the banner follows it as a sibling for the same reason. Of the two RenderWidget
  // lists only the quick links get the token, so a refresh leaves the first list's props as they
  // were.
  return (
    <>
      <RenderHeader
        showDrawer={showDrawer}
        showHelpSection={showHelpInHeader}
        openQRScanner={setScannerOpen}
        onOpenDrawer={provider.onOpenDrawer}
        showPNWidget={showPNWidget}
      />
      <Flex1>
        <UserKycInfoWidget userProfile={UserContext.getInstance().getUserInfo()} />
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: theme.n16 }}
          refreshControl={
            <RefreshControl
              refreshing={isRefreshing}
              onRefresh={() => void provider.getUserDetails()}
              colors={[theme.color.main.secondary]}
            />
          }
        >
          <RequestSpinner />
          <RenderProfile />
          <RenderWidget
            title={AppConstants.HOME_SCREEN_START_WITH_HEADER}
            handleWidgetItemAction={provider.onWidgetClick}
          />
          <RenderWidget
            title={AppConstants.HOME_SCREEN_QUICK_LINKS_HEADER}
            refreshToken={refreshToken}
            handleWidgetItemAction={provider.onWidgetClick}
          />
          {checkUserPermission(AppConstants.USER_PERMISSIONS.SOS) ? <SOSWidget /> : null}
          <ScorecardCard onView={scorecardBtnAction} />
        </ScrollView>
        {successBanner ? (
          <Banner
            heading={successBanner}
            containerStyle={styles.successBanner}
            headingStyle={styles.successBannerText}
          />
        ) : null}
      </Flex1>
      <EmbeddedScanner isOpen={isScannerOpen} setOpen={setScannerOpen} />
      {isLocating ? <ProgressHud loaderText={AppConstants.UPDATING_LOCATION} /> : null}
      <DrawerMenu
        isVisible={isDrawerOpen}
        menuItems={drawerMenuItems}
        showReferralCode={showReferralCode}
        referralCodeShareText={referralCodeShareText}
        onClose={provider.onCloseDrawer}
      />
      {isLoading ? <ProgressHud loaderText="" /> : null}
    </>
  );
};
