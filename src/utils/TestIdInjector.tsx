import type { ReactNode } from 'react';

/** Marks a testable element in the code; the id is not drawn, so the element tree stays as it is. */
export const TestIdInjector = ({ children }: { testId?: string; children?: ReactNode }): ReactNode =>
  children;
