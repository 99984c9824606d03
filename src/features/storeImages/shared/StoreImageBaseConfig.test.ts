/*
 * Checks that the settings can be read at once from the built-in values, and that the stored ones
 * replace them without a second request by the caller.
 */
import { remote } from '../../../../dev/host/remoteControl';
import { StoreImageBaseConfig } from './StoreImageBaseConfig';

test('the built-in settings serve until the stored ones have been read', async () => {
  remote.store('StoreImageConfig_StoreImageConfig', '{"killSwitchNewOnboardingFlow":true}');
  const config = () => StoreImageBaseConfig.getInstance().getConfig();
  expect(config()).toMatchObject({
    killSwitchNewOnboardingFlow: false,
    storeImageConfig: { onBoardingStepsMap: expect.any(Object) },
  });
  // Gives the pending read time to finish.
  await new Promise(setImmediate);
  expect(config()).toMatchObject({
    killSwitchNewOnboardingFlow: true,
    storeImageConfig: { killSwitchNewOnboardingFlow: true },
  });
});
