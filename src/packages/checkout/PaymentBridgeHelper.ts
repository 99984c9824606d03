/*
 * Gives the checkout one typed place from which to call the native payment module, and adds
 * nothing to the calls but the JSON encoding of a UPI launch.
 */
import { PaymentModule } from '../../host/PaymentModule';

/** The host's payment module. Its rejections reach the caller as they are. */
export const PaymentBridgeHelper = {
  initSdk: (payeeMerchantId: string): Promise<boolean> => PaymentModule.initSdk(payeeMerchantId),
  startCheckoutFlow: (token: string, orderId: string): Promise<unknown> =>
    PaymentModule.startCheckoutFlow(token, orderId),
  startWebCheckoutFlow: (redirectUrl: string): void => PaymentModule.startWebCheckoutFlow(redirectUrl),
  getZorvaneVersionCode: (): unknown => PaymentModule.getZorvaneVersionCode(),
  getAllSupportedUpiList: (): Promise<string> => PaymentModule.getAllSupportedUpiList(),
  // The launch crosses to the host as one JSON text, so only what JSON can hold survives.
  onUpiPaymentClick: (launch: object): Promise<unknown> =>
    PaymentModule.onUpiPaymentClick(JSON.stringify(launch)),
};
