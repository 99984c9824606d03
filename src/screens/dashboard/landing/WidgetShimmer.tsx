import { View } from 'react-native';
import { CSpace } from '../../../uikit/layout/CSpace';
import { GridView } from '../../../uikit/layout/GridView';
import { Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { useDashboardStyles } from '../widgets/useDashboardStyles';
import { Pulse } from './Pulse';
import { Shimmer } from './Shimmer';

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
