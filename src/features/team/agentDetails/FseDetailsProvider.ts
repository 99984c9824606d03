/*
 * Settles which agent a details screen is about, loads their profile and empties the shared store
 * when the screen ends. The agent is fixed in the constructor, and the screen then calls onMount
 * to start loading and register the clean-up. The profile lands in the provider's own state, from
 * which the call action also takes its number.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { UserInfo } from '../../../context/UserContext';
import { toUserInfo } from '../../../context/UserContext';
import { makePhoneCall } from '../../../device/openOutside';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord } from '../../../utils/object';
import { readRecord, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { clearAgentPendingMerchantList } from '../../onboarding/shared/actions/merchantListActions';
import { hasData } from '../../sectors/shared/actions/sectorRequest';
import { clearFseData, clearSelectedFilter, fetchAgentProfile } from './fseDetailsActions';

export const FseDetailsDataSource = {
  /** The profile; none when it could not be read. */
  async getFseDetails(agentId: string): Promise<UserInfo | undefined> {
    const { data } = await fetchAgentProfile(agentId);
    // An answer without data becomes undefined, which the caller treats as nothing to show.
    return hasData(data) ? toUserInfo(readRecord(data, 'data')) : undefined;
  },
};

/** One viewed agent. Their profile stays out of the store, which a second details screen above this one shares. */
export class FseDetailsProvider {
  /**
   * Starts as an empty record, so readers find no name or role until the profile is in.
   */
  readonly state = new ViewState<{ fseDetails: UserInfo }>({ fseDetails: {} });
  /** Taken once: the stored id is cleared when any details screen ends. */
  readonly userInfo: UnknownRecord;

  constructor(
    private readonly life: ScreenLife,
    userInfo: unknown,
  ) {
    // Anything but a record counts as not given, and the id selected in the store is used instead,
    // without a name.
    this.userInfo = isRecord(userInfo)
      ? userInfo
      : { agentId: AppStore.getState().fseDetails.selectedAgentId };
  }

  onMount(): void {
    void this.getFSEDetails(readText(this.userInfo, 'agentId'));
    postBulkEvent(AnalyticsEvents.FSE_DETAILS_SCREEN);
    this.life.onEnd(this.clearAgentData);
  }

  /**
   * An arrow property, because it is handed over as a bare function and would otherwise lose its
   * this; the same goes for call.
   */
  readonly clearAgentData = (): void => {
    AppStore.dispatch(clearSelectedFilter());
    AppStore.dispatch(clearFseData());
    AppStore.dispatch(clearAgentPendingMerchantList());
  };

  readonly call = (): void => {
    const { fseDetails } = this.state.value;
    postBulkEvent(AnalyticsEvents.FSE_DETAILS_CALL_SELECTED, { userId: readText(fseDetails, 'userId') });
    makePhoneCall(readShown(fseDetails, 'phoneNumber'));
  };

  private async getFSEDetails(agentId: string): Promise<void> {
    // An empty id short-circuits to an empty string, so no request is sent and the state stays as
    // it is.
    const fseDetails = agentId && (await FseDetailsDataSource.getFseDetails(agentId));
    // The screen may have closed while the profile was on its way; its answer is then dropped.
    if (fseDetails && this.life.isOpen) this.state.update({ fseDetails });
  }
}
