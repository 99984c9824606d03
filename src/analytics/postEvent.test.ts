import { putModule } from '../../dev/host/installHost';
import { remote } from '../../dev/host/remoteControl';
import { forgetEvents } from '../../test/events';
import { AppContext } from '../context/AppContext';
import { MerchantContext } from '../context/MerchantContext';
import { errorToEventData, postAPIFailureEvent, postEvent } from './postEvent';

const posted = () => remote.events().map(({ data }) => data as Record<string, unknown>);

// An empty location leaves lat and lon undefined, which the defaults test needs to see -1 go out
// for both.
beforeEach(() => {
  AppContext.getInstance().setCurrentLocation({});
  MerchantContext.setMerchantId('');
  MerchantContext.setStoreId('');
});

test('an event reaches the host with its envelope and the standard fields first', () => {
  // Months count from zero, so 2 is March. With the clock held still, the time argument can be
  // compared with Date.now() to the millisecond.
  jest.useFakeTimers({ now: new Date(2025, 2, 7, 9, 5, 3) });
  MerchantContext.setMerchantId('M1');
  AppContext.getInstance().setCurrentLocation({ lat: 12.5, lon: 77.5 });
  putModule('HostDeviceInfo', { isDeviceCompromised: true });

  // The inner eventType is an ordinary extra key, so it becomes a field and leaves the event's
  // name alone. SID comes from eventData, which is spread last and so wins over the store id of
  // the context.
  postEvent('STEP_CLICKED', { bulk: true, eventType: 'own', eventData: { stepName: 'PAN', SID: 'S9' } });

  const [eventType, bulk, app, id, groupingKey, time, eventData] =
    remote.calls('AnalyticsManager.logEvent')[0] ?? [];
  expect([eventType, bulk, app, time]).toEqual(['STEP_CLICKED', true, 'zqe_zub_app', `${Date.now()}`]);
  expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  expect(groupingKey).toBe(id);
  // Comparing entries checks the order too. A key that is overridden keeps its first place, so SID
  // stays fourth although its value S9 was spread in last.
  expect(Object.entries(eventData as object)).toEqual([
    ['dateTime', expect.stringMatching(/^Fri Mar 07 2025 09:05:03 GMT[+-]\d{4}/)],
    ['deviceCompromised', true],
    ['MID', 'M1'],
    ['SID', 'S9'],
    ['latitude', 12.5],
    ['longitude', 77.5],
    ['bulk', true],
    ['eventType', 'own'],
    ['stepName', 'PAN'],
  ]);
  // The module stays on the host after this test, and later ones expect deviceCompromised to fall
  // back to false.
  putModule('HostDeviceInfo', { isDeviceCompromised: undefined });
  jest.useRealTimers();
});

test('fields without a value go out with their defaults, and no data counts as empty data', () => {
  postEvent('SCREEN_ENTER');
  postEvent('SCREEN_ENTER', null);
  // Without an error all eight keys are still there, each undefined, and it is their presence that
  // lets the defaults be filled in.
  postEvent('SCREEN_ENTER', { eventData: errorToEventData(undefined) });

  const standard = { MID: '', SID: '', latitude: -1, longitude: -1, deviceCompromised: false };
  expect(posted()).toEqual([
    { ...standard, dateTime: expect.any(String) },
    { ...standard, dateTime: expect.any(String) },
    {
      ...standard,
      dateTime: expect.any(String),
      statusCode: -1,
      errorMsg: '',
      code: '',
      message: '',
      errorCode: '',
      contextError: '',
      contextCode: '',
      contextMessage: '',
    },
  ]);
  expect(remote.calls('AnalyticsManager.logEvent').map((args) => args[1])).toEqual([false, false, false]);
});

test('wrong fields are sent as they are, with one report for the event', () => {
  // Three different faults: a registered field of the wrong type, a name that objects inherit but
  // nobody registered, and null, whose typeof is "object".
  postEvent('TASK_SELECTED', { eventData: { merchantId: 7, constructor: 'x', nav: null } });
  postEvent('TASK_SELECTED', { eventData: { merchantId: 'M7' } });

  const info = [
    '',
    '            EventData type mismatch for field "merchantId":',
    '            Expected type: string',
    '            Received type: number',
    '          ',
    '            EventData field mismatch:',
    '            Data type not added for field "constructor"',
    '          ',
    '            EventData type mismatch for field "nav":',
    '            Expected type: string',
    '            Received type: object',
    '          ',
  ].join('\n');
  const [first, second] = posted();
  expect(first).toMatchObject({ merchantId: 7, constructor: 'x', nav: null });
  expect(Object.entries(first ?? {}).at(-1)).toEqual(['_field_mismatch_info', info]);
  expect(second).not.toHaveProperty('_field_mismatch_info');
  // The three faults share one report, and the well-formed second event adds none.
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([
    ['_PostEvent_TASK_SELECTED', expect.objectContaining({ message: info })],
  ]);
  forgetEvents();
});

test('a caller never fails with its event', () => {
  const cyclic: Record<string, unknown> = {};
  cyclic.self = cyclic;
  postEvent('SCREEN_EXIT', { eventData: { meta: cyclic } });
  expect(posted()).toHaveLength(1);
  forgetEvents();

  // The getter throws as soon as the data is read, which happens inside the try of postEvent.
  const unreadable = {
    get meta(): never {
      throw new Error('gone');
    },
  };
  expect(() => postEvent('SCREEN_EXIT', { eventData: unreadable })).not.toThrow();

  remote.answerCall('AnalyticsManager.logEvent', () => {
    throw new Error('host');
  });
  expect(() => postEvent('SCREEN_EXIT')).not.toThrow();
});

test('a failed server call is reported with the screen it happened on', () => {
  // The given screenName loses, because the current scene is spread in after the caller's fields;
  // with no navigator rendered here it goes out empty.
  postAPIFailureEvent({ errorCode: 'DAO_ERROR', statusCode: 500, screenName: 'given' });
  expect(remote.events('API_FAILURE_ERROR')).toEqual([
    {
      name: 'API_FAILURE_ERROR',
      data: expect.objectContaining({ bulk: true, errorCode: 'DAO_ERROR', statusCode: 500, screenName: '' }),
    },
  ]);
});
