/*
 * Renders the speaker landing page and checks its tiles, the route that each pressed text opens
 * and the source parameters left in the data store. Settings and store contents are put in place
 * first, then the page is opened and pressed.
 */
import { screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { emptyAgentStores } from '../../../utils/agentStore';
import { SbDataStore } from '../core/SbDataStore';
import { SbLandingPage } from './SbLandingPage';

const open = (params?: object) => renderScreen({ route: ROUTERS.SbMapping, screen: SbLandingPage, params });
/**
 * Texts come in render order, so the order of the tiles is checked too. The anchored pattern
 * leaves out START NOW and WATCH DEMO.
 */
const tiles = () =>
  screen.getAllByText(/^(Service|Pick up|Inventory|SIM Replacement)$/).map((tile) => tile.props.children);

beforeEach(emptyAgentStores);

it('offers service and inventory with the built-in settings', async () => {
  await open();
  expect(tiles()).toEqual(['Service', 'Inventory']);
  expect(remote.events('SCREEN_ENTER')).toMatchObject([
    { data: { screenName: 'SbLandingPage', meta: '{}' } },
  ]);
});

it.each([
  ['Service', 'SbServiceScanQR'],
  ['Pick up', 'SbReversePickup'],
  ['Inventory', 'InventoryDashboard'],
  ['SIM Replacement', 'SbSimReplacement'],
  ['WATCH DEMO', 'WebView'],
])('"%s" opens %s', async (text, route) => {
  // Has to come before the page opens, because the tiles are chosen from the settings during
  // render.
  await deliverSettings();
  // An earlier scan's variant would start the pickup in its middle.
  SbDataStore.getInstance().setTQVariant('TQ_2_0');
  await open();
  await press(text);
  expect(openRouteNames()).toEqual(['SbMapping', route]);
});

it('starts the deployment under its own task, whatever flow was looked into meanwhile', async () => {
  const task = { sourceScreen: 'TaskSteps', taskInstanceId: 'TI1' };
  await open(task);
  // Plays another flow overwriting the source while the page stays open; START NOW has to put the
  // task back.
  SbDataStore.getInstance().setSourceParams({});
  await press('START NOW');
  expect(openRouteNames()).toEqual(['SbMapping', 'SbBenefits']);
  expect(SbDataStore.getInstance().getSourceParams()).toEqual(task);
});
