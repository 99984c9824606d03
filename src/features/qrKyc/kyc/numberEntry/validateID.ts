/*
 * Judges whether a document's number, and the entry around it, can be submitted. A screen's choice
 * is first mapped to a kind, and the kind selects the pattern, the error text and the further
 * fields needed. `numberErrorOf` serves the message under the field, `isDocumentComplete` the
 * Proceed button; both rest on `validateID`, so they agree about the number.
 */
import { AppConstants } from '../../../../constants/AppConstants';
import { ownEntry } from '../../../../utils/object';
import { validRegex } from '../../../../utils/validation';
import type { DocumentValues } from '../../shared/documentFields';

const { KYC_DOCUMENTS_TYPES: KINDS } = AppConstants;

interface DocumentRules {
  pattern: RegExp;
  error: string;
  /** What else a submission needs besides the number. */
  needs: readonly (keyof DocumentValues)[];
}

const RULES: Record<string, DocumentRules> = {
  [KINDS.PAN]: {
    pattern: AppConstants.PAN_NUMBER_REGEX,
    error: AppConstants.INCORRECT_PAN_NUMBER,
    needs: ['idName', 'selectedDate'],
  },
  [KINDS.GST]: {
    pattern: AppConstants.GST_NUMBER_REGEX,
    error: AppConstants.INCORRECT_GST_NUMBER,
    needs: [],
  },
  [KINDS.DL]: {
    pattern: AppConstants.DL_NUMBER_REGEX,
    error: AppConstants.INCORRECT_DL_NUMBER,
    needs: ['selectedDate'],
  },
  [KINDS.VOTER_ID]: {
    pattern: AppConstants.VOTER_ID_REGEX,
    error: AppConstants.INCORRECT_VOTER_ID,
    needs: ['idName'],
  },
};

/** Each of the three entries has its own keys for the same documents. */
const KIND_OF_CHOICE: Record<string, string> = {
  [AppConstants.KYC]: KINDS.PAN,
  [AppConstants.CAPTURE_GST]: KINDS.GST,
  [AppConstants.GST_CERTIFICATE]: KINDS.GST,
  [AppConstants.POB_ADD_GST]: KINDS.GST,
  [AppConstants.CAPTURE_DL]: KINDS.DL,
  [AppConstants.DRIVING_LICENCE]: KINDS.DL,
  [AppConstants.CAPTURE_VOTER_ID]: KINDS.VOTER_ID,
  [AppConstants.VOTER_ID]: KINDS.VOTER_ID,
};

/**
 * An unlisted choice gives an empty kind, which has no rules.
 */
const kindOf = (choice: string): string => ownEntry(KIND_OF_CHOICE, choice) ?? '';

/**
 * Takes a kind, not a screen's choice. An empty value always fails; a kind without rules accepts
 * any other value.
 */
export const validateID = (value: string, kind: string): boolean => {
  const rules = ownEntry(RULES, kind);
  return value !== '' && (!rules || validRegex(value, rules.pattern));
};

/** Empty for a valid number, and when no document is chosen. */
export const numberErrorOf = (choice: string, idNumber: string): string =>
  validateID(idNumber, kindOf(choice)) ? '' : (ownEntry(RULES, kindOf(choice))?.error ?? '');

/**
 * Only an empty string counts as a missing field. A PAN of ABCDE1234F with a date but no name is
 * incomplete, while a valid GST number is enough alone.
 */
export const isDocumentComplete = (choice: string, values: DocumentValues): boolean =>
  validateID(values.idNumber, kindOf(choice)) &&
  (ownEntry(RULES, kindOf(choice))?.needs ?? []).every((field) => values[field] !== '');
