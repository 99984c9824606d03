import { useEffect, useState } from 'react';
import { useAppStateListener } from '../../../components/hooks/useAppStateListener';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { UserContext } from '../../../context/UserContext';
import { uuidV4 } from '../../../host/uuid';
import { NotificationConsumer } from '../../../routing/NotificationContext';
import { useAppDispatch } from '../../../store/storeHooks';
import type { UnknownRecord } from '../../../utils/object';
import { ZubDashboard } from '../home/ZubDashboard';
import { UserKycContainer } from '../kyc/UserKycContainer';
import { AgentTrackingConsent } from './AgentTrackingConsent';
import { DashboardContainerProviderImpl } from './DashboardContainerProviderImpl';

/** On its own: each photo and each call takes the app to the background and would draw the home screen twice. */
const ForegroundSync = ({ onForeground }: { onForeground: () => void }) => {
  useAppStateListener({ onForeground });
  return null;
};

/** The home screen, or the agent's own verification where that has to come first. */
export const DashboardContainer = () => {
  const dispatch = useAppDispatch();
  const [refreshToken] = useState(uuidV4);
  const [isConsentVisible, setShowLocationTrackingConsent] = useState(false);
  const [showDrawer, setShowDrawer] = useState(false);
  const [drawerMenuItems, setDrawerMenuItems] = useState<UnknownRecord[]>([]);
  const [showReferralCode, setShowReferralCode] = useState(false);
  const [referralCodeShareText, setReferralCodeShareText] = useState('');
  const [showPNWidget, setShowPNWidget] = useState(true);
  const provider = useDataProvider(
    (life) =>
      new DashboardContainerProviderImpl(
        {
          dispatch,
          setShowLocationTrackingConsent,
          setShowDrawer,
          setDrawerMenuItems,
          setShowReferralCode,
          setReferralCodeShareText,
          setShowPNWidget,
        },
        life,
      ),
  );

  useEffect(() => {
    provider.doStateSync();
    void provider.fetchRnAppPrefs();
    return () => provider.finish();
  }, [provider]);

  const { isKycViewCancellable, showKycView } = provider.getKycViewStatus();
  return (
    <>
      <NotificationConsumer />
      <ForegroundSync onForeground={provider.doStateSync} />
      {showKycView || !isKycViewCancellable ? (
        // Where the home screen is withheld, the prompt is the only way on.
        <UserKycContainer
          userProfile={UserContext.getInstance().getUserInfo()}
          refreshToken={refreshToken}
          isCancellableView={isKycViewCancellable}
        />
      ) : null}
      {isKycViewCancellable ? (
        <ZubDashboard
          showDrawer={showDrawer}
          drawerMenuItems={drawerMenuItems}
          showReferralCode={showReferralCode}
          referralCodeShareText={referralCodeShareText}
          showPNWidget={showPNWidget}
          showHelpInHeader={provider.shouldShowHelpInHeader({ showDrawer, drawerMenuItems })}
          syncPNInbox={provider.syncPNInbox}
          scorecardBtnAction={provider.scorecardBtnAction}
          handleWidgetItemAction={provider.handleWidgetItemAction}
        />
      ) : null}
      <AgentTrackingConsent isVisible={isConsentVisible} onAcceptAndProceed={provider.onAcceptAndProceed} />
    </>
  );
};
