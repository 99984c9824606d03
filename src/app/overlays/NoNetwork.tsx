import { useEffect, useState } from 'react';
import { postBulkEvent } from '../../analytics/postEvent';
import { appCover } from '../../components/modals/appCover';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { DeviceContext } from '../../context/DeviceContext';
import { addConnectivityListener, refreshConnectivity } from '../../host/network';
import { NoNetworkPage } from './NoNetworkPage';

/** Covers the whole app while the device has no connection. */
export const NoNetwork = () => {
  const [isConnected, setIsConnected] = useState(true);

  useEffect(() => {
    let lastReported = false;
    const subscription = addConnectivityListener((report) => {
      setIsConnected(report.isConnected);
      // At once: what breaks off with the connection may bring a dialog before this page is drawn.
      appCover.set(!report.isConnected);
      DeviceContext.getInstance().setMobileDataType(report.type);
      if (report.isConnected !== lastReported) {
        postBulkEvent(AnalyticsEvents.NO_NETWORK_CHANGE_DETECTED, { networkConnected: report.isConnected });
      }
      lastReported = report.isConnected;
    });
    return () => {
      subscription.remove();
      appCover.set(false);
    };
  }, []);

  return isConnected ? null : (
    // Made anew each time, so that it also lies over the modals that are open.
    <NoNetworkPage onRefresh={refreshConnectivity} />
  );
};
