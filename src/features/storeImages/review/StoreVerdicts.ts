/*
 * Sends the verdicts on one store's photos and keeps the tally of rejected ones in step with them.
 * The tally changes only after the service has taken a verdict. When a rejection leaves no photo
 * of a kind standing, the store's own rejection is sent next, within the same call.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { showShortToast } from '../../../host/toast';
import type { AppDispatch } from '../../../store/AppStore';
import { StoreDetailTexts } from '../../store/shared/StoreDetailTexts';
import type { ImageCard, ReviewedStore } from './reviewRecords';
import { RejectionTally } from './reviewRecords';
import type { Reviewed } from './storeReviewActions';
import { updateStoreDisplayStatus, updateStoreImageDisplayStatus } from './storeReviewActions';

const { APPROVED, REJECTED } = AppConstants.STORE_DISPLAY_STATUS;

const idsOfCard = ({ merchantId, storeId, id }: ImageCard) => ({ merchantId, storeId, imageId: id });

/** The verdicts on the photos of one loaded store. Each resolves to whether the service has taken it. */
export class StoreVerdicts {
  readonly tally: RejectionTally;

  constructor(
    private readonly dispatch: AppDispatch,
    private readonly store: ReviewedStore,
    /** Of the agent whose work is reviewed, if any. */
    private readonly userId: string | undefined,
  ) {
    this.tally = new RejectionTally(store);
  }

  async approveStoreImage(card: ImageCard): Promise<boolean> {
    // Kept apart from `reviewed`, because the analytics event carries this part alone.
    const verdict = { ...idsOfCard(card), displayState: APPROVED };
    if (!(await this.dispatch(updateStoreImageDisplayStatus({ ...verdict, ...this.reviewed })))) return false;
    this.tally.approve(card);
    showShortToast('Store Image Approved');
    postBulkEvent(AnalyticsEvents.STORE_IMAGE_APPROVED, verdict);
    return true;
  }

  /** Ends only after the store's own rejection, where this one brings that about. */
  async updateImageStateToReject(card: ImageCard, reason: readonly string[]): Promise<boolean> {
    const ids = idsOfCard(card);
    // The promise is kept and awaited further down, so the event is posted while the request is
    // still out, whatever its answer will be.
    const isTaken = this.dispatch(
      updateStoreImageDisplayStatus({ ...ids, displayState: REJECTED, reason, ...this.reviewed }),
    );
    postBulkEvent(AnalyticsEvents.STORE_IMAGE_REJECTED, {
      ...ids,
      userId: this.userId,
      sector: this.store.sector,
    });
    if (!(await isTaken)) return false;
    showShortToast('Image Rejected');
    // Must follow the answer: a refused rejection that was counted could bring the whole store
    // down.
    const category = this.tally.reject(card);
    // The outcome of the store's rejection doesn't change the result, since the photo's own
    // verdict has been taken by then.
    if (category) await this.rejectStoreStatus(category);
    return true;
  }

  private get reviewed(): Reviewed {
    // A request names either the agent or the sector, never both. The sector stands in when no
    // agent is known.
    return this.userId ? { userId: this.userId } : { sectorId: this.store.sector };
  }

  private async rejectStoreStatus(category: string): Promise<void> {
    const verdict = { ...this.store.ids, displayState: REJECTED };
    if (!(await this.dispatch(updateStoreDisplayStatus({ ...verdict, category, ...this.reviewed })))) return;
    // The toast is shown for shop photos alone; a fall over business proofs is posted as an event
    // without one.
    if (category === AppConstants.DOCUMENTS_TYPE.BRAND_IMAGE) showShortToast(StoreDetailTexts.STORE_REJECTED);
    postBulkEvent(AnalyticsEvents.STORE_REJECTED, {
      ...verdict,
      userId: this.userId,
      sectorId: this.store.sector,
    });
  }
}
