/*
 * Brings a started order to its payment: the mandate screen, the web checkout or the SDK.
 * `handlePaymentOption` picks the workflow by instrument type, and the workflow checks the fields
 * it needs while the screen is still open, so that a bad answer rejects to the caller. Only then
 * does it go through `onClose`, which closes the screen, waits and starts the payment. From that
 * point an error no longer reaches the caller.
 */
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { openUrl } from '../../../host/linking';
import { isIOS } from '../../../host/platform';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import { interpolateUrl } from '../../shared/services/interpolateUrl';
import { CheckoutScreenProvider } from '../CheckoutScreenProvider';
import { PaymentBridgeHelper } from '../PaymentBridgeHelper';
import { COLLECTION_EVENTS, PAYMENT_OPTIONS } from '../shared/checkoutConstants';
import type { PaymentRedirectUrls, PaymentSupportHandler } from '../shared/checkoutHost';
import { readUpiApps } from '../upiApps';

const ZORVANE_BUSINESS_CUSTOM_CHROME_URL = 'zorvane-business://web?url={url}&isExternal=1&isCustomTab=1';

/** Lets the screen go before the next one, or another app, comes up. */
const CLOSING_MS = 100;

/** Takes an order that has been started to the place where it is paid. Each way closes the screen first. */
export class PaymentOptionHandler extends CheckoutScreenProvider {
  async handlePaymentOption(instrumentType: string, answer: unknown): Promise<void> {
    // The request that started the order may outlast the screen. If the screen has closed
    // meanwhile, the call ends quietly: no payment starts and nothing is thrown.
    if (!this.life.isOpen) return;
    const data = ownEntry(answer, 'data');
    if (!isRecord(data)) throw new Error('Payment data is not defined!');
    switch (instrumentType) {
      case PAYMENT_OPTIONS.MANDATE:
        return this.handleMandateWorkflow(data);
      case PAYMENT_OPTIONS.B2B_PG_DIRECT:
        // This workflow is not async, but a throw in it still becomes a rejection, because the
        // method around it is.
        return this.handleB2BPGWebWorkflow(data);
      case PAYMENT_OPTIONS.B2B_PG_SDK:
        return this.handleB2BPGSDKWorkflow(data);
      default:
        throw new Error('Unsupported payment option selected!');
    }
  }

  /**
   * Also used before the order is started, to send the redirect addresses along. Without a support
   * handler the result is an empty object, so each address reads as undefined.
   */
  getPaymentRedirectUrls(instrumentType: string): PaymentRedirectUrls {
    return this.supportHandler?.getPaymentRedirectUrls(instrumentType) ?? {};
  }

  /** The business app decodes the address twice, except on iOS. */
  createPaymentLink(url: string): string {
    // `||` rather than `??`, so that an empty template from the host also falls back to the
    // built-in one.
    const template =
      this.getPaymentRedirectUrls(PAYMENT_OPTIONS.B2B_PG_DIRECT).customChromeTabUrl ||
      ZORVANE_BUSINESS_CUSTOM_CHROME_URL;
    // Encoded once for each decoding: a `?` becomes `%3F` and then `%253F`, which two decodings
    // turn back into `?`. With a single encoding, the second decoding would work on text that is
    // already plain and could damage it.
    return interpolateUrl(template, { url: isIOS ? url : encodeURIComponent(encodeURIComponent(url)) });
  }

  /**
   * A support object that lacks `getPaymentRedirectUrls` counts as none at all: there are then no
   * redirect addresses, and the payment bridge is taken as supported.
   */
  private get supportHandler(): PaymentSupportHandler | undefined {
    const support = this.framework.getPaymentSupportHandler();
    return support && 'getPaymentRedirectUrls' in support ? support : undefined;
  }

