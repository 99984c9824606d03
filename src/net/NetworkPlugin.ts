import type { GenericRestData } from './GenericRestData';
import { NetworkBridge } from './NetworkBridge';
import { noteRequest } from './NetworkMiddleware';
import { RequestType } from './RequestType';
import type { PluginInterface } from './types';

export const NetworkPlugin: PluginInterface = {
  processRequest: async (record: GenericRestData) => {
    noteRequest(record);
    const { requestType, baseUrl, subUrl, headers, httpMethod, bodyJSON, fileName } = record;
    return requestType === RequestType.DOWNLOAD.name
      ? NetworkBridge.download(baseUrl + subUrl, headers, httpMethod, bodyJSON, fileName ?? undefined)
      : NetworkBridge.processRequest(JSON.stringify(record));
  },
};
