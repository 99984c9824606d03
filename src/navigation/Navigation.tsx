/*
 * Turns route groups and a configuration into the app's root view. The constructor builds the
 * plugin, and with it the screens, once; initialize() then sets the plugin's stack in a
 * full-height view, below an optional status bar strip.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionInstance } from './ActionInstance';
import type { NavigationTypes } from './enums';
import type { RouteGroup } from './routeRecords';
import { CreateRootStack, type NavigationConfig, StackNavigationPlugin } from './StackNavigationPlugin';
import { StatusBarView } from './StatusBarView';

const styles = StyleSheet.create({ root: { flex: 1 } });

/** The app's navigation: its routes are fixed when it is made. */
export class Navigation {
  private readonly plugin: StackNavigationPlugin;

  constructor(
    type: NavigationTypes,
    groups: readonly RouteGroup[],
    private readonly initialScreen: string,
    private readonly config: NavigationConfig,
  ) {
    // Made for what its constructor does with the type; the object itself is not kept here.
    new ActionInstance(type);
    this.plugin = new StackNavigationPlugin(groups);
  }

  /** The root view of the app. */
  initialize(): ReactElement {
    // Without these options no strip is drawn and the stack has the whole view.
    const { statusBarOptions } = this.config;
    return (
      <View style={styles.root}>
        {statusBarOptions ? <StatusBarView {...statusBarOptions} /> : null}
        {CreateRootStack(this.plugin.generateRootStack(this.initialScreen, this.config))}
      </View>
    );
  }
}
