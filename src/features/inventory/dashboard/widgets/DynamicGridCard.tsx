/*
 * Draws a pressable card with a figure, an optional icon beside it and a message of up to two
 * lines below. The error boundary encloses the whole card, so that a failure while drawing one
 * card can be contained there and not take down the grid around it.
 */
import styled from 'styled-components/native';
import { KefImage } from '../../../../uikit/images/KefImage';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { ErrorBoundary } from '../../../../uikit/status/ErrorBoundary';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../../uikit/touchables/KefPressable';
import { WidgetFigure } from './WidgetSection';

/**
 * The height is a minimum, so a longer message can still stretch the card.
 */
const Tile = KefPressable`
  min-height: 90px;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px;
  border-width: 1px;
  border-radius: ${Spacing.S8}px;
  border-color: ${Color.Background.primaryTint};
  background-color: ${Color.Background.secondaryTint};
`;

const Icon = KefImage`
  margin-right: ${Spacing.S8}px;
`;

const Message = styled(Body.XS().Regular)`
  text-align: center;
`;

interface DynamicGridCardProps {
  url?: string;
  /**
   * Drawn without a truthiness test, so a count of 0 shows as 0 and not as a blank.
   */
  title?: number;
  message?: string;
  onPress: () => void;
}

/**
 * An empty `url` leaves the icon out. The multiplier of 1 keeps the system's font scaling from
 * enlarging the figure.
 */
export const DynamicGridCard = ({ url, title, message, onPress }: DynamicGridCardProps) => (
  <ErrorBoundary>
    <Tile onPress={onPress}>
      <FlexRowAlignCenter>
        {url ? <Icon source={{ uri: url }} width={32} height={32} /> : null}
        <WidgetFigure maxFontSizeMultiplier={1}>{title}</WidgetFigure>
      </FlexRowAlignCenter>
      <Message numberOfLines={2}>{message}</Message>
    </Tile>
  </ErrorBoundary>
);
