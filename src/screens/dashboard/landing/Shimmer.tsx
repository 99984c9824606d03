import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

interface ShimmerProps {
  height?: number;
  width?: number;
  borderRadius?: number;
  backgroundColor?: string;
  /** Off, it shows what it was standing in for. */
  enabled?: boolean;
  children?: ReactNode;
}

/** Holds the place of something that is still loading. */
export const Shimmer = ({
  height = 20,
  width = 120,
  borderRadius = 0,
  backgroundColor,
  enabled = true,
  children,
}: ShimmerProps) => {
  const { theme } = useThemeInComp();
  return enabled ? (
    <View
      style={{
        height,
        width,
        borderRadius,
        backgroundColor: backgroundColor ?? theme.color.background.mediumLite,
      }}
    />
  ) : (
    children
  );
};
