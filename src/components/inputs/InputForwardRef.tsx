import type { Ref } from 'react';
import type { KeyboardTypeOptions, ReturnKeyTypeOptions, TextInput } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { filteredEntry } from './filteredEntry';
import { InputWithFloatingLabel, type InputWithFloatingLabelProps } from './InputWithFloatingLabel';

interface InputForwardRefProps
  extends Omit<
    InputWithFloatingLabelProps,
    'label' | 'error' | 'editable' | 'onFocus' | 'onBlur' | 'onSubmit'
  > {
  fieldName?: string;
  /** Shown while the field is empty and has the focus. */
  title?: string;
  id?: string;
  type?: KeyboardTypeOptions;
  keyType?: ReturnKeyTypeOptions;
  /** What the field doesn't take: every match is cut out of the typed text. */
  regex?: RegExp;
  error?: string | null;
  /** True locks the field. */
  editable?: boolean;
  handleChange?: (value: string, fieldName?: string) => void;
  onFocus?: (id?: string) => void;
  onBlur?: (fieldName?: string) => void;
  onSubmit?: (id?: string) => void;
  /** Accepted; the look follows the entry's real focus. */
  focus?: boolean;
  /** The text entry itself, so that a form can lead from field to field. */
  ref?: Ref<TextInput>;
}

const OPTIONAL_FIELD = 'E-mail';

/** The field of the older forms. */
export const InputForwardRef = ({
  fieldName,
  title,
  value,
  id,
  type,
  keyboardType,
  keyType = 'next',
  regex,
  maxLength,
  error,
  editable = false,
  underlineColor,
  handleChange,
  onFocus,
  onBlur,
  onSubmit,
  focus: _ignored,
  ref,
  ...rest
}: InputForwardRefProps) => {
  const { theme } = useThemeInComp();
  return (
    <InputWithFloatingLabel
      {...rest}
      innerRef={ref}
      label={fieldName === OPTIONAL_FIELD ? `${fieldName} (Optional)` : (fieldName ?? '')}
      placeholder={title}
      {...filteredEntry(regex, { value, maxLength, onChangeText: (text) => handleChange?.(text, fieldName) })}
      keyboardType={type ?? keyboardType}
      returnKeyType={keyType}
      error={Boolean(error)}
      errorMsg={error ?? ''}
      editable={!editable}
      underlineColor={underlineColor ?? theme.color.separator.lite}
      onFocus={() => onFocus?.(id)}
      onBlur={() => onBlur?.(fieldName)}
      onSubmitEditing={() => onSubmit?.(id)}
    />
  );
};
