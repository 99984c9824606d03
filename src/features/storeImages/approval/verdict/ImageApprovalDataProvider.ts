/*
 * Keeps the state of a photo review and sends each verdict to the service. A click on approve or
 * reject opens a checklist by setting `reasonType`; `handleSubmit` reads that type and the current
 * photo, closes the list and sends the matching request. Both verdicts run through
 * `onImageUpdateStatus`, which reports the events around the call and, on success, advances
 * `position` or leaves after the last photo. A failed answer shows a toast and keeps the photo, so
 * the reviewer can submit again.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { AppContext } from '../../../../context/AppContext';
import { UserContext } from '../../../../context/UserContext';
import { showShortToast } from '../../../../host/toast';
import { uuidV4 } from '../../../../host/uuid';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import { followUp } from '../../../../routing/followUp';
import { wayOut } from '../../../../routing/wayOut';
import type { UnknownRecord } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import {
  imageAnswerOf,
  outcomeOf,
  StoreImageBaseDataProvider,
  toastAnswer,
} from '../../data/StoreImageBaseDataProvider';
import { ImageApprovalDataSource, StoreImageBaseDataSource } from '../../data/StoreImageBaseNetworkHelper';
import type { StoreImage } from '../../data/storeImageRecords';
import { storeImageTransfromer } from '../../data/storeImageRecords';
import type { ApprovalStep } from '../approvalStep';
import type { ReasonType, RemarkItem } from './checklists';
import { reviewDetailOf } from './checklists';
import type { ShopImageAnalysis } from './photoFacts';
import { readAnalysis } from './photoFacts';
export type Evaluation = 'IDFY' | 'AGENT';

interface ImageApprovalState {
  /**
   * Zero-based place in `images`. A place outside the list is allowed and simply yields no photo.
   */
  position: number;
  /** Stays for the next photo. */
  evaluation: Evaluation | '';
  /** The checklist that is open. */
  reasonType?: ReasonType;
  /**
   * Handed by name to `oneAtATime` in `handleSubmit`; the screen disables its buttons and shows a
   * spinner while it is set.
   */
  isLoading: boolean;
}

/**
 * Keyed by `ReasonType`, so that the verdict itself picks the pair: `called` goes out before the
 * request, `resolved` after its answer.
 */
const EVENTS = {
  accept: {
    called: AnalyticsEvents.IMAGE_APPROVAL_ACCEPTED_CALLED,
    resolved: AnalyticsEvents.IMAGE_APPROVAL_ACCEPTED_RESOLVED,
  },
  reject: {
    called: AnalyticsEvents.IMAGE_APPROVAL_REJECTED_CALLED,
    resolved: AnalyticsEvents.IMAGE_APPROVAL_REJECTED_RESOLVED,
  },
};

export class ImageApprovalDataProvider extends StoreImageBaseDataProvider {
  readonly state: ViewState<ImageApprovalState>;
  /**
   * Read once in the constructor and shared by all photos of the step, because it describes the
   * store and not a single photo.
   */
  readonly analysis: ShopImageAnalysis | undefined;
  /**
   * One instance for the whole screen, so that successive submits go through the same guard.
   */
  private readonly verdicts = new OnceOnly();

  constructor(
    life: ScreenLife,
    readonly step: ApprovalStep,
    private readonly images: readonly StoreImage[],
    position: number,
  ) {
    // Has to run first: `this.context`, from which the analysis is read below, comes from the base
    // class.
    super(life);
    this.state = new ViewState<ImageApprovalState>({ position, evaluation: '', isLoading: false });
    this.analysis = readAnalysis(this.context, step.workFlowType);
  }

  /** None without a store or a photo, so that no verdict can be given. */
  get image(): StoreImage | undefined {
    // An index outside the list gives undefined, and a record with an empty id counts as no photo,
    // since a verdict is addressed by that id.
    const image = this.images[this.state.value.position];
    return this.hasStore && image?.id ? image : undefined;
  }

  /** The reviewer has uploaded the photo, and it is not approved yet. */
  get offersDelete(): boolean {
    // Tested for being empty before it is compared, so that a photo without an uploader cannot
    // match an agent id that is empty as well.
    const uploader = readText(this.image, 'agentId');
    return (
      this.image?.storeImageState !== 'APPROVED' &&
      uploader !== '' &&
      uploader === UserContext.getInstance().getAgentId()
    );
  }

  readonly choose = (evaluation: Evaluation): void => this.state.update({ evaluation });

  readonly onApproveClick = (): void => this.openChecklist('accept');

  readonly onRejectClick = (): void => this.openChecklist('reject');

