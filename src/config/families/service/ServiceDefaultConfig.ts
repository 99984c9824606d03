/**
 * Default service settings, with the address framework switched off.
 */
export const ServiceDefaultConfig = { config: { enableAddressFramework: false } };
