/*
 * Loads what the digital ID card shows and tells the view which parts suit an employment type. The
 * employment texts are requested on construction and the card's details on demand, so the two can
 * arrive in either order.
 */
import { UserConfig } from '../../../config/families/UserConfig';
import type { UnknownRecord } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import { AgentIDDataProvider } from '../shared/agentId/AgentIDDataProvider';
import { AgentIDDataSource } from '../shared/agentId/AgentIDDataSource';
import { EmploymentType } from './EmploymentType';

interface CardView {
  setCardDetails: (details: unknown) => void;
  updateLoading: (isLoading: boolean) => void;
  goBackHandler: () => void;
  setEmploymentTypeMeta: (meta: UnknownRecord) => void;
}

export class DigitalIDCardDataProvider extends AgentIDDataProvider {
  constructor(private readonly view: CardView) {
    super();
    // Not awaited, which is fine because the method catches its own failures. The view is already
    // assigned here, right after super().
    void this.loadDigitalIDCardConfig();
  }

  async loadDigitalIDCardConfig(): Promise<void> {
    try {
      const config = await UserConfig.clazz.getInstance().getConfig();
      this.view.setEmploymentTypeMeta(readRecord(config, 'employmentTypeMeta'));
    } catch {
      // The card has texts of its own.
    }
  }

  async getAgentDigitIDDetails(agentId: string): Promise<void> {
    this.view.updateLoading(true);
    try {
      const details = await AgentIDDataSource.getAgentDigitIDDetails(agentId);
      // Only success ends the loading state; on failure the view is sent back instead.
      this.view.updateLoading(false);
      this.view.setCardDetails(details);
    } catch {
      // The data source has shown the server's message.
      this.view.goBackHandler();
    }
  }

  showOrganization(employmentType: string): boolean {
    // FTE shows the organization and no condition, FTC and PAY_PER_PERFORMANCE the reverse, and an
    // unknown type neither.
    return employmentType === EmploymentType.FTE;
  }

  /** Agents who are no employees carry the condition of the card with it. */
  showTnC(employmentType: string): boolean {
    return employmentType === EmploymentType.FTC || employmentType === EmploymentType.PAY_PER_PERFORMANCE;
  }
}
