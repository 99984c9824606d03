/*
 * Strings together the moves for deploying, fulfilling and replacing a speaker. Each exported list
 * is a stretch that runs strictly in order, since a step finds its buttons only on the screen that
 * the step before it left. The deployment is cut into consent, device and fee, and each of these
 * picks up where the previous one ends. Steps wrapped in `commit` name the request path that goes
 * with their move. Moves are only built when this loads; they touch the screen, the clock or the
 * backend once they are run.
 */
import { DEVICES } from '../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { payloadBuilder } from '../../src/routing/payloadBuilder';
import { takePhoto, typeMerchantCode } from '../deviceFlow';
import { letTimePass } from '../steps';
import { happens, opens, scans, taps, ticks } from './moves';
import { commit, inTurn, type Move, type Step } from './Road';
import { attempt } from './walk';

/* The speaker's longer roads in stretches: one stretch is the lead-in of the next. */

export const waits =
  (ms: number): Move =>
  () =>
    letTimePass(ms);

/** Ends the wait that the move before has begun, if it has. */
export const thenHappens =
  (event: string): Move =>
  () =>
    attempt(happens(event));

/**
 * The button comes first because it opens the scanner that the code is then shown to.
 */
export const scansWith = (button: string, code: string): Move => inTurn(taps(button), scans(code));

/**
 * Looks for the one entry labelled "OTP", so it throws if none or several are on screen.
 */
export const typesCode: Move = () => typeMerchantCode('12345');

/**
 * Each text is looked up only when its turn comes, after the press before it has settled, so the
 * later ones may appear on sheets that the earlier ones open.
 */
export const choosesSim = taps('Choose SIM type', 'Sample Mobile', 'CONFIRM');

/**
 * The slot is named without its verb: 'store front photo' presses what is labelled "Add store
 * front photo".
 */
export const takesPhoto =
  (slot: string): Move =>
  () =>
    takePhoto(slot);

/** Look-ups that are sent as POST. */
export const SPEAKER_READS =
  /v2\/merchants\/[^/]+$|\/fetch$|catalogue\/options$|\/attributes$|\/suggestions$|\/status(\/[^/]+)?$/;

/**
 * The merchant's code and the tick come before CONTINUE, and a box that is ticked already stays
 * so. The two seconds belong to the last move itself, so whatever follows this stretch starts
 * after they have passed.
 */
export const DEPLOYMENT_CONSENT: Step[] = [
  opens('SbScanStoreQR'),
  scansWith('SCAN', 'Store without a device'),
  taps('Select Variant', 'Tonquil 1.0', 'SELECT DEVICE TYPE'),
  taps('Select Language', 'Hindi', 'CONFIRM', 'Choose Rental Plan', '1 Month', 'SAVE PLAN'),
  commit(/registration\/init/, taps('PROCEED')),
  inTurn(typesCode, ticks(/The merchant agrees/)),
  commit(/consent\/verify/, inTurn(taps('CONTINUE'), waits(2000))),
];

/**
 * Goes on from the end of the consent stretch. `thenHappens` swallows a failure, so the stretch
 * doesn't break where no wait for the device has begun.
 */
export const DEPLOYMENT_DEVICE: Step[] = [
  scansWith('SCAN', 'New speaker, top'),
  scansWith('SCAN', 'New speaker, bottom'),
  choosesSim,
  scansWith('SCAN', 'New SIM'),
  taps('PROCEED'),
  taps('LED IS BLUE'),
  commit(/login\/init/, taps('YES'), thenHappens('The device comes online')),
];

/**
 * Needs the device stretch behind it. The payment is attempted in the same way, so it may find
 * nothing waiting.
 */
export const DEPLOYMENT_FEE: Step[] = [
  commit(/order\/create/, taps('CONTINUE'), thenHappens('The merchant pays')),
];

/** Up to the question about the LED, whose "YES" begins the wait for the speaker. */
export const FULFILMENT: Step[] = [
  opens('SbOrderDetails', () => ({
    ORDER_ID: 'ORDER-A',
    FLOW_ID: 'ORDER-FLOW-A',
    SKU: 'TQ_2_0',
    merchantId: remote.world().store(STORES.lakshmiFar).merchantId,
    storeId: STORES.lakshmiFar,
  })),
  commit(/\/init$/, taps('PROCEED')),
  scansWith('SCAN', 'New speaker 2.0, top'),
  scansWith('SCAN', 'New speaker 2.0, bottom'),
  choosesSim,
  scansWith('SCAN', 'New SIM'),
  taps('PROCEED'),
  taps('LED IS BLUE'),
];

/** With the switch for device journeys. */
export const PAID_JOURNEY_REPLACEMENT: Move[] = [
  opens('DevicesInitLanding', () =>
    payloadBuilder('SbReplacement', {
      merchantId: MERCHANTS.lakshmi,
      storeId: STORES.lakshmi,
      deviceDetails: { deviceId: DEVICES.speaker },
    }),
  ),
  taps('Reason for pickup', 'Not working', 'SAVE', 'CONTINUE', 'Continue'),
  happens('The merchant pays'),
];

/**
 * The ids are read in a function because `walk` installs a fresh phone before it runs the moves.
 * 'SIM*' and 'DEVICE*' are plain strings, so the star is part of the text and no wildcard. Both
 * photos are taken before the last CONTINUE.
 */
export const REPLACEMENT_OLD_DEVICE: Step[] = [
  opens('SbReplacement', () => ({
    merchantId: remote.world().store(STORES.lakshmi).merchantId,
    storeId: STORES.lakshmi,
  })),
  scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
  taps('Reason for Pickup', 'Not working', 'Continue'),
  commit(/device_replacement\/init/, taps('CONTINUE')),
  commit(/service\/request/, inTurn(typesCode, taps('CONTINUE'))),
  taps('SIM*', 'DEVICE*', 'CHARGER'),
  commit(/\/items$/, taps('CONTINUE')),
  takesPhoto('store front photo'),
  takesPhoto('device front photo'),
  commit(/submit\/request/, taps('CONTINUE')),
];
