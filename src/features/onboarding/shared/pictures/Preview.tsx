/*
 * Lays a single picture over the screen with a close button in its corner. It keeps no state: the
 * corner button and the system's close request both end in `onClose`, and the opener then has to
 * stop drawing it.
 */
import styled from 'styled-components/native';
import { Page } from '../../../../components/layout/Page';
import { ScreenModal } from '../../../../components/modals/ScreenModal';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';

const Picture = styled.Image`
  width: 100%;
  height: 100%;
`;

/**
 * Lies outside the layout flow and is drawn after the picture, so it stays on top of it.
 */
const CloseButton = styled(IconButton)`
  position: absolute;
  top: ${Spacing.S8}px;
  left: ${Spacing.S8}px;
`;

interface PreviewProps {
  /**
   * Without a `uri` the page shows its close button alone, so the agent can still leave.
   */
  image?: { uri?: string };
  onClose: () => void;
}

/** One picture over the whole screen, for as long as its opener draws it. */
export const Preview = ({ image, onClose }: PreviewProps) => {
  const { theme } = useThemeInComp();
  return (
    <ScreenModal transparent onRequestClose={onClose}>
      <Page>
        {image?.uri ? <Picture accessibilityLabel="Preview" source={image} resizeMode="contain" /> : null}
        <CloseButton
          label="Close preview"
          svg={IconRegistry.CloseBlack}
          size={20}
          color={theme.color.icon.dark}
          onPress={onClose}
        />
      </Page>
    </ScreenModal>
  );
};
