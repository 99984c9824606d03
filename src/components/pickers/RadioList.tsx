/*
 * Draws choices as rows with a radio icon and reports the key of the pressed one. It holds no
 * selection itself: the owner passes `selectedKey`, gets `onSelect`, and must pass the new key
 * back before the mark moves.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';
import type { GenericListProps } from '../lists/GenericList';
import { GenericList } from '../lists/GenericList';

export interface RadioChoice {
  /**
   * Identifies the row in the list and is compared with `selectedKey`, so it must be unique; two
   * rows sharing a key would both be marked.
   */
  key: string;
  title: string;
}

const Row = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S56}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const Title = styled(Body.L().Regular)`
  flex: 1;
`;

/**
 * List props pass through, except that `extraData` and `keyExtractor` are set after the spread and
 * override what a caller gives.
 */
export interface RadioListProps extends Omit<GenericListProps<RadioChoice>, 'renderItem'> {
  selectedKey?: string;
  /**
   * Called for a press on the selected row too.
   */
  onSelect: (key: string) => void;
}

/** A list of which one row can be chosen. */
export const RadioList = ({ selectedKey, onSelect, ...list }: RadioListProps) => {
  const { main, icon } = useThemeInComp().theme.color;
  // The selection travels as `extraData`, since `data` stays the same when only the choice
  // changes.
  return (
    <GenericList
      {...list}
      extraData={selectedKey}
      keyExtractor={({ key }) => key}
      renderItem={({ item: { key, title } }) => (
        <Row accessibilityRole="radio" aria-checked={key === selectedKey} onPress={() => onSelect(key)}>
          {key === selectedKey ? (
            <SvgIcon svg={IconRegistry.SelectedRadio} fill={main.secondary} />
          ) : (
            <SvgIcon svg={IconRegistry.UnselectedRadio} fill={icon.mediumLite} />
          )}
          <Title>{title}</Title>
        </Row>
      )}
    />
  );
};
