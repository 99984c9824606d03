import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

/** Ends at the screen's submit bar: Android scrolls the entry in use to this edge when the keyboard opens. */
export const Form = styled.ScrollView.attrs(({ theme }) => ({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingHorizontal: theme.n16, paddingBottom: theme.n24 },
}))`
  margin-bottom: ${Spacing.S56}px;
`;

export const FormRow = styled.View`
  margin-top: ${Spacing.S24}px;
`;

export const FormHeading = styled(Body.XL().Bold).attrs({ role: 'heading' })`
  margin-top: ${Spacing.S16}px;
`;

export const FormNote = styled(Body.M().Regular)`
  margin-top: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

export const NOT_A_DIGIT = /[^\d]/g;
