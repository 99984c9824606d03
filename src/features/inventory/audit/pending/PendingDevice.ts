/*
 * Turns one untyped entry into the typed record whose fields the pending-audit row takes as its
 * props.
 */
import type { DateValue } from '../../../../utils/date';
import { readText } from '../../../../utils/read';
import { readInstant } from '../../InventoryHelper';

/** A device that its holder has yet to audit. */
export interface PendingDevice {
  assetId?: string;
  assetType?: string;
  maskedAssetId: string;
  assetStatus: string;
  auditDueBy?: DateValue;
  lastOwnershipClaimedAt?: DateValue;
}

/**
 * An empty `assetId` or `assetType` becomes undefined, so the row's `onClick` gets no value
 * instead of an empty string. The masked id and the status are kept as read.
 */
export const readPendingDevice = (entry: unknown): PendingDevice => ({
  assetId: readText(entry, 'assetId') || undefined,
  assetType: readText(entry, 'assetType') || undefined,
  maskedAssetId: readText(entry, 'maskedAssetId'),
  assetStatus: readText(entry, 'assetStatus'),
  auditDueBy: readInstant(entry, 'auditDueBy'),
  lastOwnershipClaimedAt: readInstant(entry, 'lastOwnershipClaimedAt'),
});

export const AUDIT_FLOW = { flowType: 'auditFlow' };
