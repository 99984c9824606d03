import { coveredScreenKeys } from './coveredWork';
import { type OpenScreen, openScreens } from './openScreens';
import { flowRoleOf } from './routeTable';

/* Which of the open screens belong to a device flow. */

export const isOfFlow = ({ name }: { name: string }): boolean => flowRoleOf(name) !== 'outside';

export const hasOrder = (screens: readonly OpenScreen[]): boolean =>
  screens.some(({ name }) => flowRoleOf(name) === 'order');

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

/** The settings name a journey's first page: it is whichever step its entry has opened. */
export const isPastFirstPage = (): boolean => {
  const [before, top] = openScreens()
    .filter(isOfFlow)
    .slice(-2)
    .map(({ name }) => flowRoleOf(name));
  return (top === 'step' || top === 'order') && before !== 'entry';
};
