/*
 * Checks the order in which two mounted back handlers are asked, with both writing to one list.
 */
import { renderHook } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { useBackHandler } from './useBackHandler';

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
  // The new handler would end the press, but 'later' is never heard: the first render's handler
  // returned false, so 'below' is asked as well.
  top.rerender({ customHandler: handler('later', true) });
  remote.pressBack();
  top.unmount();
  remote.pressBack();
  expect(heard).toEqual(['first', 'below', 'below']);
});
