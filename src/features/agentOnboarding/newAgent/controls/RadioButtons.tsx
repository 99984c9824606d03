import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';

const ICON_SIZE = 18;

const Group = styled(FlexRow)`
  flex-wrap: wrap;
  gap: ${Spacing.S8}px;
`;

const Pill = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S6}px;
  max-width: 100%;
  min-height: ${Spacing.S40}px;
  padding: 0 ${Spacing.S12}px;
  border-width: 1px;
  border-radius: ${Spacing.S20}px;
`;

const Label = styled(H14PrimaryText)`
  flex-shrink: 1;
`;

interface Choosing {
  /** Also called for the button that is selected already. */
  onSelect: (index: number) => void;
  checkedColor?: string;
  checkedBorderColor?: string;
  unCheckedBorderColor?: string;
  checkedIcon?: SvgDrawing;
  unCheckedIcon?: SvgDrawing;
  buttonStyle?: StyleProp<ViewStyle>;
}

const RadioButton = ({
  button,
  index,
  isSelected,
  onSelect,
  checkedColor,
  checkedBorderColor,
  unCheckedBorderColor,
  checkedIcon = IconRegistry.RadioChecked,
  unCheckedIcon = IconRegistry.Radio,
  buttonStyle,
}: Choosing & { button: string; index: number; isSelected: boolean }) => {
  const { color } = useThemeInComp().theme;
  const look = isSelected
    ? {
        backgroundColor: checkedColor ?? color.background.primaryTint,
        borderColor: checkedBorderColor ?? color.tag.success,
      }
    : { borderColor: unCheckedBorderColor ?? color.separator.medium };
  return (
    <Pill
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={[look, buttonStyle]}
      onPress={() => onSelect(index)}
    >
      <SvgIcon
        svg={isSelected ? checkedIcon : unCheckedIcon}
        fill={isSelected ? color.tag.success : color.main.medium}
        width={ICON_SIZE}
        height={ICON_SIZE}
      />
      <Label>{button}</Label>
    </Pill>
  );
};

interface RadioButtonsProps extends Choosing {
  /** No label stands twice. */
  buttons?: readonly string[];
  selectedIndex?: number;
  style?: StyleProp<ViewStyle>;
}

/** Choices as pills that wrap over lines. */
export const RadioButtons = ({ buttons = [], selectedIndex = -1, style, ...choosing }: RadioButtonsProps) => (
  <Group role="radiogroup" style={style}>
    {buttons.map((button, index) => (
      <RadioButton
        key={button}
        button={button}
        index={index}
        isSelected={index === selectedIndex}
        {...choosing}
      />
    ))}
  </Group>
);
