import { remote } from '../../dev/host/remoteControl';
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
