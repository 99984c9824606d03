/*
 * Chooses the action set for a kind of navigation and keeps it in static fields. All instances
 * therefore share one set, and each successful construction replaces it.
 */
import type { ActionsInterface } from './ActionsInterface';
import { NavigationTypes } from './enums';
import { StackNavigationActions } from './StackNavigationActions';

/** Holds the action set that fits the kind of navigation last built. */
export class ActionInstance {
  static navigationType?: NavigationTypes;
  static actions?: ActionsInterface;

  constructor(type: NavigationTypes) {
    // This comes before the assignments, so a refused type leaves the earlier set in place.
    if (type !== NavigationTypes.stackNavigation) {
      throw new Error('Please implment Actions Interface for your library');
    }
    ActionInstance.navigationType = type;
    ActionInstance.actions = new StackNavigationActions();
  }

  /**
   * Gives the shared set, not one that belongs to this instance.
   */
  getActionsInstance(): ActionsInterface | undefined {
    return ActionInstance.actions;
  }
}
