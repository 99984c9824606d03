import { createElement } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native-web';

const EmptyBox = ({ style, children }: ViewProps) => createElement(View, { style }, children);

/** A native view has no picture in the browser: an empty box stands in its place. */
export const requireNativeComponent = (_name: string) => EmptyBox;
