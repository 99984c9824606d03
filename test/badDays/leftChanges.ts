import { remote } from '../../dev/host/remoteControl';
import { placeOf, topScreen } from '../../src/navigation/openScreens';
import { openRouteNames } from '../renderScreen';
import { letTimePass, pressBack, settle } from '../steps';
import type { Move, Road } from './Road';
import { hasSpinner, pressAny, walk } from './walk';

/* The agent presses, and is gone before the answer: whatever has come of it must reach them all the same. */

export const SAVED = 'Changes have been saved';
export const REFUSAL = { success: false, code: 'REFUSED', message: 'It was refused' };

export interface Change extends Pick<Road, 'as' | 'switches'> {
  /** From the dashboard on. The last one presses. */
  moves: Move[];
  /** The request that makes the change. */
  request: string;
  /** What the agent reads of its success. */
  told: string;
}

const LEAVE = /^(YES|Yes, leave|EXIT|GO BACK)$/i;

export const leaveBeforeAnswer = async ({ moves, request, as, switches }: Change) => {
  const steps = moves.slice(0, -1);
  await walk({ as, switches, steps, success: '' }, steps.length);
  const answer = remote.hold(request);
  await moves.at(-1)?.();
  expect(remote.requests(request)).not.toEqual([]);
  const { key } = topScreen();
  // Back may wait for the answer, but no longer than this.
  await letTimePass(10_000);
  for (let press = 0; press < 3 && placeOf({ key }) >= 0; press += 1) {
    await pressBack();
    await pressAny(LEAVE);
  }
  expect(placeOf({ key })).toBe(-1);
  const routes = openRouteNames();
  const toastCount = remote.toasts().length;
  return {
    answer,
    /** Where the agent is, and what they have read since they left. */
    outcome: async () => {
      await letTimePass(3000);
      expect(openRouteNames()).toEqual(routes);
      expect(hasSpinner()).toBe(false);
      return remote.toasts().slice(toastCount);
    },
  };
};

/** Each change is accepted once, and refused once. */
export const describeLeftChanges = (changes: Record<string, Change>): void => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each(Object.entries(changes))('%s, and its agent has left', async (_change, change) => {
    const accepted = await leaveBeforeAnswer(change);
    await settle(() => accepted.answer.answer());
    expect(await accepted.outcome()).toEqual([change.told]);

    const refused = await leaveBeforeAnswer(change);
    await settle(() => refused.answer.answer(REFUSAL, 400));
    expect(await refused.outcome()).toEqual([REFUSAL.message]);
  });
};
