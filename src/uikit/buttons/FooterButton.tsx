import styled from 'styled-components/native';
import { Body } from '../text/textStyles';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Spacing } from '../tokens/Spacing';
import { KefPressable } from '../touchables/KefPressable';
import { Button, ButtonTypes } from './Button';

export interface FooterButtonProps {
  leftButtonTitle?: string;
  leftButtonPress?: () => void;
  leftButtonDisabled?: boolean;
  rightButtonTitle?: string;
  rightButtonPress?: () => void;
  rightButtonDisabled?: boolean;
  transparent?: boolean;
  hasRoundedCorners?: boolean;
  errorType?: boolean;
  zIndex?: number;
}

/** A longer title would be cut in the large type of a pill. */
const LARGE_TITLE_LENGTH = 20;

/** Two lines of it still fit the bar, whose height the screens above it count on. */
const LARGEST_PAIR_TYPE = 1.1;

/** One button alone fills the bar; with rounded corners it becomes an inset pill. */
type BarShape = 'pair' | 'pill' | 'square';

const Bar = styled.View<{ $shape: BarShape; $transparent: boolean; $zIndex: number }>`
  position: absolute;
  bottom: 0;
  width: 100%;
  flex-direction: row;
  align-items: center;
  z-index: ${({ $zIndex }) => $zIndex};
  background-color: ${({ $transparent, theme }) =>
    $transparent ? theme.colors.transparent : theme.color.background.lite};
  ${({ $shape, theme }) =>
    ({
      pair: `
        height: ${theme.n56}px;
        border-top-width: ${theme.n1}px;
        border-top-color: ${theme.color.separator.medium};
        padding: 0 ${theme.n8}px;
      `,
      pill: `padding: 0 ${theme.n24}px; margin-bottom: ${theme.n16}px;`,
      square: '',
    })[$shape]}
`;

interface RightLook {
  $shape: BarShape;
  $hasRoundedCorners: boolean;
  $errorType: boolean;
  disabled: boolean;
}

const RightButton = KefPressable<RightLook>`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S8}px;
  border-radius: ${({ $hasRoundedCorners, theme }) => ($hasRoundedCorners ? theme.n100 : 0)}px;
  min-height: ${({ $shape, theme }) => ({ pair: theme.n40, pill: theme.n48, square: theme.n56 })[$shape]}px;
  background-color: ${({ $errorType, disabled, theme }) => {
    const { background, main } = theme.color;
    if ($errorType) {
      return background.lite;
    }
    return disabled ? background.medium : main.secondary;
  }};
  ${({ $errorType, theme }) =>
    $errorType && `border-top-width: ${theme.n1}px; border-top-color: ${theme.color.separator.medium};`}
`;

const RightTitle = styled(Body.L().Bold)<{ $isLarge: boolean; $errorType: boolean }>`
  font-size: ${({ $isLarge, theme }) => ($isLarge ? theme.n24 : theme.n16)}px;
  color: ${({ $errorType, theme }) => ($errorType ? theme.color.tag.error : theme.color.text.lite)};
  text-align: center;
`;

const shapeOf = (isSingle: boolean, hasRoundedCorners: boolean): BarShape => {
  if (!isSingle) {
    return 'pair';
  }
  return hasRoundedCorners ? 'pill' : 'square';
};

/** A bar over the bottom of a screen: a link at the left, the main action at the right. */
export const FooterButton = ({
  leftButtonTitle,
  leftButtonPress,
  leftButtonDisabled = false,
  rightButtonTitle,
  rightButtonPress,
  rightButtonDisabled = false,
  transparent = false,
  hasRoundedCorners = true,
  errorType = false,
  zIndex = 1,
}: FooterButtonProps) => {
  const { theme } = useThemeInComp();
  const shape = shapeOf(!(leftButtonTitle && rightButtonTitle), hasRoundedCorners);
  const isLarge = shape === 'pill' && (rightButtonTitle ?? '').length <= LARGE_TITLE_LENGTH;
  return (
    <Bar $shape={shape} $transparent={transparent} $zIndex={zIndex}>
      {leftButtonTitle ? (
        <Button
          type={ButtonTypes.link}
          style={{ flex: 1 }}
          text={leftButtonTitle}
          textStyle={{ fontSize: theme.n16 }}
          disabled={leftButtonDisabled}
          onPress={leftButtonPress}
        />
      ) : null}
      {rightButtonTitle ? (
        <RightButton
          $shape={shape}
          $hasRoundedCorners={hasRoundedCorners}
          $errorType={errorType}
          disabled={rightButtonDisabled}
          onPress={rightButtonPress}
        >
          <RightTitle
            $isLarge={isLarge}
            $errorType={errorType}
            numberOfLines={isLarge ? 1 : 2}
            maxFontSizeMultiplier={shape === 'pair' ? LARGEST_PAIR_TYPE : undefined}
            adjustsFontSizeToFit
          >
            {rightButtonTitle}
          </RightTitle>
        </RightButton>
      ) : null}
    </Bar>
  );
};
