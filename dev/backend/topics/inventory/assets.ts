import { imageUrl } from '../../../../src/constants/deploymentSettings';
import { failure, Refusal } from '../../answers';
import type { Device, Sim } from '../../world/devices';
import { DEVICES } from '../../world/devices';
import { AGENT } from '../../world/people';
import { state, type World } from '../../world/World';

export const ASSET_NAMES = { TONQUIL: 'Tonquil', EDC: 'EDC', SIM_CARD: 'Sim Card' };

export type AssetType = keyof typeof ASSET_NAMES;

export interface Asset {
  readonly assetId: string;
  readonly assetType: AssetType;
  readonly variant?: string;
  /** Nobody's while it is in use at a store. */
  holderId: string | null;
  status: 'Assigned' | 'Returned' | 'Lost';
  /** Null when no audit is due. */
  auditDueBy: number | null;
  updatedAt: number;
}

/** Ids that tests and journeys name. */
export const ASSETS = {
  /** The first of the agent's audit. */
  dueForAudit: DEVICES.newSpeaker,
  lost: 'TQ1000000123',
  /** Two speakers and a card machine of the first colleague. */
  colleaguesSpeaker: 'TQ1000000204',
  colleaguesOtherSpeaker: 'TQ1000000205',
  colleaguesCardMachine: 'CM3000000204',
};

export const DAY_MS = 24 * 60 * 60 * 1000;

const stock = (kind: Device['kind'], number: number, holderId: string): Device => {
  const isSpeaker = kind === 'SPEAKER';
  const serialNumber = `${isSpeaker ? 'TQ1' : 'CM3'}000000${number}`;
  const variant = isSpeaker ? 'TQ_1_0' : 'EDC';
  return {
    serialNumber,
    qrCodeId: `Q8${serialNumber.slice(2)}`,
    kind,
    variant,
    storeId: null,
    holderId,
    simNumber: null,
  };
};

/** Enough for three pages of the agent's speakers, and a few devices for everybody else. */
const furtherStock = (world: World): Device[] => [
  ...Array.from({ length: 23 }, (_, index) => stock('SPEAKER', 101 + index, AGENT)),
  ...world.people
    .filter(({ userId, status }) => userId !== AGENT && status === 'ACTIVE')
    .flatMap(({ userId }, index) => [
      stock('SPEAKER', 200 + 2 * index, userId),
      stock('SPEAKER', 201 + 2 * index, userId),
      stock('CARD_MACHINE', 200 + 2 * index, userId),
    ]),
];

const untouched = () => ({
  status: 'Assigned' as const,
  auditDueBy: null,
  updatedAt: Date.now() - 3 * DAY_MS,
});

/** The holder is the shared record's: a device that is placed at a store leaves the inventory. */
const deviceAsset = (device: Device): Asset => ({
  ...untouched(),
  assetId: device.serialNumber,
  assetType: device.kind === 'SPEAKER' ? 'TONQUIL' : 'EDC',
  variant: device.variant,
  get holderId() {
    return device.storeId ? null : device.holderId;
  },
  set holderId(holderId) {
    device.holderId = holderId;
  },
});

const simAsset = (world: World, { simNumber }: Sim): Asset => {
  let carrier: string | null = AGENT;
  return {
    ...untouched(),
    assetId: simNumber,
    assetType: 'SIM_CARD',
    get holderId() {
      return world.devices.some((device) => device.simNumber === simNumber) ? null : carrier;
    },
    set holderId(holderId) {
      carrier = holderId;
    },
  };
};

/** The one table behind every count and list. Twelve speakers and a card machine of the agent await their audit. */
export const assetsOf = state((world): Asset[] => {
  world.devices.push(...furtherStock(world));
  const assets = [...world.devices.map(deviceAsset), ...world.sims.map((sim) => simAsset(world, sim))];

  const own = (type: AssetType) =>
    assets.filter((asset) => asset.holderId === AGENT && asset.assetType === type);
  [...own('TONQUIL').slice(0, 12), ...own('EDC').slice(0, 1)].forEach((asset, index) => {
    asset.auditDueBy = Date.now() + index * DAY_MS;
  });
  for (const asset of assets) {
    if (asset.assetId === ASSETS.lost) asset.status = 'Lost';
    if (asset.assetId === 'TQ1000000122') asset.status = 'Returned';
  }
  return assets;
});

/** In any case of letters; an unknown id is answered with status 404. */
export const assetOf = (world: World, assetId: unknown): Asset => {
  const asset = assetsOf(world).find((known) => known.assetId === String(assetId).toUpperCase());
  if (!asset) throw new Refusal(failure(404, 'ASSET_NOT_FOUND', 'No device has this id'));
  return asset;
};

export const heldBy = (world: World, agentId: unknown): Asset[] =>
  assetsOf(world).filter(({ holderId }) => holderId === agentId);

export const maskedAssetId = (assetId: string): string => `${assetId.slice(0, 3)}xxxxx${assetId.slice(-4)}`;

export const describeAsset = (world: World, asset: Asset) => ({
  assetId: asset.assetId,
  maskedAssetId: maskedAssetId(asset.assetId),
  assetType: asset.assetType,
  assetState: asset.status.toUpperCase(),
  assetStatus: asset.status,
  auditDueBy: asset.auditDueBy,
  updatedAt: asset.updatedAt,
  ownerName: asset.holderId ? world.person(asset.holderId).name : undefined,
  deviceVariantType: asset.variant,
  brandCode: asset.variant && 'ZV',
});

/** One entry for each type among the assets. */
export const countsByType = (assets: readonly Asset[]) =>
  Object.entries(ASSET_NAMES)
    .map(([assetType, assetName]) => ({
      assetType,
      assetName,
      iconUrl: imageUrl(`/images/zub/inventory/96/96/${assetType.toLowerCase()}.png`),
      count: assets.filter((asset) => asset.assetType === assetType).length,
    }))
    .filter(({ count }) => count > 0);
