/*
 * Drives the review of one store's photos and the move through the list of stores. Opening starts
 * a load, whose callback puts the store, the first card and a new `StoreVerdicts` in place. A
 * swipe to the right moves past the card and sends an approval, one to the left asks for reasons
 * before a rejection is sent, and one upwards leaves the card without a verdict. A verdict that
 * isn't taken brings its card back, and one on the last card turns to the next store. The page
 * draws what `state` holds, while `origin` stays as it was when the provider was made.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { askAgent } from '../../../device/askAgent';
import { enableLocation } from '../../../device/locationActions';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import type { AppDispatch } from '../../../store/AppStore';
import type { RootState } from '../../../store/rootReducer';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { readStoreIds, type StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../../store/shared/StoreDetailTexts';
import { qrCheckIn } from './qrCheckIn';
import type { ImageCard, ReviewedStore } from './reviewRecords';
import { readReviewedStore } from './reviewRecords';
import { StoreVerdicts } from './StoreVerdicts';
import type { SwipeDirection } from './SwipeDeck';
import { clearStoreReviewDetails, getStoreInformation } from './storeReviewActions';

const NO_IMAGES = 'No Store Image to Review';
/**
 * The overlay stays this long after a new store is in the state, so the new deck is set up beneath
 * it.
 */
const OVERLAY_LINGERS_MS = 200;

interface StoreReviewState {
  /** The store shown last. */
  store?: ReviewedStore;
  /** Of the card on top; past the last one while that waits for its answer. */
  position: number;
  /** Goes up when cards that have left are to be drawn in their place again. */
  deal: number;
  loading: boolean;
  showProgressHud: boolean;
  error?: { errorMsg: string; isRetry: boolean };
  /** A verdict is on its way: the next one waits for its answer. */
  isSending: boolean;
  isCheckingIn: boolean;
  /** The card that has left and waits for its reasons. */
  imageToReject?: ImageCard;
  openQRScanner: boolean;
  /** Of the full-screen preview. */
  imageUrl?: string;
}

const isComplete = ({ merchantId, storeId }: StoreIds): boolean => Boolean(merchantId && storeId);

/** Taken once: a push can lead through another list and store while the review waits beneath. */
const readOrigin = ({ storeDetails, fseDetails }: RootState) => ({
  merchantList: readList(storeDetails, 'merchantList').map(readStoreIds),
  selectedStore: readStoreIds(storeDetails.storeDetails),
  parentScreen: storeDetails.parentScreen,
  agentId: readText(fseDetails.fseDetails, 'userId') || undefined,
  agentName: readText(fseDetails.fseDetails, 'name'),
});

