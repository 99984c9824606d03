import { imageUrl } from '../../constants/deploymentSettings';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';
import { DeviceVariantImages } from './devicesJourney/DeviceVariantImages';

const { dazezadiVariantImages } = DeviceVariantImages;
const SCAN_SIM = imageUrl('/images/images/merchants/500/500/sim-packet-1.png');

export const TQDefaultConfig = {
  config: {
    nfcPopupConfig: {
      nfcPopupText: 'Deploy Tonquil',
      nfcPopupImage: imageUrl('/images/zub/tq/500/500/nfc.png'),
      nfcPopupMerchantTiers: ['TIER3', 'TIER4', 'TIER5', 'TIER6'],
    },
    SbMappingConfig: {
      killSwitchKefMandatoryFlow: true,
      killSwitchOrderByPassFlow: true,
      killSwitchQrNudgingFlow: true,
      selfOrderActionId: 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER',
      statusCheckTimeout: 60000,
      statusCheckInterval: 20000,
      taskClosingReasons: [
        { value: 'Bad network', displayText: 'Bad network' },
        { value: 'Merchant does not need device', displayText: 'Merchant does not need device' },
      ],
    },
    tqVariantImages: {
      TQ_1_0: { ...dazezadiVariantImages.TQ_1_0, SCAN_SIM },
      TQ_2_0: { ...dazezadiVariantImages.TQ_2_0, SCAN_SIM },
    },
  },
};

export const TQConfigKeys = { TQConfigKeys: 'tonquil' };

export class TQConfig extends ConfigFamily {
  static readonly TQConfigName = TQConfigKeys.TQConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new TQConfig(TQConfigKeys.TQConfigKeys, TQDefaultConfig.config),
  );
}

export const TQConfigProcessor = processorOf(TQConfig);
