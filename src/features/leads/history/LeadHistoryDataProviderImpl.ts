/*
 * Fetches a lead's change history in pages and turns each change into a displayable sentence. The
 * provider holds the latest state and the text templates, while its Pager holds the changes. A
 * page's answer feeds both: its summary goes into the state and its rows go to the pager. The
 * templates come from the tasks configuration in a separate call, and getHistoryInfo joins them
 * with a change at drawing time, so neither load has to wait for the other.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { TasksConfig } from '../../../config/families/tasks/TasksConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { findIcon } from '../../../constants/IconRegistry';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { showErrorModal } from '../../../routing/showErrorModal';
import { formatWith, isDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, ownEntry } from '../../../utils/object';
import type { PageAnswer, PageRequest } from '../../../utils/Pager';
import { Pager } from '../../../utils/Pager';
import { readFlag, readList, readNumber, readRecord, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { entityIdOf } from '../../store/shared/StoreDetailsNetworkHelper';
import { LeadManagementConstants } from '../LeadManagementConstants';
import { LeadManagementRepository, leadErrorMessage } from '../LeadManagementRepository';

const { DEFAULT_PAGE_SIZE, DEFAULT_SORTER, DATE_TYPE } = LeadManagementConstants;

/**
 * A flat row that carries its day along, so that rows from several pages can be grouped again
 * later.
 */
export interface LeadChange {
  /** The day's caption, as the service wrote it. */
  day: string;
  fieldName: string;
  changeType: string;
  initialValue: unknown;
  finalValue: unknown;
  updatedByName: string;
  updatedByRole: string;
  updatedAt: number;
}

export interface LatestInfo {
  currentAgentName: string;
  leadIntent: string;
  remarks: string;
  rescheduledAt: number;
  active: boolean;
}

/** One task's history, or that of a store's tasks of one action. */
export type HistorySource = { taskInstanceId: string } | (StoreIds & { actionId: string; category: string });

/**
 * Also called with an empty record to make the blank state shown before the first page arrives.
 */
const readLatestInfo = (data: unknown): LatestInfo => ({
  currentAgentName: readText(data, 'currentAgentName'),
  leadIntent: readText(data, 'leadIntent'),
  remarks: readText(data, 'remarks'),
  rescheduledAt: readNumber(data, 'rescheduledAt'),
  active: readFlag(data, 'active'),
});

/**
 * The service nests rows under day groups; this flattens them and copies the group's key into each
 * row as its day. Two groups with 2 and 3 rows give 5 changes. The initial and final values stay
 * unread, because their meaning depends on the field's template.
 */
const readChanges = (data: unknown): LeadChange[] =>
  readList(data, 'history').flatMap((group) =>
    readList(group, 'data').map((row) => ({
      day: readText(group, 'key'),
      fieldName: readText(row, 'fieldName'),
      changeType: readText(row, 'changeType'),
      initialValue: getObjectValue(row, 'initialValue'),
      finalValue: getObjectValue(row, 'finalValue'),
      updatedByName: readText(row, 'updatedByName'),
      updatedByRole: readText(row, 'updatedByRole'),
      updatedAt: readNumber(row, 'updatedAt'),
    })),
  );

/** Each day's changes stand together, also when they came on several pages. */
export const groupedByDay = (changes: readonly LeadChange[]): LeadChange[] =>
  [...new Set(changes.map(({ day }) => day))].flatMap((day) =>
    changes.filter((change) => change.day === day),
  );

/**
 * Gives an empty text for anything but a text or a number, so a missing value leaves a gap in the
 * sentence instead of "undefined". Outside date fields, 5 becomes "5".
 */
function shownValue(value: unknown, template: unknown): string {
  if (typeof value !== 'string' && typeof value !== 'number') return '';
  if (readText(template, 'type') !== DATE_TYPE) return String(value);
  // Values of all kinds travel in the same field, so a time may come as a text of digits.
  const date = /^\d+$/.test(String(value)) ? Number(value) : value;
  // For a date field, "1700000000000" has become a number and is formatted if isDate accepts it.
  // "0" has become 0, which is falsy and gives an empty text, as does anything isDate refuses.
  return date && isDate(date) ? formatWith(date, readText(template, 'formatType')) : '';
}

