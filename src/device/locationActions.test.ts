/*
 * Runs searches through the store against a scripted host and checks two sides of them: what the
 * location and the GPS modal hold afterwards, and when a press waiting in awaitAgentFix gets its
 * answer. The press cases use fake timers, so that each wait can be checked to the millisecond.
 */
import { remote } from '../../dev/host/remoteControl';
import { letTimePass, settle } from '../../test/steps';
import { PermissionManager } from '../host/PermissionManager';
import { AppStore } from '../store/AppStore';
import { updateLocationData } from '../store/locationActions';
import { awaitAgentFix, closeGPSError, enableLocation } from './locationActions';

const state = () => {
  const { location, modal } = AppStore.getState();
  return { ...location, openGPS: modal.openGPS };
};

test('the store forgets the old position, then holds the new one or asks for the location setting', async () => {
  // An old position has to be there first, or the zeros below would prove nothing.
  AppStore.dispatch(updateLocationData(1, 2));
  remote.failPosition(3);
  const asking = AppStore.dispatch(enableLocation());
  // Checked before awaiting: the position is cleared as the search starts, not when it ends.
  expect(state()).toMatchObject({ lat: 0, long: 0 });
  await asking;
  await settle();
  expect(state()).toEqual({ lat: 0, long: 0, openGPS: true });

  remote.failPosition(null);
  remote.moveTo(12.9, 77.6);
  const callback = jest.fn();
  await AppStore.dispatch(enableLocation(callback));
  await settle();
  expect(state()).toEqual({ lat: 12.9, long: 77.6, openGPS: false });
  expect(callback.mock.calls).toEqual([[true, 12.9, 77.6]]);
});

describe('a press', () => {
  const NOWHERE = { latitude: 0, longitude: 0 };
  const search = () => void AppStore.dispatch(enableLocation());
  /** What the press has got so far. */
  const press = () => {
    // The field stays undefined while the press waits, which sets it apart from an answer of 0 and
    // 0.
    const outcome: { fix?: object } = {};
    void awaitAgentFix().then((fix) => Object.assign(outcome, { fix }));
    return outcome;
  };

  beforeEach(() => {
    jest.useFakeTimers();
    // Each case starts from a known position. A press made before a search is answered with it,
    // and one made after waits, since the search clears it.
    AppStore.dispatch(updateLocationData(1, 2));
    AppStore.dispatch(closeGPSError());
    remote.moveTo(12.9, 77.6);
  });
  afterEach(() => jest.useRealTimers());

  test('takes a known position at once, and that of a search under way when it comes', async () => {
    const early = press();
    await letTimePass(0);
    expect(early.fix).toEqual({ latitude: 1, longitude: 2 });
    remote.delayPosition(5000);
    search();
    const late = press();
    await letTimePass(4999);
    // The host answers after 5000 ms, so at 4999 the press still has nothing.
    expect(late.fix).toBeUndefined();
    await letTimePass(1);
    expect(late.fix).toEqual({ latitude: 12.9, longitude: 77.6 });
  });

  test('does not wait for a position that the agent refuses', async () => {
    remote.setPermission(PermissionManager.LOCATION_PERMISSION, false);
    search();
    const refused = press();
    // No time needs to pass: the refusal ends the search, and the press gets zeros instead of
    // waiting for the time-out.
    await letTimePass(0);
    expect(refused.fix).toEqual(NOWHERE);
  });

  // In the first row the host reports its own time-out at 15,000 ms. In the second it never calls
  // back, so only the 16,000 ms timer of the search itself can free the press.
  test.each([
    ['the host has given up', 15_000, () => remote.delayPosition(60_000)],
    ['the host should have', 16_000, () => remote.answerCall('Geolocation.getCurrentPosition', () => {})],
  ])('waits until %s, %i ms after the start of the search', async (_end, ms, arrange) => {
    arrange();
    search();
    await letTimePass(3000);
    const early = press();
    // 3000 ms have gone by, so for 15,000 this waits 11,999 and stops 1 ms short of the end. The
    // later press then finds no search running and is answered at once.
    await letTimePass(ms - 3001);
    expect(early.fix).toBeUndefined();
    await letTimePass(1);
    const late = press();
    await letTimePass(0);
    expect([early.fix, late.fix]).toEqual([NOWHERE, NOWHERE]);
  });

  test('waits for the newest search, whatever becomes of the one before', async () => {
    // The first search fails at 3000 ms. The second starts at 1000 with a delay of 5000 and so
    // ends at 6000.
    remote.failPosition(2);
    remote.delayPosition(3000);
    search();
    const first = press();
    await letTimePass(1000);
    remote.delayPosition(5000);
    search();
    const second = press();
    await letTimePass(2000);
    remote.failPosition(null);
    // At 3000 the first search has failed, but the second still runs: the first press waits on for
    // that one, and the modal stays closed.
    expect([first.fix, second.fix, state().openGPS]).toEqual([undefined, undefined, false]);
    await letTimePass(3000);
    expect([first.fix, second.fix]).toEqual(Array(2).fill({ latitude: 12.9, longitude: 77.6 }));
  });
});
