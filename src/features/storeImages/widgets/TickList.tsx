/*
 * Provides a list of checkbox rows and the hook that can keep its ticks. The list is controlled:
 * it draws what ticked contains and reports a press through onToggle, so nothing changes until the
 * owner passes new keys.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';

const Row = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  min-height: ${Spacing.S56}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;

/** The ticked keys, in the order in which they were ticked, and what toggles one. */
export const useTicks = <Key,>(atFirst: readonly Key[] = []): [readonly Key[], (key: Key) => void] => {
  // atFirst counts on the first render only; a later change to it does not reset the ticks.
  const [ticked, setTicked] = useState(atFirst);
  // Works on the latest keys rather than those of the render, so quick presses don't undo each
  // other. A key ticked again goes to the end: from [1, 2], toggling 1 twice gives [2] and then
  // [2, 1].
  const toggle = (key: Key) =>
    setTicked((keys) => (keys.includes(key) ? keys.filter((other) => other !== key) : [...keys, key]));
  return [ticked, toggle];
};

interface TickListProps<Item, Key> {
  items: readonly Item[];
  /**
   * Must be unique and stable, as it serves both as React key and as the identity of the tick.
   */
  keyOf: (item: Item) => Key;
  ticked: readonly Key[];
  onToggle: (key: Key) => void;
  renderItem: (item: Item) => ReactNode;
}

/** Rows of which any number can be ticked. */
export const TickList = <Item, Key extends string | number>({
  items,
  keyOf,
  ticked,
  onToggle,
  renderItem,
}: TickListProps<Item, Key>) => {
  const { theme } = useThemeInComp();
  return (
    <ScrollView>
      {items.map((item) => {
        const key = keyOf(item);
        // Compared without conversion, so the key 1 does not match a ticked "1".
        const isTicked = ticked.includes(key);
        return (
          <Row key={key} accessibilityRole="checkbox" aria-checked={isTicked} onPress={() => onToggle(key)}>
            <Flex1>{renderItem(item)}</Flex1>
            <SvgIcon
              svg={isTicked ? IconRegistry.CheckboxChecked : IconRegistry.CheckboxUnchecked}
              fill={theme.color.icon.secondary}
            />
          </Row>
        );
      })}
    </ScrollView>
  );
};
