import { postBulkEvent } from '../../analytics/postEvent';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import type { CropOptions } from '../../host/Crop';
import type { PickedFile, PickerOptions } from '../../host/FilePicker';
import { placeOf, type ScreenRef, topScreen } from '../../navigation/openScreens';
import { holdStepWhileCovered } from '../../net/holdWhileCovered';
import { isRecord } from '../../utils/object';
import { askAgent } from '../askAgent';
import { Camera } from './Camera';
import { crop, cropInit } from './filePicker';

export interface BlurObject {
  detectBlurImage: boolean;
  /** Body of the dialog that a blurred photo opens. */
  message: string;
}

export interface CaptureRequest {
  onSuccess: (file: PickedFile) => void;
  /** There is no photo for now; a blurred one that the agent keeps still reaches `onSuccess` later. */
  onCancel: () => void;
  blurObject: BlurObject;
  isCropRequired?: boolean;
  cropAttributes?: Omit<CropOptions, 'srcUrl'>;
}

interface Capture extends CaptureRequest {
  /** False once the page that asked has closed: neither photo nor question is for the one on top by then. */
  isWanted: () => boolean;
}

const pickerOptions = (detectBlur: boolean): PickerOptions => {
  const blurConstants = getGeneralConfigValue(GeneralConfigKeys.IMAGE_BLUR_CONSTANTS);
  return {
    ...AppConstants.cameraOptions,
    ...(isRecord(blurConstants) ? blurConstants : {}),
    DETECT_BLUR: detectBlur,
  };
};

const finish = async (file: PickedFile, request: CaptureRequest): Promise<void> => {
  const { onSuccess, onCancel, isCropRequired = false, cropAttributes } = request;
  if (!isCropRequired) {
    onSuccess(file);
    return;
  }
  let path: string;
  try {
    cropInit();
    path = await crop({ ...(cropAttributes ?? AppConstants.defaultCropAttributes), srcUrl: file.path });
  } catch {
    onCancel();
    return;
  }
  onSuccess({ ...file, path });
};

const askAboutBlur = (file: PickedFile, request: Capture): void => {
  askAgent({
    heading: AppConstants.BLUR_DETECTOR.TITLE,
    primaryMsg: request.blurObject.message,
    primaryBtnTxt: AppConstants.BLUR_DETECTOR.IGNORE,
    secondaryBtnTxt: AppConstants.BLUR_DETECTOR.RETAKE,
    onPrimaryBtnClick: () => {
      postBulkEvent(AnalyticsEvents.IGNORE_IMAGE_EVEN_IF_BLUR);
      void finish(file, request);
    },
    onSecondaryBtnClick: () => {
      postBulkEvent(AnalyticsEvents.RETAKE_IMAGE_DUE_TO_BLUR);
      void capture(request);
    },
  });
  postBulkEvent(AnalyticsEvents.BLUR_IMAGE_DETECTED);
};

const capture = (request: Capture): Promise<void> =>
  Camera(pickerOptions(request.blurObject.detectBlurImage), (success, file) => {
    if (!success || !request.isWanted()) {
      request.onCancel();
    } else if (file.blurry) {
      request.onCancel();
      askAboutBlur(file, request);
    } else {
      void finish(file, request);
    }
  });

/** The page whose photo is being taken. */
let asker: ScreenRef | undefined;

/**
 * Takes a photo, checked for blur and cropped as asked. A page's second call, made before the first one has its photo,
 * belongs to that same capture. A call from another page shows that the camera has gone, though the host may never have
 * answered.
 */
export const CameraWrapper = (request: CaptureRequest): null => {
  const page = topScreen();
  if (asker?.key === page.key) return null;
  asker = page;
  const whenDone =
    <T extends unknown[]>(report: (...result: T) => void) =>
    (...result: T): void => {
      if (asker === page) asker = undefined;
      report(...result);
    };
  const run = holdStepWhileCovered();
  const isWanted = () => page.key === '' || placeOf(page) >= 0;
  void capture({
    ...request,
    isWanted,
    onSuccess: whenDone((file) => run(() => isWanted() && request.onSuccess(file))),
    onCancel: whenDone(request.onCancel),
  });
  return null;
};
