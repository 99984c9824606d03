/*
 * Shows the QR code by which the merchant pays the setup fee and waits for the payment.
 * usePaymentWait gets its intent from onInitFulfilment and follows the payment through pollStatus,
 * while the button asks through checkStatusFulfilment. The provider's own state adds whether a
 * status call is under way or the outcome is final.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { useObservable } from '../../../../utils/useObservable';
import { PaymentQrStep, SbPaymentQR } from '../../../shared/payment/PaymentQrStep';
import { usePaymentWait } from '../../../shared/payment/usePaymentWait';
import { DAZEZADI_ORDER_CREATE_STEPS } from '../../core/SbFlowSteps';
import { SbOCSetupFeesDataProviderImpl } from './SbOCSetupFeesDataProviderImpl';

/** Step 3: the merchant pays the setup fee, which places the order. */
export const SbOCSetupFeesInit = ({ isRefresh }: { isRefresh?: unknown }) => {
  const provider = useDataProvider((life) => new SbOCSetupFeesDataProviderImpl(life));
  const { statusCalls, isFinal } = useObservable(provider.state);
  useScreenTransition({
    ...provider.screenFields(ROUTERS.SbOCSetupFeesInit),
    registrationId: provider.store.getRegistrationId(),
  });
  const payment = usePaymentWait({
    requestIntent: provider.onInitFulfilment,
    awaitPayment: provider.pollStatus,
    refresh: isRefresh,
  });
  // The wait alone can look idle too early, so the step also counts as running without an intent,
  // during a status call and after the final outcome.
  const isRunning = payment.isRunning || !payment.intent || statusCalls > 0 || isFinal;
  return (
    <PaymentQrStep
      texts={DAZEZADI_ORDER_CREATE_STEPS.DazezadiScanTestQR}
      payment={{ ...payment, isRunning }}
      onCheck={provider.checkStatusFulfilment}
    >
      <SbPaymentQR paymentQRIntent={payment.intent} />
    </PaymentQrStep>
  );
};
