/*
 * Collects a plugin type and a configuration, and joins them with the routes given at the start
 * into a Navigation. The setters return the builder for chaining.
 */
import { NavigationTypes } from './enums';
import { Navigation } from './Navigation';
import type { RouteGroup } from './routeRecords';
import type { NavigationConfig } from './StackNavigationPlugin';

interface Routes {
  routes: readonly RouteGroup[];
  initialScreen: string;
}

export class NavigationBuilder {
  private type = NavigationTypes.stackNavigation;
  /**
   * The empty objects count as given: the plugin's ?? keeps them, so its own default options apply
   * only after setConfig() with a configuration that leaves them out.
   */
  private config: NavigationConfig = { mainRoutesScreenOptions: {}, modalRoutesScreenOptions: {} };

  constructor(private readonly routes: Routes) {}

  setPlugin(type: NavigationTypes): this {
    this.type = type;
    return this;
  }

  /** Replaces the whole configuration; options it leaves out take the package's defaults. */
  setConfig(config: NavigationConfig): this {
    this.config = config;
    return this;
  }

  build(): Navigation {
    return new Navigation(this.type, this.routes.routes, this.routes.initialScreen, this.config);
  }
}
