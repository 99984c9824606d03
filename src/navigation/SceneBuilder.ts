/*
 * Fills one SceneRecord: key and component come first, then each optional call sets one field, and
 * the last call for a field wins. The record that build() returns is the builder's own object, so
 * later calls still change it.
 */
import type { SceneRecord, ScreenComponent } from './routeRecords';

/** Describes one screen of the root stack. */
export class SceneBuilder {
  private readonly scene: SceneRecord;

  constructor(key: string, component: ScreenComponent) {
    this.scene = { key, component };
  }

  addTitle(title: string): this {
    this.scene.title = title;
    return this;
  }

  addTitleComponent(renderTitle: ScreenComponent): this {
    this.scene.renderTitle = renderTitle;
    return this;
  }

  addNavNar(navBar: ScreenComponent): this {
    this.scene.navBar = navBar;
    return this;
  }

  addLeftComponent(renderLeftButton: ScreenComponent): this {
    this.scene.renderLeftButton = renderLeftButton;
    return this;
  }

  addRightComponent(renderRightButton: ScreenComponent): this {
    this.scene.renderRightButton = renderRightButton;
    return this;
  }

  /**
   * scene() in SceneGroup passes true, as its screens draw their own app bar.
   */
  addHideNavNar(hideNavBar: boolean): this {
    this.scene.hideNavBar = hideNavBar;
    return this;
  }

  /**
   * The record's field has the same name as this method, including the "add".
   */
  addBackOnPress(addBackOnPress: () => void): this {
    this.scene.addBackOnPress = addBackOnPress;
    return this;
  }

  addOnEnterCallback(onEnter: () => void): this {
    this.scene.onEnter = onEnter;
    return this;
  }

  /**
   * Replaces earlier props as a whole; nothing is merged.
   */
  addProps(props: object): this {
    this.scene.props = props;
    return this;
  }

  build(): SceneRecord {
    return this.scene;
  }
}
