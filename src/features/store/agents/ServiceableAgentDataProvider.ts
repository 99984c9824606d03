/*
 * Loads the agents who serve a position and keeps them as view state for the screen. Only the
 * newest request may change that state; a failed one empties the list and raises a modal whose
 * closing leads out of the screen.
 */
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { getObjectValue } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { readPhoneWidget } from '../../tasks/shared/readTaskRecords';
import { isSuccess } from '../readFields';

const ServiceableAgentNetworkHelper = {
  getServiceableAgentList: (latitude: unknown, longitude: unknown) =>
    NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/merchantDetails/agents/servingLocation`, {
      latitude,
      longitude,
    }),
};

const readAgent = (agent: unknown) => ({
  name: readText(agent, 'name'),
  role: readText(agent, 'role'),
  cta: readPhoneWidget(getObjectValue(agent, 'cta')),
});

export type ServingAgent = ReturnType<typeof readAgent>;

export class ServiceableAgentDataProvider {
  /**
   * Loading is true from the start, so the screen does not call the list empty before the first
   * request.
   */
  readonly state = new ViewState({ isLoading: true, agents: [] as ServingAgent[] });

  constructor(private readonly life: ScreenLife) {}

  async getServiceableAgentList(latitude: unknown, longitude: unknown): Promise<void> {
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true });
    const result = await ServiceableAgentNetworkHelper.getServiceableAgentList(latitude, longitude);
    // Without this check a slow answer for earlier coordinates could overwrite the list of the
    // present ones.
    if (!isNewest()) return;
    const agents = isSuccess(result) ? readList(result.data, 'data.serviceableAgents') : [];
    // Set on failure too, and before the modal, so no loader keeps running behind it.
    this.state.set({ isLoading: false, agents: agents.map(readAgent) });
    if (!isSuccess(result))
      showErrorModal(this.life, { body: getErrorMsg(result), onClose: () => wayOut(this.life) });
  }
}
