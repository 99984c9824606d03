import { imageUrl } from '../../constants/deploymentSettings';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const StoreOrderDefaultConfig = {
  config: {
    StoreOrderStatusMapping: {
      CREATED: 'ORDER INITIATED BUT NOT PAID',
      IN_PROGRESS: 'ORDER PAID, DEPLOYMENT PENDING',
      CONFIRMED: 'DEPLOYMENT DONE',
      CANCELLATION_REQUESTED: 'CANCELLATION REQUESTED',
      FAILED: 'ORDER CANCELLED',
      OUT_FOR_DELIVERY: 'AGENT ASSIGNED',
      DELIVERY_FAILED: 'ORDER COULD NOT BE FULFILLED',
    },
    StoreOrderProductImgMapping: {
      EDC: imageUrl('/images/zub/store/96/96/edc.png'),
      DAZEZADI: imageUrl('/images/zub/store/96/96/tonquil.png'),
    },
    FieldDisplayConfig: {
      fulfillmentId: { prefixLength: 4, suffixLength: 4, separator: '...', showFull: false },
    },
  },
};

export const StoreOrderConfigKeys = { StoreOrderConfigKeys: 'StoreOrderconfig' };

export class StoreOrderConfig extends ConfigFamily {
  static readonly StoreOrderConfigName = StoreOrderConfigKeys.StoreOrderConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new StoreOrderConfig(StoreOrderConfigKeys.StoreOrderConfigKeys, StoreOrderDefaultConfig.config),
  );
}

export const StoreOrderConfigProcessor = processorOf(StoreOrderConfig);
