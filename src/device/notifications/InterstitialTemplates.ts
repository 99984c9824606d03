/**
 * Holds the template names, with `as const` narrowing each value to its literal.
 */
export const InterstitialTemplates = { RN_INTERSTITIAL: 'RN_INTERSTITIAL' } as const;
