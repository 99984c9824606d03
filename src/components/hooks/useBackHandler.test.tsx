/*
 * Checks both back-key hooks: the plain one with two bare hooks and a shared list, the on-top one
 * with a wizard on a real stack of screens. The second test counts on the wizard starting at step
 * 2, so that one press is used up inside it before another closes it.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useState } from 'react';
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { pressBack } from '../../../test/steps';
import { ROUTERS } from '../../constants/ROUTERS';
import { push } from '../../navigation/navigationActions';
import { useBackHandler, useOnTopBackHandler } from './useBackHandler';

test('the screen on top is asked first and may let the press go on; its first handler stays', () => {
  const heard: string[] = [];
  const handler = (name: string, isHandled: boolean) => () => {
    heard.push(name);
    return isHandled;
  };
  renderHook(() => useBackHandler({ customHandler: handler('below', true) }));
  const top = renderHook(
    ({ customHandler }: { customHandler: () => boolean }) => useBackHandler({ customHandler }),
    {
      initialProps: { customHandler: handler('first', false) },
    },
  );
  top.rerender({ customHandler: handler('later', true) });
  remote.pressBack();
  top.unmount();
  remote.pressBack();
  expect(heard).toEqual(['first', 'below', 'below']);
});

const Wizard = () => {
  const [step, setStep] = useState(2);
  // setStep returns undefined, which ends the press; false at step 1 lets the key close the
  // screen.
  useOnTopBackHandler(() => (step > 1 ? setStep(step - 1) : false));
  return null;
};

test('the on-top form reads the newest state and leaves the key to a screen above', async () => {
  await renderScreen({ route: 'Wizard', screen: Wizard, beneath: ['Home'] });
  await act(async () => push(ROUTERS.Sos));
  await pressBack();
  // This press closed the screen above and left the wizard at step 2.
  expect(openRouteNames()).toEqual(['Home', 'Wizard']);
  await pressBack();
  // The same routes again, but now the wizard has gone from step 2 to 1.
  expect(openRouteNames()).toEqual(['Home', 'Wizard']);
  await pressBack();
  expect(openRouteNames()).toEqual(['Home']);
});
