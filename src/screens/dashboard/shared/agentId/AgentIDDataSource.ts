import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { NetworkConstants } from '../../../../net/NetworkConstants';
import { isUnanswered } from '../../../../net/resultHandlers';
import type { RestResult } from '../../../../net/types';
import { getObjectValue } from '../../../../utils/object';
import { readFlag, readText } from '../../../../utils/read';
import { AgentIDDataStore, type AgentIDStatus } from './AgentIDDataStore';
import { AgentIDNetworkHelper, type PhotoDecision, type PhotoFile } from './AgentIDNetworkHelper';
import { AgentIDUploadStatus } from './AgentIDUploadStatus';

/** Both are empty while nothing is known; only an approved photo has an address. */
export interface AgentImageStatus {
  status: string;
  ImageUrl: string;
}

const PHOTO_SIZE = '/74/74';

/** The service's own message, else what the failure says of itself: without a connection there is no answer. */
const showFailure = (result: RestResult): void =>
  showLongToast(readText(result.data, 'message') || getErrorMsg(result));

/** The service calls only a photo in waiting a success: an approved one comes with `success` false. */
const readPhotoStatus = (body: unknown): AgentImageStatus => {
  const isInWaiting = readFlag(body, 'success');
  const docstoreId = readText(body, 'data.docstoreId');
  if (isInWaiting) {
    return { status: docstoreId ? AgentIDUploadStatus.PENDING_APPROVAL : '', ImageUrl: '' };
  }
  return docstoreId
    ? {
        status: AgentIDUploadStatus.APPROVED,
        ImageUrl: NetworkConstants.DOCSTORE_URL + docstoreId + PHOTO_SIZE,
      }
    : { status: AgentIDUploadStatus.NOT_UPLOAD, ImageUrl: '' };
};

/** The `data` of a successful answer; any other answer fails, after its message has been shown. */
const dataOf = async (request: Promise<RestResult>): Promise<unknown> => {
  const result = await request;
  if (readFlag(result.data, 'success')) return getObjectValue(result.data, 'data') ?? {};
  showFailure(result);
  throw result.data;
};

export const AgentIDDataSource = {
  async uploadDocuments(file: PhotoFile): Promise<true> {
    const result = await AgentIDNetworkHelper.uploadIDPhoto(file);
    if (readFlag(result.data, 'success')) return true;
    showFailure(result);
    throw result;
  },

  profileIDImageStatusUpdate: (decision: PhotoDecision): Promise<RestResult> =>
    AgentIDNetworkHelper.profileIDImageStatusUpdate(decision),

  /** Never fails. Without an answer from the service nothing is known of the photo. */
  async getAgentImageStatus(agentId: string): Promise<AgentImageStatus> {
    const result = await AgentIDNetworkHelper.getAgentImageStatus(agentId);
    return isUnanswered(result) ? { status: '', ImageUrl: '' } : readPhotoStatus(result.data);
  },

  getAgentDetailsByIDForTask: (agentId: string): Promise<unknown> =>
    dataOf(AgentIDNetworkHelper.getAgentDetailsByIDForTask(agentId)),

  getAgentDigitIDDetails: (agentId: string): Promise<unknown> =>
    dataOf(AgentIDNetworkHelper.getAgentDigitIDDetails(agentId)),

  getAgentIDStatus: (): AgentIDStatus => AgentIDDataStore.getInstance().getAgentIDStatus(),

  setAgentIDStatus: (agentId: string, status: string): void =>
    AgentIDDataStore.getInstance().setAgentIDStatus(agentId, status),

  getAgentIDImageURL: (): string => AgentIDDataStore.getInstance().getAgentIDImageURL(),

  setAgentIDImageURL: (url: string): void => AgentIDDataStore.getInstance().setAgentIDImageURL(url),
};
