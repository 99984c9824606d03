/*
 * Tests the sign-on token's cache and the two course settings against a simulated host. `remote`
 * plays the server and the phone's storage: a test scripts an answer or holds it back, calls the
 * helper, then looks at the result, the requests sent and what is stored. The token lives in a
 * module variable, so each test has to begin by clearing it.
 */
import { remote } from '../../dev/host/remoteControl';
import { settle } from '../../test/steps';
import { TrelvinConfig } from '../config/families/TrelvinConfig';
import { TrelvinDataSourceHelper } from './TrelvinDataSourceHelper';

const TOKEN = 'apis/sarnet/v1/learningManagement/user/generateSsoToken';
const { getTrelvinAuthToken, clearTrelvinAuthToken } = TrelvinDataSourceHelper;

beforeEach(clearTrelvinAuthToken);

test('callers at the same time share one request, and the token is never written down', async () => {
  remote.store('TRELVIN_TOKEN', '"left by an earlier version"');
  remote.answer(TOKEN, { success: true, data: { token: 'sso' } });
  const results = await Promise.all([getTrelvinAuthToken(), getTrelvinAuthToken()]);
  expect(results).toEqual(Array(2).fill({ success: true, token: 'sso' }));
  // The mutex lets the second caller in after the first has filled the memory, so it finds the
  // token there.
  expect(remote.requests(TOKEN)).toHaveLength(1);
  expect(remote.stored('TRELVIN_TOKEN')).toBeNull();
});

test.each([[{}], [{ token: '' }], [undefined]])('an answer with data %j is a failure', async (data) => {
  remote.answer(TOKEN, { success: true, data });
  const error = expect.objectContaining({ errorMsg: 'Something went wrong. Please try again' });
  expect(await getTrelvinAuthToken()).toEqual({ success: false, error });
  remote.answer(TOKEN, { success: true, data: { token: 'sso' } });
  // A failure is not remembered: the next call sends a new request and succeeds.
  expect(await getTrelvinAuthToken()).toEqual({ success: true, token: 'sso' });
});

test('a token that arrives after a logout is not kept for the next agent', async () => {
  const held = remote.hold(TOKEN);
  const fetching = getTrelvinAuthToken();
  // Lets the fetch note the count of clears before the logout raises it. Otherwise both counts
  // would agree and the old token would be kept.
  await settle();
  await clearTrelvinAuthToken();
  held.answer({ success: true, data: { token: 'old agent' } });
  await fetching;
  remote.answer(TOKEN, { success: true, data: { token: 'new agent' } });
  expect(await getTrelvinAuthToken()).toEqual({ success: true, token: 'new agent' });
});

test('the course settings answer with their defaults where a delivered value lacks them', async () => {
  const { Config } = TrelvinConfig.clazz.getInstance();
  const ask = () =>
    Promise.all([
      TrelvinDataSourceHelper.isListingModalEnabled(),
      TrelvinDataSourceHelper.isMandatePopupEnabled(),
    ]);
  await Config.setTo({});
  // The popup's setting is a kill switch, so a missing value means on, while the listing's flag
  // has to be set.
  expect(await ask()).toEqual([false, true]);
  await Config.setTo({
    trelvinCourseListing: { trelvinCourseListingFeatureFlag: true },
    trelvinMandatePopup: { killSwitchPopup: true },
  });
  expect(await ask()).toEqual([true, false]);
});
