/**
 * Default POS settings: address framework off, POS sale allowed.
 */
export const PosDefaultConfig = { config: { enableAddressFramework: false, isPosSaleAllowed: true } };
