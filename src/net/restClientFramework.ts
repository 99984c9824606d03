import { URL_CONFIG } from '../host/UrlConfig';
import { SingletonWrapper } from '../utils/SingletonWrapper';
import type { GenericNetworkBuilder } from './GenericNetworkBuilder';
import { NetworkMiddleware } from './NetworkMiddleware';
import { NetworkPlugin } from './NetworkPlugin';
import { RestClientBuilder } from './RestClientBuilder';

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
