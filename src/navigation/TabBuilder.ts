/*
 * Fills one TabRecord, for which only key and component are required. The setters overwrite their
 * field and return the builder, and build() hands out the record itself, so later calls still
 * change it.
 */
import type { ScreenComponent, TabRecord } from './routeRecords';

/** Describes one tab of a screen's own tab set. */
export class TabBuilder {
  private readonly tab: TabRecord;

  constructor(key: string, component: ScreenComponent) {
    this.tab = { key, component };
  }

  addProps(props: object): this {
    this.tab.props = props;
    return this;
  }

  addTabDisplayName(tabDisplayName: string): this {
    this.tab.tabDisplayName = tabDisplayName;
    return this;
  }

  unmountOnBlur(unmountOnBlur: boolean): this {
    this.tab.unmountOnBlur = unmountOnBlur;
    return this;
  }

  /**
   * Replaces earlier options as a whole.
   */
  addScreenOptions(options: object): this {
    this.tab.options = options;
    return this;
  }

  build(): TabRecord {
    return this.tab;
  }
}
