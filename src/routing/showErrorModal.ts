import { AppConstants } from '../constants/AppConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { showLongToast } from '../host/toast';
import { openScreens, placeOf, type ScreenRef, topScreen, whenBackOn } from '../navigation/openScreens';
import { readText } from '../utils/read';
import { NavigationHelper } from './NavigationHelper';
import { type NavigationMeta, postScreenTransitionEvent } from './TrackedNavigationHelper';
import { wayOut } from './wayOut';

type Continuation = () => unknown;

interface SheetButton {
  actionText?: string;
  action?: Continuation;
}

/** The sheet's own params, but every function runs after the sheet has gone. */
export interface ErrorSheet extends SheetButton {
  /** "Error" unless given. */
  heading?: string;
  /** An empty one gives way to the general sentence. */
  body?: string;
  primaryBTN?: SheetButton;
  secondaryBTN?: SheetButton;
  isCancellable?: boolean;
  /** Closed without a button: by the cross, the back key or a tap outside. */
  onDismiss?: Continuation;
  /** After every close, last of all. */
  onClose?: Continuation;
  /** The asking screen closes, and the sheet shows over the one beneath. */
  leaveFirst?: boolean;
  /** For a change that the agent would else take for made: if the screen has closed, the body shows as a toast. */
  orToast?: boolean;
  /** Posts the event of a tracked move. */
  meta?: NavigationMeta;
  /** What that event calls the move. */
  trackedAs?: 'navigate' | 'routePush';
}

const textsOf = ({ heading = AppConstants.DEFAULT_ERROR_TEXT, body }: ErrorSheet) => ({
  heading,
  body: body || AppConstants.SOMETHING_WENT_WRONG,
});

const present = (screen: ScreenRef, sheet: ErrorSheet): void => {
  const { primaryBTN, secondaryBTN, isCancellable, onDismiss, onClose, leaveFirst, meta = {} } = sheet;
  postScreenTransitionEvent(sheet.trackedAs ?? 'navigate', ROUTERS.ErrorModal, meta);
  if (leaveFirst) wayOut(screen);
  const beneath = topScreen();

  let pressed: SheetButton | undefined;
  const noting = (button: SheetButton) => ({
    actionText: button.actionText,
    action: () => {
      pressed ??= button;
    },
  });
  NavigationHelper.push(ROUTERS.ErrorModal, {
    ...textsOf(sheet),
    ...((sheet.actionText || sheet.action || onDismiss) && noting(sheet)),
    primaryBTN: primaryBTN && noting(primaryBTN),
    secondaryBTN: secondaryBTN && noting(secondaryBTN),
    isCancellable,
  });
  // Not the sheet's `onClose`: a push can take the sheet away too, or the screen with it.
  whenBackOn(beneath, () => {
    (pressed ? pressed.action : onDismiss)?.();
    onClose?.();
  });
};

/** Requests that fail together mostly fail with the same words. */
const onlyRepeats = (screen: ScreenRef, sheet: ErrorSheet): boolean => {
  const { action, primaryBTN, secondaryBTN, onDismiss, onClose, leaveFirst } = sheet;
  const above = openScreens()[placeOf(screen) + 1];
  return (
    above?.name === ROUTERS.ErrorModal &&
    readText(above.params, 'body') === textsOf(sheet).body &&
    ![action, primaryBTN, secondaryBTN, onDismiss, onClose, leaveFirst].some(Boolean)
  );
};

/**
 * Shows the error sheet over a screen, and goes on as the agent chose once that screen is in front again. A closed
 * screen gets no sheet; a covered one gets it when the agent is back.
 */
export const showErrorModal = (screen: ScreenRef, sheet: ErrorSheet): void => {
  if (sheet.orToast && (screen.isOpen === false || placeOf(screen) < 0)) showLongToast(textsOf(sheet).body);
  else if (!onlyRepeats(screen, sheet)) whenBackOn(screen, () => present(screen, sheet));
};
