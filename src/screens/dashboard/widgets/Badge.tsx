/*
 * Draws a tile's badge and lets BadgeDataProvider fill in its text. The provider gets the state
 * setter, is asked for a count after mounting and again when the target, the value or the token
 * changes, and reports through that setter.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useAppDispatch } from '../../../store/storeHooks';
import { Body } from '../../../uikit/text/textStyles';
import { BadgeDataProvider, UNCOUNTED } from './BadgeDataProvider';
import { useDashboardStyles } from './useDashboardStyles';

const BadgeText = Body.XS().Bold;

interface BadgeProps {
  badgeCountTarget: string;
  /** For a badge that says always the same. */
  value?: string;
  refreshToken?: string;
}

export const Badge = ({ badgeCountTarget, value = '', refreshToken = '' }: BadgeProps) => {
  const styles = useDashboardStyles();
  const dispatch = useAppDispatch();
  const [text, setText] = useState(UNCOUNTED);
  const provider = useDataProvider((life) => new BadgeDataProvider(dispatch, setText, life));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new token asks for a new count
  useEffect(() => {
    // The result arrives through `setText`, so nothing waits for the promise. A target the
    // provider does not know sets no text, and the badge goes on saying what it said before.
    void provider.handleBadgeCount(badgeCountTarget, value);
  }, [provider, badgeCountTarget, value, refreshToken]);

  return (
    <View style={styles.badgeRow}>
      <View style={styles.badgeIndent} />
      <View style={styles.badge}>
        <BadgeText style={styles.badgeText} numberOfLines={1}>
          {text}
        </BadgeText>
      </View>
    </View>
  );
};