/**
 * The template is found by field name and the sentence within it by change type. "From
 * <initialValue> to <finalValue>" with the values Open and Closed reads "From Open to Closed";
 * other bracketed words stay as they are. Replacing through a function also keeps a "$&" in a
 * value literal. Without a template the text is empty.
 */
export function getHistoryInfo(change: LeadChange, templates: UnknownRecord) {
  const template = ownEntry(templates, change.fieldName);
  const sentence = ownEntry(readRecord(template, 'textMap'), change.changeType);
  return {
    // In one pass, so that nothing in a comment is taken for a placeholder.
    text: (typeof sentence === 'string' ? sentence : '').replace(
      /<(initialValue|finalValue)>/g,
      (_placeholder, name: 'initialValue' | 'finalValue') => shownValue(change[name], template),
    ),
    icon: findIcon(getObjectValue(template, 'icon')),
    hideUserHistory: readFlag(template, 'hideUserHistory'),
    iconBgColor: readText(template, 'iconBgColor'),
    textColor: readText(template, 'textColor'),
  };
}

export class LeadHistoryDataProviderImpl {
  readonly state = new ViewState<{ latest: LatestInfo; templates: UnknownRecord }>({
    latest: readLatestInfo({}),
    templates: {},
  });
  readonly pager: Pager<LeadChange>;

  constructor(
    life: ScreenLife,
    private readonly source: HistorySource,
  ) {
    // The state field is initialised before the constructor body runs, so it is ready for whatever
    // the pager asks.
    this.pager = new Pager({
      life,
      pageSize: DEFAULT_PAGE_SIZE,
      fetchPage: (request) => this.fetchLeadHistory(request),
      // An empty message opens no modal, which is how an answer without a success flag stays
      // silent.
      onFailure: ({ message }) => message && showErrorModal(life, { body: message }),
    });
  }

  /**
   * A failed fetch falls back to the built-in configuration, so the history can still get its
   * sentences.
   */
  async fetchLeadHistoryTextMapping(): Promise<void> {
    const family = TasksConfig.clazz.getInstance();
    const config = await family.getConfig().catch(() => family.builtIn);
    this.state.update({ templates: readRecord(config, 'leadHistoryConfig') });
  }

  private async fetchLeadHistory({
    pageNo,
    pageSize,
    isWanted,
  }: PageRequest): Promise<PageAnswer<LeadChange>> {
    try {
      const { data: body } = await this.ask({ pageNo, pageSize, sorter: DEFAULT_SORTER });
      // The request went through but the service reports no success, and there is no message to
      // show.
      if (!readFlag(body, 'success')) return { error: '' };
      const data = readRecord(body, 'data');
      // Asked after the wait, so an answer no longer wanted does not overwrite the summary. Each
      // wanted page replaces it, not just the first.
      if (isWanted()) this.state.update({ latest: readLatestInfo(data) });
      // The total is the service's own count, not the number of rows on this page.
      return { items: readChanges(data), total: readNumber(data, 'historyCount') };
    } catch (failure) {
      // Failures are returned as an error text instead of being thrown, so the pager gets a
      // PageAnswer either way.
      return { error: await leadErrorMessage(failure) };
    }
  }

  private ask(query: object): Promise<NetworkResponse> {
    const { source } = this;
    // The presence of the key decides, not its value: an empty taskInstanceId still asks for a
    // task's history.
    if ('taskInstanceId' in source)
      return LeadManagementRepository.fetchLeadHistory(source.taskInstanceId, query);
    const { actionId, category } = source;
    // The event is posted once per page request, whether it succeeds or fails, and finally passes
    // the outcome on unchanged.
    return LeadManagementRepository.fetchEntityHistory(entityIdOf(source), {
      ...query,
      actionId,
      category,
    }).finally(() => postBulkEvent(AnalyticsEvents.ENTITY_HISTORY_DETAIL));
  }
}
