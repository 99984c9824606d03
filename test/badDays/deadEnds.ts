import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { isOfFlow } from '../../src/navigation/flowScreens';
import { openScreens } from '../../src/navigation/openScreens';
import { pressBack, topRouteName } from '../steps';
import { type Move, moveOf, type Road } from './Road';
import { attempt, dismissMessage, pressAny, RETRY, showsSuccess, walk } from './walk';

/** How often an agent tries a step again before asking for the way out. */
const PATIENCE = 4;

const LEAVE = /^(YES|EXIT|LEAVE|Yes, leave|Yes, cancel|Cancel deployment|GO HOME)$/i;

const REFUSED = { status: 200, body: { success: false, code: 'REFUSED', message: 'It was refused' } };
const EXPIRED = {
  status: 400,
  body: { success: false, code: 'SESSION_EXPIRED', message: 'The session has ended' },
};

/** Every path of the services that check the merchant's session. */
const SESSION_PATHS = ['meridel', 'cadra', 'ombrile'].flatMap((service) =>
  Array.from({ length: 12 }, (_, count) => `apis/${service}${'/:part'.repeat(count + 1)}`),
);

/** What answers the request from now on. */
const LASTING_FAILURES = {
  "the merchant's session ends": () => {
    for (const path of SESSION_PATHS) remote.answerWith(path, () => EXPIRED);
    return EXPIRED;
  },
  'it is refused for good': () => REFUSED,
};

export type LastingFailure = keyof typeof LASTING_FAILURES;

/** Every move of the road, and the screen that it was made on. */
interface Trail {
  moves: Move[];
  screens: (string | undefined)[];
}

/** Tries again, else takes the road on from the screen on top: the flow may do without what has failed. */
async function tryAgain({ moves, screens }: Trail): Promise<void> {
  if (await pressAny(RETRY)) return;
  const known = screens.indexOf(topRouteName());
  // A photo that is there already cannot be taken again, but the next step can.
  for (const move of moves.slice(known < 0 ? screens.length : known)) await attempt(move);
}

/** True once the back key has led out of the flow, on to its end, or to the survey, which nobody skips. */
async function backsOut(road: Road): Promise<boolean> {
  const isOut = () =>
    !openScreens().some(isOfFlow) || topRouteName() === ROUTERS.TurnmossSurvey || showsSuccess(road);
  for (let from = ''; from !== topRouteName() && !isOut(); ) {
    from = topRouteName() ?? '';
    await pressBack();
    // A step that refuses the key asks whether to leave when it is pressed again.
    if (topRouteName() === from) await pressBack();
    await pressAny(LEAVE);
    await dismissMessage();
  }
  return isOut();
}

async function getsOut(road: Road, trail: Trail): Promise<boolean> {
  for (let tries = 0; tries <= PATIENCE; tries += 1) {
    if (tries > 0) await tryAgain(trail);
    await dismissMessage();
    if (await backsOut(road)) return true;
  }
  return false;
}

/**
 * The steps that hold an agent who gives up though no request has failed: the merchant says no, the speaker stays dark,
 * there is nothing to scan.
 */
export async function findHeldSteps(road: Road): Promise<string[]> {
  const found: string[] = [];
  for (const [index, step] of road.steps.entries()) {
    const presses = typeof step === 'function' ? [undefined] : [undefined, step.press];
    for (const press of presses) {
      await walk(road, index);
      await press?.();
      const at = topRouteName();
      // The first question may have given way to the flow's next step.
      if (!(await backsOut(road)) && !(await backsOut(road)))
        found.push(`step ${index} on ${at}${press ? ', after its press' : ''}: held on ${topRouteName()}`);
    }
  }
  return found;
}

/** The requests of a device flow that, once they fail for good, leave the agent no way out. */
export async function findDeadEnds(
  road: Road,
  requests: readonly { step: number; request: string }[],
  failure: LastingFailure,
): Promise<string[]> {
  const found: string[] = [];
  const leadIn = road.leadIn ?? [];
  const moves = [...leadIn, ...road.steps.map(moveOf)];
  for (const { step, request } of requests) {
    const trail: Trail = { moves, screens: [] };
    await walk({ ...road, leadIn: [], steps: [] }, 0);
    for (const [place, move] of moves.slice(0, leadIn.length + step + 1).entries()) {
      trail.screens.push(topRouteName());
      if (place < leadIn.length + step) await move();
      else {
        remote.answerWith(request, LASTING_FAILURES[failure]);
        await attempt(move);
      }
    }
    if (!(await getsOut(road, trail))) {
      found.push(`step ${step} on ${trail.screens.at(-1)}, ${request}: held on ${topRouteName()}`);
    }
  }
  return found;
}
