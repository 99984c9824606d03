import { ActivityIndicator } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

/** Under a list while its next page loads. */
export const ListFooterLoader = () => {
  const { theme } = useThemeInComp();
  return (
    <ActivityIndicator
      animating
      size="large"
      color={theme.color.main.secondary}
      style={{ padding: 20 }}
      aria-label="Loading"
    />
  );
};
