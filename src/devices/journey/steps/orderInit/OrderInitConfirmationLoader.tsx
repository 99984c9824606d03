import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useObservable } from '../../../../utils/useObservable';
import { UnlessHalted } from '../../common/Halt';
import { JourneyTimerScreen } from '../../common/JourneyTimerScreen';
import { useJourneyStep } from '../../common/useJourneyStep';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import type { StepScreen } from '../../engine/stepContract';
import { ORDER_STATUS, type WaitingStatus } from '../../shared/DevicesJourneyEnums';
import { OrderInitConfirmationLoaderImpl } from './OrderInitConfirmationLoaderImpl';
import { PaymentQR } from './PaymentQR';

const BUTTONS: Partial<Record<WaitingStatus, string>> = {
  LOADING: ButtonText.CHECK_STATUS,
  PENDING: ButtonText.CHECK_STATUS,
  ERROR: ButtonText.CHECK_STATUS,
  RETRY: ButtonText.RETRY,
  FAILED: ButtonText.GO_HOME,
};

/** Shows the merchant the fee's code while there is something to pay, and else how the order stands. */
export const OrderInitConfirmationLoader = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, OrderInitConfirmationLoaderImpl);
  const { isLoading, paymentQRIntent, isPollingCheckRunning, status } = useObservable(provider.state);
  useOnOpen(provider.start);

  const isAsking = status === ORDER_STATUS.LOADING;
  const isFailed = status === ORDER_STATUS.FAILED;
  if (paymentQRIntent && !isFailed) {
    return (
      <PaymentQR
        stepNumber={screen.params.stepNumber}
        paymentQRIntent={paymentQRIntent}
        isPaymentCheckRunning={isPollingCheckRunning || isAsking}
        generateQRHandler={provider.onStatusButtonClick}
        paymentQRScreenMeta={screen.params.paymentQRScreenMeta}
      />
    );
  }

  const statusTitle = status && provider.text(`orderInitConfirmationMeta.statusCheckTitleConfig.${status}`);
  return (
    <UnlessHalted halt={provider.halt}>
      <JourneyTimerScreen
        status={status}
        isFailed={isFailed}
        title={isLoading ? DmsFlowConstants.ORDER_INIT_LOADING_MESSAGE : statusTitle}
        note={DmsFlowConstants.PREVENT_BACK_MESSAGE}
        btnText={status && BUTTONS[status]}
        buttonLoading={isAsking}
        showLoader={isLoading || isAsking}
        onButtonClick={provider.onStatusButtonClick}
      />
    </UnlessHalted>
  );
};
