import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppStateListener } from '../../../components/hooks/useAppStateListener';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { ModalWrapper } from '../../../components/modals/ModalWrapper';
import { UserContext, type UserInfo } from '../../../context/UserContext';
import { KycTimer } from '../../../host/KycTimer';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { UserKycContent } from './UserKycContent';
import { UserKycDataProvider } from './UserKycDataProvider';
import { UserKycTexts } from './UserKycTexts';
import { Sheet } from './userKycStyles';

interface UserKycContainerProps {
  userProfile?: UserInfo;
  /** Each new value ends the waiting for a verification. */
  refreshToken?: unknown;
  /** A sheet that the agent may close, instead of a whole screen. */
  isCancellableView?: boolean;
  /** A page of its own, with an app bar. */
  navHeader?: boolean;
}

const goBack = (): void => NavigationHelper.goBack();

/** Asks the agent to prove their identity, and starts the host's verification. */
export const UserKycContainer = ({
  userProfile = UserContext.getInstance().getUserInfo(),
  refreshToken,
  isCancellableView = false,
  navHeader = false,
}: UserKycContainerProps) => {
  const [isLoading, setLoading] = useState(false);
  const [isVisible, setVisible] = useState(true);
  const provider = useDataProvider(() => new UserKycDataProvider());
  useScreenTransition({ workFlowType: UserKycTexts.WORK_FLOW_TYPE, userId: userProfile.userId });
  useBackHandler();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the token's change is the signal
  useEffect(() => setLoading(false), [refreshToken]);

  // An agent who breaks the verification off comes back without a new token, and must be able to begin again.
  const hasStarted = useRef(false);
  const endWaiting = useCallback(() => {
    if (hasStarted.current) setLoading(false);
  }, []);
  useAppStateListener({ onForeground: endWaiting });

  const start = () => {
    hasStarted.current = false;
    setLoading(true);
    KycTimer.stopKycTimer();
    void provider.initUserKyc(userProfile).then((isStarted) => {
      hasStarted.current = isStarted;
      if (!isStarted) setLoading(false);
    });
    goBack();
  };

  const close = () => setVisible(false);
  const content = (
    <UserKycContent
      isCancellableView={isCancellableView}
      isLoading={isLoading}
      onClose={close}
      onStart={start}
    />
  );

  if (isCancellableView && !navHeader) {
    return (
      <ModalWrapper isVisible={isVisible} onClose={close}>
        <Sheet>{content}</Sheet>
      </ModalWrapper>
    );
  }
  return (
    <Page>
      {navHeader ? <RootAppBar title={UserKycTexts.NAV_HEADER} onBackPress={goBack} hideClose /> : null}
      {content}
    </Page>
  );
};
