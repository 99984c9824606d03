import { getCommonKeysInObjects, isRecord } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import { formatTime } from '../readFields';

/** One labelled value. */
export interface DynamicAttribute {
  field: string;
  value: string;
  displayName?: string;
}

export const readSummaryRows = (rows: unknown): DynamicAttribute[] =>
  (Array.isArray(rows) ? rows : []).filter(isRecord).map((row) => ({
    field: readText(row, 'field'),
    value: typeof row.value === 'boolean' ? formatValue(row.value) : readShown(row, 'value'),
    displayName: readText(row, 'displayName'),
  }));

export const formatValue = (value: unknown, fieldConfig?: unknown): string => {
  if (readText(fieldConfig, 'type') === 'date') {
    return formatTime(value, readText(fieldConfig, 'formatter')) || String(value);
  }
  if (typeof value === 'boolean') return value ? 'Yes' : 'No';
  return String(value);
};

/** A row for each attribute that the mapping names, in the order of the attributes. */
export const getDynamicAttributesFromJson = (
  attributes: unknown,
  mapping: unknown = {},
): DynamicAttribute[] => {
  if (!isRecord(attributes) || !isRecord(mapping)) return [];
  return getCommonKeysInObjects(mapping, attributes).map((field) => ({
    field,
    value: formatValue(attributes[field], mapping[field]),
    displayName: readText(mapping[field], 'displayName') || undefined,
  }));
};
