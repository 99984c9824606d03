import { useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { useIsOnTop } from '../../navigation/useIsOnTop';
import { WindowFrame } from '../../uikit/layout/WindowFrame';
import { useObservable } from '../../utils/useObservable';
import { appCover } from './appCover';

/**
 * The toolkit's modal lies over the whole app. This one belongs to its screen: when a push or a sign-out opens
 * another screen, it gives way, and it is there again when the agent comes back.
 */
export const ScreenModal = ({ visible = true, children, ...props }: ModalProps) => {
  const isOnTop = useIsOnTop();
  const isAppCovered = useObservable(appCover);
  const isDue = visible && isOnTop;
  const [isShown, setShown] = useState(false);

  // The modal opened last lies on top: under a page that covers the app, one that shows stays, a new one waits.
  if (isShown ? !isDue : isDue && !isAppCovered) {
    setShown(isDue);
  }
  return (
    <Modal {...props} visible={isShown && isDue}>
      <WindowFrame>{children}</WindowFrame>
    </Modal>
  );
};
