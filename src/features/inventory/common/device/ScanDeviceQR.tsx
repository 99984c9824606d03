import { useState } from 'react';
import { useIsOnTop } from '../../../../navigation/useIsOnTop';
import { DeviceScanner } from './DeviceScanner';

/** Gets what the agent scanned or typed, and the type and id that the opener gave along. */
export type DeviceTextHandler = (deviceText: string, assetType?: string, assetId?: string) => void;

export interface ScanDeviceQRProps {
  headingText: string;
  primaryBtnPress: () => void;
  secondaryBtnText?: string;
  secondaryBtnClick?: () => void;
  onScanResult: DeviceTextHandler;
  assetType?: string;
  assetId?: string;
  /** The secondary button leaves the scanner open under what it shows. */
  showScanner?: boolean;
  isContinuousScan?: boolean;
}

/** Reads one device's label for whichever flow opened it. */
export const ScanDeviceQR = (props: ScanDeviceQRProps) => {
  const { secondaryBtnClick, assetType, assetId } = props;
  const isOnTop = useIsOnTop();
  const [givesWay, setGivesWay] = useState(false);

  // On top it always shows: unseen, it would take the touches meant for the screen beneath.
  if (givesWay && !isOnTop) return null;

  return (
    <DeviceScanner
      title={props.headingText}
      isContinuousScan={props.isContinuousScan}
      onDeviceRead={(deviceText) => props.onScanResult(deviceText, assetType, assetId)}
      primaryBtnPress={() => {
        setGivesWay(true);
        props.primaryBtnPress();
      }}
      secondaryBtnText={props.secondaryBtnText}
      secondaryBtnPress={() => {
        setGivesWay(!props.showScanner);
        secondaryBtnClick?.();
      }}
    />
  );
};
