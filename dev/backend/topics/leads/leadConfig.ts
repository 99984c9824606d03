/*
 * Holds the intents and product lines of leads, and serves them in the shapes of an older and a
 * newer service. Both services draw on the same constants, so a change to an intent or a line
 * shows in each. Raising a lead and listing a category's actions read PRODUCT_LINES as well.
 */
import { notFound, ok } from '../../answers';
import type { Service } from '../../types';

/**
 * The colour pair is text first, then background. The extra fields are spread last, so they can
 * override the two show flags, which are otherwise true.
 */
const intent = (
  code: string,
  displayText: string,
  [textColor, bgColor]: string[],
  remarks: string[],
  more = {},
) => ({
  intent: code,
  displayText,
  textColor,
  bgColor,
  remarks,
  showRemarks: true,
  showRescheduleDate: true,
  ...more,
});

export const CREATION_INTENTS = [
  intent('HOT', 'HOT', ['#D64B40', '#F9E4E2'], ['Wants it this week', 'Asked for the rate card'], {
    showMerchantFormFeatureV2: true,
    merchantFormTypeValue: 'LEAD_SURVEY',
  }),
  intent('WARM', 'WARM', ['#B85C00', '#FDF0E1'], ['Will talk to the partner', 'Compares offers']),
  intent('COLD', 'COLD', ['#0070D9', '#E3EFFA'], ['Too few customers', 'Finds the rent too high']),
];

/**
 * Creation offers three intents and an update these four: a lead can be given up only once it
 * exists. That last intent asks for neither a remark nor a new date.
 */
export const UPDATE_INTENTS = [
  ...CREATION_INTENTS,
  intent('NOT_INTERESTED', 'NOT INTERESTED', ['#5B6670', '#EEF0F2'], [], {
    showRemarks: false,
    showRescheduleDate: false,
  }),
];

/** The older service knows a product line by its task type, the newer one by its task definition. */
export const PRODUCT_LINES = [
  { displayText: 'Card machine', taskType: 'LEAD', definitionId: 'TD-LEAD', commentRequired: false },
  {
    displayText: 'Speaker',
    taskType: 'SPEAKER_LEAD',
    definitionId: 'TD-SPEAKER_LEAD',
    commentRequired: false,
  },
  {
    displayText: 'Business loan',
    taskType: 'LOAN_LEAD',
    definitionId: 'TD-LOAN_LEAD',
    commentRequired: true,
  },
];

/**
 * The older config spreads whole product lines for creation but keys updates by actionId, which
 * holds the task type. The newer one sends the definition id inside taskCreationMeta, and
 * createLead looks the line up by such an id.
 */
export const leadConfigAnswers: Service = () => ({
  'GET apis/holvern/v1/task/leads/config': () =>
    ok({
      intentToRemarkMappingConfig: [],
      leadCreation: PRODUCT_LINES.map((line) => ({ ...line, config: CREATION_INTENTS })),
      leadUpdation: PRODUCT_LINES.map(({ taskType, commentRequired }) => ({
        actionId: taskType,
        commentRequired,
        config: UPDATE_INTENTS,
      })),
    }),
  'GET apis/holvern/v1/task/instance/leadCreationConfig': () =>
    ok({
      maxAllowedTimeForRescheduleInDays: 30,
      leadTaskConfigs: PRODUCT_LINES.map(({ displayText, commentRequired, definitionId }) => ({
        displayText,
        commentRequired,
        taskCreationMeta: { definitionId, campaignId: 'CAMPAIGN-LEADS' },
        leadCreationIntents: CREATION_INTENTS,
      })),
    }),
  'GET apis/holvern/v1/task/instance/leadUpdationConfig/:definitionId': ({ params }) => {
    // The lines differ only in whether a comment is required: TD-LOAN_LEAD gives true, the other
    // two false. An unknown id is answered as not found.
    const line = PRODUCT_LINES.find(({ definitionId }) => definitionId === params.definitionId);
    return line
      ? ok({ commentRequired: line.commentRequired, leadUpdationIntents: UPDATE_INTENTS })
      : notFound('Task definition');
  },
});
