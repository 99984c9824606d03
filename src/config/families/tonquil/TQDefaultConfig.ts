/*
 * Supplies the default settings for deploying a Tonquil: the NFC pop-up, the flow switches with
 * their status-check timing, and the pictures for each device variant. Picture addresses are built
 * by imageUrl as the module loads.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * The statusCheckInterval of 20000 fits three times into the statusCheckTimeout of 60000, so
 * changing one alters how many checks have room. Both variants carry the same seven picture names,
 * HERO to SUCCESS, so a lookup by variant and then by name works for either; a further variant
 * needs all seven.
 */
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
      TQ_1_0: {
        HERO: imageUrl('/images/images/merchants/500/667/tq-hero-1.png'),
        FRONT: imageUrl('/images/images/merchants/500/667/tq-1.png'),
        BOTTOM: imageUrl('/images/images/merchants/500/667/tq-1-bottom.png'),
        SCAN_SIM: imageUrl('/images/images/merchants/500/500/sim-packet-1.png'),
        INSERT_SIM: imageUrl('/images/zub/tq/500/500/SIM1.png'),
        LED_BLUE: imageUrl('/images/images/merchants/500/667/led-image-1.png'),
        SUCCESS: imageUrl('/images/images/merchants/500/667/success-tq-1.png'),
      },
      TQ_2_0: {
        HERO: imageUrl('/images/images/merchants/500/667/tq-2-iso-front.png'),
        FRONT: imageUrl('/images/images/merchants/500/667/tq-2-front.png'),
        BOTTOM: imageUrl('/images/images/merchants/500/667/tq-2-bottom.png'),
        SCAN_SIM: imageUrl('/images/images/merchants/500/500/sim-packet-1.png'),
        INSERT_SIM: imageUrl('/images/kef/tq/500/500/TQ2_SIM.png'),
        LED_BLUE: imageUrl('/images/kef/tq/500/667/TQ2_LED.png'),
        SUCCESS: imageUrl('/images/images/merchants/500/667/success-tq-2.png'),
      },
    },
  },
};
