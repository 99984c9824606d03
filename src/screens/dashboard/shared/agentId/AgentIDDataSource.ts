import { showLongToast } from '../../../../host/toast';
import { NetworkConstants } from '../../../../net/NetworkConstants';
import type { RestResult } from '../../../../net/types';
import { getObjectValue, isNullOrEmptyObject } from '../../../../utils/object';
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

const showServerMessage = (body: unknown): void => {
  const message = readText(body, 'message');
  if (message) showLongToast(message);
};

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
  const { data: body } = await request;
  if (readFlag(body, 'success')) return getObjectValue(body, 'data') ?? {};
  showServerMessage(body);
  throw body;
};

export const AgentIDDataSource = {
  async uploadDocuments(file: PhotoFile): Promise<true> {
    const result = await AgentIDNetworkHelper.uploadIDPhoto(file);
    if (readFlag(result.data, 'success')) return true;
    showServerMessage(result.data);
    throw result;
  },

  profileIDImageStatusUpdate: (decision: PhotoDecision): Promise<RestResult> =>
    AgentIDNetworkHelper.profileIDImageStatusUpdate(decision),

  /** Never fails. Without an answer from the service nothing is known of the photo. */
  async getAgentImageStatus(agentId: string): Promise<AgentImageStatus> {
    const { data: body, error } = await AgentIDNetworkHelper.getAgentImageStatus(agentId);
    const isUnanswered = !body || (error && isNullOrEmptyObject(body));
    return isUnanswered ? { status: '', ImageUrl: '' } : readPhotoStatus(body);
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
