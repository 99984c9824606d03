import { screen } from '@testing-library/react-native';
import { sees } from './deviceFlow';
import { openRouteNames } from './renderScreen';

/** What takes the agent off each screen of a flow's main road, by route. */
export type Road = Record<string, () => Promise<void>>;

export const isOff = (name = 'CONTINUE'): boolean =>
  screen.queryByRole('button', { name, disabled: true }) !== null;

/** The chosen plan's setup fee: the list price is struck through, the one to pay is not. */
export function expectSetupFee(listPrice: string, finalPrice: string): void {
  const struck = { textDecorationLine: 'line-through' } as const;
  expect(screen.getByText(listPrice)).toHaveStyle(struck);
  expect(screen.getByText(finalPrice)).not.toHaveStyle(struck);
}

export function expectErrorOver(route: string, body: string | RegExp = 'It did not work'): void {
  expect(openRouteNames().slice(-2)).toEqual([route, 'ErrorModal']);
  sees(body);
}
