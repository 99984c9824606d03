/*
 * Gathers the sample codes that can be scanned in the device flows, and the events that happen
 * outside the app. Codes are grouped by kind and named by the situation they bring about, such as
 * a SIM with a poor signal. The outside events end waits that the flows are held in: a pickup's
 * outcome or a device's login. Each of those gives a text if its wait reports success in ending,
 * and otherwise nothing.
 */
import type { Code, Topic } from '../../types';
import { DEVICES, SIMS, topCodeOf } from '../../world/devices';
import { stickerText } from '../../world/merchants';
import { pickupOutcomeOf } from './pickupSteps';
import { loginOf } from './workflowSteps';
import { expireWorkflows } from './workflows';

/**
 * Both entries come from one serial number, because `takeNewDevice` refuses two codes of different
 * devices.
 */
const speaker = (label: string, serialNumber: string): Record<string, Code> => ({
  [`${label}, top`]: stickerText(topCodeOf(serialNumber)),
  [`${label}, bottom`]: serialNumber,
});

/** What all flows with speakers and card machines share. */
export const devicesTopic: Topic = {
  codes: {
    Speakers: {
      ...speaker('Speaker in a store', DEVICES.speaker),
      ...speaker('One of two speakers', DEVICES.secondOfTwoSpeakers),
      ...speaker('New speaker', DEVICES.newSpeaker),
      ...speaker('New speaker 2.0', DEVICES.newSpeakerOfSecondVariant),
      'Unknown device': 'TQ9999999999',
    },
    'Card machines': {
      'Card machine in a store': DEVICES.cardMachine,
      'Card machine of another store': DEVICES.otherStoresCardMachine,
      'New card machine': DEVICES.newCardMachine,
    },
    SIMs: {
      'New SIM': { barcode: SIMS.unused },
      'SIM with poor signal': { barcode: SIMS.poorSignal },
      'SIM without signal': { barcode: SIMS.noSignal },
      'SIM that is not put in': { barcode: SIMS.leftOut },
      'SIM of the speaker in a store': { barcode: SIMS.inUse },
    },
  },
  outside: {
    'The device flow expires': expireWorkflows,
    'The pickup is recorded': (world) =>
      pickupOutcomeOf(world).end(true) ? 'The device has left its store.' : undefined,
    'The pickup fails': (world) => (pickupOutcomeOf(world).end(false) ? 'The pickup is aborted.' : undefined),
    'The device comes online': (world) => (loginOf(world).end() ? 'The device is online.' : undefined),
  },
};
