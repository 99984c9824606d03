import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { AppConstants } from '../../../constants/AppConstants';
import { animatesNatively } from '../../../host/platform';
import { CSpace } from '../../../uikit/layout/CSpace';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { GridView } from '../../../uikit/layout/GridView';
import { Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { RenderHeader } from '../header/RenderHeader';
import { useDashboardStyles } from '../widgets/useDashboardStyles';

const HALF_PULSE_MS = 700;
const FAINTEST = 0.45;

/** Lets a skeleton breathe, so that it reads as loading. One animation serves the whole of it. */
const Pulse = ({ children }: { children: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_PULSE_MS, useNativeDriver: animatesNatively });
    const pulse = Animated.loop(Animated.sequence([fadeTo(FAINTEST), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
};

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

const Title = Heading.H4().Bold;

interface WidgetShimmerProps {
  title: string;
  count: number;
}

export const WidgetShimmer = ({ title, count }: WidgetShimmerProps) => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  return (
    <View style={styles.widgetContainer}>
      <Title style={styles.headerTitle}>{title}</Title>
      <Pulse>
        <GridView
          items={Array.from({ length: count }, (_, id) => ({ id }))}
          mainAxisItems={4}
          totalMargin={2 * theme.n8}
          renderItem={() => (
            <View style={styles.widgetItem}>
              <Shimmer height={theme.n40} width={theme.n40} borderRadius={theme.n16} />
              <CSpace V={theme.n8} />
              <Shimmer height={theme.n10} width={theme.n50} borderRadius={theme.n16} />
            </View>
          )}
        />
      </Pulse>
    </View>
  );
};

/** The home screen's outline while the agent's profile loads. */
export const DashboardShimmer = () => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  return (
    <>
      <RenderHeader showDrawer showHelpSection showPNWidget={false} actionsDisabled />
      <View style={styles.profileContainer} aria-label="Loading" aria-busy>
        <Pulse>
          <FlexRowAlignCenter>
            <Shimmer height={theme.n72} width={theme.n72} borderRadius={theme.n72} />
            <CSpace H={theme.n12} />
            <View>
              <CSpace V={theme.n4} />
              <Shimmer height={theme.n14} width={ScaledSizes.n108} borderRadius={theme.n16} />
              <CSpace V={theme.n8} />
              <Shimmer height={theme.n12} width={theme.n72} borderRadius={theme.n8} />
              <CSpace V={theme.n12} />
              <Shimmer height={theme.n12} width={ScaledSizes.n108} borderRadius={theme.n8} />
            </View>
          </FlexRowAlignCenter>
        </Pulse>
      </View>
      <WidgetShimmer title={AppConstants.HOME_SCREEN_START_WITH_HEADER} count={4} />
      <WidgetShimmer title={AppConstants.HOME_SCREEN_QUICK_LINKS_HEADER} count={6} />
    </>
  );
};
