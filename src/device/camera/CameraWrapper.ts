import { postBulkEvent } from '../../analytics/postEvent';
import { GeneralConfigKeys } from '../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import type { CropOptions } from '../../host/Crop';
import type { PickedFile, PickerOptions } from '../../host/FilePicker';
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

const askAboutBlur = (file: PickedFile, request: CaptureRequest): void => {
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

const capture = (request: CaptureRequest): Promise<void> =>
  Camera(pickerOptions(request.blurObject.detectBlurImage), (success, file) => {
    if (!success) {
      request.onCancel();
    } else if (file.blurry) {
      request.onCancel();
      askAboutBlur(file, request);
    } else {
      void finish(file, request);
    }
  });

let isCapturing = false;

const whenDone =
  <T extends unknown[]>(report: (...result: T) => void) =>
  (...result: T): void => {
    isCapturing = false;
    report(...result);
  };

/**
 * Takes a photo, checked for blur and cropped as asked. Screens call it while they draw, so a call made
 * before an earlier one has its photo belongs to that same capture.
 */
export const CameraWrapper = (request: CaptureRequest): null => {
  if (!isCapturing) {
    isCapturing = true;
    const run = holdStepWhileCovered();
    void capture({
      ...request,
      onSuccess: whenDone((file) => run(() => request.onSuccess(file))),
      onCancel: whenDone(request.onCancel),
    });
  }
  return null;
};
