import type { UnknownRecord } from '../../utils/object';
import { isRecord, ownEntry } from '../../utils/object';
import { readFlag, readList, readNumber, readText } from '../../utils/read';
import type { AddressHostRecords } from './shared/addressHost';

/** The work flow that "INIT_SERVICE" opens. */
export interface AddressWorkFlow {
  workflowId: string;
  /** The store's address as it is saved. What the form doesn't show goes back unchanged. */
  address: UnknownRecord | undefined;
  /** The address keys that the server lets the agent change. */
  editableFields: readonly unknown[];
  mapCenter: Partial<MapPoint>;
  radialDistanceInMts: number;
  mapRadius: number;
}

export interface MapPoint {
  latitude: number;
  longitude: number;
}

/** What "MAP" knows of a point: `pincode`, `city`, `state`, `locality` and more. */
export type GeocodedAddress = UnknownRecord & MapPoint;

/** The params that the package hands to its two screens. */
export interface AddressSceneProps extends AddressHostRecords {
  addressData?: unknown;
  /** Only for the form that the map opens. */
  pinnedAddress?: GeocodedAddress;
  /** The init call gave no work flow. */
  apiError?: boolean;
}

const roundedAt = (record: unknown, name: string): number => Math.round(Number(ownEntry(record, name))) || 0;

export const readWorkFlow = (addressData: unknown): AddressWorkFlow => {
  const address = ownEntry(addressData, 'address');
  return {
    workflowId: readText(addressData, 'workflowId'),
    address: isRecord(address) ? address : undefined,
    editableFields: readList(addressData, 'editableFields'),
    mapCenter: {
      latitude: readNumber(addressData, 'mapCenter.latitude') || undefined,
      longitude: readNumber(addressData, 'mapCenter.longitude') || undefined,
    },
    radialDistanceInMts: roundedAt(addressData, 'radialDistanceInMts'),
    mapRadius: roundedAt(addressData, 'mapRadius'),
  };
};

/** Nothing unless the answer is a success with an address. */
export const readGeocodedAddress = (answer: unknown): GeocodedAddress | undefined => {
  const data = ownEntry(answer, 'data');
  return readFlag(answer, 'success') && isRecord(data)
    ? { ...data, latitude: readNumber(data, 'latitude'), longitude: readNumber(data, 'longitude') }
    : undefined;
};

/** A PIN code may come as a number. */
export const addressText = (address: unknown, key: string): string => {
  const value = ownEntry(address, key);
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
};

/** A key of one character that the address doesn't hold is a separator. */
export const getValue = (keys: readonly string[], address: unknown): string =>
  keys.map((key) => addressText(address, key) || (key.length === 1 ? key : '')).join('');

/** A text made of several keys cannot be taken apart again. */
export const isAddressFieldEditable = (keys: readonly string[], editableKeys: readonly unknown[]): boolean =>
  keys.length === 1 && editableKeys.includes(keys[0]);

const SEPARATORS = { building: ', ', city: ', ', state: ' ', pincode: '' };

export const formattedAddress = (address: unknown): string =>
  Object.entries(SEPARATORS)
    .map(([key, separator]) => addressText(address, key) && addressText(address, key) + separator)
    .join('');
