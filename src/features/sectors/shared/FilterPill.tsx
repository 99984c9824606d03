/*
 * Draws a bar of pills, each with an optional icon, a text and a down arrow; a press is passed to
 * the caller, who holds the choice.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

/**
 * The radius is half the minimum height, 18 of 36, which gives round ends. React Native does not
 * shrink children by default, so both the pill and its label must allow it, or a long text would
 * push the arrow out of the row.
 */
const Pill = styled(DebouncedTouchable)`
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S4}px;
  min-height: 36px;
  padding: 0 ${Spacing.S8}px 0 ${Spacing.S12}px;
  border: 1px solid ${Color.Main.medium};
  border-radius: 18px;
`;

const Label = styled(H12PrimaryText)`
  flex-shrink: 1;
`;

export const FilterBar = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S8}px ${Spacing.S12}px;
`;

/** Shows what is chosen, and opens the choice. */
export const FilterPill = ({
  text,
  icon,
  onPress,
}: {
  text: string;
  icon?: SvgDrawing;
  onPress: () => void;
}) => (
  <Pill onPress={onPress}>
    <SvgIcon svg={icon} width={16} height={16} />
    <Label>{text}</Label>
    <SvgIcon svg={IconRegistry.ArrowDown} width={20} height={20} />
  </Pill>
);
