import styled from 'styled-components/native';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';

/** A label above its control. */
export const Field = styled.View`
  gap: ${Spacing.S6}px;
`;

/** Looks like an entry, but is not typed into. */
export const FieldBox = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  min-height: ${Spacing.S48}px;
  padding: 0 ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

export const FieldText = styled(Body.L().Regular)<{ $isPlaceholder?: boolean }>`
  flex: 1;
  color: ${({ $isPlaceholder, theme }) => ($isPlaceholder ? theme.color.text.placeholder : theme.color.text.dark)};
`;
