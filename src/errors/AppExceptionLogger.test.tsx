/*
 * Checks what reaches the crash reporter, and that a failing reporter does no harm to the code
 * that reports. The reporter is replaced by a remote control that records calls and can be told to
 * fail.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { navigationRef } from '../navigation/navigationRef';
import { AppExceptionLogger } from './AppExceptionLogger';

const Stack = createNativeStackNavigator();
const StoreDetail = () => null;

test('a report names the focused route and carries the caught value unchanged', async () => {
  const response = { status: 500 };
  // Reported before any navigation container is mounted, so there is no focused route and the tag
  // begins with a bare underscore.
  await AppExceptionLogger.captureException('getStoreDetails', response);
  await render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="StoreDetail" component={StoreDetail} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await AppExceptionLogger.captureException('getStoreDetails', response);

  const reports = remote.calls('ExceptionLogger.captureException');
  expect(reports.map(([tag]) => tag)).toEqual(['_getStoreDetails', 'StoreDetail_getStoreDetails']);
  // Compared by identity: a plain object must arrive as it is, not copied or wrapped in an Error.
  expect(reports[1]?.[1]).toBe(response);
});

// The two ways to fail take different paths in sendExceptionReport: a rejected promise ends in its
// catch handler, a direct throw in the try block.
test.each([
  async () => {
    throw new Error('later');
  },
  () => {
    throw new Error('at once');
  },
])('a reporter that fails does not fail the one who reports', async (fail) => {
  remote.answerCall('ExceptionLogger.captureException', fail);
  await expect(AppExceptionLogger.captureException('x', new Error('caught'))).resolves.toBeUndefined();
});
