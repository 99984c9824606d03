import { useEffect, useRef, useState } from 'react';
import { postBulkEvent } from '../../analytics/postBulkEvent';
import { appCover } from '../../components/modals/appCover';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { DeviceContext } from '../../context/DeviceContext';
import { addConnectivityListener, type Connectivity, refreshConnectivity } from '../../host/network';
import { NoNetworkPage } from './NoNetworkPage';

/** Covers the whole app while the device has no connection. */
export const NoNetwork = () => {
  const [isConnected, setIsConnected] = useState(true);
  const lastReported = useRef(false);

  const handleReport = useRef((report: Connectivity) => {
    const connected = report.isConnected;
    setIsConnected(connected);
    // At once: what breaks off with the connection may bring a dialog before this page is drawn.
    appCover.set(!connected);
    DeviceContext.getInstance().setMobileDataType(report.type);
    if (connected !== lastReported.current) {
      postBulkEvent(AnalyticsEvents.NO_NETWORK_CHANGE_DETECTED, { networkConnected: connected });
    }
    lastReported.current = connected;
  }).current;

  useEffect(() => {
    const subscription = addConnectivityListener(handleReport);
    return () => {
      subscription.remove();
      appCover.set(false);
    };
  }, [handleReport]);

  return isConnected ? null : (
    // Made anew each time, so that it also lies over the modals that are open.
    <NoNetworkPage onRefresh={refreshConnectivity} />
  );
};
