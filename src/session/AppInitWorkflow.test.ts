/*
 * Calls the app's start directly, without a screen, and checks what it leaves behind in the shared
 * contexts, the translations and the host. State from an earlier run or agent is planted first,
 * then `initApp` runs over it.
 */
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { DeviceContext } from '../context/DeviceContext';
import { UserContext } from '../context/UserContext';
import { Translator } from '../utils/Translator';
import { AppInitWorkflow } from './AppInitWorkflow';
import { TrelvinDataSourceHelper } from './TrelvinDataSourceHelper';

const COURSE_TOKEN = 'apis/sarnet/v1/learningManagement/user/generateSsoToken';

test('texts delivered in an earlier run show in the language of the agent from the start', async () => {
  remote.store('LANGUAGE_CONTEXT_NEW_LANGUAGE_CONTEXT_NEW', '"hi"');
  remote.store(
    'appConfig_appConfig',
    JSON.stringify({ languagesConfig: { language_hi: { greeting: 'नमस्ते' } } }),
  );
  await new AppInitWorkflow().initApp();
  // `initApp` resolves without waiting for the login handler or the device record, so one more
  // turn lets their pending steps finish.
  await new Promise((resolve) => setTimeout(resolve));
  expect(new Translator('TEST', {}).translate('greeting')).toBe('नमस्ते');
});

test('a later sign-in finds the facts of the phone that it has to send', async () => {
  await new AppInitWorkflow().initApp();
  await new Promise((resolve) => setTimeout(resolve));
  expect(DeviceContext.getInstance().getDeviceInfo()).toMatchObject({
    deviceId: expect.stringMatching(/./),
    deviceContext: expect.stringMatching(/./),
  });
});

test('another agent than before starts without their profile, permissions and course token', async () => {
  const user = UserContext.getInstance();
  user.setUserInfo({ userId: 'AG1' });
  user.setRolePermissions(['old']);
  remote.answer(COURSE_TOKEN, { success: true, data: { token: 'of AG1' } });
  // Fetches a token for AG1 first: a copy kept beyond the change of agent would come back at the
  // end as 'of AG1'.
  await TrelvinDataSourceHelper.getTrelvinAuthToken();
  remote.signIn('AG2');
  // Held back so that the empty list below comes from the change of agent and not from a server
  // answer.
  remote.hold('apis/sarnet/v1/user/permissions');
  await new AppInitWorkflow().initApp();
  await new Promise((resolve) => setTimeout(resolve));
  expect(user.getRolePermissions()).toEqual([]);
  // The sync starts before any profile of AG2 has been fetched, so it must carry an empty id and
  // not AG1.
  expect(remote.calls('VelistoConfigSync.syncConfig')[0]?.[1]).toMatchObject({ agentId: '' });
  remote.answer(COURSE_TOKEN, { success: true, data: { token: 'of AG2' } });
  expect(await TrelvinDataSourceHelper.getTrelvinAuthToken()).toEqual({ success: true, token: 'of AG2' });
});

test('a merchant session that outlived the last process is not sent with the requests of this one', async () => {
  await new AppInitWorkflow().initApp();
  // Planted after a first start, so only the second start can have emptied it.
  currentHost().merchantToken = 'left by the last process';
  await new AppInitWorkflow().initApp();
  expect(currentHost().merchantToken).toBe('');
});
