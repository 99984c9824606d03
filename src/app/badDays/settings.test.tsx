/*
 * Opens the registered screens under damaged settings and collects the errors that the error
 * boundary catches. The test runs once for each form of damage: it hands the spoiled families to
 * the config processors, then visits the routes one after another with the same sample parameters.
 */
import { act } from '@testing-library/react-native';
import { builtInFamilies } from '../../../dev/backend/settings';
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { KORAMANGALA } from '../../../dev/backend/world/sectors';
import { currentHost } from '../../../dev/host/currentHost';
import { remote } from '../../../dev/host/remoteControl';
import { walk } from '../../../test/badDays/walk';
import { letTimePass } from '../../../test/steps';
import { configProcessors } from '../../config/sync/configProcessors';
import { ROUTERS } from '../../constants/ROUTERS';
import { JourneyRouteKeys } from '../../devices/journey/config/JourneyRouteKeys';
import { getRegisteredRoutes } from '../../navigation/getRegisteredRoutes';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { ErrorBoundary } from '../../uikit/status/ErrorBoundary';
import { isRecord } from '../../utils/object';
import { RouteRegistry } from '../routes/RouteRegistry';

/**
 * Keeps the names of sections that are records and drops other values: { a: { x: 1 }, b: 5 }
 * becomes { a: {} }.
 */
const emptied = (family: object) =>
  Object.fromEntries(
    Object.entries(family).flatMap(([name, section]) => (isRecord(section) ? [[name, {}]] : [])),
  );

/** A delivered family replaces the built-in one whole. */
const DELIVERIES: Record<string, (builtIn: object) => unknown> = {
  'an empty record': () => ({}),
  false: () => false,
  'its sections, all empty': emptied,
};

/** These stand on what their flow's engine hands them, settings included, and cannot be opened without it. */
const isEngineStep = (route: string) =>
  /^(addressFramework_|collectionFramework_|SbWorkFlow)/.test(route) ||
  Object.values<string>(JourneyRouteKeys).includes(route);

const { scenes, modals } = getRegisteredRoutes(RouteRegistry);
/**
 * The spy still calls the real method, so the boundary behaves as usual while its errors are
 * recorded.
 */
const caught = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch');

/** Enough for the screens of a store and of a task to load what they show. */
function sampleParams() {
  // Read at the time of the call, since the world belongs to the running app. The IDs are repeated
  // at the top level and in nested records because the screens look for them in different places.
  const { merchantId, storeId, name } = remote.world().store(STORES.lakshmi);
  const store = { merchantId, storeId };
  const taskInstanceId = remote.world().tasks[0]?.taskInstanceId;
  const entityMeta = { ...store, name, entityId: `${merchantId}_${storeId}` };
  return { ...store, merchantInfo: store, entityMeta, taskInstanceId, sectorId: KORAMANGALA };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(Object.entries(DELIVERIES))(
  'every screen opens while each family of settings is %s',
  async (_form, spoil) => {
    await walk({ steps: [], success: '' }, 0);
    for (const processor of configProcessors) {
      // The cast is a precondition: a processor whose name is missing from builtInFamilies makes
      // the next line throw.
      const key = processor.getConfigName() as keyof typeof builtInFamilies;
      const family = spoil(builtInFamilies[key]());
      // The dashboard asks for them again.
      currentHost().config[key] = family;
      // The processor takes raw text, so the family is serialised: false arrives as "false".
      await act(async () => processor.onRawConfigReceived(key, JSON.stringify(family)));
    }

    const broken: string[] = [];
    for (const { key: route } of [...scenes, ...modals]) {
      if (route === ROUTERS.SplashScreen || isEngineStep(route)) continue;
      // Drops the calls of the route before, so an error is listed under the route that was open
      // when it was caught.
      caught.mockClear();
      await act(async () => NavigationHelper.navigateAndReset(route, sampleParams()));
      await letTimePass(100);
      broken.push(...caught.mock.calls.map(([error]) => `${route}: ${error}`));
    }
    // Compared once after the loop, so a failure lists all the broken routes and not just the
    // first.
    expect(broken).toEqual([]);
  },
  300_000,
);
