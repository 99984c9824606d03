/*
 * Turns bare picture names into image addresses, those of the table as soon as the module loads.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * The name comes without its ending: tq becomes tq.png.
 */
export const picture = (name: string) => imageUrl(`/images/zub/tq/500/500/${name}.png`);

export const IMAGE_URL = {
  BARCODE: picture('tq-bottom'),
  DAZEZADI: picture('tq'),
  CELEBRATION_IMG: picture('celebration'),
  INSERT_SIM: picture('insert-sim'),
  LIMITED_OFFER: picture('limited-offer'),
  QR_BOARD: picture('qr-board'),
  REPLACE_SUCCESS: picture('replace-success'),
  WATCH_IMAGE: picture('watch'),
} as const;