  /**
   * The screen shows the checklist only while `reasonType` is set, so clearing it is what closes
   * the sheet.
   */
  readonly onCloseList = (): void => this.state.update({ reasonType: undefined });

  readonly handleSubmit = (ticked: readonly RemarkItem[]) =>
    this.state.oneAtATime('isLoading', async () => {
      // Photo and type are taken before the first wait, so the whole submit concerns the photo on
      // which it began.
      const { image } = this;
      const { reasonType } = this.state.value;
      // With the list already closed or no photo there is nothing to judge, and no request goes
      // out.
      if (!image || !reasonType) return;
      // Must come after `reasonType` is copied, because it clears that field in the state.
      this.onCloseList();
      // Items without a key are left out: keys 'a', '' and 'b' send 'a' and 'b'.
      const keys = ticked.map(({ key }) => key).filter(Boolean);
      await (reasonType === 'accept' ? this.onImageAccepted(image, keys) : this.onImageRejected(image, keys));
    });

  /**
   * A new id on each call makes the parameter differ from the previous one, so the screen behind
   * can tell one return from the next.
   */
  readonly goBack = () =>
    wayOut(this.life, ROUTERS.ImageApprovalsCategoryTypes, { params: { doRefresh: uuidV4() } });

  /**
   * Where an analysis exists, the reviewer has to say which evaluation the verdict rests on before
   * either list opens. Without one, the list opens at once.
   */
  private openChecklist(reasonType: ReasonType): void {
    if (this.analysis && !this.state.value.evaluation)
      showShortToast('Please Select Evaluation either Agent or IDFY');
    else this.state.update({ reasonType });
  }

  /**
   * An approval carries no reasons; its ticked keys travel as true or false checks in the review
   * detail.
   */
  private onImageAccepted(image: StoreImage, checks: string[]): Promise<void> {
    return this.onImageUpdateStatus('accept', image, {
      displayState: 'APPROVED',
      reason: [],
      imageReviewDetailMeta: reviewDetailOf(this.step.workFlowType, checks),
    });
  }

  /**
   * A rejection sends the ticked keys as reason codes and names the evaluation chosen, which is an
   * empty string if none was.
   */
  private onImageRejected(image: StoreImage, reasons: string[]): Promise<void> {
    return this.onImageUpdateStatus('reject', image, {
      displayState: 'REJECTED',
      reason: reasons,
      selectEvalution: this.state.value.evaluation,
    });
  }

  private async onImageUpdateStatus(
    reasonType: ReasonType,
    image: StoreImage,
    verdict: UnknownRecord & { displayState: string },
  ): Promise<void> {
    const { workFlowType, stepName } = this.step;
    const { lat: latitude, lon: longitude } = AppContext.getInstance().getCurrentLocation();
    const fields = { imageId: image.id, stepName, workFlowType };
    postBulkEvent(EVENTS[reasonType].called, fields);
    // `verdict` is spread last, so its fields win over equal names above. The category ids go
    // along only when the IDFY evaluation was chosen.
    const request = {
      documentType: image.type,
      workflowType: workFlowType,
      ...this.ids,
      latitude,
      longitude,
      stageUpdate: true,
      sectorId: this.context.sectorId ?? '',
      imageId: image.id,
      idfySelectionConfig: this.state.value.evaluation === 'IDFY' ? this.analysis?.categoryIds : undefined,
      stepName,
      ...verdict,
    };
    // Besides the request, `send` gets a way to find out whether this verdict has already reached
    // the service.
    const answer = await imageAnswerOf(
      this.verdicts.send(
        () => ImageApprovalDataSource.imageApproval(request),
        () => this.hasTurned(image, verdict.displayState),
      ),
    );
    postBulkEvent(EVENTS[reasonType].resolved, { ...fields, ...outcomeOf(answer) });
    if (answer.success) followUp(this.life, () => this.onNextImage());
    else toastAnswer(answer);
  }

  /** A photo that had the same verdict before says nothing. */
  private async hasTurned({ id, category, imageState }: StoreImage, displayState: string): Promise<boolean> {
    if (imageState === displayState) return false;
    const { merchantId, storeId } = this.ids;
    // Reads the list afresh, as the photo in hand still carries the state it had when the screen
    // opened. Both id and state must match for the verdict to count as arrived.
    const { data } = await StoreImageBaseDataSource.getImagesList(category, merchantId, storeId);
    return storeImageTransfromer(readList(data, 'data')).some(
      (image) => image.id === id && image.imageState === displayState,
    );
  }

  private onNextImage(): void {
    // With three photos, position 2 leads to 3, which is no longer below the length, so the screen
    // is left and the position stays at 2.
    const position = this.state.value.position + 1;
    if (position < this.images.length) this.state.update({ position });
    else this.goBack();
  }
}
