import type { Ref } from 'react';
import { RefreshControl, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

const styles = StyleSheet.create({
  /** The last part of a short page sits at the bottom. */
  content: { flexDirection: 'column', flexGrow: 1, justifyContent: 'space-between' },
});

export interface KefScrollViewProps extends Omit<ScrollViewProps, 'scrollViewRef'> {
  backgroundColor?: string;
  /** The indicator goes at once: what the page then shows is its own affair. */
  onRefresh?: () => void;
  onScrollEnd?: ScrollViewProps['onMomentumScrollEnd'];
  scrollViewRef?: Ref<ScrollView>;
}

/** Scrolls a whole page. */
export const KefScrollView = ({
  backgroundColor,
  onRefresh,
  onScrollEnd,
  scrollViewRef,
  ...scrollViewProps
}: KefScrollViewProps) => {
  const { theme } = useThemeInComp();
  return (
    <ScrollView
      ref={scrollViewRef}
      style={backgroundColor ? { backgroundColor } : undefined}
      contentContainerStyle={styles.content}
      // Otherwise the first tap on a button only puts the keyboard away.
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      onMomentumScrollEnd={onScrollEnd}
      refreshControl={
        onRefresh && (
          <RefreshControl refreshing={false} onRefresh={onRefresh} colors={[theme.color.main.secondary]} />
        )
      }
      {...scrollViewProps}
    />
  );
};
