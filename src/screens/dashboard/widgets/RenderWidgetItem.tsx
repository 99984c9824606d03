/*
 * Draws one dashboard tile from a loosely shaped settings record: an icon on a coloured ground, a
 * badge over it if the record asks for one, and the title below. A missing colour leaves the
 * ground transparent. A press hands the whole record to the handler, which decides what follows.
 */
import { View } from 'react-native';
import { findIcon } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { Badge } from './Badge';
import { useDashboardStyles } from './useDashboardStyles';

const Title = Body.S().Regular;

/** Four tiles share a line: in larger type words such as "Performance" would break. */
const LARGEST_TYPE = 1.1;

interface RenderWidgetItemProps {
  /** An entry of the remote settings: any field may be missing. */
  action: UnknownRecord;
  refreshToken?: string;
  /**
   * Gets the very record that was drawn, not a copy: changing it in place would change the tile
   * that the grid keeps.
   */
  handleWidgetItemAction: (item: UnknownRecord) => void;
}

/**
 * The badge is a child of the icon's box, not of the tile, because its absolute offsets in the
 * styles count from that box. Without `badge.withBadge` no Badge is mounted, so nothing is counted
 * for the tile either.
 */
export const RenderWidgetItem = ({ action, refreshToken, handleWidgetItemAction }: RenderWidgetItemProps) => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  return (
    <DebouncedTouchable style={styles.widgetItem} onPress={() => handleWidgetItemAction(action)}>
      <View
        style={[
          styles.widgetIcon,
          { backgroundColor: readText(action, 'iconBackgroundColor', theme.colors.transparent) },
        ]}
      >
        <SvgIcon svg={findIcon(action.icon)} width={theme.n32} height={theme.n32} />
        {readFlag(action, 'badge.withBadge') ? (
          <Badge
            badgeCountTarget={readText(action, 'badge.badgeCountTarget')}
            value={readText(action, 'badge.value')}
            refreshToken={refreshToken}
          />
        ) : null}
      </View>
      <Title style={styles.widgetTitle} numberOfLines={3} maxFontSizeMultiplier={LARGEST_TYPE}>
        {readText(action, 'title')}
      </Title>
    </DebouncedTouchable>
  );
};
