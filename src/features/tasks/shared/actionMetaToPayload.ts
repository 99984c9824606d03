import { ActionKeyRouteMap } from '../../../routing/ActionKeyRouteMap';
import { getRouteToFlowMapping } from '../../../routing/getRouteToFlowMapping';
import { payloadBuilder } from '../../../routing/payloadBuilder';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import type { ActionMeta } from './taskRecords';

/** A copy of the params in which each value that names a set field of the entity or the task is that field's value. */
export const resolveActionParams = (
  { params }: ActionMeta = {},
  entity?: object | null,
  task?: object | null,
): UnknownRecord | undefined => {
  const fields = { ...entity, ...task };
  return (
    params &&
    Object.fromEntries(
      Object.entries(params).map(([name, value]) => [name, ownEntry(fields, value) || value]),
    )
  );
};

/** The route that a step's action leads to, and its params. */
export const actionMetaToPayload = (
  meta: ActionMeta = {},
  entity?: object | null,
  task?: object | null,
): { route: string; payload?: UnknownRecord } => {
  const { key = '' } = meta;
  const route = ownEntry(ActionKeyRouteMap, key)?.[0]?.route ?? key;
  let payload = resolveActionParams(meta, entity, task);
  try {
    payload = payloadBuilder(key, payload);
    return { payload, route: getRouteToFlowMapping(route) };
  } catch {
    return { payload, route };
  }
};
