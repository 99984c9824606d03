import { createElement, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { hostView } from './hostViews';

/** Each picture is reported by the device event "CameraView" with its local address as `uri`. */
export interface CameraViewProps {
  style?: StyleProp<ViewStyle>;
  init: {
    compressRatio: string;
    isCompressEnable: boolean;
    isCameraPortrait: boolean;
    minPreview: string;
    maxPreview: string;
  }[];
}

export function CameraView(props: CameraViewProps): ReactElement {
  return createElement(hostView('CameraView'), props);
}
