import styled from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';

export interface RadioButtonProps<Id> {
  selected?: boolean;
  id?: Id;
  onSelection?: (id: Id | undefined) => void;
  /** What a screen reader says. */
  accessibilityLabel?: string;
}

const TouchArea = styled(OpacityTouchable)`
  width: 60px;
  height: 44px;
  align-items: center;
  justify-content: center;
`;

const Mark = styled.View<{ $selected: boolean }>`
  width: 16px;
  height: 16px;
  border-radius: 8px;
  border-style: solid;
  border-width: ${({ $selected }) => ($selected ? 5 : 1)}px;
  border-color: ${({ $selected, theme }) => ($selected ? theme.color.main.secondary : theme.color.main.disabled)};
  background-color: ${Color.Background.lite};
`;

/** One round mark; its owner decides which mark of a group is selected. */
export const RadioButton = <Id,>({
  selected = false,
  id,
  onSelection,
  accessibilityLabel,
}: RadioButtonProps<Id>) => (
  <TouchArea
    accessibilityRole="radio"
    aria-checked={selected}
    aria-label={accessibilityLabel}
    onPress={() => onSelection?.(id)}
  >
    <Mark $selected={selected} />
  </TouchArea>
);
