import { imageUrl } from '../../../constants/deploymentSettings';

const firstSpeaker = {
  HERO: imageUrl('/images/images/merchants/500/667/tq-hero-1.png'),
  FRONT: imageUrl('/images/images/merchants/500/667/tq-1.png'),
  BOTTOM: imageUrl('/images/images/merchants/500/667/tq-1-bottom.png'),
  INSERT_SIM: imageUrl('/images/zub/tq/500/500/SIM1.png'),
  LED_BLUE: imageUrl('/images/images/merchants/500/667/led-image-1.png'),
  SUCCESS: imageUrl('/images/images/merchants/500/667/success-tq-1.png'),
};

/** Pictures by device, variant and kind of picture; "default" serves every variant without pictures of its own. */
export const DeviceVariantImages = {
  edcVariantImages: {
    default: {
      BOTTOM_QR: imageUrl('/images/images/merchants/500/667/profile-back-qr.png'),
      BOTTOM: imageUrl('/images/images/merchants/500/667/profile-back.png'),
      INSERT_SIM: imageUrl('/images/images/merchants/500/500/profile-back.png'),
      SUCCESS: imageUrl('/images/images/merchants/500/667/success.png'),
    },
  },
  dazezadiVariantImages: {
    default: firstSpeaker,
    TQ_1_0: firstSpeaker,
    TQ_2_0: {
      HERO: imageUrl('/images/images/merchants/500/667/tq-2-iso-front.png'),
      FRONT: imageUrl('/images/images/merchants/500/667/tq-2-front.png'),
      BOTTOM: imageUrl('/images/images/merchants/500/667/tq-2-bottom.png'),
      INSERT_SIM: imageUrl('/images/kef/tq/500/500/TQ2_SIM.png'),
      LED_BLUE: imageUrl('/images/kef/tq/500/667/TQ2_LED.png'),
      SUCCESS: imageUrl('/images/images/merchants/500/667/success-tq-2.png'),
    },
  },
};
