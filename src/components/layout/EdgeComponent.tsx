import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

const Corner = styled.View<{ $color: string; $radius: number }>`
  position: absolute;
  top: 0;
  left: 0;
  padding: ${Spacing.S2}px ${Spacing.S16}px;
  border-top-left-radius: ${({ $radius, theme }) => $radius || theme.n14}px;
  border-bottom-right-radius: ${Spacing.S16}px;
  background-color: ${({ $color, theme }) => $color || theme.color.status.success};
`;

const Title = styled(Body.XS().Bold)`
  color: ${Color.Text.lite};
`;

export interface EdgeComponentProps {
  edgeTitle?: string;
  edgeColor?: string;
  topLeftBorderRadius?: number;
}

/** A tag in the upper left corner of a card. */
export const EdgeComponent = ({ edgeTitle = '', edgeColor, topLeftBorderRadius = 0 }: EdgeComponentProps) => {
  const { theme } = useThemeInComp();
  return (
    <Corner $color={edgeColor ?? theme.color.main.secondary} $radius={topLeftBorderRadius}>
      <Title numberOfLines={1}>{edgeTitle}</Title>
    </Corner>
  );
};
