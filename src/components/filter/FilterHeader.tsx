import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';

export interface FilterHeaderProps {
  onFilterButtonClick: () => void;
  disabled?: boolean;
}

/** Taller than what is drawn, for the thumb, without taking more room. */
const Touchable = styled(OpacityTouchable)`
  align-self: flex-start;
  height: 44px;
  margin: -7px 0;
  justify-content: center;
`;

const Outline = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: 80px;
  height: 30px;
  border-width: 1px;
  border-color: ${Color.Main.medium};
  border-radius: 15px;
`;

const Label = styled(Body.S().Regular)<{ $color: string }>`
  color: ${({ $color }) => $color};
`;

export const FilterHeader = ({ onFilterButtonClick, disabled = false }: FilterHeaderProps) => {
  const { theme } = useThemeInComp();
  const color = disabled ? theme.color.main.medium : theme.color.text.dark;
  return (
    <Touchable disabled={disabled} onPress={() => onFilterButtonClick()}>
      <Outline>
        <Label $color={color} maxFontSizeMultiplier={1.2}>
          {AppConstants.FILTER_HEADER_TEXT}
        </Label>
        <SvgIcon svg={IconRegistry.ArrowDown} fill={color} width={theme.n20} height={theme.n20} />
      </Outline>
    </Touchable>
  );
};
