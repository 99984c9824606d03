import { useRef, useState } from 'react';
import { AppConstants } from '../../../constants/AppConstants';
import { CameraWrapper } from '../../../device/camera/CameraWrapper';
import { useScreenLife } from '../../../navigation/useScreenLife';
import type { RestResult } from '../../../net/types';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { readText } from '../../../utils/read';
import { REV_PICKUP_IMAGES_CACHE_KEY } from '../constants/deviceFlowConstants';
import type { DeviceAnswer } from '../DeviceAnswer';
import { answerOf } from '../DeviceAnswer';
import type { ListSource } from '../useStepList';
import { useStepList } from '../useStepList';
import type { ImageCategory, SlotPlace } from './imageCategories';
import {
  readImageCategories,
  restoreImageCategories,
  saveImageCategories,
  withPhoto,
} from './imageCategories';

export interface PhotoKind {
  imageType: string;
  imageCategory: string;
}

export interface PhotoSource {
  /** The answer holds `data.imageCategories`. */
  categories: ListSource;
  /** `kind` goes into the form, beside the merchant's id. The answer holds `data.referenceId`. */
  upload: (file: { uri: string }, kind: PhotoKind) => Promise<RestResult>;
  /** Hears every upload's answer while the screen is open: the place for the event and the error sheet. */
  onUploaded: (answer: DeviceAnswer, photo: PhotoKind & { referenceId: string }) => void;
  /** The list is kept under it after every change; the pickups' common key unless given. */
  storageKey?: string;
  /** False: the step always starts with the service's empty slots. */
  restore?: boolean;
}

const isSamePlace = (one: SlotPlace, other?: SlotPlace) =>
  one.categoryIndex === other?.categoryIndex && one.imageIndex === other.imageIndex;

/** The photo slots of a pickup. Each photo goes up as soon as it is taken. */
export const usePickupPhotos = (source: PhotoSource) => {
  const { storageKey = REV_PICKUP_IMAGES_CACHE_KEY, restore = true } = source;
  const life = useScreenLife();
  const latest = useLatest(source);
  const list = useStepList(
    source.categories,
    'imageCategories',
    (data) => readImageCategories(data.imageCategories),
    restore ? () => restoreImageCategories(storageKey) : undefined,
  );
  const [changed, setChanged] = useState<ImageCategory[]>();
  const [selected, setSelected] = useState<SlotPlace>();
  const [uploads, setUploads] = useState<readonly SlotPlace[]>([]);
  // An upload's answer changes the list as it is by then, which may be newer than the last draw.
  const newest = useRef<ImageCategory[]>(undefined);

  const setPhoto = (place: SlotPlace, photo?: Parameters<typeof withPhoto>[2]) => {
    newest.current = withPhoto(newest.current ?? list.items ?? [], place, photo);
    setChanged(newest.current);
    void saveImageCategories(storageKey, newest.current);
  };

  const upload = async (place: SlotPlace, kind: PhotoKind, imagePath: string) => {
    setUploads((running) => [...running, place]);
    const request = latest.current.upload({ uri: imagePath }, kind);
    const answer = await answerOf(request, { isBare: true, needs: 'referenceId' });
    if (!life.isOpen) return;
    const referenceId = readText(answer.data, 'referenceId');
    setUploads((running) => running.filter((other) => other !== place));
    if (answer.success) setPhoto(place, { referenceId, imagePath });
    latest.current.onUploaded(answer, { ...kind, referenceId });
  };

  return {
    list,
    categories: changed ?? list.items,
    isAnyUploading: uploads.length > 0,
    isUploading: (place: SlotPlace) => uploads.some((other) => isSamePlace(place, other)),
    isSelected: (place: SlotPlace) => isSamePlace(place, selected),
    onImageRemove: (place: SlotPlace) => setPhoto(place),
    openCamera: (place: SlotPlace, kind: PhotoKind) => {
      setSelected(place);
      CameraWrapper({
        blurObject: { detectBlurImage: true, message: AppConstants.BLUR_DETECTOR.IMAGE_UPLOAD_MESSAGE },
        onSuccess: ({ path }) => life.isOpen && upload(place, kind, path),
        onCancel: () => {},
      });
    },
  };
};
