import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import styled from 'styled-components/native';
import { Body } from '../text/textStyles';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';

export interface LoaderProps {
  padding?: number;
  zeroPadding?: boolean;
  size?: ActivityIndicatorProps['size'];
  loaderText?: string;
}

const DEFAULT_PADDING = 25;

const Fill = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  background-color: transparent;
`;

const IndicatorBox = styled.View<{ $padding: number }>`
  align-items: center;
  justify-content: center;
  background-color: transparent;
  padding: ${({ $padding }) => $padding}px;
`;

const LoaderText = styled(Body.S().Regular)`
  padding-top: ${Spacing.S8}px;
  color: ${Color.Text.medium};
  text-align: center;
`;

/** The standard busy view. */
export const Loader = ({ padding, zeroPadding = false, size = 'large', loaderText }: LoaderProps) => {
  const { theme } = useThemeInComp();
  return (
    <Fill>
      <IndicatorBox $padding={padding || (zeroPadding ? 0 : DEFAULT_PADDING)}>
        <ActivityIndicator
          animating
          size={size}
          color={theme.color.main.secondary}
          aria-label={loaderText || 'Loading'}
        />
        {loaderText ? <LoaderText>{loaderText}</LoaderText> : null}
      </IndicatorBox>
    </Fill>
  );
};
