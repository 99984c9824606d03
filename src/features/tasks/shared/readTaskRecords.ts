import type { AppLocation } from '../../../context/AppContext';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readList, readNumber, readRecord, readText, readTexts } from '../../../utils/read';
import type {
  EntityMeta,
  PhoneWidget,
  TaskAttribute,
  TaskComment,
  TaskDetails,
  TaskFilterGroup,
  TaskInstance,
  TaskSearchResult,
  TaskStat,
  TaskStep,
} from './taskRecords';

const text = (record: unknown, name: string): string | undefined => {
  const value = ownEntry(record, name);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;
};

const number = (record: unknown, name: string): number | undefined => {
  const value = ownEntry(record, name);
  return typeof value === 'number' ? value : undefined;
};

const part = <Part>(record: unknown, name: string, read: (part: UnknownRecord) => Part): Part | undefined => {
  const value = ownEntry(record, name);
  return isRecord(value) ? read(value) : undefined;
};

const asItIs = (record: UnknownRecord) => record;

const texts = <Name extends string>(record: unknown, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, text(record, name)])) as Partial<Record<Name, string>>;

/** These records are laid over each other, so a field without a value must not be there at all. */
const over = <Fields extends object>(record: unknown, fields: Fields): Fields =>
  Object.fromEntries(
    Object.entries({ ...(isRecord(record) && record), ...fields }).filter(([, value]) => value !== undefined),
  ) as Fields;

const records = (record: unknown, path: string) => readList(record, path).filter(isRecord);

/** Positions that other screens hand on may hold their degrees as texts. */
const readPosition = (position: UnknownRecord): AppLocation => {
  const degrees = (name: string) => {
    const value = Number.parseFloat(text(position, name) ?? '');
    return Number.isNaN(value) ? undefined : value;
  };
  return { lat: degrees('lat'), lon: degrees('lon') };
};

const readAttributes = (record: unknown, name: string): TaskAttribute[] =>
  records(record, name).map((attribute) => texts(attribute, 'icon', 'displayText', 'label', 'value', 'unit'));

export const readEntityMeta = (entity: unknown): EntityMeta => {
  const attributes = (name: string) => (ownEntry(entity, name) ? readAttributes(entity, name) : undefined);
  return over(entity, {
    ...texts(entity, 'entityId', 'entityType', 'name', 'genre', 'merchantId', 'storeId', 'phoneNumber'),
    location: part(entity, 'location', readPosition),
    attributes: attributes('attributes'),
    additionalAttributes: attributes('additionalAttributes'),
    listingRequestMeta: part(entity, 'listingRequestMeta', asItIs),
    sourceMeta: part(entity, 'sourceMeta', asItIs),
  });
};

export const readPhoneWidget = (cta: unknown): PhoneWidget => texts(cta, 'type', 'value', 'action');

export const readTask = (task: unknown): TaskInstance =>
  over(task, {
    ...texts(task, 'taskDefinitionId', 'entityId', 'taskStatus', 'taskType', 'description', 'leadIntent'),
    taskInstanceId: text(task, 'taskInstanceId') ?? '',
    entityMeta: readEntityMeta(ownEntry(task, 'entityMeta')),
    points: number(task, 'points'),
    badges: readTexts(task, 'badges'),
    attributes: readAttributes(task, 'attributes'),
    attributeMeta: readAttributes(task, 'attributeMeta'),
    location: part(task, 'location', readPosition),
    listingRequestMeta: part(task, 'listingRequestMeta', asItIs),
    resheduledAt: readNumber(task, 'resheduledAt'),
    dueDate: number(task, 'dueDate'),
    completedOn: number(task, 'completedOn'),
    agentMeta: part(task, 'agentMeta', (agent) => ({
      ...texts(agent, 'agentId', 'name', 'role'),
      cta: part(agent, 'cta', readPhoneWidget),
    })),
    allowLeadIntentUpdate: readFlag(task, 'allowLeadIntentUpdate'),
    maxAllowedDateForIntent: number(task, 'maxAllowedDateForIntent'),
  });

const readStep = (step: unknown): TaskStep => ({
  ...texts(step, 'step', 'title', 'description'),
  showAttributes: readFlag(step, 'showAttributes'),
  showAdditionalTaskMeta: readFlag(step, 'showAdditionalTaskMeta'),
  action: part(step, 'action', (action) => ({
    id: text(action, 'id'),
    meta: {
      ...texts(action.meta, 'key', 'buttonText', 'promptMsg', 'promptType'),
      params: part(action.meta, 'params', asItIs),
    },
  })),
});

export const readTaskDetails = (task: unknown): TaskDetails => ({
  ...readTask(task),
  taskSteps: readList(task, 'taskSteps').map(readStep),
  taskMeta: readAttributes(task, 'taskMeta'),
  taskMetaMap: readRecord(task, 'taskMetaMap'),
  taskDefinitionAttributes: records(task, 'taskDefinitionAttributes').map((attribute) =>
    texts(attribute, 'attributeType', 'name'),
  ),
});

/** Of the body of a search or a listing. */
export const readTaskSearchResult = (body: unknown): TaskSearchResult => ({
  taskList: records(body, 'data.taskList').map(readTask),
  taskCount: readNumber(body, 'data.taskCount'),
  taskMetaMap: readRecord(body, 'data.taskMetaMap'),
});

export const readTaskStats = (body: unknown): TaskStat[] =>
  records(body, 'data.stats').map((stat) => ({
    displayText: text(stat, 'displayText'),
    fieldName: readText(stat, 'fieldName'),
    keys: readTexts(stat, 'keys'),
    value: readNumber(stat, 'value'),
    clickable: readFlag(stat, 'clickable'),
  }));

export const readFilterGroups = (record: unknown, path = 'data.filters'): TaskFilterGroup[] =>
  records(record, path).map((group) => ({
    ...texts(group, 'displayText', 'groupingOperator'),
    key: readText(group, 'key'),
    multipleSelect: readFlag(group, 'multipleSelect'),
    options: records(group, 'options').map((option) => ({
      ...texts(option, 'displayText', 'operator', 'field'),
      key: text(option, 'key') ?? '',
    })),
  }));

export const readComments = (body: unknown): TaskComment[] =>
  records(body, 'data').map((comment) => ({
    commentId: text(comment, 'commentId') ?? '',
    content: readText(comment, 'content'),
    commenterName: readText(comment, 'commenterName'),
    commenterAgentType: readText(comment, 'commenterAgentType'),
    createdAt: readNumber(comment, 'createdAt'),
  }));
