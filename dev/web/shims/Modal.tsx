/*
 * Adds the back key to the browser's modal: while visible, it binds a listener that asks the owner
 * to close.
 */
import { useEffect, useRef } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as BrowserModal } from 'react-native-web';
import { addModalBackListener } from './BackHandler';

type BrowserModalProps = Omit<ModalProps, 'onRequestClose'> & { onRequestClose?: () => void };

/** As on the phone, an open modal keeps the back key from the screens below. */
export const Modal = ({ visible = true, onRequestClose, ...props }: BrowserModalProps) => {
  // Holding the newest callback here keeps the listener bound across renders; binding anew would
  // change its turn among open modals.
  const close = useRef(onRequestClose);
  useEffect(() => {
    close.current = onRequestClose;
  });

  useEffect(() => {
    if (!visible) return;
    const { remove } = addModalBackListener(() => {
      close.current?.();
      // True even without onRequestClose, so the key goes no further.
      return true;
    });
    return remove;
  }, [visible]);

  return <BrowserModal {...props} visible={visible} onRequestClose={onRequestClose} />;
};
