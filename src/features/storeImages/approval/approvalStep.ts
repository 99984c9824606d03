import { readList, readRecord, readText } from '../../../utils/read';

/** A category of an approval option, as its two screens are told of it. */
export interface ApprovalStepParams {
  title?: unknown;
  categoryTypes?: unknown;
  instruction?: unknown;
  /** The checklists. */
  approvalModule?: unknown;
  workFlowType?: unknown;
  stepName?: unknown;
}

export const readApprovalStep = (props: ApprovalStepParams) => ({
  title: readText(props, 'title'),
  categoryTypes: readList(props, 'categoryTypes'),
  instruction: readRecord(props, 'instruction'),
  approvalModule: readRecord(props, 'approvalModule'),
  workFlowType: readText(props, 'workFlowType'),
  stepName: readText(props, 'stepName'),
});

export type ApprovalStep = ReturnType<typeof readApprovalStep>;
