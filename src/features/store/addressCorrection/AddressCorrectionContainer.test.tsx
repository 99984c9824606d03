/*
 * Opens the address correction screen against a simulated backend and device and checks which
 * screen takes its place, or which refusal it shows. Mounting starts the flow by itself, so a case
 * that needs a special answer sets it before calling open. The last case holds the answer back
 * instead, to let the agent leave first.
 */
import { screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRouteName } from '../../../../test/steps';
import { sampleIds, withAnswers } from '../../../../test/storeSteps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { ROUTE_KEYS } from '../../../packages/shared/ROUTE_KEYS';
import { AddressCorrectionContainer } from './AddressCorrectionContainer';

const INIT = 'POST apis/merchant-onboarding/v1/address/merchant/:merchantId/store/:storeId/update/init';
/**
 * ServiceOptions comes last, directly under the tested screen, so a back press lands there.
 */
const beneath = [ROUTE_KEYS.addressMap, ROUTE_KEYS.addressCorrection, ROUTERS.ServiceOptions];

const open = async (params = {}) => {
  await renderScreen({
    route: ROUTERS.AddressCorrection,
    screen: AddressCorrectionContainer,
    params: { workflowType: 'ZUB_APP', ...sampleIds('chai'), addressUpdateAllowed: true, ...params },
    beneath,
  });
  await withAnswers();
};

it.each([
  [['city'], 200, 'addressFramework_map'],
  [['street'], 200, 'addressFramework_addressCorrection'],
  [[], 500, 'addressFramework_addressCorrection'],
])('with %j editable and status %s it gives way to %s', async (editableFields, status, route) => {
  remote.answer(INIT, { success: status === 200, data: { editableFields } }, status);
  await open();
  // Cutting off the three routes beneath leaves exactly one, which proves that the screen was
  // replaced and not covered.
  expect(openRouteNames().slice(beneath.length)).toEqual([route]);
  expect(remote.lastRequest(INIT)).toMatchObject({
    path: expect.stringContaining(`merchant/${MERCHANTS.chai}/store/${STORES.chai}/`),
    body: { clientContext: expect.any(String) },
  });
});

// A missing reason gets the distance text, an empty one the general text, and any other is shown
// as it came.
it.each([
  [undefined, 'The transaction location of the merchant is very far from the onboarding location'],
  ['', 'There is some issue please retry.'],
  ['Changed last week', 'Changed last week'],
])('refuses a store that is not eligible for the reason %j', async (ineligibilityReason, message) => {
  await open({ addressUpdateAllowed: false, ineligibilityReason });
  expect(screen.getByText('Action Not Allowed')).toBeOnTheScreen();
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect([screen.queryByText('RETRY'), remote.requests(INIT)]).toEqual([null, []]);
});

it('starts over when the device context could not be read', async () => {
  remote.answer(INIT, { success: true, data: { editableFields: ['city'] } });
  // The rejected call leads to the error with RETRY. The call is mended before the press, so the
  // second run gets through.
  remote.answerCall('DeviceInfo.getKestrumContext', () => Promise.reject(new Error('busy')));
  await open();
  remote.answerCall('DeviceInfo.getKestrumContext', async () => '{}');
  await press('RETRY');
  await withAnswers();
  expect(topRouteName()).toBe(ROUTE_KEYS.addressMap);
});

it('replaces no other screen after the agent has left', async () => {
  const init = remote.hold(INIT);
  await open();
  await withAnswers(remote.pressBack);
  // The answer is released only after the back press, so the flow tries to replace while
  // ServiceOptions is on top.
  await withAnswers(() => init.answer({ success: true, data: {} }));
  expect(topRouteName()).toBe(ROUTERS.ServiceOptions);
});
