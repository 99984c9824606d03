import { useEffect } from 'react';
import { readOut } from '../../host/screenReader';

/**
 * Has a screen reader say a text when it appears or changes. On the phone the role of an alert stays silent, and a
 * live region speaks only of texts that were there before.
 */
export const useAnnouncement = (text: string | null | undefined): void => {
  useEffect(() => {
    if (text) readOut(text);
  }, [text]);
};
