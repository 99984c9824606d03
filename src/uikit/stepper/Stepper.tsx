/*
 * Lays out steps in a row and turns each item's place in the list into its index, its last-step
 * flag and the argument of the press callback.
 */
import styled from 'styled-components/native';
import { Color } from '../tokens/Color';
import { Step, type StepLook } from './Step';

export interface StepItem extends StepLook {
  /**
   * Serves as the React key, so it must be unique within the row.
   */
  id: string;
}

export interface StepperProps {
  stepperInfo?: readonly StepItem[];
  /**
   * Zero counts as unset and gives the theme's default padding.
   */
  containerPadding?: number;
  onPress?: (index: number) => void;
  /**
   * Shows only on steps that succeeded, failed or have no data, whose icon ring then gets a
   * border.
   */
  currentlySelectedStepIndex?: number;
}

const Row = styled.View<{ $padding: number | undefined }>`
  flex-direction: row;
  justify-content: space-around;
  padding: ${({ $padding, theme }) => $padding || theme.n8}px;
  background-color: ${Color.Background.lite};
`;

/** A row of steps, joined by lines. */
export const Stepper = ({
  stepperInfo = [],
  containerPadding,
  onPress,
  currentlySelectedStepIndex,
}: StepperProps) => (
  <Row $padding={containerPadding}>
    {stepperInfo.map(({ id, status, title, svgIcon, titleStyles }, index) => (
      <Step
        key={id}
        status={status}
        title={title}
        svgIcon={svgIcon}
        titleStyles={titleStyles}
        index={index}
        isLastStep={index === stepperInfo.length - 1}
        currentlySelectedStepIndex={currentlySelectedStepIndex}
        onPress={() => onPress?.(index)}
      />
    ))}
  </Row>
);
