import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { OutsideArea } from '../../../components/modals/OutsideArea';
import { ScreenModal } from '../../../components/modals/ScreenModal';

interface ModalSlideWrapperProps {
  /** The back key was pressed, or the screen outside the content. */
  onClose: () => void;
  children?: ReactNode;
}

const Window = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

const Frame = styled.View`
  max-height: 60%;
`;

/** Content that comes up from the lower edge as soon as it is placed. */
export const ModalSlideWrapper = ({ onClose, children }: ModalSlideWrapperProps) => (
  <ScreenModal visible transparent animationType="slide" onRequestClose={onClose}>
    <Window>
      <OutsideArea onPress={onClose} />
      <Frame>{children}</Frame>
    </Window>
  </ScreenModal>
);
