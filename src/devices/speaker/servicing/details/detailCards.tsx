/*
 * Draws the parts of a device details page: a titled card that lists label and value pairs, and a
 * pressable row with an icon. The card gets its rows as finished strings and adds only the colon
 * in front of each value. Anything else, such as a setting row, can go in as children, which
 * follow below the rows.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Drawing } from '../../../../constants/IconRegistry';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText, H14PrimaryText, H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import type { DetailRow } from './deviceRows';

const Card = styled.View`
  gap: 12px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${Color.Background.lite};
`;

/**
 * This 40% and the 60% of Value add up to the whole row, so change them together.
 */
const Label = styled(H14GreyText)`
  width: 40%;
`;

const Value = styled(H14PrimaryText)`
  width: 60%;
`;

const Setting = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  min-height: 44px;
`;

/**
 * Takes the width left over, which pushes the value or arrow to the far end.
 */
const SettingLabel = styled(H14PrimaryText)`
  flex: 1;
`;

export const DetailCard = ({
  title,
  rows = [],
  children,
}: {
  title: string;
  /**
   * Labels serve as React keys, so they must differ within one card.
   */
  rows?: readonly DetailRow[];
  children?: ReactNode;
}) => (
  <Card>
    <H16PrimaryBoldText role="heading">{title}</H16PrimaryBoldText>
    {rows.map(({ label, value }) => (
      <FlexRow key={label}>
        <Label>{label}</Label>
        {/* The colon stays with a number that is too long for one line. */}
        <Value>{`:\u00a0${value}`}</Value>
      </FlexRow>
    ))}
    {children}
  </Card>
);

interface SettingRowProps {
  icon: Drawing;
  label: string;
  /** In place of the arrow. */
  value?: string;
  onPress: () => void;
}

/**
 * An empty value counts as none: '' still gives the arrow, while 'English' replaces it.
 */
export const SettingRow = ({ icon, label, value, onPress }: SettingRowProps) => {
  const { medium } = useThemeInComp().theme.color.icon;
  return (
    <Setting onPress={onPress}>
      <SvgIcon svg={icon} fill={medium} width={20} height={20} />
      <SettingLabel>{label}</SettingLabel>
      {value ? <H14GreyText>{value}</H14GreyText> : <SvgIcon svg={IconRegistry.ArrowRight} fill={medium} />}
    </Setting>
  );
};