/** Steps through the photos of a store, and then through the stores of the list that the manager came from. */
export class StoreReviewProvider {
  readonly state = new ViewState<StoreReviewState>({
    position: 0,
    deal: 0,
    loading: true,
    showProgressHud: false,
    isSending: false,
    isCheckingIn: false,
    openQRScanner: false,
  });
  readonly origin: ReturnType<typeof readOrigin>;
  /**
   * Belongs to the store loaded last and is replaced on each successful load, because its tally
   * counts the cards of that one store.
   */
  private verdicts?: StoreVerdicts;
  /**
   * The place of the store on show. It differs from `currentStoreIndex` once the page has turned
   * to a store that is still loading or couldn't be shown.
   */
  private shownStoreIndex?: number;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private currentStoreIndex?: number,
  ) {
    this.origin = dispatch((_dispatch, getState) => readOrigin(getState()));
    // A push can have turned the page to another store than the one at its place in the list.
    const listed = this.origin.merchantList[currentStoreIndex ?? -1];
    // Without a place in the list the review covers the selected store alone: asking for the next
    // one then leads back to the store page.
    if (listed?.storeId && listed.storeId !== this.origin.selectedStore.storeId)
      this.currentStoreIndex = undefined;
  }

  readonly open = (): void => {
    void this.dispatch(enableLocation());
    this.getStoreDetails();
    postBulkEvent(AnalyticsEvents.STORE_REVIEW_SCREEN);
  };

  readonly getStoreDetails = (): void => {
    const { merchantList, selectedStore } = this.origin;
    // Place 0 takes this second branch as well. That gives the same store, since the constructor
    // drops a place whose listed store has another id than the selected one.
    const ids = this.currentStoreIndex ? merchantList[this.currentStoreIndex] : selectedStore;
    this.turnTo(ids, { loading: true }, 'No Store Data found to Review');
  };

  readonly getNextStoreData = (): void => {
    if (this.currentStoreIndex === undefined) {
      this.goBackHandler();
      return;
    }
    // Moves on before the entry is checked, so an entry with missing ids is passed over when the
    // manager asks for the next store from the error.
    this.currentStoreIndex += 1;
    this.turnTo(this.origin.merchantList[this.currentStoreIndex], { showProgressHud: true }, NO_IMAGES);
  };

  readonly onSwiped = (direction: SwipeDirection): void => {
    const { store, position } = this.state.value;
    const card = store?.imageCards[position];
    // With every card gone, `position` equals the number of cards and there is nothing to judge.
    if (!store || !card) return;
    if (direction === 'up') {
      this.doLater(store);
    } else if (!isComplete(card) || !card.id) {
      showShortToast('Store Image data not valid');
      // The position hasn't changed here, but the card has already flown off. The higher `deal` is
      // what brings it back.
      this.swipeBack(card);
    } else if (direction === 'right') {
      // Moves on before the answer is in, so the next card is already on top while the verdict is
      // being sent. `judge` undoes this if the verdict isn't taken.
      this.state.update({ position: position + 1 });
      void this.judge(card, (verdicts) => verdicts.approveStoreImage(card));
    } else {
      this.askForReasons(card);
    }
  };

  readonly submitReasons = (reasons: readonly string[]): void => {
    const card = this.state.value.imageToReject;
    // Closes the reasons before the sending starts. The card had to be read first, as this clears
    // it from the state.
    this.state.update({ imageToReject: undefined });
    if (card) void this.judge(card, (verdicts) => verdicts.updateImageStateToReject(card, reasons));
  };

  readonly closeReasons = (): void => {
    const card = this.state.value.imageToReject;
    this.state.update({ imageToReject: undefined });
    if (card) this.swipeBack(card);
  };

  readonly showScanner = (openQRScanner: boolean): void => this.state.update({ openQRScanner });

  readonly showPreview = (imageUrl?: string): void => this.state.update({ imageUrl });

  readonly onScan = (scan: unknown): void => {
    const { store, openQRScanner } = this.state.value;
    // The camera may report the code again before the scanner has gone.
    if (!store || !openQRScanner) return;
    this.showScanner(false);
    void this.state.oneAtATime('isCheckingIn', async () => {
      const isCheckedIn = await this.dispatch(qrCheckIn(scan, store, this.origin.agentId));
      // After a check-in the store is loaded again, so that its verification status is read
      // afresh. The deck then starts from its first card.
      if (isCheckedIn && this.life.isOpen) this.getStoreDetails();
    });
  };

  /** The store page then shows the store that was reviewed last, and knows its place in the list. */
  readonly goBackHandler = (): void => {
    const { selectedStore, parentScreen } = this.origin;
    // Read from the provider's own state, so clearing the store's review data below doesn't affect
    // it. If no store was ever shown, the store page gets the one selected at the start.
    const shown = this.state.value.store?.ids;
    const store =
      shown && isComplete(shown)
        ? { merchantInfo: shown, selectedStoreIndex: this.shownStoreIndex }
        : { merchantInfo: selectedStore };
    this.dispatch(clearStoreReviewDetails());
    wayOut(this.life, ROUTERS.StoreDetail, { params: { parentScreen, ...store } });
  };

  private turnTo(ids: StoreIds | undefined, progress: Partial<StoreReviewState>, errorMsg: string): void {
    // Three cases: complete ids are loaded, a place past the end leads back, and anything else is
    // an error that offers the next store. In a list of 3, going on from place 2 gives 3, which
    // has no entry, and 3 >= 3 goes back. A missing place counts as -1 and so never as the end.
    if (ids && isComplete(ids)) {
      this.state.update(progress);
      this.getStoreToReview(ids);
    } else if ((this.currentStoreIndex ?? -1) >= this.origin.merchantList.length) {
      this.goBackHandler();
    } else {
      this.handleEmptyImage(errorMsg, false);
    }
  }

  private getStoreToReview(ids: StoreIds): void {
    // A failed load can be retried, unlike a store without ids or photos, for which the button
    // asks for the next store.
    const onLoaded = (success: boolean, message = '') =>
      success ? this.showLoadedStore() : this.handleEmptyImage(message, true);
    void this.dispatch(getStoreInformation(ids, onLoaded, this.life.newest()));
  }

  private showLoadedStore(): void {
    // The load reports success after both the store and its merchant have been dispatched, so both
    // can be read from the app's state here.
    const store = this.dispatch((_dispatch, getState) => readReviewedStore(getState().storeToReview));
    if (store.imageCards.length === 0) {
      this.handleEmptyImage(NO_IMAGES, false);
      return;
    }
    this.verdicts = new StoreVerdicts(this.dispatch, store, this.origin.agentId);
    // Set after the check for photos, so that an empty store doesn't become the one that the way
    // back leads to.
    this.shownStoreIndex = this.currentStoreIndex;
    const { deal, showProgressHud } = this.state.value;
    // A higher `deal` is needed even for the same store: its cards may have left the deck, and
    // position 0 alone wouldn't return them.
    this.state.update({ store, position: 0, deal: deal + 1, loading: false, error: undefined });
    if (showProgressHud)
      this.life.after(OVERLAY_LINGERS_MS, () => this.state.update({ showProgressHud: false }));
  }

  private handleEmptyImage(errorMsg: string, isRetry: boolean): void {
    this.state.update({ loading: false, showProgressHud: false, error: { errorMsg, isRetry } });
  }

  private doLater({ imageCards, ids }: ReviewedStore): void {
    const position = this.state.value.position + 1;
    this.state.update({ position });
    // With 5 cards, leaving the one at 4 gives 5, which isn't below 5, so the page turns to the
    // next store. An earlier card just uncovers the one after it.
    if (position < imageCards.length) return;
    this.getNextStoreData();
    postBulkEvent(AnalyticsEvents.STORE_DO_LATER, { storeId: ids.storeId });
  }

  private askForReasons(card: ImageCard): void {
    const position = this.state.value.position + 1;
    // Uses the position worked out above, before any swipe back. For a card at 4 the deck returns
    // to 4 during the question, and agreeing sets 5 and opens the reasons.
    const showReasons = () => this.state.update({ position, imageToReject: card });
    if (!this.verdicts?.tally.needsWarning(card)) {
      showReasons();
      return;
    }
    // Back before the question: the app's dialog can go away without either of its buttons.
    this.swipeBack(card);
    askAgent({
      heading: StoreDetailTexts.REJECT_STORE_LAST_IMAGE_HEADER,
      primaryMsg: StoreDetailTexts.REJECT_STORE_LAST_IMAGE_TEXT,
      primaryBtnTxt: AppConstants.BUTTON_CANCEL,
      secondaryBtnTxt: AppConstants.BUTTON_OK,
      onSecondaryBtnClick: showReasons,
    });
  }

  private judge(card: ImageCard, send: (verdicts: StoreVerdicts) => Promise<boolean>): Promise<void> {
    return this.state.oneAtATime('isSending', async () => {
      const isTaken = this.verdicts && (await send(this.verdicts));
      // The page may have closed while the answer was on its way; it must then neither move the
      // deck nor load another store.
      if (!this.life.isOpen) return;
      // The last card is recognised by being the same object, not by the position, which has
      // already moved past it. If the store has been loaded again meanwhile, its cards are new
      // objects and the page doesn't turn.
      if (!isTaken) this.swipeBack(card);
      else if (card === this.state.value.store?.imageCards.at(-1)) this.getNextStoreData();
    });
  }

  private swipeBack(card: ImageCard): void {
    const { store, deal } = this.state.value;
    this.state.update({ position: store?.imageCards.indexOf(card) ?? 0, deal: deal + 1 });
  }
}
