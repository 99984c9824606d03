/*
 * Stacks a tap-catching area and a tinted layer in a transparent modal and holds the children at
 * the lower edge in a padded panel. There is no visibility flag: mounting shows the sheet and
 * unmounting takes it away. A tap outside and the modal's close request both end in the same
 * optional callback.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OutsideArea } from '../modals/OutsideArea';
import { ScreenModal } from '../modals/ScreenModal';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetPanel } from './SheetPanel';

/**
 * Covers the outside area, so it must let touches through itself; box-none does that while the
 * panel inside still takes them. Otherwise taps beside the panel would stop here and never reach
 * onBackDropPress.
 */
const Tint = styled(SheetBackdrop)`
  pointer-events: box-none;
`;

/**
 * A padding of 0 is kept, as `??` falls back to theme.n16 only when none is given.
 */
const Panel = styled(SheetPanel)<{ $padding: number | undefined }>`
  max-height: 75%;
  padding: ${({ $padding, theme }) => $padding ?? theme.n16}px;
`;

const SheetContent = styled.View`
  flex-shrink: 1;
  margin-top: ${Spacing.S4}px;
`;

export interface BottomSheetProps {
  contentPadding?: number;
  /** Also the back key's. */
  onBackDropPress?: () => void;
  children?: ReactNode;
}

/** A panel at the bottom of a dimmed screen, there as long as it is placed. */
export const BottomSheet = ({ contentPadding, onBackDropPress, children }: BottomSheetProps) => (
  <ScreenModal transparent animationType="none" onRequestClose={onBackDropPress}>
    <OutsideArea onPress={onBackDropPress} />
    <Tint>
      <Panel $padding={contentPadding}>
        <SheetContent>{children}</SheetContent>
      </Panel>
    </Tint>
  </ScreenModal>
);
