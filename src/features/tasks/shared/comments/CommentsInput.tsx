import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { OutlinedTextInput } from '../../../../components/inputs/OutlinedTextInput';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { TestIds } from '../../../../constants/TestIds';
import { showShortToast } from '../../../../host/toast';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable, OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readNumber } from '../../../../utils/read';
import { TestIdInjector } from '../../../../utils/TestIdInjector';
import { AccentText, TightRow } from '../../cards/cardStyles';
import { useTasksConfig } from '../../data/useTasksConfig';
import { TaskConstants } from '../TaskConstants';

const DEFAULT_LIMIT = 2000;
const MIN_LENGTH = 3;

const Frame = styled.View`
  gap: ${Spacing.S8}px;
`;

const Asterisk = styled(Body.M().Bold)`
  color: ${Color.Tag.error};
`;

const Foot = styled(FlexRowAlignCenter)`
  justify-content: space-between;
`;

const Send = styled(DebouncedTouchable)`
  width: 40px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 20px;
  background-color: ${Color.Main.secondary};
`;

export interface CommentsInputProps {
  label?: string;
  /** Only for the events. */
  taskInstanceId?: string;
  isCommentCompulsory?: boolean;
  newComment: string;
  setNewComment: (text: string) => void;
  /** Off, the comment shows as plain text. */
  editCommentEnabled?: boolean;
  setEditCommentEnabled?: (isEnabled: boolean) => void;
  onSubmit?: (text: string) => void;
  showEditOnSubmit?: boolean;
}

/** The comment box of the task and lead screens. */
export const CommentsInput = ({
  label = TaskConstants.COMMENTS_TITLE,
  taskInstanceId,
  isCommentCompulsory = false,
  newComment,
  setNewComment,
  editCommentEnabled = true,
  setEditCommentEnabled,
  onSubmit,
  showEditOnSubmit = true,
}: CommentsInputProps) => {
  const { theme } = useThemeInComp();
  const limit = readNumber(useTasksConfig(), 'commentsMaxLength', DEFAULT_LIMIT);
  const eventData = { taskInstanceId, commentContent: newComment };

  const send = () => {
    if (newComment.length < MIN_LENGTH) return showShortToast(TaskConstants.COMMENT_VALIDATION_MSG);
    onSubmit?.(newComment);
    postBulkEvent(AnalyticsEvents.ADD_COMMENT_CLICKED, eventData);
    if (showEditOnSubmit) setEditCommentEnabled?.(false);
  };
  const edit = () => {
    postBulkEvent(AnalyticsEvents.EDIT_COMMENT_CLICKED, eventData);
    setEditCommentEnabled?.(true);
  };

  return (
    <TestIdInjector testId={TestIds.COMMENTS_INPUT}>
      <Frame>
        <TightRow>
          {isCommentCompulsory ? <Asterisk>{AppConstants.ASTERISK}</Asterisk> : null}
          <H14PrimaryBoldText>{label}</H14PrimaryBoldText>
          {isCommentCompulsory ? <H12GreyText>{TaskConstants.COMMENTS_COMPULSORY}</H12GreyText> : null}
        </TightRow>
        {editCommentEnabled ? (
          <OutlinedTextInput
            multiline
            aria-label={label}
            value={newComment}
            onChangeText={setNewComment}
            maxLength={limit}
            placeholder={limit ? `Max ${limit} characters` : ''}
          />
        ) : (
          <H14PrimaryText>{newComment}</H14PrimaryText>
        )}
        <Foot>
          <H12GreyText>{`${newComment.length}/${limit}`}</H12GreyText>
          {editCommentEnabled ? (
            <Send aria-label="Send comment" onPress={send}>
              <SvgIcon svg={IconRegistry.ArrowUp} fill={theme.color.icon.lite} />
            </Send>
          ) : (
            <OpacityTouchable onPress={edit}>
              <AccentText>{AppConstants.EDIT_TEXT}</AccentText>
            </OpacityTouchable>
          )}
        </Foot>
      </Frame>
    </TestIdInjector>
  );
};
