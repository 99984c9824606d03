/*
 * Checks that an emptied setting falls back to the built-in request text, and that completing
 * returns to the hub already open beneath.
 */
import { screen } from '@testing-library/react-native';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { AppContext } from '../../../context/AppContext';
import { ConfirmMissedCall } from './ConfirmMissedCall';

afterEach(() => jest.restoreAllMocks());

test('blanked settings leave the built-in request, and completing has an open hub read the merchant again', async () => {
  const generalConfig = { ZORVANE_BUSINESS_IVR_NOTES: '' };
  jest.spyOn(AppContext.getInstance(), 'getAppConfig').mockReturnValue({ generalConfig });
  await renderScreen({ route: 'ConfirmMissedCall', screen: ConfirmMissedCall, beneath: ['ReviewDetails'] });
  expect(screen.getByText(/^Request the merchant to give a missed call/)).toBeOnTheScreen();

  await press('MARK AS COMPLETE');
  // The hub is reached again with a refresh parameter, not opened a second time; the value itself
  // varies, so only its type is checked.
  expect(openRoutes()).toEqual([{ name: 'ReviewDetails', params: { refresh: expect.any(String) } }]);
});
