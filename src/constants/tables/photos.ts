import { FILE_PICKER } from '../../host/FilePicker';
import { imageUrl } from '../deploymentSettings';

export const photos = {
  cameraOptions: {
    quality: 0.4,
    maxHeight: 1000,
    maxWidth: 1000,
    title: 'ZUB BRANDING IMAGE',
    noData: true,
    storageOptions: { skipBackup: true, path: 'images' },
    path: 'images',
    copyImageToGallery: false,
    allowMultiple: false,
    get type() {
      return FILE_PICKER.CAMERA_AND_DOCUMENTS;
    },
    compressImage: true,
    compressionRatio: 80,
  },
  IMAGE_BLUR_CONSTANTS: {
    CONVOLUTIONAL_MATRIX: 'CLASSIC',
    SOFT_BLUR_RADIUS: '3.5',
    THRESHOLD_COLOR: '#CECECE',
    TURN_BLUR_DETECTOR_ON: true,
  },
  defaultCropAttributes: {
    behaviour: 'FIXED_CROP',
    aspectX: 16,
    aspectY: 9,
    borderColor: '#B3ffffff',
    withBorders: true,
    borderWidth: 8,
  },
  BLUR_DETECTOR: {
    TITLE: 'Image Upload Error',
    KYC_UPLOAD_MESSAGE:
      'The captured image is blurred and the KYC might get rejected. Please try again to take a clear image, or select IGNORE to continue.',
    IMAGE_UPLOAD_MESSAGE:
      'The captured image is blur. Please upload a clear image. Select IGNORE if you wish to continue with the captured image.',
    IGNORE: 'Ignore',
    KEEP_IT: 'Keep It',
    CANCEL: 'Cancel',
    RETAKE: 'Retake',
    BLUR_IMAGE: 'Blur Image',
  },
  IMAGE_URL: {
    EMPTY_TASK_BG: imageUrl('/images/zub/1120/480/empty-task-bg.png'),
    BLURRED_BANK: imageUrl('/images/zub/1120/480/blurred_bank_section.png'),
    IVR_MISSED_CALL: imageUrl('/images/zub/1120/480/ivr-missed-call.png'),
    NO_BANKS: imageUrl('/images/zub/1120/480/no_banks.png'),
    NO_BRANDING_QR: imageUrl('/images/zub/1120/480/no-branding-qr.png'),
    NO_BRANDING: imageUrl('/images/zub/1120/480/no-branding.png'),
    NO_GPS: imageUrl('/images/zub/1120/480/no-gps.png'),
    NO_MERCHANT: imageUrl('/images/zub/1120/480/no-merchant.png'),
    NO_SERVICE_MERCHANT: imageUrl('/images/zub/1120/480/no-service-merchant.png'),
    NO_WIFI: imageUrl('/images/zub/1120/480/no-wifi.png'),
    SUCCESS_IMAGE: imageUrl('/images/zub/1120/480/success-image.png'),
  },
  QC_AND_OQC: { BACK_HANDLER_MSG: 'Please do not go back or close the app until the process is complete.' },
} as const;
