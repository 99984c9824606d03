import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRow } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';

const Row = styled(FlexRow)`
  flex-wrap: wrap;
  column-gap: ${Spacing.S24}px;
`;

const Option = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S8}px;
  min-height: ${Spacing.S48}px;
`;

const Caption = styled(Body.M().Regular)<{ $isDisabled: boolean }>`
  color: ${({ $isDisabled }) => ($isDisabled ? Color.Text.disabled : Color.Text.dark)};
`;

interface RadioRowProps {
  options: readonly { key: string; title: string }[];
  selectedKey: string;
  disabled?: boolean;
  /** Not called for the option that is already chosen. */
  onSelect: (key: string) => void;
}

/** A few choices side by side. */
export const RadioRow = ({ options, selectedKey, disabled = false, onSelect }: RadioRowProps) => {
  const { icon } = useThemeInComp().theme.color;
  return (
    <Row>
      {options.map(({ key, title }) => {
        const isChosen = key === selectedKey;
        return (
          <Option
            key={key}
            accessibilityRole="radio"
            aria-checked={isChosen}
            disabled={disabled}
            onPress={() => isChosen || onSelect(key)}
          >
            <SvgIcon
              svg={isChosen ? IconRegistry.SelectedRadio : IconRegistry.UnselectedRadio}
              fill={isChosen ? icon.secondary : icon.mediumLite}
              width={20}
              height={20}
            />
            <Caption $isDisabled={disabled}>{title}</Caption>
          </Option>
        );
      })}
    </Row>
  );
};
