/** The routes of both packages. They never open one themselves: the host's UI handler does, or leaves it. */
export const ROUTE_KEYS = Object.freeze({
  paymentOptions: 'collectionFramework_paymentOptions',
  selectedPaymentOption: 'collectionFramework_selectedPaymentOption',
  fulfilmentStatus: 'collectionFramework_fulfilmentStatus',
  upiMandateWorkflow: 'collectionFramework_upiMandateWorkflow',
  alert: 'collectionFramework_alert',
  addressCorrection: 'addressFramework_addressCorrection',
  addressMap: 'addressFramework_map',
} as const);
