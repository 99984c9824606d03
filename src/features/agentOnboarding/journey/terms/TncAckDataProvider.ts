import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { ViewState } from '../../../../utils/ViewState';
import { failureFields, isConfirmed } from '../../answers';
import { JourneyDataProvider } from '../../shared/JourneyDataProvider';
import { WORKFLOW_TYPE } from '../../shared/SelfOnboardingConstants';
import { SelfOnboardingDataSource } from '../SelfOnboardingNetworkHelper';
import type { TermsDocument } from './TermsDocument';

export class TncAckDataProvider extends JourneyDataProvider {
  readonly state = new ViewState<{ isSending: boolean; preview?: TermsDocument }>({ isSending: false });

  openPreview(preview: TermsDocument, index: number): void {
    postBulkEvent(AnalyticsEvents.AGENT_TNC_VIEW_MODAL, { tncLink: preview.url, tncStep: index + 1 });
    this.state.update({ preview });
  }

  readonly closePreview = (): void => this.state.update({ preview: undefined });

  onTnCAccept(allTnc: TermsDocument[]): Promise<void> {
    return this.state.oneAtATime('isSending', async () => {
      postBulkEvent(AnalyticsEvents.AGENT_TNC_VERIFY_CLICK, { tncCount: allTnc.length });
      const result = await SelfOnboardingDataSource.tncSubmit({
        metaRequest: allTnc.map(({ id, url }) => ({ id, url })),
        workflowType: WORKFLOW_TYPE,
      });
      if (isConfirmed(result)) {
        postBulkEvent(AnalyticsEvents.AGENT_TNC_SUCCESS, {
          tncLinks: allTnc.map(({ url }) => url).join(','),
        });
        await this.fetchJourney();
      } else {
        postBulkEvent(AnalyticsEvents.AGENT_TNC_ERROR, failureFields(result));
        showErrorModal(this.life, { body: getErrorMsg(result) });
      }
    });
  }
}
