/*
 * Takes the setup fee by showing a payment code and waiting for the outcome. `usePaymentWait` gets
 * both provider methods: `initPayment` supplies the intent that is drawn as a QR code, and
 * `initOrderFulfillment` waits for the payment. The amount reaches the view through the observable
 * `state`. A payment leads to the success page, an open outcome to the status check, and a failure
 * to a sheet that offers another attempt.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { whileCovered } from '../../../../navigation/coveredWork';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { H14PrimaryText, H16PrimaryBoldText, H16PrimaryText } from '../../../../uikit/text/TextVariants';
import { readNumber, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { RETRY_TEXT } from '../../../shared/constants/deviceFlowTexts';
import { noteMayBePaid } from '../../../shared/deadEnd';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { PaymentQrStep, QRCodeComponent } from '../../../shared/payment/PaymentQrStep';
import {
  askToCancelDeployment,
  isPaymentOpen,
  isPaymentUnderWay,
  showErrorActionSheet,
  usePaymentWait,
} from '../../../shared/payment/usePaymentWait';
import { rupeesOf } from '../../../shared/plan/DevicePlan';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

const { subTitle, QRHeader, ...texts } = PosFlowConstants.POS_STEPS.POSSetupPayment;

/** Gives the service time to set the new order up. */
const FIRST_START_DELAY_MS = 2000;

export class PosSetupFeesDataProvider extends PosRegistrationProvider {
  /** In paise. */
  readonly state = new ViewState({ amount: 0 });
  /**
   * Stays true until an attempt has got past the delay with the screen still open; later attempts
   * skip the delay.
   */
  private isFirstStart = true;

  /**
   * `mayLackOrder` remains set until a payment answer proves that the order exists.
   */
  constructor(
    life: ScreenLife,
    private mayLackOrder: boolean,
  ) {
    super(life);
  }

  /**
   * Resolves to the intent, to an empty string when the answer brought none, or to undefined when
   * the screen has closed or no answer came.
   */
  readonly initPayment = async (retry: () => void): Promise<string | undefined> => {
    if (this.isFirstStart) {
      await this.life.wait(FIRST_START_DELAY_MS);
      // Under a push or link the host may hold another token, or none.
      await whileCovered(this.life);
    } else if (this.mayLackOrder) {
      // The first attempt asks for the payment without ordering again. If the lost request did
      // reach the service, a code comes back and there is still one order; if not, the retry lands
      // here and orders first. The result needs no check, as the payment request below shows
      // whether an order is there.
      await this.createOrder();
    }
    if (!this.life.isOpen) return undefined;
    this.isFirstStart = false;
    const answer = await this.ask(PosRegistrationDataSource.initPayment(this.flowId, this.merchantId));
    if (!answer) return undefined;

    const upiIntent = answer.success ? readText(answer.data, 'upiIntent') : '';
    // A code, or a payment already under way, proves that the order exists, so a later retry must
    // not place another.
    if (upiIntent || isPaymentUnderWay(answer)) this.mayLackOrder = false;
    if (upiIntent) this.state.update({ amount: readNumber(answer.data, 'amount') });
    else if (isPaymentUnderWay(answer)) {
      noteMayBePaid(this.life);
      this.moves.navigate(ROUTERS.PosStatusCheck, 'initPayment=>failure');
    } else
      this.moves.showError('initPayment=>failure', {
        body: answer.errorMsg,
        actionText: RETRY_TEXT,
        action: retry,
        isCancellable: false,
        trackedAs: 'navigate',
      });
    return upiIntent;
  };

