/*
 * Gets a payment code for the setup fee, shows it and waits for the merchant to pay.
 * usePaymentWait drives two provider methods: generatePaymentQR fetches the intent, and
 * initSubscriptionFulfillment waits for the outcome of that intent. Both lead to the success
 * screen, the in-progress screen or an error with a retry. The deployment's mayLackOrder flag, set
 * by the order loader, decides whether a retry places the order again first.
 */
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { followUp } from '../../../../routing/followUp';
import { readText } from '../../../../utils/read';
import { RETRY_TEXT } from '../../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { PaymentQrStep, SbPaymentQR } from '../../../shared/payment/PaymentQrStep';
import {
  askToCancelDeployment,
  isPaymentOpen,
  isPaymentUnderWay,
  showErrorActionSheet,
  usePaymentWait,
} from '../../../shared/payment/usePaymentWait';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { SETUP_FEE_PAID } from '../../shared/constants/SbFlowTexts';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbSetupFeesDataProvider extends SbDeploymentProvider {
  /**
   * Tells the first request from a retry; it lives as long as this provider.
   */
  private hasTried = false;

  /**
   * Returns the intent to show, or undefined when there is none. By then the method has already
   * dealt with the case itself, by a push or an error sheet, unless the wait ended without an
   * answer or the screen closed.
   */
  readonly generatePaymentQR = async (retry: () => void): Promise<string | undefined> => {
    // On the first try hasTried is false, so no order is sent even if the flag is set. On a retry
    // with mayLackOrder true, the order goes out before the payment.
    const order = this.hasTried && this.deployment.mayLackOrder ? await this.orderService() : undefined;
    // The order may outlast the screen; going on would start a payment for a step that was left.
    if (!this.life.isOpen) return undefined;
    this.hasTried = true;
    if (order?.success) this.deployment.mayLackOrder = false;
    const answer = await this.ask(SbMappingDataSource.initPayment(this.registrationId, this.merchantId));
    if (!answer) return undefined;
    // Without an order there is no payment either: its refusal says why.
    const errorMsg = answer.errorMsg && (order?.errorMsg ?? answer.errorMsg);
    // An answer that succeeds without an intent gives an empty text, and so takes the same path as
    // a refusal.
    const upiIntent = answer.success ? readText(answer.data, 'upiIntent') : '';
    this.post(AnalyticsEvents.SB_SETUPFEES_QRINTENT_INIT, { upiIntent, errorMsg });
    // An intent or a payment under way shows that the order exists, so later retries need not send
    // it again.
    if (upiIntent || isPaymentUnderWay(answer)) this.deployment.mayLackOrder = false;
    if (upiIntent) return upiIntent;

    if (isPaymentUnderWay(answer)) {
      // Noted before the screen changes, since money may already have moved in the other
      // transaction.
      noteMayBePaid(this.life);
      this.moves.push(ROUTERS.SbOrderInProgress, 'generatePaymentQR=>ANOTHER_TRANSACTION_IN_PROGRESS');
    } else {
      this.moves.showError('generatePaymentQR=>failure', {
        body: errorMsg,
        actionText: RETRY_TEXT,
        action: retry,
        isCancellable: false,
      });
    }
    return undefined;
  };

  /**
   * Takes the intent for the events alone; the request itself is identified by registration and
   * merchant.
   */
  readonly initSubscriptionFulfillment = async (upiIntent: string, retry: () => void): Promise<void> => {
    // The wait is configured and passed with the request, because the answer comes after the
    // merchant has paid.
    const wait = mailboxTimeout(GeneralConfigKeys.SB_ORDER_FULFILLMENT_MAILBOX_TIMEOUT);
    const answer = await this.askForGood(
      SbMappingDataSource.initOrderFulfillment(this.registrationId, this.merchantId, true, wait),
    );
    // The answer is read without a check for undefined, unlike the one from ask above.
    const { errorMsg } = answer;
    if (answer.success) {
      this.post(AnalyticsEvents.SB_SETUPFEES_PAYMENT_SUCCESSFUL, { upiIntent });
      return followUp(
        this.life,
        () => this.moves.push(ROUTERS.SbSetupFeesPaymentSuccess, 'initSubscriptionFulfillment=>success'),
        SETUP_FEE_PAID,
      );
    }

    // An open outcome is not a failure yet: the in-progress screen goes on asking. Offering a
    // retry here could have the merchant pay twice.
    if (isPaymentOpen(answer)) {
      this.moves.push(ROUTERS.SbOrderInProgress, 'initSubscriptionFulfillment=>RETRY_COUNT_EXHAUSTED');
      this.post(AnalyticsEvents.SB_INITSUBSCRIPTION_TIMEOUT, { errorMsg });
    } else {
      showErrorActionSheet(this.moves, ROUTERS.SbScanStoreQR, retry);
    }
    // Reached by both branches, so an open payment posts the timeout event and this one as well.
    this.post(AnalyticsEvents.SB_SETUPFEES_PAYMENT_FAILED, { upiIntent, errorMsg });
  };
}

/** Step 9: the merchant pays the setup fee on the spot. */
export const SbSetupFeesInit = ({ isRefresh }: { isRefresh?: unknown }) => {
  const provider = useDeploymentStep(ROUTERS.SbSetupFeesInit, SbSetupFeesDataProvider);
  const payment = usePaymentWait({
    requestIntent: provider.generatePaymentQR,
    awaitPayment: provider.initSubscriptionFulfillment,
    refresh: isRefresh,
  });
  // While the service gives no code nothing can be paid, and the agent needs another way off this step.
  const onBack = payment.hasNoNewIntent
    ? () => askToCancelDeployment(provider.moves, ROUTERS.SbScanStoreQR)
    : stayHere;
  return (
    <PaymentQrStep texts={DAZEZADI_STEPS.DazezadiScanTestQR} payment={payment} onBack={onBack}>
      <SbPaymentQR paymentQRIntent={payment.intent} />
    </PaymentQrStep>
  );
};
