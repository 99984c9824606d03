import type { ReactNode } from 'react';

export interface RenderIfProps {
  condition?: unknown;
  elseView?: ReactNode;
  children?: ReactNode;
}

/** The children are built even while they are hidden, so they must not read what may be missing. */
export const RenderIf = ({ condition, elseView = null, children }: RenderIfProps): ReactNode =>
  condition ? children : elseView;
