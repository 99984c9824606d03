import { ROUTERS } from '../../constants/ROUTERS';
import { firstPageBeneath } from '../../navigation/flowScreens';
import type { OpenScreen } from '../../navigation/openScreens';
import { openScreens, placeOf, topScreen } from '../../navigation/openScreens';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { NavigationHelper } from '../../routing/NavigationHelper';
import type { ErrorSheet } from '../../routing/showErrorModal';
import { showErrorModal } from '../../routing/showErrorModal';
import type { NavigationMeta } from '../../routing/TrackedNavigationHelper';
import { postScreenTransitionEvent } from '../../routing/TrackedNavigationHelper';
import type { WayOutOptions } from '../../routing/wayOut';
import { wayOut } from '../../routing/wayOut';
import { readText } from '../../utils/read';
import { isSessionExpiry } from './DeviceAnswer';
import { mayBePaid, wordsOf } from './deadEnd';
import { beginFlowSession } from './flowSession';

export interface Scanner {
  title?: string;
  types: readonly string[];
  /** "openScanner" unless given. */
  funcName?: string;
  /** The code tells whose flow this is: the merchant session of an earlier one ends. */
  startsFlow?: boolean;
  onScanClose?: () => void;
}

type BackOptions = Pick<WayOutOptions, 'flow' | 'params' | 'backAction'>;

/**
 * The moves of one screen of a device flow, each tracked under the flow's tag and the step that makes it. An answer
 * may ask for them at any time: they wait while the screen is covered, and do nothing once it has closed.
 */
export class FlowMoves {
  constructor(
    readonly life: ScreenLife,
    readonly workFlow = '',
    private readonly workFlowType?: string,
  ) {}

  meta(funcName?: string): NavigationMeta {
    return { funcName, workFlow: this.workFlow, workFlowType: this.workFlowType };
  }

  push(
    route: string,
    funcName: string,
    params: object = {},
    trackedAs: ErrorSheet['trackedAs'] = 'routePush',
  ): void {
    this.life.whenOnTop(() => {
      postScreenTransitionEvent(trackedAs, route, this.meta(funcName));
      NavigationHelper.push(route, params);
    });
  }

  /** A step on that analytics knows as a move by name. It opens a new screen all the same. */
  navigate(route: string, funcName: string, params?: object): void {
    this.push(route, funcName, params, 'navigate');
  }

  /** One screen back, which analytics knows by this name. */
  goNavBack(funcName: string): void {
    this.backTo(undefined, funcName, { backAction: 'goNavBack' });
  }

  /** Back to an earlier step, or without a route one screen back. The screens of `flow` close if it isn't open. */
  backTo(route: string | undefined, funcName?: string, options: BackOptions = {}): void {
    const isThere = openScreens()[placeOf(this.life)]?.name === route;
    if (!isThere) wayOut(this.life, route, { ...options, meta: this.meta(funcName) });
  }

  /** After the end of the merchant's session the flow returns to its first page, as the message says. */
  showError(funcName: string, sheet: ErrorSheet): void {
    const { heading, body, trackedAs } = sheet;
    const start = this.startAfter(body);
    if (start) {
      this.failTo({ route: start.name }, funcName, { heading, body, trackedAs });
      return;
    }
    showErrorModal(this.life, this.tracked(funcName, sheet));
  }

  /** Returns to the step where the agent can go on, and shows the failure over that one. */
  failTo(
    { route, funcName: backFuncName, ...options }: { route?: string; funcName?: string } & BackOptions,
    funcName: string,
    sheet: ErrorSheet,
  ): void {
    // Its words are about the flow, which may close here.
    const tracked = this.tracked(funcName, sheet);
    if (!this.life.isOpen) showErrorModal(this.life, tracked);
    this.life.whenOnTop(() => {
      this.backTo(route, backFuncName ?? funcName, options);
      showErrorModal(topScreen(), tracked);
    });
  }

  /** `code` is empty for a scan that gave none; `record` is all that the scanner found out. */
  scan(
    { funcName = 'openScanner', startsFlow, ...scanner }: Scanner,
    onResult: (code: string, record: unknown, success: boolean) => unknown,
  ): void {
    // A second press, before the scanner shows, must not wait to open another.
    if (!this.life.isOnTop) return;
    if (startsFlow) beginFlowSession(this.life);
    this.push(ROUTERS.ScanContainer, funcName, {
      ...scanner,
      onProcessQR: (record: unknown, success: boolean) => {
        if (this.life.isOpen) onResult(success ? readText(record, 'code') : '', record, success);
      },
    });
  }

  private startAfter(message: string | undefined): OpenScreen | undefined {
    const canRestart = isSessionExpiry(message) && !mayBePaid(this.life);
    return canRestart ? firstPageBeneath(this.life) : undefined;
  }

  private tracked(funcName: string, sheet: ErrorSheet): ErrorSheet {
    return {
      ...sheet,
      body: wordsOf(this.life, sheet.body),
      trackedAs: sheet.trackedAs ?? 'routePush',
      meta: this.meta(funcName),
    };
  }
}
