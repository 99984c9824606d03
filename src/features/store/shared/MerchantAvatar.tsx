import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';

export const MERCHANT_COLORS = ['#257A4D', '#D81B60', '#123A71', '#DE742A', '#257A4D', '#D39750'] as const;

const Circle = styled.View`
  width: 40px;
  height: 40px;
  border-radius: 20px;
  align-items: center;
  justify-content: center;
`;

const Initials = styled(Body.M().Bold)`
  color: ${Color.Text.lite};
`;

export const initialsOf = (name: string): string => name.slice(0, 2).toUpperCase();

/** A name's first two letters, on the colour of the row's place in its list. */
export const MerchantAvatar = ({ name, index }: { name: string; index: number }) => (
  <Circle style={{ backgroundColor: MERCHANT_COLORS[index % MERCHANT_COLORS.length] }}>
    <Initials maxFontSizeMultiplier={1.2}>{initialsOf(name)}</Initials>
  </Circle>
);
