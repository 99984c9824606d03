import { uuidV4 } from '../../../host/uuid';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { SbDataProvider } from '../core/SbDataProvider';
import { SB_DEFAULT_VARIANT, TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbServiceDataStore } from './SbServiceDataStore';

/** What the screens of the service flow share. */
export class SbServiceDataProvider extends SbDataProvider {
  readonly serviceStore = SbServiceDataStore.getInstance();

  constructor(life: ScreenLife) {
    super(life, { workFlow: TQ_WORK_FLOWS.SERVICE });
  }

  setServiceFlowIdentifier(): void {
    this.store.setServiceFlowIdentifier(uuidV4());
  }

  /** Makes a device the flow's. A flow that was handed over to may have left another one in the common store. */
  protected adoptDevice(device: UnknownRecord): void {
    const { store } = this;
    store.setSbDeviceDetails(device);
    store.setDeviceId(readText(device, 'deviceId'));
    store.setTQVariant(readText(device, 'deviceVariantMeta.deviceVariantType') || SB_DEFAULT_VARIANT);
    store.setMerchantId(readText(device, 'merchantId'));
    store.setStoreId(readText(device, 'mappedStoreDetails.id'));
  }

  /** The fields of a screen's enter and exit events. */
  screenFields(screenName: string) {
    return {
      flowIdentifier: this.store.getServiceFlowIdentifier(),
      screenName,
      workFlowType: TQ_WORK_FLOWS.SERVICE,
    };
  }
}
