import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Spacing } from '../../uikit/tokens/Spacing';

const Cover = styled.View<{ $isClear: boolean }>`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  z-index: 100;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S24}px;
  background-color: ${({ theme, $isClear }) =>
    $isClear ? theme.colors.transparent : theme.color.background.fadedTransparent};
`;

const LoaderText = styled(Body.M().Regular)<{ $isOnClear: boolean }>`
  text-align: center;
  color: ${({ theme, $isOnClear }) => ($isOnClear ? theme.color.text.dark : theme.color.text.lite)};
`;

export interface MaskedLoaderProps {
  loaderText?: string;
  size?: ActivityIndicatorProps['size'];
  transparent?: boolean;
  /** False leaves only the cover. */
  showLoader?: boolean;
}

/** Covers its parent while something runs, and takes every touch meant for what lies under it. */
export const MaskedLoader = ({
  loaderText,
  size = 'large',
  transparent = false,
  showLoader = true,
}: MaskedLoaderProps) => {
  const { theme } = useThemeInComp();
  return (
    <Cover $isClear={transparent}>
      {showLoader ? (
        <>
          <ActivityIndicator
            size={size}
            color={theme.color.main.secondary}
            aria-label={loaderText || 'Loading'}
          />
          {loaderText ? <LoaderText $isOnClear={transparent}>{loaderText}</LoaderText> : null}
        </>
      ) : null}
    </Cover>
  );
};
