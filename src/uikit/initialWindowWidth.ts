import { windowSize } from '../host/platform';

let width: number | undefined;

/** The window's width at its first use; sizes stay as they are when the window changes later. */
export const initialWindowWidth = (): number => {
  width ??= windowSize().width;
  return width;
};
