/*
 * Shows the comments of one task, with a head that may hold a banner leading to a filled form and
 * a field for a new comment. The screen reads the route's params and passes them to `Comments`,
 * which creates a `TaskCommentsDataProvider`. The list and the draft live in that provider's
 * observable state; typing, sending and opening the form go through its methods, and the changed
 * state draws the list again.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Flex1ColumnCenter } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag, readRecord, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { useTasksConfig } from '../data/useTasksConfig';
import { CommentRow } from '../shared/comments/CommentRow';
import { CommentsInput } from '../shared/comments/CommentsInput';
import { TaskCommentsDataProvider } from '../shared/comments/TaskCommentsDataProvider';
import { readEntityMeta } from '../shared/readTaskRecords';
import { TaskConstants } from '../shared/TaskConstants';
import type { EntityMeta } from '../shared/taskRecords';
import { FillFormRow } from './FillFormRow';

const Head = styled.View`
  gap: ${Spacing.S16}px;
  padding-top: ${Spacing.S16}px;
`;

const Empty = styled(Flex1ColumnCenter)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S24}px;
`;

const EmptyNote = styled(H14GreyText)`
  text-align: center;
`;

/**
 * Kept outside the component so that the list gets the same object on each render.
 */
const LIST_PADDING = { paddingHorizontal: 16 };

interface CommentsProps {
  taskInstanceId: string;
  taskDefinitionId: string;
  entityMeta: EntityMeta;
}

/**
 * Expects one task for as long as it is mounted: `TaskCommentsScreen` keys it by the task's id, so
 * another task gets a new instance with a provider of its own.
 */
const Comments = ({ taskInstanceId, taskDefinitionId, entityMeta }: CommentsProps) => {
  const provider = useDataProvider((life) => new TaskCommentsDataProvider(life));
  const { comments, newComment } = useObservable(provider.state);
  const taskCommentsConfig = readRecord(useTasksConfig(), 'taskCommentsConfig');
  // Worked out from the task's definition and the config. A result without a `formType` means no
  // banner, even where the flag asks for one.
  const form = provider.getFormAttributesFromDefinitionId(taskDefinitionId, taskCommentsConfig);
  useEffect(() => {
    // Without an id nothing is fetched, and the head leaves out the field as well, so no comment
    // can be sent without a task.
    if (taskInstanceId) void provider.fetchComments(taskInstanceId);
  }, [provider, taskInstanceId]);

  // An element rather than a component defined in here: such a function would be a new type to
  // React on each render, which would remount the field and lose the focus while typing. The two
  // parts depend on separate conditions, so a user without the permission to comment can still
  // open the form.
  const head = (
    <Head>
      {readFlag(taskCommentsConfig, 'showFormTypeBanner') && form.formType ? (
        <FillFormRow
          svgIcon={IconRegistry.FillForm}
          title={form.title}
          subtitle={form.subTitle}
          buttonText={TaskConstants.VIEW_FORM_BUTTON_TEXT}
          onButtonPress={() => provider.openFilledForm(form, entityMeta)}
        />
      ) : null}
      {taskInstanceId && checkUserPermission(AppConstants.USER_PERMISSIONS.CREATE_COMMENT_ACCESS) ? (
        <CommentsInput
          label={TaskConstants.ADD_COMMENT_TEXT}
          newComment={newComment}
          setNewComment={provider.setNewComment}
          showEditOnSubmit={false}
          onSubmit={(text) => void provider.createComment({ taskInstanceId, newComment: text })}
        />
      ) : null}
    </Head>
  );
  return (
    <GenericList
      data={comments}
      keyExtractor={({ commentId }) => commentId}
      renderItem={({ item }) => <CommentRow comment={item} showBottomBorder />}
      contentContainerStyle={LIST_PADDING}
      ListHeaderComponent={head}
      ListEmptyComponent={
        <Empty>
          <H16PrimaryBoldText>{TaskConstants.NO_COMMENTS_ADDED_TEXT}</H16PrimaryBoldText>
          <EmptyNote>{TaskConstants.NO_COMMENTS_SUBTEXT}</EmptyNote>
        </Empty>
      }
    />
  );
};

/**
 * Route params arrive untyped, so each one goes through a reader before `Comments` sees it.
 */
export const TaskCommentsScreen = (params: UnknownRecord) => {
  // Serves twice, as the key that separates one task's state from the next and as the id for
  // loading and sending.
  const taskInstanceId = readText(params, 'taskInstanceId');
  useOnTopBackHandler();
  return (
    <Page>
      <RootAppBar title={TaskConstants.ALL_COMMENTS} hideClose />
      <Comments
        // A push can hand the open screen another task: neither list nor draft may go along.
        key={taskInstanceId}
        taskInstanceId={taskInstanceId}
        taskDefinitionId={readText(params, 'taskDefinitionId')}
        entityMeta={readEntityMeta(params.entityMeta)}
      />
    </Page>
  );
};
