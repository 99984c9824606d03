import type { TextStyle } from 'react-native';
import styled from 'styled-components/native';
import { type SvgDrawing, SvgIcon } from '../images/SvgIcon';
import { FlexColumnCenter } from '../layout/FlexLayouts';
import { Heading } from '../text/textStyles';
import { Spacing } from '../tokens/Spacing';
import { KefPressable } from '../touchables/KefPressable';
import { IconRing, StepIcon, StepperStatus, type StepperStatusValue } from './StepIcon';

export interface StepLook {
  status?: StepperStatusValue;
  title?: string;
  /** Drawn instead of the icon of the status. */
  svgIcon?: { icon: SvgDrawing; size: number; iconColor?: string };
  titleStyles?: { color?: string; fontWeight?: TextStyle['fontWeight'] };
}

export interface StepProps extends StepLook {
  index: number;
  isLastStep?: boolean;
  onPress?: () => void;
  currentlySelectedStepIndex?: number;
}

const StepArea = KefPressable`
  flex: 1;
`;

/** From the centre of this step's icon to the centre of the next one. */
const Connector = styled.View<{ $isCompleted: boolean }>`
  position: absolute;
  left: 50%;
  right: -50%;
  top: 50%;
  height: 0;
  border-top-width: 1px;
  border-top-color: ${({ $isCompleted, theme }) =>
    $isCompleted ? theme.color.status.success : theme.color.main.disabled};
`;

interface TitleInputs {
  $status: string | undefined;
  $styles: StepLook['titleStyles'];
}

const titleWeight = ({ $status, $styles }: TitleInputs) =>
  $styles?.fontWeight ?? ($status === StepperStatus.FOCUSED ? 'bold' : 'normal');

/** The bold face itself: a regular face that is thickened reads badly at this size. */
const titleFace = (title: TitleInputs) => {
  const weight = titleWeight(title);
  return weight === 'bold' || Number(weight) >= 600 ? 'Roboto-Bold' : 'Roboto-Regular';
};

const Title = styled(Heading.H6().Regular)<TitleInputs>`
  margin: ${Spacing.S4}px ${Spacing.S4}px 0;
  text-align: center;
  font-weight: ${titleWeight};
  font-family: ${titleFace};
  color: ${({ $status, $styles, theme }) => {
    const isReached = $status === StepperStatus.COMPLETED || $status === StepperStatus.FOCUSED;
    return $styles?.color ?? (isReached ? theme.color.text.dark : theme.color.text.placeholder);
  }};
`;

export const Step = ({
  status,
  title,
  index,
  isLastStep = false,
  onPress,
  currentlySelectedStepIndex,
  svgIcon,
  titleStyles,
}: StepProps) => (
  <StepArea noRipple disabled={!onPress} onPress={onPress}>
    <FlexColumnCenter>
      {isLastStep ? null : <Connector $isCompleted={status === StepperStatus.COMPLETED} />}
      <IconRing>
        {svgIcon ? (
          <SvgIcon svg={svgIcon.icon} width={svgIcon.size} height={svgIcon.size} fill={svgIcon.iconColor} />
        ) : (
          <StepIcon status={status} index={index} isSelected={index === currentlySelectedStepIndex} />
        )}
      </IconRing>
    </FlexColumnCenter>
    <Title $status={status} $styles={titleStyles} numberOfLines={2}>
      {title}
    </Title>
  </StepArea>
);
