import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, TextInput } from 'react-native';
import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import { AppContext } from '../src/context/AppContext';
import { redirectNotification } from '../src/routing/redirectNotification';
import { fetchUserInfo } from '../src/session/SessionActions';
import { deliverSettings } from './deliverSettings';
import { renderScreen, START } from './renderScreen';
import { settle } from './steps';

/* Walks the inventory over the app's own routes. The test runs on fake timers. */

export const PELMGARD = 'apis/pelmgard';

/** Opens a route above the home screen's stand-in, with the sample settings and the signed-in person's profile. */
export async function openInventory(route: string, params?: object, ...switches: string[]): Promise<void> {
  // It follows the general settings from its first use on, which in the app is at start-up.
  AppContext.getInstance();
  await deliverSettings(...switches);
  await fetchUserInfo(currentHost().session?.agentId ?? '');
  await renderScreen({ route, params, beneath: [START] });
  await settle();
}

/** The dashboard of somebody who has no audit to do. */
export async function openDashboardWithoutAudit(): Promise<void> {
  remote.answer(`GET ${PELMGARD}/v1/ownership/claims/pending/summary`, { success: true, data: {} });
  await openInventory('InventoryDashboard');
}

export const typeIn = (text: string): Promise<void> =>
  act(async () => fireEvent.changeText(screen.UNSAFE_getAllByType(TextInput).at(-1), text));

const topList = () => screen.UNSAFE_getAllByType(FlatList).at(-1)?.props;

export const reachListEnd = (): Promise<void> => settle(() => topList().onEndReached());

export const dragList = (): Promise<void> => settle(() => topList().onScrollEndDrag());

/** Also those that the list has not drawn yet. */
export const listLength = (): number => topList().data.length;

export const followLink = (key: string, params: object = {}): Promise<void> =>
  settle(() => redirectNotification({ nav: { key, params } }));

export const REFUSED = { success: false, message: 'Not today' };
