import type { ReactNode } from 'react';
import { useScreenLife } from '../../../navigation/useScreenLife';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import { Observable } from '../../../utils/Observable';
import { useObservable } from '../../../utils/useObservable';
import { wordsOf } from '../../shared/deadEnd';
import { StatusView } from '../../shared/status/StatusView';
import { ButtonText } from '../config/DmsFlowConstants';

export interface HaltState {
  message: string;
  actionText: string;
  action: () => void;
}

/** A waiting screen has no controls of its own: when its error sheet is closed unanswered, the page takes over the offer. */
export class Halt extends Observable<HaltState | undefined> {
  constructor(private readonly leave: () => void) {
    super(undefined);
  }

  /** The same sheet, watched. One without a way on gets the way out. */
  watch(message: string, sheet: ErrorSheet = {}): ErrorSheet {
    const { actionText = ButtonText.CONTINUE, action: offered } = sheet;
    const action = () => {
      this.set(undefined);
      (offered ?? this.leave)();
    };
    const halt = () => this.set({ message, actionText, action });
    return offered ? { ...sheet, action, onDismiss: halt } : { ...sheet, onClose: halt };
  }
}

/** Draws the waiting screen, or what has stopped it. */
export const UnlessHalted = ({ halt, children }: { halt: Halt; children: ReactNode }) => {
  const life = useScreenLife();
  const state = useObservable(halt);
  return state ? (
    <StatusView
      isFailed
      lines={[wordsOf(life, state.message)]}
      action={{ text: state.actionText, onPress: state.action }}
    />
  ) : (
    children
  );
};
