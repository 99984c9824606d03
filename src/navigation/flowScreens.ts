import { coveredScreenKeys } from './coveredWork';
import { type OpenScreen, openScreens, placeOf, type ScreenRef, topScreen } from './openScreens';
import { flowRoleOf } from './routeTable';

/* Which of the open screens belong to a device flow. */

export const isOfFlow = ({ name }: { name: string }): boolean => flowRoleOf(name) !== 'outside';

export const isCommitted = (screens: readonly OpenScreen[]): boolean =>
  screens.some(({ name }) => flowRoleOf(name) === 'committed');

/** Lowest first. A flow's screens go with whatever they had opened, such as a scanner, a checkout or a survey. */
export const coveredFlows = (): OpenScreen[][] => {
  const covered = coveredScreenKeys();
  const flows: OpenScreen[][] = [];
  let run: OpenScreen[] = [];
  for (const screen of openScreens().slice(0, -1)) {
    if (run.length > 0 || isOfFlow(screen)) run.push(screen);
    if (run.length > 0 && covered.includes(screen.key)) {
      flows.push(run);
      run = [];
    }
  }
  return flows;
};

const isStart = ({ name }: OpenScreen): boolean => ['entry', 'firstPage'].includes(flowRoleOf(name));

/**
 * The device flow that this screen belongs to, down to where it began: first pages and entries that led to one another
 * count as one beginning. Nothing that a push or link has covered is part of it.
 */
export const runningFlow = (screen: ScreenRef = topScreen()): OpenScreen[] => {
  const screens = openScreens();
  const beneath = screens.slice(0, placeOf(screen) + 1);
  const covered = coveredScreenKeys();
  const floor = beneath.slice(0, -1).findLastIndex(({ key }) => covered.includes(key)) + 1;

  let start = beneath.findLastIndex((open, place) => place >= floor && isStart(open));
  // A mandate has no first page of its own.
  if (start < 0) start = beneath.findIndex((open, place) => place >= floor && isOfFlow(open));
  if (start < 0) return [];
  while (start > floor && isStart(beneath[start - 1] as OpenScreen)) start -= 1;
  return screens.slice(start);
};

/** The open first page beneath this screen, where its flow can begin again. A journey's steps cannot be taken twice. */
export const firstPageBeneath = (screen: ScreenRef): OpenScreen | undefined =>
  runningFlow(screen).findLast(
    (open) => flowRoleOf(open.name) === 'firstPage' && placeOf(open) < placeOf(screen),
  );

/** The settings name a journey's first page: it is whichever step its entry has opened. */
export const isPastFirstPage = (): boolean => {
  const [before, top] = openScreens()
    .filter(isOfFlow)
    .slice(-2)
    .map(({ name }) => flowRoleOf(name));
  return (top === 'step' || top === 'committed') && before !== 'entry';
};
