/*
 * Fetches a store's orders page by page and turns them into cards. For each page the settings are
 * read first, then the request is sent for the last six months, and its results are mapped with
 * those settings. A page that can't be used becomes an error answer, which the pager reports
 * through a modal.
 */
import { StoreOrderConfig } from '../../../config/families/StoreOrderConfig';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { last6months } from '../../../utils/date';
import { getObjectValue, isRecord } from '../../../utils/object';
import type { PageAnswer, PageRequest } from '../../../utils/Pager';
import { Pager } from '../../../utils/Pager';
import { readNumber } from '../../../utils/read';
import { readConfig } from '../followConfig';
import { isSuccess } from '../readFields';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { TicketOrderConstants } from '../TicketOrderConstants';
import type { OrderCard } from './orderCards';
import { toOrderCard } from './orderCards';

const OrderListNetworkHelper = {
  getOrderListData: (body: object) =>
    NetworkApiService.post('apis/merchant-insights/v1/agent/fulfillments/list', body),
};

/**
 * Card building relies on these three sections of the config, so each must be an object before
 * orders are mapped.
 */
const SETTINGS = ['StoreOrderStatusMapping', 'StoreOrderProductImgMapping', 'FieldDisplayConfig'];

const getOrderListDetails = async (
  { offset, pageSize }: PageRequest,
  { merchantId, storeId }: StoreIds,
): Promise<PageAnswer<OrderCard>> => {
  // Falls back to the built-in settings when reading fails, so a storage problem alone doesn't
  // stop the request.
  const config = await readConfig(StoreOrderConfig.clazz.getInstance());
  const { fromDate, toDate } = last6months();
  const result = await OrderListNetworkHelper.getOrderListData({
    merchantId,
    from: fromDate,
    to: toDate,
    transactionType: 'FULFILLMENT',
    serviceType: ['DEVICE_REGISTRATION'],
    offset,
    size: pageSize,
    filters: { storeIds: [storeId] },
  });
  if (!isSuccess(result)) return { error: getErrorMsg(result) };

  const orders = getObjectValue(result.data, 'data.results');
  const hasSettings = SETTINGS.every((name) => isRecord(getObjectValue(config, name)));
  // An empty list passes without settings, as there is nothing to map. With 3 orders and one
  // section missing, the page fails instead. The error is empty because the server sent no message
  // for this case.
  if (!Array.isArray(orders) || (orders.length > 0 && !hasSettings)) return { error: '' };
  return {
    items: orders.map((order) => toOrderCard(order, config)),
    total: readNumber(result.data, 'data.totalResults'),
  };
};

/** A store's device orders of the last six months. Any page that fails ends the visit. */
export class OrderListProviderImpl extends Pager<OrderCard, StoreIds> {
  constructor(life: ScreenLife) {
    super({
      life,
      pageSize: TicketOrderConstants.ORDER_LIMIT,
      fetchPage: getOrderListDetails,
      // Closing the modal leaves the screen, so the agent isn't left with a partly loaded list.
      onFailure: ({ message }) => showErrorModal(life, { body: message, onClose: () => wayOut(life) }),
    });
  }
}
