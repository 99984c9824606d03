import { AppConstants } from '../../../constants/AppConstants';

/** The capture steps that have fields of their own. */
export const KYC_OPTIONS_TYPES = {
  CAPTURE_PAN: 'CAPTURE_PAN',
  CAPTURE_DL: 'CAPTURE_DL',
  CAPTURE_VOTER_ID: 'CAPTURE_VOTER_ID',
  UPDATE_PAN: 'UPDATE_PAN',
} as const;

export type CaptureStep = keyof typeof KYC_OPTIONS_TYPES;

const { ENTER_DL_NUMBER, ENTER_VOTER_ID_NUMBER, ENTER_NAME, SELECT_DOB } = AppConstants;

/** The labels of each step's fields. */
export const SELECTED_DOC_TYPE: Record<
  CaptureStep,
  { ID_NUMBER?: string; ENTER_NAME?: string; SELECT_DOB?: string }
> = {
  CAPTURE_DL: { ID_NUMBER: ENTER_DL_NUMBER, SELECT_DOB },
  CAPTURE_VOTER_ID: { ID_NUMBER: ENTER_VOTER_ID_NUMBER, ENTER_NAME },
  CAPTURE_PAN: { ID_NUMBER: 'Enter PAN number..', ENTER_NAME, SELECT_DOB },
  UPDATE_PAN: { SELECT_DOB: 'Select date of birth/ date of incorporation' },
};

/** A PAN's holder may be of any age. */
export const DOC_MIN_AGE = 0;

export const ADULT_AGE = 18;
