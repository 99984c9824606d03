import { createElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from './hostViews';

/** Body of the device event "ScanView", one a read. */
export interface ScanReport {
  success: boolean;
  /** The decoded text. */
  uri: string;
  /** 256 = QR; 1, 32, 64, 512, 1024 = Code 128, EAN-13, EAN-8, UPC-A, UPC-E. */
  format: number;
  error?: string;
}

export interface ScanViewProps {
  style?: StyleProp<ViewStyle>;
  on: boolean;
  initScan: {
    isFlashEnable: boolean;
    isVibrateEnable: boolean;
    vibrateDuration: string;
    isContinuousScan?: boolean;
  }[];
}

export function ScanView(props: ScanViewProps): ReactElement {
  return createElement(hostView('ScanView'), props);
}
