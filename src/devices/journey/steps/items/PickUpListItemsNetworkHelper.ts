import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';

const STEP = 'apis/meridel/v1/step/accessory_pickup';

export const PickUpListItemsNetworkHelper = {
  getPickupItems: (workFlowId: string) => NetworkApiService.get(apiPath`${STEP}/fetch/items/${workFlowId}`),

  addPickUpItems: (workFlowId: string, body: object) =>
    NetworkApiService.post(apiPath`${STEP}/${workFlowId}/items`, body),
};

export const PickUpListItemsDataSource = PickUpListItemsNetworkHelper;
