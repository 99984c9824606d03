import type { TextInputProps } from 'react-native';

type EntryRules = Pick<TextInputProps, 'value' | 'maxLength' | 'onChangeText'>;

/** Copied phone numbers begin with it, or with "91" or "0"; cut at their end, they would be somebody else's. */
const DIALLING_PREFIX = /^\s*\+91/;
const BARE_DIALLING_PREFIX = /^(?:91|0)(?=\d{10}$)/;

/**
 * Inputs for an entry that cuts every match of `regex` out of its text. The length limit is applied here, after
 * that: the platform would count the blank of a pasted "98765 43210" and drop its last digit.
 */
export const filteredEntry = (
  regex: RegExp | undefined,
  { value, maxLength, onChangeText }: EntryRules,
): EntryRules => {
  if (!regex) return { value, maxLength, onChangeText };

  const unwanted = regex.global ? regex : new RegExp(regex, `${regex.flags}g`);
  const limit = maxLength ?? Number.POSITIVE_INFINITY;
  const change = (typed: string) => {
    const all = typed.replace(unwanted, '');
    const text =
      all.length > limit
        ? typed.replace(DIALLING_PREFIX, '').replace(unwanted, '').replace(BARE_DIALLING_PREFIX, '')
        : all;
    // A full entry takes no further key, wherever the caret stands.
    if (value?.length === limit && (text === value || text.length === limit + 1)) return;
    onChangeText?.(text.slice(0, limit));
  };
  return { value, maxLength: undefined, onChangeText: change };
};
