/*
 * Draws an entry on a row with optional image, prefix and right-hand component, and a label that
 * rests over the empty entry and rises to make room. The caller owns the text; the component keeps
 * only the focus. Focus and blur run enter and leave, which move the label, record the focus and
 * then tell the caller. The position from useFloatingLabel, 0 at rest and 1 when raised, drives
 * the label's top and font size together.
 */
import { type ComponentType, type Ref, useState } from 'react';
import { Animated, type ImageSourcePropType, type TextInput, type TextInputProps, View } from 'react-native';
import { isIOS } from '../../host/platform';
import { useAnnouncement } from '../../uikit/hooks/useAnnouncement';
import { Flex1RowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import type { TestPropsInjector } from '../TestPropsInjector';
import { Entry, ErrorLine, Icon, LabelledEntry, Prefix, Row, stateColor } from './floatingLabelStyles';
import { useFloatingLabel } from './useFloatingLabel';

/**
 * The focus callbacks take no event here. Other TextInput props go on to the entry, but those set
 * after the spread, such as submitBehavior, are overridden.
 */
export interface InputWithFloatingLabelProps extends Omit<TextInputProps, 'onFocus' | 'onBlur'> {
  label: string;
  error?: boolean;
  /**
   * Shown and announced only while error is true.
   */
  errorMsg?: string;
  /** A masked text shows in the clear while the field has the focus. */
  canViewWhileEditing?: boolean;
  prefix?: string;
  image?: ImageSourcePropType;
  RightComponent?: ComponentType;
  activeColor?: string;
  underlineColor?: string;
  innerRef?: Ref<TextInput>;
  onFocus?: () => void;
  onBlur?: () => void;
  tpi?: TestPropsInjector;
}

const PLACEHOLDER_COLOR = 'gray';
const LABEL_TOP_AT_REST = 15;
/**
 * A function, so that the platform is read at each render and not once at import, which the iOS
 * test relies on.
 */
const floatingLabelTop = () => (isIOS ? 30 : -10);
const LABEL_SIZE_AT_REST = 15;

/** An entry on a line whose label makes way for the text. */
export const InputWithFloatingLabel = ({
  label,
  value = '',
  placeholder,
  error = false,
  errorMsg = '',
  autoFocus = false,
  secureTextEntry = false,
  canViewWhileEditing = false,
  prefix,
  image,
  RightComponent,
  activeColor,
  underlineColor,
  innerRef,
  onFocus,
  onBlur,
  tpi,
  ...entryProps
}: InputWithFloatingLabelProps) => {
  const { theme } = useThemeInComp();
  // Starting from autoFocus gives the first render its placeholder, and its clear text if allowed,
  // before a focus event arrives.
  const [isFocused, setIsFocused] = useState(autoFocus);
  const { position, move } = useFloatingLabel(value, autoFocus || value !== '' || error);
  useAnnouncement(error ? errorMsg : undefined);
  const state = { $inError: error, $isFocused: isFocused, $activeColor: activeColor };
  const { mediumLite } = theme.color.icon;

  const enter = () => {
    move(true);
    setIsFocused(true);
    onFocus?.();
  };

  // Emptiness is judged by the caller's value from the latest render, not by what was typed: with
  // '9' the label stays up, with '' it sinks.
  const leave = () => {
    if (value === '') {
      move(false);
    }
    setIsFocused(false);
    onBlur?.();
  };

  // Maps the position linearly onto a pair of resting and raised values: halfway between 15 and
  // -10 the top is 2.5.
  const animated = (outputRange: number[]) => position.interpolate({ inputRange: [0, 1], outputRange });
  // The mask is lifted only while canViewWhileEditing and the focus are both true. The prefix's
  // line is coloured without activeColor, unlike the label and the row.
  return (
    <View>
      <Row {...state} $underlineColor={underlineColor} {...tpi?.injectTestProps('RowContainer')}>
        {image ? <Icon source={image} {...tpi?.injectTestProps('Image')} /> : null}
        <Flex1RowAlignCenter {...tpi?.injectTestProps('TextInputContainer')}>
          {prefix ? (
            <Prefix
              $lineColor={stateColor(theme, { ...state, $activeColor: undefined }, mediumLite)}
              {...tpi?.injectTestProps('PrefixText')}
            >
              {prefix}
            </Prefix>
          ) : null}
          <LabelledEntry {...tpi?.injectTestProps('TextWrapper')}>
            <Animated.Text
              numberOfLines={1}
              style={{
                position: 'absolute',
                left: 0,
                right: 0,
                pointerEvents: 'none',
                top: animated([LABEL_TOP_AT_REST, floatingLabelTop()]),
                fontSize: animated([LABEL_SIZE_AT_REST, theme.n12]),
                fontFamily: 'Roboto-Regular',
                color: stateColor(theme, state, mediumLite),
              }}
              {...tpi?.injectTestProps('LabelText')}
            >
              {label}
            </Animated.Text>
            <Entry
              accessibilityLabel={label}
              {...entryProps}
              ref={innerRef}
              value={value}
              autoFocus={autoFocus}
              placeholder={isFocused ? placeholder : undefined}
              placeholderTextColor={PLACEHOLDER_COLOR}
              secureTextEntry={secureTextEntry && !(canViewWhileEditing && isFocused)}
              submitBehavior="blurAndSubmit"
              onFocus={enter}
              onBlur={leave}
              {...tpi?.injectTestProps('TextInput')}
            />
          </LabelledEntry>
        </Flex1RowAlignCenter>
        {RightComponent ? (
          <View {...tpi?.injectTestProps('RightComponent')}>
            <RightComponent />
          </View>
        ) : null}
      </Row>
      {error && errorMsg ? (
        <ErrorLine numberOfLines={2} role="alert" {...tpi?.injectTestProps('ErrorText')}>
          {errorMsg}
        </ErrorLine>
      ) : null}
    </View>
  );
};
