/*
 * Runs the screen on which an agent photographs a store for one workflow step and then completes
 * that step. Opening it loads the document types of each category and then their photos into one
 * view state; an upload or a successful deletion loads them again while the screen is open. The
 * step is completed only after the newest load has brought every list, and the answer decides
 * between an error toast, a retry dialog, leaving, and asking the journey for the next step. Loads
 * can overlap, so outdated ones are dropped and a task count keeps the screen busy.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { StoreImageConfig } from '../../../config/families/StoreImageConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppContext } from '../../../context/AppContext';
import { awaitRenewal } from '../../../device/locationActions';
import { CameraAndMediaDataSource } from '../../../device/media/CameraAndMediaDataSource';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import type { PickedFile } from '../../../host/FilePicker';
import { showLongToast } from '../../../host/toast';
import { uuidV4 } from '../../../host/uuid';
import { holdBack, isBackHeld } from '../../../navigation/holdBack';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { holdWhileCovered } from '../../../net/holdWhileCovered';
import { OnceOnly } from '../../../net/OnceOnly';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { OneAtATime } from '../../../utils/OneAtATime';
import { readFlag, readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { WORKFLOW_COMPLETED_STATUS } from '../../agentOnboarding/shared/SelfOnboardingConstants';
import type { ImageAnswer } from '../data/StoreImageBaseDataProvider';
import {
  imageAnswerOf,
  outcomeOf,
  postImageEvent,
  StoreImageBaseDataProvider,
  toastAnswer,
} from '../data/StoreImageBaseDataProvider';
import { ImageUploadCategoryTypesDataSource } from '../data/StoreImageBaseNetworkHelper';
import type { DocumentTypeRow } from '../data/storeImageRecords';
import { categorySettingsOf, withDocumentTypes, withImages } from '../data/storeImageRecords';
import { handleCompletedWorkflow, handleNextStep } from './followJourney';
import type { UploadStep } from './uploadStep';
import { ImageUploadTexts, ImageWorkflows } from './uploadStep';

/**
 * The one step whose completion also sends the list of uploaded photos.
 */
const BRAND_IMAGE_STEP = 'BrandImageUploadWorkflowInitStep';
const REQUEST_ALREADY_IN_PROGRESS = 'REQUEST_ALREADY_IN_PROGRESS';
const SOURCE = 'ImageUpload';

export interface ImageUploadState {
  rows: DocumentTypeRow[];
  allowProceed: boolean;
  isLoading: boolean;
  /** The step is being completed, or its journey read. */
  isProceedLoading: boolean;
  showRetryModal: boolean;
  showWarningModal: boolean;
  /** Of the last upload that failed the photo verification; absent when its code has no sentence. */
  failureMessage: string | undefined;
}

/** Nothing when the agent cancels the camera or the crop. */
const takeSquarePhoto = async (): Promise<PickedFile | undefined> => {
  // A rejection from the camera or the crop ends here without a message, and an empty pick gives
  // undefined as well, so the caller has one case to check.
  try {
    const picked = await CameraAndMediaDataSource.getPickImageFromCamera();
    const path = await CameraAndMediaDataSource.cropImage(picked);
    // The path of the cropped file replaces that of the picked one; the other fields still come
    // from the pick.
    return picked[0] && { ...picked[0], path };
  } catch {
    return undefined;
  }
};

export class ImageUploadCategoryTypesDataProvider extends StoreImageBaseDataProvider {
  readonly state = new ViewState<ImageUploadState>({
    rows: [],
    allowProceed: false,
    isLoading: false,
    isProceedLoading: false,
    showRetryModal: false,
    showWarningModal: false,
    failureMessage: '',
  });
  /**
   * Uploads and deletions share this one guard, since both change the photos and then reload the
   * same rows.
   */
  private readonly changing = new OneAtATime();
  private readonly completion = new OnceOnly();
  /** The journey was past this step before the completion, as in a review: its place then proves nothing. */
  private wasPast: boolean;
  /**
   * A count and not a flag, because a reload runs inside the upload or deletion that caused it.
   */
  private runningTasks = 0;
  /** False until the newest refresh has brought every list: the step is never completed with other photos. */
  private hasAllImages = false;

  constructor(
    life: ScreenLife,
    readonly step: UploadStep,
  ) {
    super(life);
    // An onboarding opens the step at which it stands; of any other page only the journey can tell.
    this.wasPast = step.fromReviewFlow || step.workFlowType !== ImageWorkflows.ONBOARDING;
  }

  get examples(): unknown[] {
    return readList(categorySettingsOf(this.step.categoryEnum), 'examples');
  }

