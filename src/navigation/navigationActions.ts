/*
 * Forwards each call to the object that `ActionInstance.actions` holds at that moment, so modules
 * can import these functions before the navigation exists. The moves return nothing, so a caller
 * cannot tell a performed move from one dropped for want of that object. The questions at the end
 * answer with a fallback instead.
 */
import { ActionInstance } from './ActionInstance';
import type { RouteTarget } from './ActionsInterface';

/*
 * The moves of the navigation as plain functions, for code without a screen. Before any navigation
 * has been built they do nothing.
 */

export const navigate = (name: string, params?: object, merge?: boolean): void =>
  ActionInstance.actions?.navigate(name, params, merge);

export const push = (name: string, params?: object): void => ActionInstance.actions?.push(name, params);

export const replace = (name: string, params?: object): void => ActionInstance.actions?.replace(name, params);

export const pop = (): void => ActionInstance.actions?.pop();

export const popToTop = (): void => ActionInstance.actions?.popToTop();

export const popTo = (name: string, params?: object): void => ActionInstance.actions?.popTo(name, params);

export const popAndRefresh = (params?: object): void => ActionInstance.actions?.popAndRefresh(params);

/**
 * The default turns a left-out or undefined `params` into an empty object, whereas `push` and
 * `replace` pass undefined on as it is.
 */
export const navigateAndReset = (name: string, params: object = {}): void =>
  ActionInstance.actions?.navigateAndReset(name, params);

export const startOver = (name: string, params: object = {}): void =>
  ActionInstance.actions?.startOver(name, params);

/**
 * Without `count` the call passes 2 on; to give another count, `params` has to be given too, if
 * only as undefined.
 */
export const replaceMultipleScreens = (name: string, params: object = {}, count = 2): void =>
  ActionInstance.actions?.replaceMultipleScreens(name, params, count);

export const keepLowest = (count: number, route?: RouteTarget): void =>
  ActionInstance.actions?.keepLowest(count, route);

export const closeScreens = (keys: readonly string[]): void => ActionInstance.actions?.closeScreens(keys);

export const pushMultipleScreens = (route: RouteTarget): void =>
  ActionInstance.actions?.pushMultipleScreens(route);

export const jump = (name: string, params: object = {}): void => ActionInstance.actions?.jump(name, params);

export const refresh = (params: object = {}, source?: string): void =>
  ActionInstance.actions?.refresh(params, source);

export const setParams = (params: object): void => ActionInstance.actions?.setParams(params);

export const navigationGoBack = (): void => ActionInstance.actions?.navigationGoBack();

export const hasJustGoneBack = (): boolean => ActionInstance.actions?.hasJustGoneBack() ?? false;

/**
 * False also stands for a navigation that has not been built yet, not only for a stack with
 * nothing to go back to.
 */
export const navigationCanGoBack = (): boolean => ActionInstance.actions?.navigationCanGoBack() ?? false;

export const prevScene = (): string | undefined => ActionInstance.actions?.prevScene();

/**
 * Zero means that no navigation has been built.
 */
export const getStackLength = (): number => ActionInstance.actions?.getStackLength() ?? 0;
