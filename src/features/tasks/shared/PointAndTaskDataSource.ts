import type { FilterSelection } from '../../../components/filter/filterTypes';
import type { AppLocation } from '../../../context/AppContext';
import type { UnknownRecord } from '../../../utils/object';
import { PointAndTaskNetworkHelper } from './PointAndTaskNetworkHelper';
import { TasksDataStore } from './TasksDataStore';

const { getTaskStats, getEscaltionTaskFilters, getTaskListing, getLeadManagementConfig, ...requests } =
  PointAndTaskNetworkHelper;

/** The task service's requests, each resolving to its result (see `isAccepted`), and what the task store keeps. */
export const PointAndTaskDataSource = {
  ...requests,
  getTaskStat: getTaskStats,
  getEscalationTaskFilters: getEscaltionTaskFilters,
  getTaskList: getTaskListing,
  getLeadManagementConfigServer: getLeadManagementConfig,
  validateSector: ({ lat, lon }: AppLocation) => requests.validateSector(lat, lon),

  getSelectedFiltersOptions: () => TasksDataStore.getInstance().getSelectedFiltersOptions(),
  setSelectedFiltersOptions: (selection: FilterSelection) =>
    TasksDataStore.getInstance().setSelectedFiltersOptions(selection),
  getLeadManagementConfigLocal: () => TasksDataStore.getInstance().getLeadManagementConfig(),
  setLeadManagementConfigLocal: (config: UnknownRecord) =>
    TasksDataStore.getInstance().setLeadManagementConfig(config),
};