  /**
   * In a review the journey is read alongside the photos, because the agent may have to be taken
   * on to a later step at once.
   */
  readonly open = (): void => {
    if (!this.canStart(this.step.categoryEnum)) return;
    void this.getImageFromCategories();
    if (this.step.fromReviewFlow) void this.proceeding(() => this.fetchJourneyForEntity(true));
  };

  /**
   * Works in two rounds: the document types of all categories first, then the photos of those
   * whose types came. For "A,B" where B's types fail, the error is reported, A is still shown, and
   * the results [true, false] leave hasAllImages false.
   */
  readonly getImageFromCategories = (): Promise<void> =>
    this.loading(async () => {
      const isNewest = this.life.newest('rows');
      // Cleared before the first request, so that "PROCEED" can't complete the step on the
      // strength of an earlier load.
      this.hasAllImages = false;
      const categories = this.step.categoryEnum.split(',');
      const maps = await Promise.all(categories.map((category) => this.getDocumentTypes(category)));
      if (!isNewest()) return;
      // Takes the first failure alone, so several failed categories raise one error.
      const failed = maps.find(({ data }) => !data);
      if (failed) this.failAndLeave(failed.result);
      const arrived = await Promise.all(
        maps.map(({ category, data }) => Boolean(data) && this.showCategory(category, data, isNewest)),
      );
      // An outdated refresh must not write here: its success says nothing about the lists that the
      // newer one is still waiting for.
      if (isNewest()) this.hasAllImages = arrived.every(Boolean);
    });

  /**
   * The screen counts as loading only once there is a photo. A photo taken for a screen that has
   * closed meanwhile is dropped before anything is sent.
   */
  readonly onUploadPressed = (documentType: string) =>
    this.changing.run(async () => {
      const photo = await holdWhileCovered(takeSquarePhoto());
      if (photo && this.life.isOpen)
        await this.loading(() => this.onImageUploadPreprocess(photo, documentType));
    });

  /**
   * The reload is awaited inside the deletion's own task, so the count goes 1, 2, 1, 0 and the
   * screen stays busy until the new list has come. A refused deletion shows its message and
   * reloads nothing.
   */
  readonly onImageDelete = (imageId: string) =>
    this.changing.run(() =>
      this.loading(async () => {
        const category = this.step.categoryEnum;
        postImageEvent(AnalyticsEvents.QC_OQC_IMAGE_DELETED_CALLED, { imageId, category });
        const answer = await this.deleteImageFromSource(imageId, category);
        postImageEvent(AnalyticsEvents.QC_OQC_IMAGE_DELETED_RESOLVED, {
          imageId,
          category,
          ...outcomeOf(answer),
        });
        if (!answer.success) return toastAnswer(answer);
        followUp(this.life);
        if (this.life.isOpen) await this.getImageFromCategories();
      }),
    );

  /**
   * With a list missing, the press loads again and completes nothing; the agent has to press once
   * more when the photos are there.
   */
  readonly onProceed = () =>
    this.hasAllImages ? this.proceeding(() => this.completeStep()) : this.getImageFromCategories();

  /**
   * Passes on named fields of the step, which keeps the journey's own data, such as its params,
   * out of the examples screen.
   */
  readonly openExamples = (): void => {
    const { title, categoryTypes, instruction, workFlowType, stepName, categoryEnum } = this.step;
    const params = { title, categoryTypes, instruction, workFlowType, stepName, categoryEnum };
    NavigationHelper.navigate(ROUTERS.ImageUploadExamples, { ...params, examples: this.examples });
  };

  readonly retakePhotos = (): void => {
    this.openExamples();
    this.state.update({ showRetryModal: false });
    void this.getImageFromCategories();
  };

  /**
   * One photo in any row is enough to leave without the warning.
   */
  readonly goBack = (): void => {
    if (this.state.value.rows.some(({ images }) => images.length > 0)) this.leave();
    else this.state.update({ showWarningModal: true });
  };

  readonly closeWarning = (): void => this.state.update({ showWarningModal: false });

  /**
   * Does nothing while back is held, as it is during a completion or a journey read.
   */
  readonly leave = (): void => {
    if (!isBackHeld()) wayOut(this.life);
  };

  /** Tasks overlap; the screen is busy until the last of them has ended. */
  private async loading(task: () => Promise<void>): Promise<void> {
    this.runningTasks += 1;
    this.state.update({ isLoading: true });
    try {
      await task();
    } finally {
      // In the finally block, so that a task that throws can't leave the screen busy for good.
      this.runningTasks -= 1;
      this.state.update({ isLoading: this.runningTasks > 0 });
    }
  }

