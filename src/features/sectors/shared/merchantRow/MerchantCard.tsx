/*
 * Draws the common frame of a merchant's row: name and extra lines on the left, optional icon
 * buttons beside them and a two-part footer below. Callers pass in the content and the handlers,
 * and a handler left out removes its icon. The row length is exported because scrolling back to a
 * row estimates its offset from it, so the card's height and margins have to stay in step with
 * that number.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { Flex1, FlexRow, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { usePressGuard } from '../../../../uikit/touchables/usePressGuard';
import { getFormattedDate } from '../../../../utils/date';

/** With its margins, and with type of the usual size; larger type makes a row longer. */
export const MERCHANT_ROW_LENGTH = 112;

/**
 * The 8 taken off is the card's margin of 4 above and 4 below: 112 - 8 leaves a minimum height of
 * 104, and with the margins a row takes 112 again. Change the vertical margin and this subtraction
 * must follow.
 */
const Card = styled(DebouncedTouchable)`
  min-height: ${MERCHANT_ROW_LENGTH - 8}px;
  justify-content: space-between;
  margin: 4px ${Spacing.S12}px;
  padding: 8px 0 8px ${Spacing.S12}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

/**
 * When both halves do not fit side by side, as with large type, the right one wraps onto a line of
 * its own.
 */
const Footer = styled(FlexRowAlignCenter)`
  flex-wrap: wrap;
  justify-content: space-between;
  column-gap: ${Spacing.S8}px;
  padding: 4px ${Spacing.S12}px 0 0;
`;

interface MerchantCardProps {
  /**
   * An empty name draws no text line at all.
   */
  name: string;
  /** The lines under the name. */
  children?: ReactNode;
  /**
   * Both footer halves keep their wrapper even when empty, so the right one stays at the right
   * edge without a left one.
   */
  footerLeft?: ReactNode;
  footerRight?: ReactNode;
  onPress?: () => void;
  /** Each of the two icons shows only with its handler. */
  onDirections?: () => void;
  onCall?: () => void;
}

/** The frame of a shop's row in every list. */
export const MerchantCard = ({
  name,
  children,
  footerLeft,
  footerRight,
  onPress,
  onDirections,
  onCall,
}: MerchantCardProps) => {
  const { theme } = useThemeInComp();
  const color = theme.color.icon.secondary;
  // Called even without `onCall`, since a hook must run on every render; the icon's own condition
  // decides whether the result is used.
  const call = usePressGuard(onCall);
  return (
    // It holds buttons of its own, which a screen reader must reach.
    <Card accessible={false} accessibilityRole="none" onPress={onPress}>
      <FlexRow>
        <Flex1>
          {name ? <H14PrimaryBoldText numberOfLines={1}>{name}</H14PrimaryBoldText> : null}
          {children}
        </Flex1>
        {onDirections ? (
          <IconButton
            label="Directions"
            svg={IconRegistry.DirectionArrow}
            color={color}
            onPress={onDirections}
          />
        ) : null}
        {onCall ? (
          <IconButton label="Call" svg={IconRegistry.PhoneBlue} color={color} onPress={call} />
        ) : null}
      </FlexRow>
      <Footer>
        <View>{footerLeft}</View>
        <View>{footerRight}</View>
      </Footer>
    </Card>
  );
};

/**
 * Draws nothing for a missing date, an empty text or 0.
 */
export const LastService = ({ date, format }: { date: number | string | undefined; format: string }) =>
  date ? <H12GreyText>{`Last service: ${getFormattedDate(date, format)}`}</H12GreyText> : null;
