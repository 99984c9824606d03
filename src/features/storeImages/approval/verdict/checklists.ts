/*
 * Turns the service's remark lists into checklist items, and the ticked keys back into the review
 * detail of an approval. `readChecklist` supplies title, subtitle and items for the sheet; once
 * submitted, `reviewDetailOf` uses the workflow table to send its checks under the workflow's
 * group name.
 */
import { ownEntry } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import type { CheckItem } from './CheckSelectionModal';
export type ReasonType = 'accept' | 'reject';

export interface RemarkItem extends CheckItem {
  /** A check on the accept list, a reason's code on the reject list. */
  key: string;
}

/**
 * The reason type is the prefix of the field names: 'accept' reads `acceptRemarkList` and
 * `acceptRemarkInstruction`. Numbering items by position keeps `index` unique even if two share a
 * key.
 */
export const readChecklist = (approvalModule: unknown, reasonType: ReasonType) => ({
  title: readText(approvalModule, `${reasonType}RemarkInstruction.title`),
  subtitle: readText(approvalModule, `${reasonType}RemarkInstruction.desc`),
  items: readList(approvalModule, `${reasonType}RemarkList`).map(
    (item, index): RemarkItem => ({
      index,
      key: readText(item, 'key'),
      label: readText(item, 'label'),
      desc: readText(item, 'desc'),
    }),
  ),
});

/**
 * Group and check names go into the request as written, so renaming one changes the payload.
 */
const WORKFLOW_CHECKS = {
  BRAND_IMAGE_VERIFICATION: {
    group: 'brandImageReviewDetail',
    checks: ['mobileMerchantCheck', 'validImagesCheck', 'validMccCheck'],
  },
  BUSINESS_PROOF_IMAGE_VERIFICATION: {
    group: 'businessProofImageReviewDetail',
    checks: ['merchantAddressCheck', 'cbsNameCheck', 'mobileNumberCheck'],
  },
  SALEABILITY_IMAGE_VERIFICATION: {
    group: 'saleabilityImageReviewDetail',
    checks: ['billBookStatusCheck', 'premiumStoreCheck', 'transactionPotentialCheck'],
  },
};

const getMappedkeyForWorkFlow = (workFlowType: string): string =>
  ownEntry(WORKFLOW_CHECKS, workFlowType)?.group ?? '';

/**
 * With only 'validMccCheck' ticked, the brand workflow's three checks become false, false and
 * true.
 */
const getPayloadKeysFromWorkFlow = (workFlowType: string): string[] =>
  ownEntry(WORKFLOW_CHECKS, workFlowType)?.checks ?? [];

/** The service expects every check of the workflow, the unticked ones as false. */
export const reviewDetailOf = (workFlowType: string, ticked: readonly string[]) => ({
  [getMappedkeyForWorkFlow(workFlowType)]: Object.fromEntries(
    [...getPayloadKeysFromWorkFlow(workFlowType), ...ticked].map((key) => [key, ticked.includes(key)]),
  ),
});
