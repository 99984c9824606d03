/*
 * Draws an entry with a title above and a message or hint below, its look taken from the field
 * object that the caller passes as value. The styled title and entry receive that object and ask
 * accent for a colour, then fall back to their own resting colour, so title and border change
 * together. The text and its limits pass through filteredEntry on the way to the entry.
 */
import type { TextInputProps } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import styled from 'styled-components/native';
import { useAnnouncement } from '../../uikit/hooks/useAnnouncement';
import { H12LightGreyText } from '../../uikit/text/TextVariants';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { filteredEntry } from './filteredEntry';

/** The screen owns all of it, the focused look included. */
export interface LabelledField {
  value?: string;
  focus?: boolean;
  error?: boolean;
  errorMsg?: string;
  disabled?: boolean;
}

/**
 * The $ keeps styled-components from passing the field on to the native view; the library fills in
 * the theme.
 */
interface Look {
  $field: LabelledField;
  theme: DefaultTheme;
}

/**
 * Error is tested first, so a focused field in error keeps the error colour. Undefined means
 * neither applies and lets the ?? of the calling function choose.
 */
const accent = ({ $field, theme }: Look) => {
  if ($field.error) return theme.color.tag.error;
  return $field.focus ? theme.color.text.secondary : undefined;
};

const getLabelColor = (look: Look) => accent(look) ?? look.theme.color.text.dark;
const getBorderColor = (look: Look) => accent(look) ?? look.theme.color.separator.medium;
const getBorderWidth = (look: Look) => (accent(look) ? look.theme.n2 : look.theme.n1);

const Column = styled.View`
  gap: ${Spacing.S6}px;
`;

const Label = styled(Body.M().Bold)<Pick<Look, '$field'>>`
  color: ${getLabelColor};
`;

const Entry = styled.TextInput<Pick<Look, '$field'>>`
  min-height: ${Spacing.S48}px;
  padding: 0 ${Spacing.S12}px;
  border-width: ${getBorderWidth}px;
  border-color: ${getBorderColor};
  border-radius: ${Spacing.S8}px;
  font-family: Roboto-Regular;
  font-size: ${({ theme }) => theme.n16}px;
  color: ${Color.Text.dark};
`;

const ErrorLine = styled(Body.S().Regular)`
  color: ${Color.Tag.error};
`;

export interface InputWithTopLabelProps extends Omit<TextInputProps, 'value'> {
  title?: string;
  value?: LabelledField;
  /** Gives way to the error's text. */
  bottomText?: string;
  /** What is cut out of the text, before `maxLength` applies. */
  regex?: RegExp;
}

export const InputWithTopLabel = ({
  title,
  value: field = {},
  bottomText,
  regex,
  ...entry
}: InputWithTopLabelProps) => {
  const { theme } = useThemeInComp();
  // A message without the error flag counts as none, so bottomText shows; it also shows for an
  // error without a message.
  const errorMsg = (field.error && field.errorMsg) || '';
  useAnnouncement(errorMsg);
  // The caller's props come after the defaults and can replace them, editable included; what
  // filteredEntry returns comes last and wins.
  return (
    <Column>
      {title ? <Label $field={field}>{title}</Label> : null}
      <Entry
        $field={field}
        aria-label={title ?? entry.placeholder}
        editable={!field.disabled}
        submitBehavior="blurAndSubmit"
        placeholderTextColor={theme.color.text.placeholder}
        {...entry}
        {...filteredEntry(regex, { ...entry, value: field.value ?? '' })}
      />
      {errorMsg ? <ErrorLine numberOfLines={2}>{errorMsg}</ErrorLine> : null}
      {!errorMsg && bottomText ? <H12LightGreyText>{bottomText}</H12LightGreyText> : null}
    </Column>
  );
};
