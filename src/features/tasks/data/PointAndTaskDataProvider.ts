import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';

/** The base of the task providers. */
export class PointAndTaskDataProvider {
  getLeadManagementConfigLocal(): UnknownRecord | undefined {
    return PointAndTaskDataSource.getLeadManagementConfigLocal();
  }

  setLeadManagementConfigLocal(config: UnknownRecord): void {
    PointAndTaskDataSource.setLeadManagementConfigLocal(config);
  }

  /** An answer without a configuration leaves the stored one as it is. */
  async getLeadManagementConfigServer(): Promise<UnknownRecord | undefined> {
    const result = await PointAndTaskDataSource.getLeadManagementConfigServer();
    const config = getObjectValue(result.data, 'data');
    if (!isRecord(config)) return undefined;
    this.setLeadManagementConfigLocal({ ...config });
    return this.getLeadManagementConfigLocal();
  }
}
