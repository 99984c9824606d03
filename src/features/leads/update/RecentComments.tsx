/*
 * Shows the newest slice a task's comments provider delivers, in that provider's own order, with a
 * link to the full comments screen. The effect starts the fetch, the provider's observable state
 * redraws the list, and a line of text takes the place of the rows when there are none.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { FlexStyles } from '../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H14GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../utils/useObservable';
import { CommentRow } from '../../tasks/shared/comments/CommentRow';
import { TaskCommentsDataProvider } from '../../tasks/shared/comments/TaskCommentsDataProvider';
import { TaskConstants } from '../../tasks/shared/TaskConstants';

const SHOWN = 2;

/**
 * The rows count against the trimmed list, not the full one. With two comments the first has a
 * bottom border (0 < 1) and the second has none (1 < 1 is false), so the last row stays open
 * below.
 */
export const RecentComments = ({ taskInstanceId }: { taskInstanceId: string }) => {
  const provider = useDataProvider((life) => new TaskCommentsDataProvider(life));
  const comments = useObservable(provider.state).comments.slice(0, SHOWN);
  // Runs again for another task id. `void` drops the promise, since React would take a returned
  // value for a cleanup function.
  useEffect(() => void provider.fetchComments(taskInstanceId), [provider, taskInstanceId]);
  return (
    <View>
      <View style={FlexStyles.flexRowSpaceBtwAlignCenter}>
        <H14PrimaryBoldText role="heading">{TaskConstants.RECENT_COMMENTS}</H14PrimaryBoldText>
        <DebouncedTouchable
          onPress={() => NavigationHelper.openAnew(ROUTERS.TaskCommentsScreen, { taskInstanceId })}
        >
          <H12AccentBoldText>{AppConstants.VIEW_ALL}</H12AccentBoldText>
        </DebouncedTouchable>
      </View>
      {comments.map((comment, index) => (
        <CommentRow
          key={comment.commentId}
          comment={comment}
          showBottomBorder={index < comments.length - 1}
        />
      ))}
      {comments.length === 0 ? <H14GreyText>{TaskConstants.NO_COMMENTS_TEXT}</H14GreyText> : null}
    </View>
  );
};
