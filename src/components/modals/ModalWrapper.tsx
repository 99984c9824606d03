import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { SlidingModal } from './SlidingModal';

const Frame = styled.View`
  max-height: 70%;
`;

export interface ModalWrapperProps {
  isVisible?: boolean;
  /** The back key was pressed, or the screen outside the content. */
  onClose?: () => void;
  /** Content that may grow beyond the frame needs `flexShrink: 1` to keep its lower edge in view. */
  children?: ReactNode;
}

/** The frame of everything that rises from the bottom of the screen. */
export const ModalWrapper = ({ isVisible = false, onClose, children }: ModalWrapperProps) => (
  <SlidingModal isVisible={isVisible} onBackKey={onClose} onBackdropPress={onClose}>
    <Frame>{children}</Frame>
  </SlidingModal>
);
