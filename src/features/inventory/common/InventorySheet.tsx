import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetBackdrop } from '../../../components/sheets/SheetBackdrop';
import { SheetPanel } from '../../../components/sheets/SheetPanel';

interface InventorySheetProps {
  /** A modal takes the back key for itself, so each sheet says what it does. */
  onBackKey: () => void;
  children: ReactNode;
}

const Panel = styled(SheetPanel)`
  max-height: 90%;
`;

/** A sheet at the bottom of the dimmed screen. A tap outside does not close it. */
export const InventorySheet = ({ onBackKey, children }: InventorySheetProps) => {
  useOnTopBackHandler(() => void onBackKey());

  return (
    <ScreenModal transparent animationType="fade" onRequestClose={onBackKey}>
      <SheetBackdrop>
        <Panel>{children}</Panel>
      </SheetBackdrop>
    </ScreenModal>
  );
};
