/*
 * Lays out the lead form's body and its underlined label-and-value fields, with spacing and
 * colours from the uikit tokens.
 */
import styled from 'styled-components/native';
import { Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

export const LeadBody = styled.View`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px ${Spacing.S16}px ${Spacing.S32}px;
`;

export const LMInputField = styled.View`
  gap: ${Spacing.S4}px;
  padding-bottom: ${Spacing.S8}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

export const LMLabelText = styled(Heading.H6().Regular)`
  color: ${Color.Text.medium};
`;

export const LMValueText = styled(Heading.H4().Regular)`
  color: ${Color.Text.dark};
`;

/**
 * The same component under a second name, so restyling LMValueText changes titles too.
 */
export const LMTitle = LMValueText;
