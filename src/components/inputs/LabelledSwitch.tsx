import { type StyleProp, Switch, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../uikit/text/TextVariants';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Spacing } from '../../uikit/tokens/Spacing';

export interface LabelledSwitchProps {
  label: string;
  value: boolean;
  /** The switch moves only when the caller hands the new value back. */
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const Row = styled(FlexRowAlignCenter)`
  min-height: 44px;
  gap: ${Spacing.S12}px;
`;

const Label = styled(H14PrimaryText)`
  flex: 1;
`;

/** Appended to a colour, it lets the ground show through. */
const FAINT = '66';

/** A row with a text and, at its end, the platform's switch. */
export const LabelledSwitch = ({ label, value, onValueChange, disabled, style }: LabelledSwitchProps) => {
  const { main, background } = useThemeInComp().theme.color;
  const activeColor = disabled ? main.disabled : main.secondary;
  return (
    <Row style={style}>
      <Label>{label}</Label>
      <Switch
        aria-label={label}
        value={value}
        onValueChange={onValueChange}
        disabled={disabled}
        thumbColor={value ? activeColor : background.lite}
        trackColor={{ true: activeColor + FAINT, false: main.disabled }}
      />
    </Row>
  );
};
