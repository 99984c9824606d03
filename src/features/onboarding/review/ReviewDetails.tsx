/*
 * Renders the onboarding hub and wires it to its provider, which holds the decisions and does the
 * loading. The component joins the provider's state, the state of its stage steps, the current
 * merchant and the session timer, and derives from them whether to show the loader or the cards,
 * and what the button says. Presses, back actions, scan results and an accepted passcode go
 * straight to provider methods, and their results come back through the observed states and the
 * store.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { Page } from '../../../components/layout/Page';
import { GPSError } from '../../../components/modals/GPSError';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { AppConstants } from '../../../constants/AppConstants';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useIsTimerRunning } from '../../../session/useIsTimerRunning';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { Loader } from '../../../uikit/status/Loader';
import { useObservable } from '../../../utils/useObservable';
import { useAskedPhone } from '../../merchantPasscode/shared/askedPasscode';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';
import { useCurrentMerchant } from '../storeReaders';
import { ReviewCards } from './ReviewCards';
import type { ReviewDetailsParams } from './ReviewDetailsProvider';
import { ReviewDetailsProvider } from './ReviewDetailsProvider';
import { buttonTextOf } from './stageRules';
/** Where every step of an onboarding returns to: what has been captured, and one button for what comes next. */
export const ReviewDetails = (params: ReviewDetailsParams) => {
  const dispatch = useAppDispatch();
  // The provider gets a function and not the params themselves, so it reads the values of the
  // latest render even when they change after it was built.
  const latestParams = useLatest(params);
  const provider = useDataProvider(
    (life) => new ReviewDetailsProvider(life, dispatch, () => latestParams.current),
  );
  const { isLoaded, hasPressed, reviewStage, reviewedStages } = useObservable(provider.state);
  const { openQRScanner, assigningQR, isActivating } = useObservable(provider.steps.state);
  const merchant = useCurrentMerchant();
  const hasSession = useIsTimerRunning();
  const isPasscodeOpen = useAskedPhone(provider.life) !== undefined;
  // A request that runs while the passcode or a session dialog is open must not count as waiting,
  // or the loader could replace the cards behind the question.
  const isAsking = useAppSelector(({ modal }) => isPasscodeOpen || modal.openSMS || modal.openSessionExpired);
  const isWaiting = useIsRequestRunning() && !isAsking;

  useEffect(() => provider.mount(), [provider]);
  // Runs when the hub comes into view and again when `refresh` changes while it is there; the
  // provider decides whether that calls for a new read.
  useFocusedEffectWrapper(() => provider.onShown(params.refresh), [provider, params.refresh]);
  useReloadAfterChange(provider.reload);
  useOnTopBackHandler(provider.goBack);

  // Undefined when the stage offers no step. The button then still reads BUTTON_PROCEED but is
  // disabled.
  const buttonText = buttonTextOf(merchant, hasSession, reviewStage);
  // Before the first press a running request hides the cards behind the loader. After it the cards
  // stay, and the button's own spinner shows an activation or the sending of the passcode.
  return (
    <Page>
      <RootAppBar title="Review Details" onBackPress={provider.goBack} onClosePress={provider.goBack} />
      {!isLoaded || !merchant.merchantId || (isWaiting && !hasPressed) ? (
        <Loader />
      ) : (
        <>
          <ReviewCards
            reviewedStages={reviewedStages}
            hasSession={hasSession}
            onViewShopPhotos={provider.viewShopPhotos}
          />
          <Button
            loading={isActivating || (isWaiting && buttonText === AppConstants.GENERATE_OTP)}
            buttonDisabled={!buttonText || merchant.onboardingStage === AppConstants.READY_TO_SUBMIT}
            complete={buttonText === AppConstants.BUTTON_TEXT.QR_DOC_ADDED}
            submit={provider.submit}
          >
            {buttonText ?? AppConstants.BUTTON_PROCEED}
          </Button>
        </>
      )}
      {assigningQR ? <WaitingModal header="Assigning QR" /> : null}
      {openQRScanner ? (
        <Scan onResult={provider.steps.processQR} onClose={provider.steps.closeScanner} />
      ) : null}
      <OTPVerification
        life={provider.life}
        profileType={AppConstants.ACQUIRER}
        onSuccess={provider.otpVerified}
      />
      <GPSError />
    </Page>
  );
};
