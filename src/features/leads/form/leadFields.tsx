import styled from 'styled-components/native';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { AppConstants } from '../../../constants/AppConstants';
import { GridView } from '../../../uikit/layout/GridView';
import { H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { formatWith } from '../../../utils/date';
import { TestIdInjector } from '../../../utils/TestIdInjector';
import { capitalizeFirstLetter } from '../../../utils/text';
import { CommentsInput } from '../../tasks/shared/comments/CommentsInput';
import { LEAD_MANAGEMENT_TEST_IDS, LeadManagementConstants } from '../LeadManagementConstants';
import type { LeadFormProvider, LeadFormState } from './LeadFormProvider';
import type { LeadIntentConfig } from './leadRecords';
import { LMLabelText, LMTitle } from './leadStyles';

const Texts = LeadManagementConstants;

const IntentView = styled(OpacityTouchable)<{ $textColor: string; $bgColor: string }>`
  flex: 1;
  align-items: center;
  justify-content: center;
  min-height: ${Spacing.S48}px;
  margin: ${Spacing.S12}px ${Spacing.S12}px 0 0;
  padding: ${Spacing.S4}px;
  border: 1px solid ${({ $textColor }) => $textColor};
  border-radius: ${Spacing.S8}px;
  background-color: ${({ $bgColor }) => $bgColor};
`;

const IntentText = styled(H14PrimaryBoldText)`
  text-align: center;
`;

/** The last tile's margin hangs over the body's edge. */
const IntentFieldView = styled.View`
  margin-right: -${Spacing.S12}px;
`;

interface FieldProps {
  provider: LeadFormProvider;
  form: LeadFormState;
}

export const IntentGrid = ({ provider, form }: FieldProps) => {
  const { theme } = useThemeInComp();
  const { tag, text, background } = theme.color;
  const renderIntentItem = ({ intent, displayText, textColor, bgColor }: LeadIntentConfig) => {
    const isChosen = intent === form.selectedIntent?.intent;
    const color = isChosen ? textColor || tag.success : text.dark;
    return (
      <TestIdInjector testId={LEAD_MANAGEMENT_TEST_IDS.INTENT_VIEW}>
        <IntentView
          accessibilityRole="radio"
          aria-checked={isChosen}
          $textColor={color}
          $bgColor={isChosen ? bgColor || tag.bgSuccess : background.lite}
          onPress={() => provider.handleSubmitIntent(intent)}
        >
          <IntentText style={{ color }}>{capitalizeFirstLetter(displayText)}</IntentText>
        </IntentView>
      </TestIdInjector>
    );
  };
  return (
    <IntentFieldView>
      <LMLabelText>{Texts.SELECT_INTENT}</LMLabelText>
      <GridView
        items={form.intentList}
        renderItem={renderIntentItem}
        totalMargin={2 * theme.n16 - theme.n12}
      />
    </IntentFieldView>
  );
};

interface TextChoiceProps {
  label: string;
  header?: string;
  texts: readonly string[];
  chosen: string | undefined;
  buttonText: string;
  onChoose: (text: string | undefined) => void;
}

export const TextChoice = ({
  label,
  header = label,
  texts,
  chosen,
  buttonText,
  onChoose,
}: TextChoiceProps) => (
  <CustomDropDown
    label={label}
    dropDownHeader={header}
    items={texts.map((text) => ({ value: text, displayText: text }))}
    renderItem={({ displayText }) => (
      <TestIdInjector testId={displayText}>
        <LMTitle>{displayText}</LMTitle>
      </TestIdInjector>
    )}
    selectedValue={chosen || undefined}
    submitButtonText={buttonText}
    handleSubmit={onChoose}
  />
);

export const RemarksField = ({ provider, form, buttonText }: FieldProps & { buttonText: string }) => (
  <TextChoice
    // A mark left in the sheet must not pass to another intent's remarks.
    key={form.selectedIntent?.intent}
    label={Texts.SELECT_REMARKS}
    texts={form.selectedIntent?.remarks ?? []}
    chosen={form.selectedRemarks}
    buttonText={buttonText}
    onChoose={provider.onRemarksSelected}
  />
);

export const FollowUpField = ({ time, onPress }: { time: number; onPress: () => void }) => (
  <CustomDropDown
    label={Texts.FOLLOW_UP_DATE_AND_TIME}
    selectedValue={time ? formatWith(time, AppConstants.FOLLOWUP_FULL_DATE_FORMAT) : undefined}
    onDropClicked={onPress}
  />
);

/** The comment travels with the lead: its own arrow only closes the editing. */
export const CommentField = ({
  provider,
  form,
  taskInstanceId,
}: FieldProps & { taskInstanceId?: string }) => (
  <CommentsInput
    taskInstanceId={taskInstanceId}
    isCommentCompulsory={form.isCommentCompulsory}
    newComment={form.newComment}
    setNewComment={provider.setNewComment}
    editCommentEnabled={form.editCommentEnabled}
    setEditCommentEnabled={provider.setEditCommentEnabled}
  />
);
