import { getErrorMsg } from '../../../errors/getErrorMsg';
import { dataSourceCallbackBindPlainResp, type ResultCallback } from '../../../net/resultHandlers';
import type { RestResult } from '../../../net/types';
import { isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { HelpDeskNetworkHelper } from './HelpDeskNetworkHelper';

/** Throws the sentence for the agent when there is no data. */
const readData = (result: RestResult): UnknownRecord => {
  const { data: body } = result;
  if (readFlag(body, 'success') && isRecord(body) && isRecord(body.data)) {
    return body.data;
  }
  throw new Error(getErrorMsg(result));
};

export const HelpDeskDataSource = {
  async fetchAgentHashId(): Promise<UnknownRecord> {
    return readData(await HelpDeskNetworkHelper.getAgentHashId());
  },

  /** Empty when the answer holds no token. */
  async getTicketToken(): Promise<string> {
    return readText(readData(await HelpDeskNetworkHelper.getTicketToken()), 'accessToken');
  },

  /** Returns before the answer has come. */
  calloutSOS(latitude: number, longitude: number, callback: ResultCallback): void {
    void dataSourceCallbackBindPlainResp(HelpDeskNetworkHelper.calloutSOS(latitude, longitude), callback);
  },
};
