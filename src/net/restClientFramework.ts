/*
 * Sends the app's requests to the host through one shared client. The plugin chooses between the
 * bridge's two calls by the type of the record, and the middleware sees what comes back.
 */
import { URL_CONFIG } from '../host/UrlConfig';
import { SingletonWrapper } from '../utils/SingletonWrapper';
import { RequestType } from './enumerations';
import type { GenericNetworkBuilder } from './GenericNetworkBuilder';
import type { GenericRestData } from './GenericRestData';
import { NetworkBridge } from './NetworkBridge';
import { NetworkMiddleware, noteRequest } from './NetworkMiddleware';
import { RestClientBuilder } from './RestClientBuilder';
import type { PluginInterface } from './types';

export const NetworkPlugin: PluginInterface = {
  processRequest: async (record: GenericRestData) => {
    // Comes before both bridge calls, so the request is noted before an answer can arrive.
    noteRequest(record);
    const { requestType, baseUrl, subUrl, headers, httpMethod, bodyJSON, fileName } = record;
    // A download takes separate arguments and a joined address; other requests hand over the whole
    // record as JSON.
    return requestType === RequestType.DOWNLOAD.name
      ? NetworkBridge.download(baseUrl + subUrl, headers, httpMethod, bodyJSON, fileName ?? undefined)
      : NetworkBridge.processRequest(JSON.stringify(record));
  },
};

/**
 * The factory delays reading `BASE_URL` until a client is needed.
 */
const client = new SingletonWrapper(() =>
  new RestClientBuilder()
    .baseUrl(URL_CONFIG.BASE_URL)
    .plugin(NetworkPlugin)
    .applyMiddleware(NetworkMiddleware)
    .build(),
);

/** The app's REST client, made with the first request. */
export const restClientFramework = {
  networkRequestBuilder: (): GenericNetworkBuilder => client.getInstance().networkRequestBuilder(),
};
