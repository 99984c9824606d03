import { AGENT } from './people';
import { STORES } from './sampleMerchants';

export interface Device {
  /** The code underneath. */
  serialNumber: string;
  /** The payment code on a speaker's top; a card machine shows one on its screen. */
  qrCodeId: string;
  kind: 'SPEAKER' | 'CARD_MACHINE';
  variant: string;
  /** Where it stands; null = in stock. */
  storeId: string | null;
  /** The agent who carries it while it is in stock. */
  holderId: string | null;
  simNumber: string | null;
}

export interface Sim {
  simNumber: string;
  operator: string;
  signal: 'GOOD' | 'POOR' | 'NONE';
}

/** Serial numbers that tests and journeys name. */
export const DEVICES = {
  speaker: 'TQ1000000001',
  /** The two of one store, one of each variant. */
  firstOfTwoSpeakers: 'TQ1000000002',
  secondOfTwoSpeakers: 'TQ2000000003',
  newSpeaker: 'TQ1000000011',
  newSpeakerOfSecondVariant: 'TQ2000000012',
  cardMachine: 'CM3000000021',
  otherStoresCardMachine: 'CM3000000022',
  newCardMachine: 'CM3000000031',
};

export const SIMS = {
  /** In `DEVICES.speaker`. */
  inUse: '8991000000000000001',
  unused: '8991000000000000101',
  poorSignal: '8991000000000000102',
  noSignal: '8991000000000000103',
  /** A device that is to get it comes online with the SIM that it had before. */
  leftOut: '8991000000000000104',
};

export const topCodeOf = (serialNumber: string): string => `Q7${serialNumber.slice(-8)}`;

/** A device in a store holds the SIM whose number ends like its own. */
const device =
  (kind: Device['kind'], variant: string) =>
  (serialNumber: string, storeId: string | null = null): Device => ({
    serialNumber,
    qrCodeId: topCodeOf(serialNumber),
    kind,
    variant,
    storeId,
    holderId: storeId ? null : AGENT,
    simNumber: storeId && `8991000000000000${serialNumber.slice(-3)}`,
  });

export function sampleDevices(): Device[] {
  const speaker = device('SPEAKER', 'TQ_1_0');
  const secondSpeaker = device('SPEAKER', 'TQ_2_0');
  const cardMachine = device('CARD_MACHINE', 'EDC');
  return [
    speaker(DEVICES.speaker, STORES.lakshmi),
    speaker(DEVICES.firstOfTwoSpeakers, STORES.noor),
    secondSpeaker(DEVICES.secondOfTwoSpeakers, STORES.noor),
    speaker(DEVICES.newSpeaker),
    secondSpeaker(DEVICES.newSpeakerOfSecondVariant),
    cardMachine(DEVICES.cardMachine, STORES.balaji),
    cardMachine(DEVICES.otherStoresCardMachine, STORES.greenLeaf),
    cardMachine(DEVICES.newCardMachine),
  ];
}

const sim = (simNumber: string, signal: Sim['signal'] = 'GOOD'): Sim => ({
  simNumber,
  operator: signal === 'GOOD' ? 'Sample Mobile' : 'Faraway Telecom',
  signal,
});

export const sampleSims = (): Sim[] => [
  ...sampleDevices().flatMap(({ simNumber }) => (simNumber ? [sim(simNumber)] : [])),
  sim(SIMS.unused),
  sim(SIMS.leftOut),
  sim(SIMS.poorSignal, 'POOR'),
  sim(SIMS.noSignal, 'NONE'),
];
