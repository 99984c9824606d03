/*
 * Turns the remote layout into widgets. Each key in `widgetOrder` is looked up in `UIConfig`, and
 * the `type` of the entry found there selects either an element from `hostWidgetMap` or a tile
 * section whose content lies under a second key of the same settings. Tile presses go to
 * `WidgetRendererHelper`.
 */
import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { CommonWidgetEnum } from '../../../../config/families/inventoryDashboard/inventoryWidgets';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { getObjectValue, isNull, ownEntry } from '../../../../utils/object';
import { readFlag, readList, readText } from '../../../../utils/read';
import { Divider } from './Divider';
import { DynamicSection } from './DynamicSection';
import { readDynamicIconItem, WidgetRendererHelper } from './WidgetRendererHelper';

const Column = styled.View`
  margin: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

interface WidgetRendererProps {
  /** Holds the layout's entries and their data, each under its key. */
  UIConfig: unknown;
  /**
   * Keys into `UIConfig`, not the entries themselves.
   */
  widgetOrder: readonly unknown[];
  /** The widgets written in the app, by the `type` under which an entry asks for them. */
  hostWidgetMap: Readonly<Record<string, ReactElement>>;
  /**
   * Each side falls back to the theme's n8 on its own, and a 0 is kept as a real margin.
   */
  addSafeMargin?: { top?: number; bottom?: number };
}

interface RenderWidgetsProps extends Pick<WidgetRendererProps, 'UIConfig' | 'hostWidgetMap'> {
  entry: unknown;
}

const RenderWidgets = ({ entry, UIConfig, hostWidgetMap }: RenderWidgetsProps) => {
  const type = readText(entry, 'type');
  const divider = readText(entry, 'divider');
  // Absent and false must stay apart. For an entry that leaves `fullWidth` out, undefined lets a
  // tile section take its default of true, while a host widget in a plain `Divider` keeps the side
  // margins. An explicit false keeps the margins for both.
  const fullWidth = isNull(getObjectValue(entry, 'fullWidth')) ? undefined : readFlag(entry, 'fullWidth');
  // Looked up before the tile type is tested, so an app widget registered under the same type
  // would win.
  const hostWidget = ownEntry(hostWidgetMap, type);

  if (hostWidget) {
    return (
      <Divider divider={divider} fullWidth={fullWidth} dividerType={readText(entry, 'dividerType')}>
        {hostWidget}
      </Divider>
    );
  }
  if (type !== CommonWidgetEnum.DYNAMIC_ICON) return null;

  // The entry only points to its content: with a `configKey` of `tiles`, heading and data are read
  // from `UIConfig.tiles`. Two entries can thus share one section.
  const section = ownEntry(UIConfig, readText(entry, 'configKey'));
  return (
    <DynamicSection
      divider={divider}
      fullWidth={fullWidth}
      heading={readText(section, 'heading')}
      data={readList(section, 'data').map(readDynamicIconItem)}
      onTilePress={WidgetRendererHelper.redirectDeepLink}
    />
  );
};

/** Draws the widgets that the remote settings list, in their order. What it doesn't know it leaves out. */
export const WidgetRendererContainer = ({
  UIConfig,
  widgetOrder,
  hostWidgetMap,
  addSafeMargin,
}: WidgetRendererProps) => {
  const { theme } = useThemeInComp();

  // The set drops repeated keys and keeps the first place of each, so the order a, b, a draws a
  // and then b. This also keeps the React keys from repeating.
  return (
    <Column
      style={{ marginTop: addSafeMargin?.top ?? theme.n8, marginBottom: addSafeMargin?.bottom ?? theme.n8 }}
    >
      {[...new Set(widgetOrder)].map((key) => (
        <RenderWidgets
          key={String(key)}
          entry={ownEntry(UIConfig, key)}
          UIConfig={UIConfig}
          hostWidgetMap={hostWidgetMap}
        />
      ))}
    </Column>
  );
};
