import { windowSize } from '../host/platform';
import { lazy } from '../utils/lazy';

/** The window's width at its first use; sizes stay as they are when the window changes later. */
export const initialWindowWidth = lazy(() => windowSize().width);
