import { ROUTERS } from '../../../../constants/ROUTERS';
import { getErrorMsg, toastFailure } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { readList, readRecord, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { PointAndTaskDataSource } from '../PointAndTaskDataSource';
import { isAccepted } from '../PointAndTaskNetworkHelper';
import { readComments } from '../readTaskRecords';
import type { EntityMeta, TaskComment } from '../taskRecords';

interface CommentsState {
  comments: readonly TaskComment[];
  newComment: string;
}

export interface FormAttributes {
  title: string;
  subTitle: string;
  formType: string;
}

/** The comments of a task, and the one being written. */
export class TaskCommentsDataProvider {
  readonly state = new ViewState<CommentsState>({ comments: [], newComment: '' });

  constructor(private readonly life: ScreenLife) {}

  readonly setNewComment = (newComment: string): void => this.state.update({ newComment });

  async fetchComments(taskInstanceId: string): Promise<void> {
    const isNewest = this.life.newest('comments');
    const result = await PointAndTaskDataSource.fetchComments(taskInstanceId);
    if (!isNewest()) return;
    if (isAccepted(result)) this.state.update({ comments: readComments(result.data) });
    else showErrorModal(this.life, { body: getErrorMsg(result) });
  }

  /** The field empties at once, and gets a refused text back unless the agent has begun another. */
  async createComment({
    taskInstanceId,
    newComment,
  }: {
    taskInstanceId: string;
    newComment: string;
  }): Promise<void> {
    this.setNewComment('');
    const result = await PointAndTaskDataSource.createComment({ taskInstanceId, content: newComment });
    if (isAccepted(result)) {
      followUp(this.life);
      if (this.life.isOpen) await this.fetchComments(taskInstanceId);
    } else if (this.life.isOpen) {
      if (this.state.value.newComment === '') this.setNewComment(newComment);
      showErrorModal(this.life, { body: getErrorMsg(result) });
    } else {
      toastFailure(result);
    }
  }

  openFilledForm({ formType, title }: FormAttributes, { merchantId, storeId }: EntityMeta): void {
    NavigationHelper.push(ROUTERS.ViewMerchantForm, { formType, title, merchant: { merchantId, storeId } });
  }

  /** The first form type that lists the definition; all texts are empty without one. */
  getFormAttributesFromDefinitionId(taskDefinitionId: string, taskCommentsConfig: unknown): FormAttributes {
    const [formType = '', form] =
      Object.entries(readRecord(taskCommentsConfig, 'formTypeToTaskDefinitionIdMapping')).find(
        ([, entry]) => taskDefinitionId && readList(entry, 'definitionIds').includes(taskDefinitionId),
      ) ?? [];
    return { title: readText(form, 'title'), subTitle: readText(form, 'subTitle'), formType };
  }
}
