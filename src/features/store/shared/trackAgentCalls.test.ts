import { remote } from '../../../../dev/host/remoteControl';
import { refusedEvents } from '../../../../test/events';
import { MerchantContext } from '../../../context/MerchantContext';
import { trackAgentCalls } from './trackAgentCalls';

const call = async () => {
  MerchantContext.setMerchantId('CURRENT');
  await trackAgentCalls('9845012345', { merchantId: 'M1' });
  await new Promise(setImmediate);
};

it('registers the call for the merchant that it is given, then dials', async () => {
  await call();
  expect(remote.calls('OutGoingCallListener.register')).toEqual([
    ['9845012345', { agentId: '', merchantId: 'M1', lat: '', lng: '' }],
  ]);
  expect(remote.openedUrls()).toEqual(['tel:9845012345']);
});

it.each([
  ['getPhoneStatePermission', 'MERCHANT_CALL_ERROR'],
  ['register', 'MERCHANT_CALL_TRIGGERED'],
])('does not dial when the host refuses %s', async (method, event) => {
  remote.answerCall(`OutGoingCallListener.${method}`, () => Promise.reject(new Error('refused')));
  await call();
  expect(remote.events().map(({ name }) => name)).toEqual([event]);
  expect(refusedEvents()).toEqual([]);
  expect(remote.openedUrls()).toEqual([]);
});