  /**
   * The intent is not needed here, since the wait is tied to the registration id.
   */
  readonly initOrderFulfillment = async (_intent: string, retry: () => void): Promise<void> => {
    const wait = mailboxTimeout(GeneralConfigKeys.POS_ORDER_FULFILLMENT_MAILBOX_TIMEOUT);
    // Read before the long wait, so that the success event names this sale even if the agent has
    // begun another by the time the merchant pays.
    const { merchantId, storeId, flowId, flowIdentifier } = this;
    const answer = await this.askForGood(
      PosRegistrationDataSource.initOrderFulfillment(flowId, merchantId, true, wait),
    );
    const { success, errorMsg } = answer;
    const upiIntent = this.store.getUpiIntent();
    if (success) {
      // The merchant can also pay a code whose sale the agent has given up.
      followUp(
        this.life,
        () => this.moves.navigate(ROUTERS.PosPaymentSuccess, 'initOrderFulfillment=>success'),
        PosFlowConstants.POS_LINK_SUCCESS,
      );
      return this.report(AnalyticsEvents.POS_SETUPFEES_PAYMENT_SUCCESSFUL, {
        upiIntent,
        MID: merchantId,
        SID: storeId,
        registrationId: flowId,
        flowIdentifier,
      });
    }
    // A failure concerns only an agent who is still on this screen; a success was handled above
    // whether the screen is open or not.
    if (!this.life.isOpen) return;

    // An open payment sends two events, the timeout here and the failure event below, because both
    // branches run on to the last line.
    if (isPaymentOpen(answer)) {
      this.moves.navigate(ROUTERS.PosStatusCheck, 'initOrderFulfillment=>RETRY_COUNT_EXHAUSTED');
      this.report(AnalyticsEvents.POS_INITSUBSCRIPTION_TIMEOUT, { upiIntent, errorMsg });
    } else {
      showErrorActionSheet(this.moves, ROUTERS.PosScanStoreQR, retry, 'navigate');
    }
    this.report(AnalyticsEvents.POS_SETUPFEES_PAYMENT_FAILED, { errorMsg });
  };
}

const Instruction = styled(H14PrimaryText)`
  align-self: stretch;
  padding: 0 16px;
`;

/**
 * The amount comes in paise, so 149900 is shown as ₹1499.
 */
const PosPaymentQR = ({ paymentQRIntent, amount }: { paymentQRIntent: string; amount: number }) => (
  <>
    <Instruction>{subTitle}</Instruction>
    <H16PrimaryText>
      <H16PrimaryBoldText>{QRHeader}</H16PrimaryBoldText> {rupeesOf(amount)}
    </H16PrimaryText>
    <QRCodeComponent value={paymentQRIntent} size={260} />
  </>
);

interface PosSetupFeesProps {
  /** Each new value starts a new payment. */
  isRefresh?: unknown;
  /** The answer to the order request was lost. */
  mayLackOrder?: unknown;
}

/** Step 5: the merchant pays the setup fee on the spot. */
export const PosSetupFeesInit = ({ isRefresh, mayLackOrder }: PosSetupFeesProps) => {
  // Route params are untyped, so anything but the literal `true` counts as no lost answer.
  const provider = useDataProvider((life) => new PosSetupFeesDataProvider(life, mayLackOrder === true));
  const { amount } = useObservable(provider.state);
  const payment = usePaymentWait({
    requestIntent: provider.initPayment,
    awaitPayment: provider.initOrderFulfillment,
    refresh: isRefresh,
  });
  useScreenTransition(provider.orderFields());
  const checkStatus = () =>
    provider.life.isOnTop && provider.moves.navigate(ROUTERS.PosStatusCheck, 'onButtonClick');
  // Beneath lie the spent code and the placed order: the only way back is to give the sale up.
  const onBack = () => askToCancelDeployment(provider.moves, ROUTERS.PosScanStoreQR);
  // Without an intent the button reads as a retry and `onCheck` is left out, as there is no
  // payment yet whose status could be checked.
  return (
    <PaymentQrStep
      texts={payment.intent ? texts : { ...texts, buttonText: RETRY_TEXT }}
      payment={payment}
      onCheck={payment.intent ? checkStatus : undefined}
      onBack={onBack}
      onBackWhileLoading={onBack}
    >
      {payment.intent ? <PosPaymentQR paymentQRIntent={payment.intent} amount={amount} /> : null}
    </PaymentQrStep>
  );
};
