/*
 * Shows a photo full screen with a title bar, and a loader until the picture has finished loading.
 * Visibility belongs to the store: the back button, the close button and the system's back request
 * all dispatch the same action, and the modal follows the flag.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { closeImageModal } from '../../../store/ModalActions';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { Color } from '../../../uikit/tokens/Color';

const Dark = styled.View`
  flex: 1;
  background-color: ${Color.Main.dark};
`;

const Picture = styled.Image`
  position: absolute;
  width: 100%;
  height: 100%;
`;

/** One photo over the whole screen, while the store's `openImage` is set. */
export const ImageModal = ({ uri, headerName }: { uri: string; headerName: string }) => {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector((state) => state.modal.openImage);
  // Holds the address that finished loading instead of a yes or no, so a new uri brings the loader
  // back without a reset. Since onLoadEnd also fires after a failure, the loader does not spin
  // forever on a broken picture.
  const [loadedUri, setLoadedUri] = useState('');
  const close = () => dispatch(closeImageModal());
  return (
    <ScreenModal visible={isOpen} animationType="fade" onRequestClose={close}>
      <Dark>
        <RootAppBar title={headerName} onBackPress={close} onClosePress={close} />
        <Flex1>
          {loadedUri === uri ? null : <Loader />}
          <Picture
            aria-label={headerName}
            source={{ uri }}
            resizeMode="contain"
            onLoadEnd={() => setLoadedUri(uri)}
          />
        </Flex1>
      </Dark>
    </ScreenModal>
  );
};
