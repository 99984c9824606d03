/*
 * Shows a single tile that is either a picture or a button for taking one, decided by whether
 * `uri` is empty. The address comes from a download at mounting or from the camera, and both ways
 * tell the parent through optional callbacks. Removing the picture empties the address, which
 * brings the camera button back. The tile keeps its address itself, so the parent can follow
 * changes but not set them.
 */
import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { CommonConstants } from '../../../../constants/CommonConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { useLatest } from '../../../../uikit/hooks/useLatest';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readText } from '../../../../utils/read';
import { FOS_APP } from '../actions/servicePaths';
import type { CapturedPicture } from '../pictures/CameraModal';
import { CameraModal } from '../pictures/CameraModal';

/**
 * The hidden overflow lets the rounded corners cut the picture too.
 */
const Tile = styled.View`
  align-items: center;
  justify-content: center;
  overflow: hidden;
  border-radius: ${Spacing.S4}px;
  background-color: ${Color.Background.mediumLite};
`;

const Picture = styled.Image`
  width: 100%;
  height: 100%;
`;

const RemoveButton = styled(IconButton)`
  position: absolute;
  right: 0;
  bottom: 0;
`;

const Caption = styled(Body.S().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

/** The local address of a document's picture; empty when it could not be fetched. */
const downloadDocument = async (docId: string, merchantId: string): Promise<string> => {
  // One size serves as both height and width of the request.
  const size = AppConstants.STORE_IMAGE_SIZE;
  const path = apiPath`${FOS_APP}/documents/download/${docId}?height=${size}&width=${size}`;
  // The document is asked for under its merchant, whose id goes into the tenant header.
  const { data } = await NetworkApiService.download(`/${path}`, docId, { 'x-Tenant-Id': merchantId });
  const file = readText(data, 'url');
  // An empty answer stays empty instead of becoming the bare path prefix, which callers would take
  // for a picture.
  return file && AppConstants.FILE_PATH + file;
};

interface KycImageHandlerProps {
  docId?: string;
  merchantId: string;
  title?: string;
  /**
   * Disables the camera button only; downloading and removing go on as before.
   */
  uploadDisable?: boolean;
  /** Shows a control that removes the picture. */
  cancel?: boolean;
  /**
   * Called after a download, not for a picture from the camera.
   */
  didDocDownloaded?: (uri: string, docId: string) => void;
  capturedImages?: (picture: CapturedPicture) => void;
  addImageUri?: (uri: string) => void;
}

/** One picture of a document: fetched once when it has an id, else taken with the camera. */
export const KycImageHandler = (props: KycImageHandlerProps) => {
  const { title, uploadDisable, cancel, capturedImages, addImageUri } = props;
  const { icon } = useThemeInComp().theme.color;
  const { width, height } = useWindowDimensions();
  const life = useScreenLife();
  const latest = useLatest(props);
  const [uri, setUri] = useState('');
  const [isCameraOpen, setCameraOpen] = useState(false);

  // The dependencies are holders, not the props themselves, so a new `docId` on a mounted tile
  // starts no download. A parent that swaps documents should key the tile by its id, as the
  // document list does.
  useEffect(() => {
    const { docId, merchantId } = latest.current;
    if (!docId) return;
    void downloadDocument(docId, merchantId).then((file) => {
      // Without a file the tile keeps its camera button and the parent hears nothing. The same
      // check drops an answer that comes after the screen has closed.
      if (!file || !life.isOpen) return;
      setUri(file);
      // Read from `latest` again, because the parent may have passed a new callback during the
      // download.
      latest.current.didDocDownloaded?.(file, docId);
    });
  }, [latest, life]);

  // One picture goes out twice: whole to `capturedImages`, and as a bare address to `addImageUri`.
  const take = (picture: CapturedPicture) => {
    setUri(picture.uri);
    setCameraOpen(false);
    capturedImages?.(picture);
    addImageUri?.(picture.uri);
  };

  // The parent learns of a removal by an empty address; `capturedImages` is not called again.
  const remove = () => {
    addImageUri?.('');
    setUri('');
  };

  // The tile is sized by the window: 400 by 800 gives 168 by 136, so two tiles fit side by side
  // (336) and three do not (504).
  return (
    <View>
      <Tile style={{ width: width * 0.42, height: height * 0.17 }}>
        {uri ? <Picture accessibilityLabel="Document picture" source={{ uri }} resizeMode="stretch" /> : null}
        {uri && cancel ? (
          <RemoveButton
            label="Remove"
            svg={IconRegistry.CancelGrey}
            color={icon.mediumLite}
            onPress={remove}
          />
        ) : null}
        {uri ? null : (
          <OpacityTouchable
            aria-label="Take a picture"
            disabled={uploadDisable}
            onPress={() => setCameraOpen(true)}
          >
            <SvgIcon svg={IconRegistry.ImageUploadBlue} fill={icon.secondary} width={40} height={40} />
          </OpacityTouchable>
        )}
      </Tile>
      {title ? <Caption>{title}</Caption> : null}
      {isCameraOpen ? (
        <CameraModal
          type={CommonConstants.CAMERA}
          closeCamera={() => setCameraOpen(false)}
          capturedImageList={take}
        />
      ) : null}
    </View>
  );
};
