/*
 * Shows one picture from a url in a sliding modal. The cross and the back key share the `close` of
 * `useSlideOut`, which also supplies the visibility, so both ways out run alike.
 */
import styled from 'styled-components/native';
import { SlidingModal } from '../../../../components/modals/SlidingModal';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { readText } from '../../../../utils/read';
import { useSlideOut } from '../useSlideOut';

const Page = styled.View`
  flex: 1;
  justify-content: center;
`;

/**
 * The box has a fixed height; "contain" fits a picture of other proportions inside it without
 * cropping.
 */
const Picture = styled.Image`
  width: 100%;
  height: 360px;
`;

/** The cross itself stands 16 from both edges; its touch area reaches further. */
const CloseButton = styled(IconButton)`
  position: absolute;
  top: 6px;
  right: 6px;
`;

/** A whole picture over the dimmed screen. */
export const ImagePreviewModal = (props: { url?: string }) => {
  const { theme } = useThemeInComp();
  const { isVisible, close } = useSlideOut();
  // An empty text mounts no image, which leaves the page with just its cross.
  const uri = readText(props, 'url');
  return (
    <SlidingModal isVisible={isVisible} onBackKey={close}>
      <Page>
        {uri ? <Picture source={{ uri }} resizeMode="contain" /> : null}
        <CloseButton label="Close" svg={IconRegistry.Close} color={theme.color.text.lite} onPress={close} />
      </Page>
    </SlidingModal>
  );
};
