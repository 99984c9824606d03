/** Path prefixes of the backend services, relative to the host's base address. */
export const ServicePrefixes = Object.freeze({
  SARNET: 'apis/sarnet',
  HOLVERN: 'apis/holvern',
  PELMGARD: 'apis/pelmgard',
  MERCHANT_ONBOARDING: 'apis/merchant-onboarding',
  VULD_MERCHANT: 'apis/vuld-merchant',
});