  private async handleMandateWorkflow(data: UnknownRecord): Promise<void> {
    const mandateIntentUrl = readText(data, 'intentUrl');
    // A missing amount becomes NaN, and null or 0 becomes 0; the check below refuses both. A text
    // such as '100' passes as the number 100.
    const mandateAmount = Number(data.pennyAuthAmount);
    if (!mandateIntentUrl || !mandateAmount) throw new Error('intentUrl or pennyAuthAmount is not defined!');
    // Asked before closing, so that a device without a UPI app fails while the screen is still
    // there.
    const upiApps = readUpiApps(await PaymentBridgeHelper.getAllSupportedUpiList());
    if (upiApps.length === 0) throw new Error('No upi apps are installed!');
    const { productType } = this;
    this.onClose(() =>
      this.uiHandler?.push(ROUTE_KEYS.upiMandateWorkflow, {
        productType,
        upiApps,
        mandateAmount,
        mandateIntentUrl,
      }),
    );
  }

  /** The host learns the outcome of this way by its own means. */
  private handleB2BPGWebWorkflow(data: UnknownRecord): void {
    const redirectUrl = readText(data, 'redirectUrl');
    if (!redirectUrl) throw new Error('redirectUrl is not defined!');
    // The choice between the bridge and the link is made, and logged, only when the payment
    // starts, after the closing delay.
    this.onClose(() =>
      this.isPaymentBridgeSupported(PAYMENT_OPTIONS.B2B_PG_DIRECT)
        ? PaymentBridgeHelper.startWebCheckoutFlow(redirectUrl)
        : openUrl(this.createPaymentLink(redirectUrl)),
    );
  }

  private async handleB2BPGSDKWorkflow(data: UnknownRecord): Promise<void> {
    const payeeMerchantId = readText(data, 'payeeMerchantId');
    const token = readText(data, 'token');
    const orderId = readText(data, 'orderId');
    if (!payeeMerchantId || !token || !orderId)
      throw new Error('payeeMerchantId or token or orderId is not defined!');
    // Unlike the web workflow, this one has no link to fall back on, so a bridge that is not
    // supported ends the attempt.
    if (!this.isPaymentBridgeSupported(PAYMENT_OPTIONS.B2B_PG_SDK)) {
      throw new Error(`${PAYMENT_OPTIONS.B2B_PG_SDK} payment option is unsupported!`);
    }
    // Has to succeed before the checkout flow starts, and is awaited before closing so that its
    // failure still rejects to the caller.
    await this.initB2BPGSdk(payeeMerchantId);
    // Both outcomes go into one `then`, so an error thrown by the success callback is not taken
    // for a failed payment; it ends up in the log of `onClose`.
    this.onClose(() =>
      PaymentBridgeHelper.startCheckoutFlow(token, orderId).then(
        () => this.uiHandler?.paymentSuccessCallback?.(),
        () => this.uiHandler?.paymentFailCallback?.(),
      ),
    );
  }

  private async initB2BPGSdk(payeeMerchantId: string): Promise<void> {
    if (!(await PaymentBridgeHelper.initSdk(payeeMerchantId)))
      throw new Error('B2BPG SDK initialization failed!');
  }

  /** Also logs what was decided. */
  private isPaymentBridgeSupported(paymentOption: string): boolean {
    // Without a support handler the answer is true: the host has to refuse the bridge explicitly.
    const paymentBridgeSupported = this.supportHandler?.isPaymentBridgeSupported(paymentOption) ?? true;
    this.framework.handleLogging(COLLECTION_EVENTS.COLLECTION_FRAMEWORK_B2B_PG_LOADED, {
      paymentOption,
      paymentBridgeSupported,
      productType: this.productType,
    });
    return paymentBridgeSupported;
  }

  /** The payment outlives the screen, so its timer is not the screen's and its failure can only be logged. */
  private onClose(pay: () => unknown): void {
    // `pay` runs inside the promise chain, so both a synchronous throw and a rejected promise
    // reach the `catch`. Called directly in the timer, a throw would escape it.
    this.closeThen(() => {
      void new Promise<void>((resolve) => setTimeout(resolve, CLOSING_MS))
        .then(pay)
        .catch((error: unknown) => AppExceptionLogger.captureException('PaymentOptionHandler', error));
    });
  }
}
