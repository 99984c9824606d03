import { Modal, type ModalProps } from 'react-native';
import { useIsOnTop } from '../../navigation/useIsOnTop';

/**
 * The toolkit's modal lies over the whole app. This one belongs to its screen: when a push or a sign-out opens
 * another screen, it gives way, and it is there again when the agent comes back.
 */
export const ScreenModal = ({ visible = true, ...props }: ModalProps) => {
  const isOnTop = useIsOnTop();
  return <Modal {...props} visible={visible && isOnTop} />;
};
