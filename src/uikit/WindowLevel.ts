import { createContext } from 'react';

/** 1 in the app's own window, more in those that dialogs and scanners lay over it. */
export const WindowLevel = createContext(0);
