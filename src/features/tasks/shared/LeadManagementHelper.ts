/*
 * Pairs lead intents with background and text colours from the theme passed in, and lists the
 * configured intent entries.
 */
import type { DefaultTheme } from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';

/** The colours of lead intents until the service's own have come. */
export const LeadManagementHelper = {
  getIntentColorMapping: () => Object.values(AppConstants.INTENT_TO_MAPPING_CONFIG),

  // A look-up with an intent other than these three gives undefined, although the type says
  // string.
  getIntentToBgColorMapping: ({ color }: DefaultTheme): Record<string, string> => ({
    HOT: color.tag.bgError,
    WARM: color.tag.bgPending,
    COLD: color.background.secondaryTint,
  }),

  getIntentToTextColorMapping: ({ color }: DefaultTheme): Record<string, string> => ({
    HOT: color.tag.error,
    WARM: color.tag.alert,
    COLD: color.text.secondary,
  }),
};
