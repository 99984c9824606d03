/*
 * Checks how payloadBuilder reshapes params for their target and when it refuses them. The table
 * sends one key per row through it and compares the expected fields, so extra ones need their own
 * check. Filters that cannot be parsed survive as text, while a web page's params make the call
 * throw. The last test turns to the route lookup, which drives a speaker flow registered halfway
 * through.
 */
import { remote } from '../../dev/host/remoteControl';
import { getRouteToFlowMapping, registerSpeakerFlow } from './getRouteToFlowMapping';
import { payloadBuilder } from './payloadBuilder';

const pairs = (...data: [string, unknown][]) =>
  JSON.stringify({ data: data.map(([key, value]) => ({ key, value })) });

it.each<[string, Record<string, unknown> | null, object]>([
  [
    'pwweb',
    { redirection_data: pairs(['url', 'https://a']), action_redirection: pairs(['title', 'Go']) },
    { url: 'https://a', action: { title: 'Go' } },
  ],
  ['pwweb', { url: 'https://a', action: { title: 'Go' } }, { url: 'https://a', action: { title: 'Go' } }],
  ['store', { storeId: 'S1' }, { merchantInfo: { storeId: 'S1' } }],
  ['FilteredTaskList', { filters: '[{"key":"a"}]' }, { filters: [{ key: 'a' }] }],
  ['FilteredTaskList', null, {}],
  [
    'SbReplacement',
    { FLOW_ID: 'F', SKU: 'S', ORDER_ID: '', kept: 1 },
    {
      keyParam: 'SbReplacement',
      flowId: 'F',
      deviceVariant: 'S',
      kept: 1,
      serviceType: 'REPLACEMENT',
      deviceType: 'SOUND_BOX',
      fulfillmentServiceType: 'REPLACEMENT_PRE_FULFILLMENT',
    },
  ],
  [
    'PosCancelScanQR',
    { serviceType: 'A', deviceType: 'B' },
    { keyParam: 'PosCancelScanQR', serviceType: 'A', deviceType: 'B' },
  ],
  ['HelpDesk', { a: 1 }, { a: 1 }],
])('reshapes the params of %s', (key, params, expected) => {
  // HelpDesk gets back the very object it sent, so a text snapshot is what shows that nothing was
  // changed in place.
  const before = JSON.stringify(params);
  expect(payloadBuilder(key, params)).toMatchObject(expected);
  // The empty ORDER_ID must vanish, not arrive as an empty checkoutOrderId; toMatchObject alone
  // would overlook it.
  expect(payloadBuilder(key, params)).not.toHaveProperty('checkoutOrderId');
  expect(JSON.stringify(params)).toBe(before);
});

it('keeps filters that cannot be read, and reports them', () => {
  expect(payloadBuilder('FilteredTaskList', { filters: 'new' })).toEqual({ filters: 'new' });
  expect(remote.calls('ExceptionLogger.captureException')).toHaveLength(1);
});

// JSON.parse would join the list with a comma into {"data":[],"a":1}, which is valid, so only the
// type check makes that case fail.
it.each([null, { redirection_data: '<html>' }, { redirection_data: ['{"data":[]', '"a":1}'] }])(
  'fails for a web page with params %j',
  (params) => {
    expect(() => payloadBuilder('pwweb', params)).toThrow();
  },
);

it('sets up the speaker flow for its three routes only', () => {
  const flow = { setTQWorkFlow: jest.fn(), setTQVariant: jest.fn() };
  expect(getRouteToFlowMapping('SbReplacement')).toBe('SbReplacement');
  // The first lookup ran before this, so the calls recorded below come from the two later routes.
  registerSpeakerFlow(() => flow);
  expect(getRouteToFlowMapping('DevicesInitLanding')).toBe('DevicesInitLanding');
  expect(getRouteToFlowMapping('SbReversePickup')).toBe('SbReversePickup');
  expect(flow.setTQWorkFlow.mock.calls).toEqual([['PICK_UP']]);
  expect(flow.setTQVariant.mock.calls).toEqual([['TQ']]);
});
