/*
 * Holds the state behind the list of one category's photos and carries out its loads and the
 * completion of the step. A full load gets the document types first and then lays the photos into
 * their rows; a reload after a change gets the photos alone. Each load takes a newness check from
 * the screen's life before it waits and consults it before touching the state, so an overtaken
 * answer is dropped. Whether the photos have arrived decides if the button completes the step or
 * loads again.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { wayOut } from '../../../../routing/wayOut';
import { ViewState } from '../../../../utils/ViewState';
import {
  outcomeOf,
  postImageEvent,
  StoreImageBaseDataProvider,
  toastAnswer,
} from '../../data/StoreImageBaseDataProvider';
import type { DocumentTypeRow, StoreImage } from '../../data/storeImageRecords';
import { withDocumentTypes, withImages } from '../../data/storeImageRecords';
import type { ApprovalStep } from '../approvalStep';

const SOURCE = 'ImageApproval';

/** Only these are told which photos the step is about. */
const UPLOAD_WORKFLOWS = ['BRAND_IMAGE_UPLOAD', 'ONBOARDING_IMAGE_UPLOAD'];

interface ApprovalListState {
  categoryTypesImagesDetails: DocumentTypeRow[];
  /** False until the newest load has brought the photos: before that, none is known to be missing. */
  hasImageList: boolean;
  /**
   * Set by a full load only. A reload that already has photos runs without it, so the list shows
   * no spinner.
   */
  isLoading: boolean;
  isProceedLoading: boolean;
}

export class ImageApprovalCategoryTypesDataProvider extends StoreImageBaseDataProvider {
  readonly state = new ViewState<ApprovalListState>({
    categoryTypesImagesDetails: [],
    hasImageList: false,
    isLoading: false,
    isProceedLoading: false,
  });

  constructor(
    life: ScreenLife,
    readonly step: ApprovalStep,
    readonly categoryEnum: string,
  ) {
    super(life);
  }

  /** The first load brings the document types; a later one only their photos anew. */
  readonly getImageFromCategories = async (): Promise<void> => {
    // A refused start returns before newest() is called, so it neither overtakes a load under way
    // nor changes the state.
    if (!this.canStart(this.categoryEnum)) return;
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true, hasImageList: false });
    // The order is needed: withImages works on the rows that the document types have brought.
    if (await this.getDocumentTypes(isNewest)) await this.getImageList(isNewest);
    // An overtaken load must not end the spinner of the one that replaced it.
    if (isNewest()) this.state.update({ isLoading: false });
  };

  /** Nobody waits for it: where the photos are there, a read that fails leaves them. */
  readonly reload = (): Promise<void> =>
    this.state.value.hasImageList ? this.getImageList(this.life.newest()) : this.getImageFromCategories();

  openImage(id: string): void {
    const categoryTypesImages = this.images;
    // The index counts within the same flattened list that is handed over, so both come from a
    // single read of the getter.
    const index = categoryTypesImages.findIndex((image) => image.id === id);
    this.openForStore(ROUTERS.ImageApproval, { ...this.step, categoryTypesImages, index });
  }

  readonly onProceed = () =>
    this.state.value.hasImageList
      ? this.state.oneAtATime('isProceedLoading', () => this.completeStep())
      : this.getImageFromCategories();

  /** Document type by document type; a photo of a type that is not listed is left out. */
  private get images(): StoreImage[] {
    return this.state.value.categoryTypesImagesDetails.flatMap((row) => row.images);
  }

  /**
   * Tells whether the load may go on to the photos: false when it was overtaken or when no types
   * came, in which case the screen is also led away.
   */
  private async getDocumentTypes(isNewest: () => boolean): Promise<boolean> {
    const category = this.categoryEnum;
    const fields = { category, ...this.ids };
    postBulkEvent(AnalyticsEvents.QC_OQC_JOURNEY_GET_DOCUMENTS_CALLED, fields);
    const answer = await this.getDocumentCategoryToDocumentTypeMap(category);
    postImageEvent(AnalyticsEvents.IMAGE_UPLOAD_JOURNEY_PROCEED_RESOLVED, {
      ...fields,
      source: SOURCE,
      ...outcomeOf(answer),
    });
    // The event above is posted for an overtaken answer too; only the error and the state are left
    // to the newest load.
    if (!isNewest()) return false;
    if (!answer.data) {
      this.failAndLeave(answer.result);
      return false;
    }
    // Rows that exist are kept with their photos, so the list does not empty itself during a later
    // load.
    if (this.state.value.categoryTypesImagesDetails.length === 0) {
      this.state.update({
        categoryTypesImagesDetails: withDocumentTypes([], category, answer.data, this.step.categoryTypes),
      });
    }
    return true;
  }

  private async getImageList(isNewest: () => boolean): Promise<void> {
    const images = await this.getImageListFromSource(this.categoryEnum);
    // Without a list the state stays as it was: a reload keeps its photos, and a full load leaves
    // hasImageList false.
    if (!images || !isNewest()) return;
    const rows = withImages(this.state.value.categoryTypesImagesDetails, this.categoryEnum, images);
    this.state.update({ categoryTypesImagesDetails: rows, hasImageList: true });
  }

  private async completeStep(): Promise<void> {
    const { workFlowType, stepName } = this.step;
    postImageEvent(AnalyticsEvents.IMAGE_UPLOAD_JOURNEY_PROCEED, { workFlowType, stepName, source: SOURCE });
    // A photo { id: 'a', type: 'T' } is sent as { imageId: 'a', documentType: 'T' }.
    const images = this.images.map(({ id, type }) => ({ imageId: id, documentType: type }));
    const answer = await this.markAsComplete(
      workFlowType,
      stepName,
      UPLOAD_WORKFLOWS.includes(workFlowType) ? images : undefined,
    );
    // A failed completion keeps the screen open, so the agent can press the button again.
    if (answer.success) followUp(this.life, () => wayOut(this.life));
    else toastAnswer(answer);
  }
}
