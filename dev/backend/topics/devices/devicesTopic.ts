import type { Code, Topic } from '../../types';
import { Wait } from '../../Wait';
import { DEVICES, SIMS, topCodeOf } from '../../world/devices';
import { stickerText } from '../../world/merchants';
import { state, type World } from '../../world/World';

const loginOf = state(() => new Wait<void>());

/** For every flow that waits until a device has signed in to the company's servers. */
export const nextDeviceLogin = (world: World): Promise<void> => loginOf(world).next();

const speaker = (label: string, serialNumber: string): Record<string, Code> => ({
  [`${label}, top`]: stickerText(topCodeOf(serialNumber)),
  [`${label}, bottom`]: { barcode: serialNumber },
});

/** What all flows with speakers and card machines share. */
export const devicesTopic: Topic = {
  codes: {
    ...speaker('Speaker in a store', DEVICES.speaker),
    ...speaker('One of two speakers', DEVICES.secondOfTwoSpeakers),
    ...speaker('New speaker', DEVICES.newSpeaker),
    ...speaker('New speaker 2.0', DEVICES.newSpeakerOfSecondVariant),
    'Card machine in a store': DEVICES.cardMachine,
    'Card machine of another store': DEVICES.otherStoresCardMachine,
    'New card machine': DEVICES.newCardMachine,
    'Unknown device': { barcode: 'TQ9999999999' },
    'New SIM': { barcode: SIMS.unused },
    'SIM with poor signal': { barcode: SIMS.poorSignal },
    'SIM without signal': { barcode: SIMS.noSignal },
    'SIM of the speaker in a store': { barcode: SIMS.inUse },
  },
  outside: {
    'The device comes online': (world) => (loginOf(world).end() ? 'The device is online.' : undefined),
  },
};
