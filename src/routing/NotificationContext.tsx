import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';
import type { UnknownRecord } from '../utils/object';
import { parseNotification } from './parseNotification';
import { redirectNotification } from './redirectNotification';

interface LaunchPayload {
  /** The payload that the app was started with; none when there was none or it could not be read. */
  notificationData?: UnknownRecord | null;
}

export const NotificationContext = createContext<LaunchPayload>({});

interface ProviderProps {
  children?: ReactNode;
  notificationString?: string | null;
}

/** Keeps the launch payload where the screens can read it. */
export const NotificationProvider = ({ children, notificationString }: ProviderProps) => {
  const value = useMemo(
    () => ({ notificationData: parseNotification(notificationString) }),
    [notificationString],
  );
  return <NotificationContext value={value}>{children}</NotificationContext>;
};

const routed = new WeakSet<object>();

/**
 * Opens the target of the launch payload once the dashboard stands. Only once: the dashboard is built anew
 * several times a day, and each time the agent would be thrown back to the old target.
 */
export const NotificationConsumer = (): null => {
  const { notificationData } = useContext(NotificationContext);
  useEffect(() => {
    if (notificationData && !routed.has(notificationData)) {
      routed.add(notificationData);
      redirectNotification(notificationData);
    }
  }, [notificationData]);
  return null;
};
