import type { FilterGroup, FilterOption } from '../../../components/filter/filterTypes';
import type { AppLocation } from '../../../context/AppContext';
import type { UnknownRecord } from '../../../utils/object';
/* Times are epoch milliseconds. Tasks and entities keep the fields that the app doesn't know: a step may name any. */

export interface TaskAttribute {
  icon?: string;
  /** Names the icon when there is none, and stands for a missing unit. */
  displayText?: string;
  label?: string;
  value?: string;
  unit?: string;
}

/** The store, or other thing, that a task belongs to. */
export interface EntityMeta {
  entityId?: string;
  entityType?: string;
  name?: string;
  genre?: string;
  merchantId?: string;
  storeId?: string;
  phoneNumber?: string;
  location?: AppLocation;
  attributes?: TaskAttribute[];
  additionalAttributes?: TaskAttribute[];
  listingRequestMeta?: UnknownRecord;
  sourceMeta?: UnknownRecord;
  [field: string]: unknown;
}

/** "CALL" dials the value, "VIEW" shows it. */
export interface PhoneWidget {
  type?: string;
  value?: string;
  action?: string;
}

export interface AgentMeta {
  agentId?: string;
  name?: string;
  role?: string;
  cta?: PhoneWidget;
}

export interface ActionMeta {
  /** A route, an action key, or "COMPLETION_META". */
  key?: string;
  /** A value that names a field of the entity or the task stands for that field. */
  params?: UnknownRecord;
  buttonText?: string;
  promptMsg?: string;
  promptType?: string;
}

export interface StepAction {
  id?: string;
  meta: ActionMeta;
}

export interface TaskStep {
  step?: string;
  title?: string;
  description?: string;
  action?: StepAction;
  showAttributes: boolean;
  showAdditionalTaskMeta: boolean;
}

export interface TaskInstance {
  taskInstanceId: string;
  taskDefinitionId?: string;
  entityId?: string;
  entityMeta: EntityMeta;
  taskStatus?: string;
  taskType?: string;
  description?: string;
  points?: number;
  badges: string[];
  attributes: TaskAttribute[];
  attributeMeta: TaskAttribute[];
  location?: AppLocation;
  listingRequestMeta?: UnknownRecord;
  /** The reminder, spelt as the service does; 0 without one. */
  resheduledAt: number;
  dueDate?: number;
  completedOn?: number;
  agentMeta?: AgentMeta;
  leadIntent?: string;
  allowLeadIntentUpdate: boolean;
  maxAllowedDateForIntent?: number;
}

export interface TaskDetails extends TaskInstance {
  taskSteps: TaskStep[];
  taskMeta: TaskAttribute[];
  taskMetaMap: UnknownRecord;
  taskDefinitionAttributes: { attributeType?: string; name?: string }[];
}

/** The entity being worked, with the pages of its tasks that have come. */
export interface TasksEntity {
  entityId?: string;
  entityMeta: EntityMeta;
  taskList: readonly TaskInstance[];
  taskCount: number;
}

export interface TaskSearchResult {
  taskList: TaskInstance[];
  taskCount: number;
  taskMetaMap: UnknownRecord;
}

/** One bucket of the agent's tasks, or the total of their points. */
export interface TaskStat {
  displayText?: string;
  /** The entry of the filter selection that choosing the bucket fills with `keys`. */
  fieldName: string;
  keys: string[];
  value: number;
  clickable: boolean;
}

export interface TaskFilterOption extends FilterOption {
  operator?: string;
  field?: string;
}

export interface TaskFilterGroup extends FilterGroup {
  groupingOperator?: string;
  options?: readonly TaskFilterOption[];
}

export interface TaskFilter {
  filterType?: string;
  fieldName?: string;
  value?: string | number;
  values?: readonly string[];
}

export interface GroupedTaskFilter {
  filterType: string;
  filters: TaskFilter[];
}

export type TaskFilters = readonly (TaskFilter | GroupedTaskFilter)[];

export interface TaskComment {
  commentId: string;
  content: string;
  commenterName: string;
  commenterAgentType: string;
  createdAt: number;
}