  /**
   * Wraps the task in three layers: the isProceedLoading flag with its one-at-a-time rule, the
   * hold on the back button with its message, and the shared busy count.
   */
  private proceeding(task: () => Promise<void>): Promise<void> {
    return this.state.oneAtATime('isProceedLoading', () =>
      holdBack(this.life, this.loading(task), AppConstants.QC_AND_OQC.BACK_HANDLER_MSG),
    );
  }

  /**
   * Returns the category with the answer, because the caller needs it to match each map with its
   * photos.
   */
  private async getDocumentTypes(category: string) {
    postBulkEvent(AnalyticsEvents.QC_OQC_JOURNEY_GET_DOCUMENTS_CALLED);
    const answer = await this.getDocumentCategoryToDocumentTypeMap(category);
    postImageEvent(AnalyticsEvents.QC_OQC_JOURNEY_GET_DOCUMENTS_RESOLVED);
    return { ...answer, category };
  }

  /** Shows a category's rows and then their photos; says whether those have come. */
  private async showCategory(
    category: string,
    documentTypeMap: unknown,
    isNewest: () => boolean,
  ): Promise<boolean> {
    // Runs before the first await, so the rows appear while the photos are still on their way.
    // With several categories these updates follow the order of the list, and allowProceed ends up
    // with the value of the last one shown.
    this.state.update({
      rows: withDocumentTypes(this.state.value.rows, category, documentTypeMap, this.step.categoryTypes),
      allowProceed: readFlag(documentTypeMap, 'allowProceed'),
    });
    const images = await this.getImageListFromSource(category);
    // Reads the rows from the state again after the wait: another category may have added its
    // photos meanwhile, and an earlier copy would undo that.
    if (images && isNewest())
      this.state.update({ rows: withImages(this.state.value.rows, category, images) });
    // Undefined means that the list failed; an empty list counts as arrived.
    return images !== undefined;
  }

  private async onImageUploadPreprocess(
    { path, type = '', fileName = '' }: PickedFile,
    documentType: string,
  ) {
    const { categoryEnum: category, workFlowType, stepName } = this.step;
    // The location is settled before the upload is reported and sent, as its coordinates go into
    // the request.
    const { lat: latitude, lon: longitude } = await awaitRenewal(() =>
      AppContext.getInstance().getCurrentLocation(),
    );
    const fields = { category, workFlowType, stepName };
    postImageEvent(AnalyticsEvents.QC_OQC_IMAGE_UPLOADED_CALLED, fields);
    const answer = await imageAnswerOf(
      ImageUploadCategoryTypesDataSource.ImageUpload(
        { uri: path, fileType: type, name: fileName, fileName },
        {
          type: documentType,
          workflowType: workFlowType,
          ...this.ids,
          latitude,
          longitude,
          stepName,
          stageUpdate: true,
          category,
        },
      ),
    );
    postImageEvent(AnalyticsEvents.QC_OQC_IMAGE_UPLOADED_RESOLVED, { ...fields, ...outcomeOf(answer) });
    // Runs even when the screen has closed, since the photo is stored by then whether or not the
    // agent waited.
    if (answer.success) followUp(this.life);
    // The list reloads after a failure too. Both run side by side, so the agent needn't wait for
    // the list to learn why the upload failed.
    await Promise.all([
      this.life.isOpen && this.getImageFromCategories(),
      answer.success || this.onUploadFailed(answer),
    ]);
  }

  /**
   * A code listed in photoVerificationErrorCodes opens the retry dialog, provided that the screen
   * is still open. In all other cases a toast shows the service's message, or the default text
   * when there is none.
   */
  private async onUploadFailed({ result }: ImageAnswer): Promise<void> {
    const code = readText(result.data, 'code');
    const family = StoreImageConfig.clazz.getInstance();
    // A failed read of the settings falls back to the built-in ones, so it can't hide the upload's
    // own error.
    const settings = await family.getConfig().catch(() => family.builtIn);
    if (this.life.isOpen && readList(settings, 'photoVerificationErrorCodes').includes(code)) {
      this.state.update({ failureMessage: getConfigErrorCodeMessage(code), showRetryModal: true });
    } else {
      showLongToast(readText(result.data, 'message') || ImageUploadTexts.DEFAULT_ERROR_MESSAGE);
    }
  }

