/*
 * Draws a task's steps as a list in which the open one shows its description, facts and button,
 * and the others only a title to press. It holds no state: presses go to the provider, and the
 * place of the open step comes back as `openStep`.
 */
import { ScrollView, View } from 'react-native';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H12GreyText, H14GreyText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import type { TaskAttribute, TaskDetails, TaskStep } from '../shared/taskRecords';
import type { TaskStepsScreenProvider } from './TaskStepsScreenProvider';
import { ClosedStep, FocusedTitle, OpenStep, RowText } from './taskStepsStyles';

/**
 * The default draws nothing for a missing list, as when the provider has no entity.
 */
const Facts = ({ facts = [] }: { facts?: readonly TaskAttribute[] }) =>
  facts.map(({ displayText, value }) => (
    <View key={`${displayText} ${value}`}>
      <H12GreyText>{displayText}</H12GreyText>
      <H14PrimaryText>{value}</H14PrimaryText>
    </View>
  ));

interface StepListProps {
  task: TaskDetails;
  /**
   * Counted from 0 over the whole of `taskSteps`, blank steps included.
   */
  openStep: number;
  provider: TaskStepsScreenProvider;
}

/** The steps of a task, one of them open. */
export const StepList = ({ task, openStep, provider }: StepListProps) => {
  if (task.taskSteps.length === 0) return <EmptyContainer message={AppConstants.NO_STEPS} />;

  const renderStep = (step: TaskStep, index: number) => {
    // A blank step is not drawn but keeps its place, so the numbers and `openStep` still fit the
    // steps after it.
    if (!step.title && !step.description) return null;
    // The step's own number wins. Without one, the step at index 1 reads "Step 2: ".
    const title = `Step ${step.step ?? index + 1}: ${step.title ?? ''}`;
    if (index !== openStep) {
      return (
        <ClosedStep key={index} aria-expanded={false} onPress={() => provider.onStepPress(step, index)}>
          <RowText>{title}</RowText>
          <SvgIcon svg={IconRegistry.ArrowDown} />
        </ClosedStep>
      );
    }
    // The provider judges the action and returns the button's text; without a text there is no
    // button.
    const buttonText = provider.showAction(step.action?.meta);
    return (
      <OpenStep key={index}>
        <FocusedTitle role="heading">{title}</FocusedTitle>
        {step.description ? <H14GreyText>{step.description}</H14GreyText> : null}
        {step.showAttributes ? (
          <Facts facts={provider.getTasksEntity()?.entityMeta.additionalAttributes} />
        ) : null}
        {step.showAdditionalTaskMeta ? <Facts facts={task.taskMeta} /> : null}
        {buttonText ? (
          <Button text={buttonText} height={40} onPress={() => provider.onTaskStepClicked(step, index)} />
        ) : null}
      </OpenStep>
    );
  };
  return <ScrollView>{task.taskSteps.map(renderStep)}</ScrollView>;
};
