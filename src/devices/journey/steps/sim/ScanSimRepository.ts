import { SmartDeviceNetworkHelper } from '../../../shared/SmartDeviceNetworkHelper';
import { AccessoryEnum, BuyerType, ProductCategory } from '../../shared/DevicesJourneyEnums';

const buildGetSimProvidersPayload = (merchantId: string, storeId: string) => ({
  buyer: { buyerType: BuyerType.MERCHANT, merchantId, storeId },
  supportedFilters: [],
  product: { productType: ProductCategory.ACCESSORY, accessoryType: AccessoryEnum.SIM },
});

/** The card itself is checked like a new device, with `StepProvider.validate`. */
export const ScanSimRepository = {
  fetchSimProviders: (merchantId: string, storeId: string) =>
    SmartDeviceNetworkHelper.getWorkFlowCatalogueOptions(buildGetSimProvidersPayload(merchantId, storeId)),
};
