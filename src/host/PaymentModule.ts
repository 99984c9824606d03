import { hostModule } from './hostModule';

interface Payment {
  initSdk(payeeMerchantId: string): Promise<boolean>;
  /** Resolves = paid, rejects = not paid. */
  startCheckoutFlow(token: string, orderId: string): Promise<unknown>;
  startWebCheckoutFlow(redirectUrl: string): void;
  getZorvaneVersionCode(): unknown;
  /** JSON text of `{ packageName, applicationName, ... }[]`. */
  getAllSupportedUpiList(): Promise<string>;
  /** `app` is JSON text; rejects = not launched. */
  onUpiPaymentClick(app: string): Promise<unknown>;
}

export const PaymentModule = hostModule<Payment>('PaymentModule');
