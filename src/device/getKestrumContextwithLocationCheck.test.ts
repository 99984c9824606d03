/*
 * Feeds the check a host text whose latitude is 0, first under the default config, then with the
 * kill switch off. Text and event count are compared together because they can differ: the switch
 * decides only which text is returned, while the event is posted before it is looked at.
 */
import { remote } from '../../dev/host/remoteControl';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { getKestrumContextwithLocationCheck } from './getKestrumContextwithLocationCheck';

const fix = { lat: 12.97, lon: 77.59 };
/**
 * The spaces tell the host's own text from one that went through JSON.stringify, which drops them.
 */
const withoutFix = '{ "device": { "location": { "latitude": 0, "longitude": 77 } } }';

const eventsAfter = async (location?: object) => {
  const text = await getKestrumContextwithLocationCheck(location);
  return [text, remote.events('KESTRUM_CONTEXT_LOCATION_IS_ZERO').length];
};

beforeEach(() => {
  remote.answerCall('DeviceInfo.getKestrumContext', async () => withoutFix);
});

test('by default the text stays as the host gave it, and a missing position is reported', async () => {
  expect(await eventsAfter(fix)).toEqual([withoutFix, 1]);
  expect(remote.calls('DeviceInfo.getKestrumContext')).toEqual([[true]]);
});

describe('with the check switched on', () => {
  beforeEach(() =>
    RnAppPrefsConfig.clazz.getInstance().Config.setTo({ killSwitchKestrumContextCheck: false }),
  );

  test('the last fix takes the place of a missing position', async () => {
    expect(await eventsAfter(fix)).toEqual([
      '{"device":{"location":{"latitude":12.97,"longitude":77.59}}}',
      1,
    ]);
  });

  test('before the first fix nothing is put in', async () => {
    // Without lat and lon there is no replacement and no event, yet the text is still serialised
    // anew.
    expect(await eventsAfter({})).toEqual(['{"device":{"location":{"latitude":0,"longitude":77}}}', 0]);
  });

  test('a text that is no JSON comes back as it is', async () => {
    // Parsing fails before the position is read, hence no event.
    remote.answerCall('DeviceInfo.getKestrumContext', async () => 'opaque');
    expect(await eventsAfter(fix)).toEqual(['opaque', 0]);
  });
});
