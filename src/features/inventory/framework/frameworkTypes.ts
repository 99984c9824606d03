import type { GenericNetworkBuilder } from '../../../net/GenericNetworkBuilder';
import type { UnknownRecord } from '../../../utils/object';
import type { ActionTriggers, API_PAGINATION_TYPE } from './frameworkEnums';

/** Only `apiMetaData` means something to the framework: API actions keep their status entries there. */
export type StateMaps = Record<
  'data' | 'loading' | 'error' | 'listItems' | 'inputValue' | 'showFlag' | 'metaData' | 'apiMetaData',
  UnknownRecord
>;

/** The maps as a view gets them among its properties. */
export type ViewMaps = Omit<StateMaps, 'apiMetaData'> & { apiStatus: UnknownRecord };

export type ActionTrigger = keyof typeof ActionTriggers;

export interface QueryPair {
  val: number;
  keyInQueryParam: string;
}

export interface Pagination {
  /** The list that grows by a page with each call. */
  statePath: string;
  /** The page's rows in the response. */
  resDataPath: string;
  paginationType: keyof typeof API_PAGINATION_TYPE;
  pageSize: QueryPair;
  offSet: QueryPair;
}

/** What the handler needs of an API action to send its request. */
export interface ApiCall {
  _method?: Parameters<GenericNetworkBuilder['method']>[0];
  _endpoint?: string;
  processedEndpoint?: string;
  _paginated?: Pagination;
  _tokenRequired: boolean;
  _payload?: object;
}

/** What a rule may ask of the mount that it is attached to. */
export interface RuleScope {
  getCurrentState(args?: unknown, res?: unknown): UnknownRecord;
  fillValuesInRuleString(text: string): unknown;
}

/** Guards an update of the state. */
export interface UpdateRule {
  ruleString: string;
  isRegex?: boolean;
  /** The entry of the `error` map that holds `errorMessage` while the rule fails. */
  errorStateKey?: string;
  errorMessage?: unknown;
  eval(data: unknown): boolean;
  processedRuleString?: unknown;
  operationHandler?: RuleScope;
}

export interface RestClient {
  networkRequestBuilder(): GenericNetworkBuilder;
}

export interface AnalyticClient {
  fireEvent(event: { eventType: string; eventData: unknown; bulk: boolean }): void;
}

export interface RouterClient {
  actions?: Readonly<Record<string, (...values: unknown[]) => unknown>>;
  redirectPayload?: (...values: unknown[]) => unknown;
}
