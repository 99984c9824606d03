/*
 * Lays the store's actions out as one row of equal buttons, each an icon above its text. The
 * caller decides which actions exist and what they do; this part keeps no state and draws the
 * array in the order given.
 */
import styled from 'styled-components/native';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';

export interface StoreAction {
  /**
   * Doubles as the React key, so two actions in one row need different texts.
   */
  text: string;
  icon: SvgDrawing;
  onPress: () => void;
}

const ActionsRow = styled.View`
  flex-direction: row;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

/**
 * flex: 1 shares the width evenly: with four actions each button gets a quarter of what padding
 * and gaps leave.
 */
const ActionButton = styled(DebouncedTouchable)`
  flex: 1;
  min-height: ${Spacing.S72}px;
  align-items: center;
  gap: ${Spacing.S6}px;
  padding: ${Spacing.S10}px ${Spacing.S4}px ${Spacing.S6}px;
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const ActionButtonText = styled(Body.S().Regular)`
  text-align: center;
`;

export const StoreDetailsActionButtons = ({ actions }: { actions: readonly StoreAction[] }) => {
  const { theme } = useThemeInComp();
  return (
    <ActionsRow>
      {actions.map(({ text, icon, onPress }) => (
        <ActionButton key={text} onPress={onPress}>
          <SvgIcon svg={icon} fill={theme.color.main.secondary} />
          <ActionButtonText>{text}</ActionButtonText>
        </ActionButton>
      ))}
    </ActionsRow>
  );
};
