import { View } from 'react-native';
import { AppConstants } from '../../../constants/AppConstants';
import { CSpace } from '../../../uikit/layout/CSpace';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { RenderHeader } from '../header/RenderHeader';
import { useDashboardStyles } from '../widgets/useDashboardStyles';
import { Pulse } from './Pulse';
import { Shimmer } from './Shimmer';
import { WidgetShimmer } from './WidgetShimmer';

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
