/*
 * Turns a filter selection into request filters, a sorter and event fields, and date ranges into
 * text and back. A selection holds one key or a list of keys per entry. getGroupingFilters looks
 * these up in the offered groups to find field and operator, while searchfilterReqBuilder takes
 * the entry's own key as the field name. The sorter lives in the same selection, so the search
 * filters and the count leave it out and defineSorter reads it.
 */
import dayjs, { type Dayjs } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { AppServerTime } from '../../../context/AppServerTime';
import type { DateValue } from '../../../utils/date';
import { formatWith } from '../../../utils/date';
import { DEFAULT_SORTER, FilterOperator, SORTER, TaskStatus } from '../shared/taskEnums';
import type { GroupedTaskFilter, TaskFilter, TaskFilterGroup, TaskFilterOption } from '../shared/taskRecords';

// Must run before a range is parsed: without the plugin dayjs ignores the format it is given.
dayjs.extend(customParseFormat);

/**
 * The key is both what a selection stores and the value sent to the service.
 */
const stateOption = (key: string, displayText: string): TaskFilterOption => ({
  key,
  displayText,
  operator: FilterOperator.EQUALS,
  field: 'task_state',
});

/** Stands in while the service has offered no groups. */
export const defaultTaskFilter: readonly TaskFilterGroup[] = [
  {
    key: 'task_state',
    displayText: 'Task Status',
    groupingOperator: 'OR',
    multipleSelect: false,
    options: [
      stateOption(TaskStatus.BOUNDED_ASSIGNED, 'Pending'),
      stateOption(TaskStatus.SELF_ASSIGNED, 'Self Assigned'),
      stateOption(TaskStatus.STARTED, 'Self Assigned'),
      stateOption(TaskStatus.COMPLETED, 'In Review'),
      stateOption(TaskStatus.VERIFICATION_FAILED, 'Rejected'),
      stateOption(TaskStatus.VERIFICATION_SUCCESS, 'Approved'),
    ],
  },
];

/** The option keys of one entry of a selection. */
export const chosenKeys = (entry: FilterSelection[string] | undefined): string[] => [entry ?? []].flat();

/** An event carries no lists. */
export const selectionAsText = (selection: FilterSelection): Record<string, string> =>
  Object.fromEntries(
    Object.entries(selection).map(([key, entry]) => [
      key,
      typeof entry === 'string' ? entry : JSON.stringify(entry),
    ]),
  );

const withoutSorter = (selection: FilterSelection) =>
  Object.entries(selection).filter(([key]) => key !== SORTER);

/** A group is sent even when none of its chosen keys is an option. */
export const getGroupingFilters = (
  selection: FilterSelection = {},
  groups = defaultTaskFilter,
): GroupedTaskFilter[] =>
  Object.entries(selection).flatMap(([groupKey, entry]) => {
    const group = groups.find(({ key }) => key === groupKey);
    // Entries without a group, or whose group has no operator, vanish here; the sorter normally
    // goes this way too.
    if (!group?.groupingOperator) return [];
    const filters = chosenKeys(entry).flatMap((value) => {
      // If two options share a key, the last one decides. For STARTED the built-in group yields
      // EQUALS on task_state with the value STARTED.
      const option = group.options?.findLast(({ key }) => key === value);
      return option ? { value, filterType: option.operator, fieldName: option.field } : [];
    });
    return { filterType: group.groupingOperator, filters };
  });

/**
 * An empty list of groups counts as none; the default parameter below would only catch undefined.
 */
export const filterReqBuilder = (selection?: FilterSelection, groups?: readonly TaskFilterGroup[]) =>
  getGroupingFilters(selection, groups?.length ? groups : defaultTaskFilter);

export const searchfilterReqBuilder = (selection: FilterSelection = {}): TaskFilter[] =>
  withoutSorter(selection).map(([fieldName, entry]) => {
    const values = chosenKeys(entry);
    // A list of one is sent like a plain text. An empty list would become EQUALS with an empty
    // value, which appendFilter avoids by returning early.
    return values.length > 1
      ? { filterType: FilterOperator.IN, fieldName, values }
      : { filterType: FilterOperator.EQUALS, fieldName, value: values[0] ?? '' };
  });

/** The filters with those of one field replaced. */
export const appendFilter = (
  filters: readonly TaskFilter[],
  fieldName: string,
  values: readonly string[],
): readonly TaskFilter[] =>
  values.length === 0
    ? filters
    : [
        ...filters.filter((filter) => filter.fieldName !== fieldName),
        ...searchfilterReqBuilder({ [fieldName]: values }),
      ];

/**
 * Only the first key counts, and an empty text falls back to the default as a missing entry does.
 */
export const defineSorter = (selection: FilterSelection = {}): string =>
  chosenKeys(selection[SORTER])[0] || DEFAULT_SORTER;

/**
 * Counts chosen values, not entries: two states and one zone make 3.
 */
export const getTotalFilters = (selection: FilterSelection = {}): number =>
  withoutSorter(selection).flatMap(([, entry]) => entry).length;

/** The selection as fields of an event: "Task Status" names its entry "task_status". */
export const replaceKeysWithDisplayText = (
  selection: FilterSelection = {},
  groups: readonly TaskFilterGroup[] = [],
): Record<string, string> =>
  Object.fromEntries(
    Object.entries(selectionAsText(selection)).map(([key, entry]) => [
      (groups.find((group) => group.key === key)?.displayText?.replace(/\s+/g, '_') ?? key).toLowerCase(),
      entry,
    ]),
  );

/**
 * The spaces belong to it, so a format with bare hyphens survives the split. A format that
 * contains the whole separator could not be read back.
 */
const RANGE_SEPARATOR = ' - ';

export const writeDateRange = (from: DateValue, to: DateValue, format: string): string =>
  formatWith(from, format) + RANGE_SEPARATOR + formatWith(to, format);

/** A text without a second day is one day, and an empty one is today. */
export const readDateRange = (range: string, format: string): { from: Dayjs; to: Dayjs } => {
  // The parser would take an apostrophe for a letter of the month.
  const parse = (day: string) => dayjs(day.replaceAll("'", ' '), format.replaceAll("'", ' '));
  // Splitting an empty text yields one empty part, which leads to today; a text without the
  // separator leaves last undefined.
  const [first, last] = range.split(RANGE_SEPARATOR);
  const from = first ? parse(first) : dayjs(AppServerTime.getAppDate());
  // Sharing one object for both ends does no harm, since dayjs values don't change: add returns a
  // new one.
  return { from, to: last ? parse(last) : from };
};

/**
 * The range includes its start and excludes its end, both as local midnights in milliseconds.
 * Adding a day before the cut keeps the whole last day in: for 01 Jan'24 alone it runs from 1
 * January 00:00 to just before 2 January 00:00.
 */
export const getDateFilter = (range: string, format: string): TaskFilter[] => {
  const { from, to } = readDateRange(range, format);
  const bound = (filterType: string, day: Dayjs) => ({
    filterType,
    fieldName: 'completed_on',
    value: day.startOf('day').valueOf(),
  });
  return [
    bound(FilterOperator.GREATER_EQUAL_NUMBER, from),
    bound(FilterOperator.LESS_THAN_NUMBER, to.add(1, 'day')),
  ];
};
