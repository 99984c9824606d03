import { remote } from '../../dev/host/remoteControl';
import { UserContext } from '../context/UserContext';
import { Translator } from '../utils/Translator';
import { AppInitWorkflow } from './AppInitWorkflow';

test('texts delivered in an earlier run show in the language of the agent from the start', async () => {
  remote.store('LANGUAGE_CONTEXT_NEW_LANGUAGE_CONTEXT_NEW', '"hi"');
  remote.store(
    'appConfig_appConfig',
    JSON.stringify({ languagesConfig: { language_hi: { greeting: 'नमस्ते' } } }),
  );
  await new AppInitWorkflow().initApp();
  await new Promise((resolve) => setTimeout(resolve));
  expect(new Translator('TEST', {}).translate('greeting')).toBe('नमस्ते');
});

test('another agent than before the sign-out starts without their profile and permissions', async () => {
  const user = UserContext.getInstance();
  user.setUserInfo({ userId: 'AG1' });
  user.setRolePermissions(['old']);
  remote.signIn('AG2');
  remote.hold('apis/sarnet/v1/user/permissions');
  await new AppInitWorkflow().initApp();
  await new Promise((resolve) => setTimeout(resolve));
  expect(user.getRolePermissions()).toEqual([]);
  expect(remote.calls('VelistoConfigSync.syncConfig')[0]?.[1]).toMatchObject({ agentId: '' });
});
