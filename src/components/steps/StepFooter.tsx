import styled from 'styled-components/native';
import { Flex1 } from '../../uikit/layout/FlexLayouts';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { StepAction, type StepActionProps } from './StepAction';

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 16px;
  padding: 12px 16px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
  background-color: ${Color.Background.lite};
`;

const Track = styled.View`
  max-width: 136px;
  height: 4px;
  border-radius: 2px;
  overflow: hidden;
  background-color: ${Color.Separator.medium};
`;

const Fill = styled.View<{ $percent: number }>`
  width: ${({ $percent }) => $percent}%;
  height: 100%;
  background-color: ${Color.Tag.success};
`;

const ProgressText = styled(Body.S().Regular)`
  margin-top: 4px;
  font-size: 12px;
  color: ${Color.Text.dark};
`;

export interface StepFooterProps {
  stepperText: string;
  /** Percent of the flow that is done. */
  stepperProgress?: number;
  action: StepActionProps;
}

/** Shows how far the agent has come, beside the step's action. */
export const StepFooter = ({ stepperText, stepperProgress = 0, action }: StepFooterProps) => (
  <Row>
    <Flex1>
      <Track accessible role="progressbar" aria-label={stepperText} aria-valuenow={stepperProgress}>
        <Fill $percent={stepperProgress} />
      </Track>
      <ProgressText>{stepperText}</ProgressText>
    </Flex1>
    <StepAction shape="pill" {...action} />
  </Row>
);
