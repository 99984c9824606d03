import { OpacityTouchable } from './OpacityTouchable';
import { withPreventDoubleClick } from './withPreventDoubleClick';

/** For cards, links and icon buttons: acts at the first tap and ignores the rest of a quick series. */
export const DebouncedTouchable = withPreventDoubleClick(OpacityTouchable);
