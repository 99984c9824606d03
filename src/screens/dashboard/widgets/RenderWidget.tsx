/*
 * Shows a titled card of dashboard tiles, four to a row. The title heads the card and also picks
 * its tiles through getVisibleTiles; each tile then goes to RenderWidgetItem with the common press
 * handler and refresh token. When no tile is left, the heading is not drawn either.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';
import { GridView } from '../../../uikit/layout/GridView';
import { Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import type { UnknownRecord } from '../../../utils/object';
import { getVisibleTiles } from './getVisibleTiles';
import { RenderWidgetItem } from './RenderWidgetItem';
import { useDashboardStyles } from './useDashboardStyles';

const TILES_IN_ROW = 4;

const Title = Heading.H4().Bold;

interface RenderWidgetProps {
  /** Decides which tiles the grid has. */
  title: string;
  /** Each new one makes the badges count again. */
  refreshToken?: string;
  /**
   * Should stay the same function between renders of the parent, or `memo` cannot skip any.
   */
  handleWidgetItemAction: (item: UnknownRecord) => void;
}

const Widget = ({ title, refreshToken, handleWidgetItemAction }: RenderWidgetProps) => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  // The initialiser runs on mounting only: a later title, permission or setting does not change
  // the tiles until the widget is mounted again.
  const [tiles] = useState(() => getVisibleTiles(title));
  return tiles.length > 0 ? (
    <View style={styles.widgetContainer}>
      <Title style={styles.headerTitle} role="heading">
        {title}
      </Title>
      <GridView
        items={tiles}
        mainAxisItems={TILES_IN_ROW}
        totalMargin={2 * theme.n8}
        renderItem={(action) => (
          <RenderWidgetItem
            action={action}
            refreshToken={refreshToken}
            handleWidgetItemAction={handleWidgetItemAction}
          />
        )}
      />
    </View>
  ) : null;
};

/** The home screen draws anew at each return of the agent. */
export const RenderWidget = memo(Widget);
