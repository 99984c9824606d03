/*
 * Sends the inventory requests and offers them in two forms. `InventoryNetworkHelper` returns
 * promises; `InventoryDataSource` passes these on, except for three calls that take a callback
 * instead. A request built here goes through `get` or `post`, usually through `accepted`, which
 * turns a refusal into a rejection, and in some calls through `errorHandler`, which turns a
 * rejection back into a result. A caller has to know which kind it holds: some need a `catch`,
 * others a look at the result.
 */
import { errorHandler } from '../../errors/errorHandler';
import { getErrorMsg, hasFailed } from '../../errors/getErrorMsg';
import { apiPath, withQuery } from '../../net/apiPath';
import { HttpRequestType } from '../../net/enumerations';
import { NetworkApiService, ServicePrefixes } from '../../net/NetworkApiService';
import type { NetworkResponse } from '../../net/NetworkResponse';
import { restClientFramework } from '../../net/restClientFramework';
import type { ApiErrorInfo, RestResult } from '../../net/types';
import { InventoryStrings } from './InventoryStrings';

/**
 * `path` must begin with a slash, since none is put in between.
 */
const pelmgard = (path: string): string => ServicePrefixes.PELMGARD + path;

const requestTo = (subUrl: string) =>
  restClientFramework.networkRequestBuilder().subUrl(subUrl).tokenRequired(true);

/**
 * Being `async`, it also turns an exception thrown while the request is built into a rejection, so
 * that callers meet failure in one form.
 */
const get = async (subUrl: string): Promise<NetworkResponse> =>
  requestTo(subUrl).method(HttpRequestType.GET).build().async();

const post = async (subUrl: string, body: object): Promise<NetworkResponse> =>
  requestTo(subUrl).method(HttpRequestType.POST).bodyJSON(body).build().async();

/** The service also refuses with status 200. */
const accepted = (response: NetworkResponse): NetworkResponse => {
  // Throws the response itself, not an `Error`, so that a later handler can still read the
  // server's answer from it.
  if (hasFailed(response)) throw response;
  return response;
};

/**
 * Builds the call for one step: `transfer('init')` posts to `/v1/zub/transfer/init` and rejects
 * when refused.
 */
const transfer = (step: string) => (body: object) =>
  post(pelmgard(`/v1/zub/transfer/${step}`), body).then(accepted);

/**
 * Turns a rejection into a `RestResult`. The wrapped call must already contain `accepted`;
 * otherwise a refusal with status 200 would never reach `errorHandler`.
 */
const resolving =
  (call: (body: object) => Promise<NetworkResponse>) =>
  (body: object): Promise<RestResult> =>
    call(body).catch(errorHandler);

/**
 * The calls through the facade, `getAgentID` and those that send off or decide a transfer always resolve; all others
 * reject with a failed or refused response.
 */
export const InventoryNetworkHelper = {
  getAuditEligibilityAndAssetList: () =>
    NetworkApiService.get(pelmgard('/v1/ownership/claims/pending/summary')),
  claimAsset: (body: object) => NetworkApiService.post(pelmgard('/v1/ownership/claims/claim'), body),
  markAsLostAsset: (body: object) => NetworkApiService.post(pelmgard('/v1/assets/markAsLost'), body),
  markAsFoundAsset: (body: object) => NetworkApiService.post(pelmgard('/v1/assets/markAsFound'), body),
  getDeviceDetail: (qrString: string) =>
    NetworkApiService.get(withQuery(pelmgard('/v1/inventory/getAssetDetailByQr'), { qrString })),

  // `accepted` has to stand before `catch`: in the other order its refusal would reject the
  // promise.
  getAgentID: (phone: string): Promise<RestResult> =>
    get(apiPath`${ServicePrefixes.SARNET}/v1/user?searchType=PHONE_NUMBER&searchValue=${phone}`)
      .then(accepted)
      .catch(errorHandler),

  getAuditPendingList: (body: object) =>
    post(pelmgard('/v1/ownership/claims/asset/list'), body).then(accepted),
  deviceDetailByQr: (body: object) => post(pelmgard('/v2/inventory/getAssetDetailByQr'), body).then(accepted),

  getPendingTransferReq: () => get(pelmgard('/v1/zub/transfer/fetch/pending')).then(accepted),
  // Reads a single request by its id with GET; the history is a POST to `fetch` itself.
  fetchTransferRequestDetail: (requestId: string) =>
    get(apiPath`${ServicePrefixes.PELMGARD}/v1/zub/transfer/fetch/${requestId}`).then(accepted),
  getTransferRequestHistory: transfer('fetch'),
  transferAssetInit: transfer('init'),
  /** A refusal with status 200 resolves: its callers have their own words for it. */
  addTransferAsset: (body: object) => post(pelmgard('/v1/zub/transfer/add-asset'), body),
  removeTransferAsset: transfer('remove-asset'),
  submitTransferRequest: resolving(transfer('submit')),
  approveTransferRequest: resolving(transfer('approve')),
  rejectTransferRequest: resolving(transfer('reject')),
};

/** A failed call always comes with an `errorMsg`. */
type Callback<Result> = (body: unknown, error: Partial<ApiErrorInfo>) => Result;

/**
 * Both handlers go into one `then`, so an exception thrown by the callback is not caught by the
 * second handler and the callback does not run twice. After a rejection it receives an empty body
 * and a message; after an answer without an error it receives an empty object, so that `errorMsg`
 * can be read without a check.
 */
const answer = <Result>(call: Promise<RestResult>, callback: Callback<Result>): Promise<Result> =>
  call.then(
    ({ data, error }) => callback(data, error ?? {}),
    (failure) => callback({}, { errorMsg: getErrorMsg(failure, InventoryStrings.SOMETHING_WENT_WRONG) }),
  );

/**
 * Puts the callback second, after the request's argument; whatever the callback returns becomes
 * the value of the promise.
 */
const withCallback =
  <Argument>(call: (argument: Argument) => Promise<RestResult>) =>
  <Result>(argument: Argument, callback: Callback<Result>) =>
    answer(call(argument), callback);

/**
 * These three are taken out of the spread because versions with a callback take their names below.
 */
const { getAuditEligibilityAndAssetList, getAuditPendingList, getDeviceDetail, ...promised } =
  InventoryNetworkHelper;

/** The calls with a callback resolve once it has run. */
export const InventoryDataSource = {
  ...promised,
  getAuditEligibilityAndAssetList: <Result>(callback: Callback<Result>) =>
    answer(getAuditEligibilityAndAssetList(), callback),
  getAuditPendingList: withCallback(getAuditPendingList),
  getDeviceDetail: withCallback(getDeviceDetail),
};
