import { ownEntry } from '../../../utils/object';
import { TimeSpec } from '../shared/DevicesJourneyEnums';

export const TIME_SPEC_LABELS = {
  [TimeSpec.DAY]: { singular: 'day', plural: 'days' },
  [TimeSpec.WEEK]: { singular: 'week', plural: 'weeks' },
  [TimeSpec.MONTH]: { singular: 'month', plural: 'months' },
  [TimeSpec.QUARTER]: { singular: 'quarter', plural: 'quarters' },
  [TimeSpec.YEAR]: { singular: 'year', plural: 'years' },
};

export const JourneyTexts = Object.freeze({
  MAPPED_TO: 'Mapped to',
  VOICE_LANGUAGE: 'Voice Language: ',
  RENTAL_PLAN: 'Rental Plan',
  SET_UP_FEE: 'Set-up Fee',
  RENTAL_FEE: 'Rental fee',
  NOTE: 'Note: ',
});

export const SimSelectionTexts = Object.freeze({
  SIM_SELECTION_TEXT: 'Choose any one option',
  CONFIRM_BUTTON_TEXT: 'Confirm',
});

const getTimeSpecLabel = (timeSpec: string, count: number): string => {
  const { singular, plural } = ownEntry(TIME_SPEC_LABELS, timeSpec) ?? {
    singular: 'cycle',
    plural: 'cycles',
  };
  return count === 1 ? singular : plural;
};

/** `amount` is in paise. */
export const getPlanDescriptionText = (timeSpec: string, count: number, amount = 0): string =>
  `Subscription Fee Rs. ${amount / 100} for ${count} ${getTimeSpecLabel(timeSpec, count)}`;
