import { closeScreens } from './navigationActions';
import { openScreens } from './openScreens';

/*
 * The device flows keep merchant, device and flow ids once for the process, and the host keeps one merchant session.
 * So only one of them can run: a flow that a push or link has covered closes as soon as another starts above it.
 * A flow that hands over to the next one by itself stays open.
 */

let flowRoutes = new Set<string>();

/** The screens that a payload has covered, until the agent is back on them. */
const interrupted = new Set<string>();

export const registerFlowRoutes = (routes: readonly { key: string; isFlowStep?: boolean }[]): void => {
  flowRoutes = new Set(routes.filter(({ isFlowStep }) => isFlowStep).map(({ key }) => key));
  interrupted.clear();
};

/** Call it once a payload's screen is on top. */
export const noteInterruption = (): void => {
  const covered = openScreens().at(-2);
  if (covered) interrupted.add(covered.key);
};

/** A flow's screens go with whatever they had opened, such as a scanner, a checkout or a survey. */
const interruptedFlowScreens = (): string[] => {
  const found: string[] = [];
  let run: string[] = [];
  for (const { key, name } of openScreens()) {
    if (run.length > 0 || flowRoutes.has(name)) run.push(key);
    if (interrupted.has(key)) {
      found.push(...run);
      run = [];
    }
  }
  return found;
};

export const onScreenFocus = ({ key, name }: { key: string; name: string }): void => {
  interrupted.delete(key);
  const outdated = flowRoutes.has(name) ? interruptedFlowScreens() : [];
  if (outdated.length > 0) closeScreens(outdated);
};
