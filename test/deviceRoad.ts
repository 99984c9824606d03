import { screen } from '@testing-library/react-native';
import { sees, topRouteName } from './deviceFlow';
import { openRouteNames } from './renderScreen';

/** What takes the agent off each screen of a flow's main road, by route. */
export type Road = Record<string, () => Promise<void>>;

export async function walkRoad(road: Road, route: string): Promise<void> {
  for (let from = topRouteName(); from !== route; from = topRouteName()) {
    await road[from ?? '']?.();
    if (topRouteName() === from) throw new Error(`Stuck on ${from}`);
  }
}

export const isOff = (name = 'CONTINUE'): boolean =>
  screen.queryByRole('button', { name, disabled: true }) !== null;

export function expectErrorOver(route: string, body: string | RegExp = 'It did not work'): void {
  expect(openRouteNames().slice(-2)).toEqual([route, 'ErrorModal']);
  sees(body);
}
