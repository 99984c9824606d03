/** How much of a control still shows while a finger rests on it. */
export const PRESSED_OPACITY = 0.6;
