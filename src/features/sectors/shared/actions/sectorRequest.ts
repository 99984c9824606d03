import { getErrorMsg } from '../../../../errors/getErrorMsg';
import type { RestResult } from '../../../../net/types';
import type { FramedRequest, RequestAction } from '../../../../session/framedRequest';
import { framedRequest, reportOnly, successWith, toastThen } from '../../../../session/framedRequest';
import type { PageAnswer } from '../../../../utils/Pager';
import { readList, readNumber } from '../../../../utils/read';

export type OnDone = (success: boolean) => void;

export const hasData = successWith('data');

export const hasMerchantPage = successWith('data.response');

/** The usual course of a sector's or an agent's read: it needs `data`, toasts a refusal and tells `onDone` of it. */
export const sectorRequest = (request: FramedRequest, onDone?: OnDone): RequestAction =>
  framedRequest({
    isSuccess: hasData,
    onRefusal: toastThen(() => onDone?.(false)),
    onException: reportOnly,
    ...request,
  });

/** What an action that reads a page of merchants resolved to, for a pager. */
export const readMerchantPage = (result: RestResult | undefined): PageAnswer<unknown> =>
  hasData(result?.data)
    ? { items: readList(result?.data, 'data.response'), total: readNumber(result?.data, 'data.total') }
    : { error: getErrorMsg(result) };
