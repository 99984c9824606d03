/*
 * Carries out no payment: the checkout calls do nothing, and the questions get fixed answers, the
 * list of payment apps as JSON text.
 */
import type { PaymentModule as Binding } from '../../../src/host/PaymentModule';

export const PaymentModule = (): typeof Binding => ({
  initSdk: async () => true,
  async startCheckoutFlow() {},
  startWebCheckoutFlow() {},
  getZorvaneVersionCode: () => 1,
  getAllSupportedUpiList: async () =>
    JSON.stringify([{ packageName: 'example.pay', applicationName: 'Sample Pay' }]),
  async onUpiPaymentClick() {},
});
