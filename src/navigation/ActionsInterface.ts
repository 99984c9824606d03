/** A route to open: its name and the params that the screen receives as properties. */
export interface RouteTarget {
  name: string;
  params?: object;
}

/** The moves that a kind of navigation offers; without a container every one does nothing. */
export interface ActionsInterface {
  /** Returns to the route when it is in the stack above covered work, else opens it. */
  navigate(name: string, params?: object, merge?: boolean): void;
  push(name: string, params?: object): void;
  replace(name: string, params?: object): void;
  pop(): void;
  popToTop(): void;
  popTo(name: string, params?: object): void;
  popAndRefresh(params?: object): void;
  /** The way home: leaves the one new route, or the covered work with all that lies beneath. */
  navigateAndReset(name: string, params?: object): void;
  /** Closes covered work too: what is open may be another agent's. */
  startOver(name: string, params?: object): void;
  /** Puts one new route in the place of the top `count` ones. */
  replaceMultipleScreens(name: string, params?: object, count?: number): void;
  /** Closes all but the lowest `count` routes, and may put a new one on them. */
  keepLowest(count: number, route?: RouteTarget): void;
  /** Takes covered screens out of the stack; the others stay as they are. */
  closeScreens(keys: readonly string[]): void;
  pushMultipleScreens(route: RouteTarget): void;
  jump(name: string, params?: object): void;
  /** Merges params into the route with the key `source`, or into the focused one. */
  refresh(params?: object, source?: string): void;
  setParams(params: object): void;
  navigationGoBack(): void;
  /** Whether a tap may be the second half of the double tap that closed the screen above. */
  hasJustGoneBack(): boolean;
  navigationCanGoBack(): boolean;
  currentScene(): string | undefined;
  prevScene(): string | undefined;
  getStackLength(): number;
}
