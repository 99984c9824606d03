/*
 * Draws a labelled entry in an outlined box with optional fixed content on either side, and an
 * error message and hint below. It keeps two things itself: the focus, which together with error
 * and disabled forms the state shared by label, box and right-hand text, and the box height, which
 * follows the reported content size when multiline or grow is set. The text stays with the caller
 * and passes through filteredEntry.
 */
import { type ReactNode, useState } from 'react';
import { type TextInputProps, View } from 'react-native';
import { useAnnouncement } from '../../uikit/hooks/useAnnouncement';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { ScaledSizes } from '../../uikit/tokens/ScaledSizes';
import { filteredEntry } from './filteredEntry';
import { getFinalHeight } from './outlinedInputHeight';
import {
  Box,
  Entry,
  ErrorLine,
  FixedValue,
  HintLine,
  Label,
  OptionalMark,
  RightFixedText,
} from './outlinedInputStyles';

/** The box decides these by itself; a caller's would have no effect. */
type OwnSettings =
  'editable' | 'onBlur' | 'onContentSizeChange' | 'onFocus' | 'placeholderTextColor' | 'submitBehavior';

export interface OutlinedTextInputProps extends Omit<TextInputProps, OwnSettings> {
  /**
   * The message counts only while error is true; null means no error.
   */
  errorState?: { error?: boolean; errorMsg?: string } | null;
  disabled?: boolean;
  label?: string;
  extraInfo?: string;
  fixedValue?: string;
  multiline?: boolean;
  optional?: boolean;
  textSize?: number;
  height?: number;
  textBold?: boolean;
  fixedValueRightMargin?: number;
  /**
   * For both right-hand margins zero counts as not given and yields theme.n16, whereas
   * fixedValueRightMargin keeps a zero.
   */
  rightFixedValueRightMargin?: number;
  rightFixedValueLeftMargin?: number;
  /**
   * A string or number is wrapped in styled text; another node is drawn as it is, without the font
   * size and margins.
   */
  rightFixedValue?: ReactNode;
  /** Accepted; the text at the right keeps its regular face. */
  rightFixedValueFontFamily?: string;
  rightFixedValueFontSize?: number;
  /** The single-line box follows the height of its content. */
  grow?: boolean;
  backgroundColor?: string;
  /** What the field doesn't take: every match is cut out of the typed text. */
  regex?: RegExp;
}

const OPTIONAL_MARK = ' (Optional)';

/**
 * React Native needs strings and numbers inside a text element. A 0 passes too and is shown as
 * text.
 */
const isText = (value: ReactNode) => typeof value === 'string' || typeof value === 'number';

/** A labelled entry in a box whose outline shows focus, error and disabled state. */
export const OutlinedTextInput = ({
  errorState,
  disabled = false,
  placeholder,
  label,
  extraInfo,
  fixedValue,
  multiline = false,
  optional = false,
  textSize = ScaledSizes.n16,
  height = ScaledSizes.n48,
  textBold = false,
  fixedValueRightMargin = ScaledSizes.n16,
  rightFixedValueRightMargin,
  rightFixedValueLeftMargin,
  rightFixedValue,
  rightFixedValueFontFamily: _ignored,
  rightFixedValueFontSize,
  grow = false,
  backgroundColor,
  regex,
  ...entryProps
}: OutlinedTextInputProps) => {
  const { theme } = useThemeInComp();
  const [isFocused, setIsFocused] = useState(false);
  // The initial height is read once, so a later height prop takes effect only through updateSize.
  // A multiline box starts at n100 whatever height says.
  const [boxHeight, setBoxHeight] = useState(multiline ? ScaledSizes.n100 : height);
  const errorMsg = errorState?.error ? errorState.errorMsg : undefined;
  useAnnouncement(errorMsg);
  const state = { $inError: Boolean(errorState?.error), $isFocused: isFocused, $isDisabled: disabled };

  // A box that is neither multiline nor growing keeps its height. Otherwise each report computes
  // it anew, so it can shrink again: multiline content of 300 gives 300 + n28, then 10 gives n100.
  const updateSize = (contentHeight: number) => {
    if (multiline || grow) {
      setBoxHeight(getFinalHeight(contentHeight, { multiline, height, textSize }));
    }
  };

  // In the entry the caller's props are spread early, so the filtered props and the box's own
  // settings after them win; aria-label stands before and can be replaced. A growing entry is made
  // multiline so that its content can wrap and change height.
  return (
    <View>
      {label ? (
        <Label {...state}>
          {label}
          {optional ? <OptionalMark>{OPTIONAL_MARK}</OptionalMark> : null}
        </Label>
      ) : null}
      <Box {...state} $height={boxHeight} $isMultiline={multiline} $backgroundColor={backgroundColor}>
        {fixedValue ? (
          <FixedValue $textSize={textSize} $isBold={textBold} $rightMargin={fixedValueRightMargin}>
            {fixedValue}
          </FixedValue>
        ) : null}
        <Entry
          aria-label={label ?? placeholder}
          {...entryProps}
          {...filteredEntry(regex, entryProps)}
          $textSize={textSize}
          $isBold={textBold}
          $isMultiline={multiline}
          $grows={grow}
          multiline={multiline || grow}
          placeholder={placeholder}
          placeholderTextColor={theme.color.text.placeholder}
          editable={!disabled}
          submitBehavior="blurAndSubmit"
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onContentSizeChange={(event) => updateSize(event.nativeEvent.contentSize.height)}
        />
        {isText(rightFixedValue) ? (
          <RightFixedText
            {...state}
            $fontSize={rightFixedValueFontSize || theme.n24}
            $leftMargin={rightFixedValueLeftMargin || theme.n16}
            $rightMargin={rightFixedValueRightMargin || theme.n16}
          >
            {rightFixedValue}
          </RightFixedText>
        ) : (
          rightFixedValue
        )}
      </Box>
      {errorMsg ? (
        <ErrorLine numberOfLines={2} role="alert">
          {errorMsg}
        </ErrorLine>
      ) : null}
      {extraInfo ? <HintLine>{extraInfo}</HintLine> : null}
    </View>
  );
};
