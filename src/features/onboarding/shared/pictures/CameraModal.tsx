/*
 * Shows the host's camera and, after a shot, the still in its place. The device event for a shot
 * becomes a `CapturedPicture` in state; that state chooses which of the two is drawn, and an
 * effect on it hands the picture to the opener. Dropping or retaking empties the state, which
 * brings the camera back, while the tick hands the same picture over again. Closing is left to the
 * opener, who decides through `openCamera` whether the modal is visible.
 */
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { ScreenModal } from '../../../../components/modals/ScreenModal';
import { AppConstants } from '../../../../constants/AppConstants';
import type { CommonConstants } from '../../../../constants/CommonConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { AppServerTime } from '../../../../context/AppServerTime';
import { CameraView } from '../../../../host/CameraView';
import { addDeviceListener, removeAllDeviceListeners } from '../../../../host/deviceEvents';
import { closeCameraModal } from '../../../../store/ModalActions';
import { useAppDispatch } from '../../../../store/storeHooks';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { useLatest } from '../../../../uikit/hooks/useLatest';
import { FlexRowAlignCenter, FlexStyles } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../../utils/object';
import { isRecord } from '../../../../utils/object';
import { readText } from '../../../../utils/read';

/** Further fields of the host's record pass through. */
export interface CapturedPicture extends UnknownRecord {
  /**
   * An event without a text here makes no picture.
   */
  uri: string;
  /**
   * Holds the same address as `uri`; no smaller image is made for it.
   */
  thumbNail: string;
  /** By the server's clock. */
  time: Date;
}

const CAMERA_EVENT = 'CameraView';

/**
 * Stands outside the component, so `init` gets the same array at each drawing rather than a new
 * one.
 */
const CAMERA_SETTINGS = [
  {
    compressRatio: '60',
    isCompressEnable: true,
    isCameraPortrait: true,
    minPreview: '1000',
    maxPreview: '1600',
  },
];

const Dark = styled.View`
  flex: 1;
  background-color: ${Color.Main.dark};
`;

const Picture = styled.Image`
  flex: 1;
`;

const CornerButton = styled(IconButton)`
  position: absolute;
  top: ${Spacing.S8}px;
  left: ${Spacing.S8}px;
`;

const BottomBar = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  padding: ${Spacing.S16}px;
`;

const Retake = styled(Body.L().Bold)`
  color: ${Color.Text.lite};
`;

interface CameraProps {
  /**
   * Asks the opener to take the camera away; nothing here hides it.
   */
  closeCamera: () => void;
  /**
   * May be called twice with one picture: when it is taken, and again when the agent presses the
   * tick.
   */
  capturedImageList: (picture: CapturedPicture) => void;
}

const CameraOrQRScan = ({ closeCamera, capturedImageList }: CameraProps) => {
  const dispatch = useAppDispatch();
  const { lite } = useThemeInComp().theme.color.background;
  const [picture, setPicture] = useState<CapturedPicture>();
  // The effect below reads the callback through this ref. As a dependency, a callback that the
  // opener creates anew while drawing would run the effect again and hand over the same picture
  // twice.
  const handBack = useLatest(capturedImageList);

  // Listens for as long as the component is mounted. The cleanup removes the listeners by event
  // name, not this one alone, so two of these cameras mounted together would silence each other.
  useEffect(() => {
    addDeviceListener(CAMERA_EVENT, (taken) => {
      const uri = readText(taken, 'uri');
      // The host's own fields are spread first, so `uri`, `thumbNail` and `time` from here win
      // over fields of the same name.
      if (uri && isRecord(taken))
        setPicture({ ...taken, uri, thumbNail: uri, time: AppServerTime.getAppDate() });
      // Runs for an unusable event too: the modal state in the store is closed whether or not a
      // picture came of it.
      dispatch(closeCameraModal());
    });
    return () => removeAllDeviceListeners(CAMERA_EVENT);
  }, [dispatch]);

  // Runs once the still has been set. A retake sets undefined, which passes by without a call, so
  // the opener isn't told that the earlier picture was dropped.
  useEffect(() => {
    if (picture) handBack.current(picture);
  }, [picture, handBack]);

  // The back button closes the camera from the still as well; it does not go back to the live view
  // as the corner button there does.
  useOnTopBackHandler(() => {
    dispatch(closeCameraModal());
    closeCamera();
  });

  const retake = () => setPicture(undefined);
  return picture ? (
    <Dark>
      <Picture source={{ uri: picture.uri }} resizeMode="contain" />
      <CornerButton label="Drop the picture" svg={IconRegistry.Close} color={lite} onPress={retake} />
      <BottomBar>
        <OpacityTouchable onPress={retake}>
          <Retake>{AppConstants.CAMERA_RETAKE}</Retake>
        </OpacityTouchable>
        <IconButton
          label="Keep the picture"
          svg={IconRegistry.Tick}
          color={lite}
          onPress={() => capturedImageList(picture)}
        />
      </BottomBar>
    </Dark>
  ) : (
    <Dark>
      <CameraView style={FlexStyles.flex1} init={CAMERA_SETTINGS} />
      <CornerButton
        label="Close camera"
        svg={IconRegistry.ArrowBack}
        size={28}
        color={lite}
        onPress={closeCamera}
      />
    </Dark>
  );
};

interface CameraModalProps extends CameraProps {
  /**
   * An opener that mounts the modal just while it is needed can leave this out.
   */
  openCamera?: boolean;
  /** The only kind that it shows. */
  type?: typeof CommonConstants.CAMERA;
}

/** The host's camera over the whole screen; each picture goes to the opener at once. */
export const CameraModal = ({ openCamera = true, closeCamera, capturedImageList }: CameraModalProps) => (
  <ScreenModal visible={openCamera} animationType="fade" onRequestClose={closeCamera}>
    <CameraOrQRScan closeCamera={closeCamera} capturedImageList={capturedImageList} />
  </ScreenModal>
);
