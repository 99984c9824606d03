/*
 * Keeps the state of the terms step and the order in which it may change. The page's message sets
 * isRead, only then can onTncAgree change isAgreed, and that enables the button behind
 * onTnCAccept. Accepting moves on to the next document with the flags cleared or, after the last
 * one, hands the whole list to the TncAck screen.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import type { PageMessage } from '../../../../components/web/WebPage';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showShortToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ViewState } from '../../../../utils/ViewState';
import { isConfirmed } from '../../answers';
import { SelfOnboardingConstants, WORKFLOW_TYPE } from '../../shared/SelfOnboardingConstants';
import { refuseBack } from '../JourneyStepFrame';
import { SelfOnboardingDataSource } from '../SelfOnboardingNetworkHelper';
import type { TermsDocument } from './TermsDocument';
import { readTermsDocuments, SCROLLED_TO_END } from './TermsDocument';

interface TermsState {
  allTnc: TermsDocument[];
  tncStep: number;
  isRead: boolean;
  /**
   * Set by a tick, which needs isRead, or by going back to a document that was accepted before.
   */
  isAgreed: boolean;
  isLoading: boolean;
  /** An error page is short, and so reports its end too. It may also report its start after its error: only RETRY clears this. */
  hasPageFailed: boolean;
}

export class TermsConditionsDataProvider {
  /**
   * isLoading starts as true so that the first render shows the loader and not the failure view,
   * before fetchTnc has begun.
   */
  readonly state = new ViewState<TermsState>({
    allTnc: [],
    tncStep: 0,
    isRead: false,
    isAgreed: false,
    isLoading: true,
    hasPageFailed: false,
  });

  constructor(private readonly life: ScreenLife) {}

  readonly fetchTnc = (): Promise<void> =>
    this.state.oneAtATime('isLoading', async () => {
      postBulkEvent(AnalyticsEvents.AGENT_TNC_PAGE_SEEN);
      const result = await SelfOnboardingDataSource.tncInit(WORKFLOW_TYPE);
      if (isConfirmed(result)) {
        this.state.update({ allTnc: readTermsDocuments(result.data, 'data.tnCConsentMetaList') });
      } else {
        showErrorModal(this.life, { body: getErrorMsg(result) });
      }
    });

  readonly onPageError = (): void => this.state.update({ hasPageFailed: true, isRead: false });

  readonly reloadPage = (): void => this.state.update({ hasPageFailed: false });

  readonly onPageMessage = ({ nativeEvent }: PageMessage): void => {
    if (nativeEvent.data === SCROLLED_TO_END && !this.state.value.hasPageFailed)
      this.state.update({ isRead: true });
  };

  readonly onTncAgree = (): void => {
    const { isRead, isAgreed } = this.state.value;
    if (isRead) this.state.update({ isAgreed: !isAgreed });
    else showShortToast(SelfOnboardingConstants.TNC_READ_TEXT);
  };

  readonly onTnCAccept = (): void => {
    const { allTnc, tncStep } = this.state.value;
    postBulkEvent(AnalyticsEvents.AGENT_TNC_PROCEED_CLICK, {
      tncStep: tncStep + 1,
      tncLink: allTnc[tncStep]?.url,
      tncCount: allTnc.length,
    });
    // With 2 documents, accepting at step 0 compares 0 with 1 and moves on, while step 1 is the
    // last and navigates. The state stays unchanged in that case.
    if (tncStep === allTnc.length - 1) NavigationHelper.navigate(ROUTERS.TncAck, { allTnc });
    else this.state.update({ tncStep: tncStep + 1, isAgreed: false, isRead: false, hasPageFailed: false });
  };

  /**
   * isAgreed becomes true without a new reading because a step is only passed by accepting it, and
   * the button for that needs the tick. hasPageFailed is cleared because it belongs to the page
   * being left.
   */
  readonly onBack = (): void => {
    const { tncStep } = this.state.value;
    if (tncStep === 0) refuseBack();
    else this.state.update({ tncStep: tncStep - 1, isAgreed: true, hasPageFailed: false });
  };
}