  /**
   * The identifier made here goes into the events of the completion and of the journey read that
   * follows, which ties them together.
   */
  private async completeStep(): Promise<void> {
    const { workFlowType, stepName } = this.step;
    const fields = { workFlowType, stepName, source: SOURCE, identifier: uuidV4() };
    postImageEvent(AnalyticsEvents.IMAGE_UPLOAD_JOURNEY_PROCEED, fields);
    const images = this.state.value.rows
      .flatMap((row) => row.images)
      .map(({ id, type, category }) => ({ imageId: id, documentType: type, documentCategory: category }));
    const photos = stepName === BRAND_IMAGE_STEP ? images : undefined;
    // The second function answers whether the step is already done, judged by the journey's place.
    // If the journey was past this step beforehand, it answers false without asking, because a
    // place beyond the step would then be no sign of this completion.
    const answer = await imageAnswerOf(
      this.completion.send(
        async () => (await this.markAsComplete(workFlowType, stepName, photos)).result,
        async () => !this.wasPast && this.isPast((await this.getJourneyForEntity(workFlowType)).data),
      ),
    );
    const retryRequired = readFlag(answer.data, 'retryRequired');
    postImageEvent(AnalyticsEvents.IMAGE_UPLOAD_JOURNEY_PROCEED_RESOLVED, {
      ...fields,
      ...outcomeOf(answer),
      isAllowed: retryRequired,
    });
    // With the screen gone there is no dialog to open and no next step to take, so the outcome is
    // told by toast or follow-up alone.
    if (!this.life.isOpen) {
      if (answer.success)
        followUp(
          this.life,
          undefined,
          retryRequired ? ImageUploadTexts.PHOTO_VERIFICATION_FAILED : undefined,
        );
      else toastAnswer(answer);
      return;
    }

    // Looks for the workflow name within the type, so a longer type that contains it counts as a
    // journey too.
    const isJourney = [ImageWorkflows.ONBOARDING, ImageWorkflows.SERVICING_BRAND].some((type) =>
      workFlowType.includes(type),
    );
    // The order matters: a failure comes before all else, and a workflow outside a journey leaves
    // even if retryRequired is set. Only a journey without a retry asks for its next step.
    if (!answer.success) this.onMarkAsCompleteFailed(answer);
    else if (!isJourney) wayOut(this.life);
    else if (retryRequired) this.state.update({ showRetryModal: true });
    else await this.fetchJourneyForEntity(false, fields.identifier);
  }

  private onMarkAsCompleteFailed(answer: ImageAnswer): void {
    // The rows may be out of date when another request is at work on the step, so they are loaded
    // again; the message is shown in either case.
    if (readText(answer.result.data, 'code') === REQUEST_ALREADY_IN_PROGRESS)
      void this.getImageFromCategories();
    toastAnswer(answer);
  }

  /**
   * For step A, a next step of B means past and a next step of A does not. An empty next step
   * proves nothing unless the status says completed.
   */
  private isPast(journey: unknown): boolean {
    const next = readText(journey, 'nextWorkflowTemplateStep.stepName');
    return (
      readText(journey, 'status') === WORKFLOW_COMPLETED_STATUS ||
      (next !== '' && next !== this.step.stepName)
    );
  }

  /**
   * Serves two moments: the opening of a review, and the time after a successful completion. A
   * failed read shows a toast and, without data, stays on the screen.
   */
  private async fetchJourneyForEntity(fromReview: boolean, identifier = ''): Promise<void> {
    const { life, step } = this;
    const fields = { workFlowType: step.workFlowType, stepName: step.stepName, source: SOURCE, identifier };
    postImageEvent(AnalyticsEvents.QC_OQC_JOURNEY_CALLED, fields);
    const answer = await this.getJourneyForEntity(step.workFlowType);
    const status = readText(answer.data, 'status');
    const next = readText(answer.data, 'nextWorkflowTemplateStep.stepName');
    // Kept as it was when no journey came, since a failed read tells nothing about its place.
    if (answer.data) this.wasPast = this.isPast(answer.data);
    postImageEvent(AnalyticsEvents.QC_OQC_JOURNEY_RESOLVED, {
      ...fields,
      ...outcomeOf(answer),
      value: next,
      status,
    });
    // The photos are complete: an agent who has left needs no next step.
    if (!fromReview && !life.isOpen) return followUp(life);
    if (!answer.success) toastAnswer(answer, ImageUploadTexts.JOURNEY_ERROR_MESSAGE);

    const isCompleted = status === WORKFLOW_COMPLETED_STATUS;
    // A finished journey opened for review stays here, so that the agent can look at its photos.
    if (!answer.data || (fromReview && isCompleted)) return;
    const goOn = () => {
      if (isCompleted) handleCompletedWorkflow(life, step);
      else if (next) handleNextStep(this.ids, step, next, fromReview);
      else wayOut(life);
    };
    // Only after "PROCEED" has anything changed.
    if (fromReview) life.whenOnTop(goOn);
    else followUp(life, goOn);
  }
}
