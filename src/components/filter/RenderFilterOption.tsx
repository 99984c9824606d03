/*
 * Draws one option as a pressable row with an optional colour swatch, the name and a check box.
 * The row keeps no state of its own: the caller passes the box's drawing and handles the press, so
 * a tick changes when a new drawing comes in.
 */
import styled from 'styled-components/native';
import { type Drawing, IconRegistry } from '../../constants/IconRegistry';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';
import type { FilterOption } from './filterTypes';

export interface RenderFilterOptionProps {
  filterOption: FilterOption;
  /** The check box as it stands. */
  source: Drawing;
  onPress: () => void;
}

const Row = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${({ theme }) => theme.n50}px;
  padding: ${Spacing.S4}px ${Spacing.S12}px;
`;

const Swatch = styled.View`
  width: ${Spacing.S14}px;
  height: ${Spacing.S14}px;
  margin-right: ${Spacing.S8}px;
`;

/**
 * Takes the width left over, which pushes the check box to the row's far edge.
 */
const Name = styled(Body.M().Regular)`
  flex: 1;
  margin-right: ${Spacing.S8}px;
`;

/**
 * The checked state told to screen readers comes from comparing `source` with the registry's
 * drawing by identity, so a copy of that drawing would be announced as unchecked.
 */
export const RenderFilterOption = ({ filterOption, source, onPress }: RenderFilterOptionProps) => {
  const { theme } = useThemeInComp();
  // A null, missing or empty colourCode draws no swatch.
  const { colourCode, displayText } = filterOption;
  return (
    <Row
      accessibilityRole="checkbox"
      aria-checked={source === IconRegistry.CheckboxChecked}
      onPress={() => onPress()}
    >
      {colourCode ? <Swatch style={{ backgroundColor: colourCode }} /> : null}
      <Name numberOfLines={2}>{displayText}</Name>
      <SvgIcon svg={source} fill={theme.color.main.primary} />
    </Row>
  );
};
