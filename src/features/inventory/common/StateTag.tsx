import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import type { ColorToken } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getTagBgColor, getTextColor } from '../InventoryHelper';

const Pill = styled(Body.S().Bold)<{ $color?: ColorToken; $background?: ColorToken }>`
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  color: ${({ $color }) => $color};
  background-color: ${({ $background }) => $background};
`;

interface StateTagProps {
  /** Of a device or of a transfer request. It chooses the colours that are not given. */
  state: string;
  text?: string;
  color?: ColorToken;
  background?: ColorToken;
}

export const StateTag = ({
  state,
  text = state,
  color = getTextColor[state],
  background = getTagBgColor[state],
}: StateTagProps) =>
  text ? (
    <Pill $color={color} $background={background}>
      {text}
    </Pill>
  ) : null;
