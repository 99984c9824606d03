import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';

export const OrderInitConfirmationLoaderNetworkHelper = {
  /** Takes the reference that the pricing gave, not the order's `fulfilmentId`. */
  checkoutOrderStatus: (fulfilmentReferenceId: string) =>
    NetworkApiService.post(
      apiPath`apis/cadra/v2/checkout/product/fulfilment/status/${fulfilmentReferenceId}`,
    ),
};

export const OrderInitConfirmationLoaderDataSource = OrderInitConfirmationLoaderNetworkHelper;
