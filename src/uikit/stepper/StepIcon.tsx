import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { KitIcons } from '../images/KitIcons';
import { SvgIcon } from '../images/SvgIcon';
import { Heading } from '../text/textStyles';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';

export const StepperStatus = {
  COMPLETED: 'COMPLETED',
  FOCUSED: 'FOCUSED',
  PENDING: 'PENDING',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  NO_DATA: 'NO_DATA',
  AWAITING: 'AWAITING',
} as const;

export type StepperStatusValue = (typeof StepperStatus)[keyof typeof StepperStatus];

/** Covers the line between the steps; a selected step's ring may have a border. */
export const IconRing = styled.View<{ $hasBorder?: boolean; $borderColor?: string }>`
  align-items: center;
  justify-content: center;
  border-radius: 24px;
  background-color: ${Color.Background.lite};
  border-width: ${({ $hasBorder, theme }) => ($hasBorder ? theme.n2 : 0)}px;
  border-color: ${({ $borderColor, theme }) => $borderColor ?? theme.color.background.lite};
`;

const StepNumber = styled(Heading.H6().Bold)<{ $color: string }>`
  position: absolute;
  text-align: center;
  color: ${({ $color }) => $color};
`;

interface StepIconProps {
  status?: string;
  index: number;
  isSelected: boolean;
}

export const StepIcon = ({ status, index, isSelected }: StepIconProps): ReactNode => {
  const { color } = useThemeInComp().theme;
  const separator: Partial<Record<string, string>> = color.separator;
  const { icons } = KitIcons;
  switch (status) {
    case StepperStatus.COMPLETED:
      return <SvgIcon svg={icons.radioButtonChecked} fill={color.tag.success} />;
    case StepperStatus.FOCUSED:
      return (
        <>
          <SvgIcon svg={icons.step} stroke={color.status.success} />
          <StepNumber $color={color.status.success}>{index + 1}</StepNumber>
        </>
      );
    case StepperStatus.PENDING:
      return (
        <>
          <SvgIcon svg={icons.step} stroke={color.separator.medium} />
          <StepNumber $color={color.main.disabled}>{index + 1}</StepNumber>
        </>
      );
    case StepperStatus.AWAITING:
      return <SvgIcon svg={icons.pendingClock} />;
    case StepperStatus.FAILED:
      return (
        <IconRing $hasBorder={isSelected} $borderColor={separator.fail}>
          <SvgIcon svg={icons.failureCircle} />
        </IconRing>
      );
    case StepperStatus.NO_DATA:
      return (
        <IconRing $hasBorder={isSelected}>
          <SvgIcon svg={icons.error} fill={color.icon.mediumLite} />
        </IconRing>
      );
    case StepperStatus.SUCCESS:
      return (
        <IconRing $hasBorder={isSelected} $borderColor={separator.success}>
          <SvgIcon svg={icons.successCircle} />
        </IconRing>
      );
    default:
      return null;
  }
};
