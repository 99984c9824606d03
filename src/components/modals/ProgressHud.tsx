import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { ScreenModal } from './ScreenModal';

const Backdrop = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: ${Color.Background.fadedTransparent};
`;

const Box = styled.View<{ $isFilled: boolean }>`
  align-items: center;
  justify-content: center;
  ${({ $isFilled, theme }) =>
    $isFilled &&
    `width: 110px; min-height: 110px; padding: 8px; border-radius: 8px; background-color: ${theme.color.text.placeholder};`}
`;

const Label = styled(Body.M().Regular)`
  margin-top: 8px;
  font-size: 14px;
  color: ${Color.Text.lite};
  text-align: center;
`;

export interface ProgressHudProps {
  loaderText?: string;
  /** Whether a box stands behind spinner and text. */
  showHud?: boolean;
}

/** Blocks the whole screen, the back key included, while something runs. */
export const ProgressHud = ({ loaderText, showHud = true }: ProgressHudProps) => {
  const { theme } = useThemeInComp();
  return (
    <ScreenModal transparent animationType="fade">
      <Backdrop>
        <Box $isFilled={showHud}>
          <ActivityIndicator
            size="large"
            color={theme.color.background.lite}
            aria-label={loaderText || 'Loading'}
          />
          {loaderText ? <Label>{loaderText}</Label> : null}
        </Box>
      </Backdrop>
    </ScreenModal>
  );
};
