import { STORES } from '../dev/backend/world/sampleMerchants';
import { remote } from '../dev/host/remoteControl';
import { type Release, startRelease } from './startRelease';
import { trace } from './trace';

let release: Release;
beforeEach(() => {
  release = startRelease();
  // As on every start but the first: the question whether the agent may be tracked is answered.
  remote.store('LOCATION_TRACTING_CONSENT', '"true"');
});
afterEach(() => release.stop());

test('the script reaches the dashboard, takes a touch, and opens a store and a map by link', async () => {
  const { views, see, until } = release;
  const shows = (name: string) => views.shown().some((view) => view.name === name);
  await see('Asha Nair');

  views.touch('SHOW ID');
  await see('Digital ID card');
  remote.pressBack();
  await see('ZUB Dashboard');

  const { merchantId, storeId, sectorId, name } = remote.world().store(STORES.lakshmi);
  remote.push({ key: 'store', params: { merchantId, storeId } }, 'DEEPLINK');
  await see(name);
  await see('Merchant Health');

  remote.push({ key: 'MapView', params: { sectorIds: [sectorId], sectorList: [sectorId] } }, 'DEEPLINK');
  await until('the map', () => shows('MLRNAndroidTextureMapView'));
  await until("the tasks' markers", () =>
    views
      .shown()
      .some((view) => view.name === 'MLRNGeoJSONSource' && /"Point"/.test(String(view.props.data))),
  );
});

test("a stack of the running script is traced to the app's source", async () => {
  let stack = '';
  // The call is answered with a promise that never settles; only the stack of the first one is
  // kept, taken inside the call to have the script's own frames on it.
  remote.answerCall('Api.processRequest', () => {
    stack ||= new Error().stack ?? '';
    return new Promise(() => {});
  });
  await release.until('a request', () => stack !== '');

  // The raw stack must not name the source already, or the next line would prove nothing about
  // `trace`.
  expect(stack).not.toContain('src/net/');
  expect(trace(stack, 'zub.android.js')).toMatch(/[( ]src\/net\/\w+\.ts:\d+/);
});
