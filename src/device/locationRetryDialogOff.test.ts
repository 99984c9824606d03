import { remote } from '../../dev/host/remoteControl';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { AlertDataProvider } from './AlertDataProvider';
import { LocationHelper } from './LocationHelper';

// The settings of the dialog are read once a process, so this case has a file of its own.
test('with the retry dialog switched off a failure goes straight to the caller', async () => {
  const showDialog = jest.fn();
  new AlertDataProvider().initializeSetter(showDialog);
  await RnAppPrefsConfig.clazz.getInstance().Config.setTo({ locationErrorConfig: { killSwitchOff: true } });
  remote.failPosition(3);
  const error = await new Promise((resolve) => {
    void LocationHelper.enableLocation((...result) => resolve(result));
  });
  expect(error).toEqual([null, expect.objectContaining({ errorData: { code: 'LOCATION_TIMEOUT' } })]);
  expect(showDialog).not.toHaveBeenCalled();
});
