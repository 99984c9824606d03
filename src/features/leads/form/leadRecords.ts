/*
 * Turns the lead service's untyped answers into the records the form works with, and turns the
 * agent's choices back into pieces of a request. Reading goes through readProduct, which calls
 * readIntents for its nested list; updates use readIntents alone. On the way out, metaEntries and
 * commentField each take the whole LeadChoices and pick the parts they need. Nothing here keeps
 * state.
 */
import { getObjectValue } from '../../../utils/object';
import { readFlag, readList, readRecord, readText, readTexts } from '../../../utils/read';
import { LeadManagementConstants } from '../LeadManagementConstants';

export interface LeadIntentConfig {
  intent: string;
  displayText: string;
  textColor: string;
  bgColor: string;
  remarks: string[];
  /** These two count only for an update: a new lead always needs both. */
  showRemarks: boolean;
  showRescheduleDate: boolean;
  showMerchantFormFeatureV2: boolean;
  enableLeadSubmitWithoutMerchantForm: boolean;
  merchantFormTypeValue: string;
}

export interface LeadProductConfig {
  /** Also the product line's identity on the screen. */
  displayText: string;
  commentRequired: boolean;
  intents: LeadIntentConfig[];
  /** These go back to the service as they came. */
  taskType: unknown;
  taskCreationMeta: { definitionId?: unknown; campaignId?: unknown };
}

/** What the agent has entered. */
export interface LeadChoices {
  /**
   * Undefined until an intent is picked, and again after the product changes.
   */
  selectedIntent?: LeadIntentConfig;
  selectedRemarks: string;
  /** The follow-up time; 0 = none. */
  reminderValue: number;
  newComment: string;
}

/**
 * The path is a parameter because the list's name differs between the service's generations and
 * between creating and updating.
 */
export const readIntents = (record: unknown, path: string): LeadIntentConfig[] =>
  readList(record, path).map((entry) => ({
    intent: readText(entry, 'intent'),
    displayText: readText(entry, 'displayText'),
    textColor: readText(entry, 'textColor'),
    bgColor: readText(entry, 'bgColor'),
    remarks: readTexts(entry, 'remarks'),
    showRemarks: readFlag(entry, 'showRemarks'),
    showRescheduleDate: readFlag(entry, 'showRescheduleDate'),
    showMerchantFormFeatureV2: readFlag(entry, 'showMerchantFormFeatureV2'),
    enableLeadSubmitWithoutMerchantForm: readFlag(entry, 'enableLeadSubmitWithoutMerchantForm'),
    merchantFormTypeValue: readText(entry, 'merchantFormTypeValue'),
  }));

export const readProduct = (record: unknown, intentsPath: string): LeadProductConfig => ({
  displayText: readText(record, 'displayText'),
  commentRequired: readFlag(record, 'commentRequired'),
  intents: readIntents(record, intentsPath),
  taskType: getObjectValue(record, 'taskType'),
  taskCreationMeta: readRecord(record, 'taskCreationMeta'),
});

/**
 * The intent entry is present even when its value is undefined, while an empty remark leaves its
 * entry out. Intent "HOT" with remark "Call later" gives two entries; with remark "" it gives one.
 * Each gets displayInformation: true.
 */
export const metaEntries = ({ selectedIntent, selectedRemarks }: LeadChoices) =>
  [
    { type: LeadManagementConstants.LEAD_INTENT, value: selectedIntent?.intent },
    ...(selectedRemarks ? [{ type: LeadManagementConstants.REMARK, value: selectedRemarks }] : []),
  ].map((entry) => ({ ...entry, displayInformation: true }));

/**
 * Made for spreading into a body: an empty comment gives {}, so the commentContent key is absent
 * instead of blank.
 */
export const commentField = ({ newComment }: LeadChoices) =>
  newComment ? { commentContent: newComment } : {};
