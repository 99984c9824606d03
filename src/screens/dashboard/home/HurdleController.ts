/*
 * Listens for hurdle events from the host, parses them and opens the screen that the settings name
 * for them. The parsed hurdle gives a key and a skip flag, which together pick the settings entry;
 * each usable hurdle is reported to analytics, even when no screen opens. When the agent is done,
 * `resumeHurdle` leaves the screen and lets the host go on. Subscribing and removing must come in
 * pairs, since a count decides how long the one listener lives.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { HurdleConfig, HurdleDefaultConfig } from '../../../config/families/HurdleConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { addDeviceListener, type Subscription } from '../../../host/deviceEvents';
import { Hurdle } from '../../../host/Hurdle';
import type { ScreenRef } from '../../../navigation/openScreens';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { isRecord, type UnknownRecord } from '../../../utils/object';
import { parseJson } from '../../../utils/parseJson';
import { readFlag, readRecord, readText } from '../../../utils/read';
import { SingletonWrapper } from '../../../utils/SingletonWrapper';

const BELMOR_HURDLE_EVENT = 'BELMOR_HURDLE_EVENT';

/**
 * Settings can name any text as a route; only names in this list are navigated to.
 */
const routeNames: readonly string[] = Object.values(ROUTERS);

/** Opens the screen that a refused request asks for, and tells the host when the agent is done with it. */
export class HurdleController {
  static readonly clazz = new SingletonWrapper(() => new HurdleController());

  private hurdleEventListener: Subscription | undefined;
  /**
   * The built-in settings serve until the first load succeeds, and a failed load leaves the
   * current ones in place.
   */
  private hurdleConfig: unknown = HurdleDefaultConfig.config;
  private readonly hurdleConfigManager = HurdleConfig.clazz.getInstance();
  /** A reset of the navigation builds the new landing screen before the old one goes. */
  private landingScreens = 0;

  private constructor() {
    void this.initializeConfig();
  }

  async initializeConfig(): Promise<void> {
    try {
      this.hurdleConfig = await this.hurdleConfigManager.getConfig();
    } catch (error) {
      void AppExceptionLogger.captureException('HurdleController', error);
    }
  }

  subscribeHurdleListener(): void {
    this.landingScreens += 1;
    // `??=` registers a listener only when there is none, so two landing screens do not handle one
    // hurdle twice.
    this.hurdleEventListener ??= addDeviceListener(BELMOR_HURDLE_EVENT, (event) =>
      this.onHurdleReceived(event),
    );
  }

  removeHurdleListener(): void {
    // Stops at 0: an unmatched removal would otherwise give -1, the next pair would go to 0 and
    // back to -1, and its listener would never be removed.
    this.landingScreens = Math.max(0, this.landingScreens - 1);
    if (this.landingScreens === 0) {
      this.hurdleEventListener?.remove();
      this.hurdleEventListener = undefined;
    }
  }

  onHurdleReceived(event: unknown): void {
    // Text that does not parse into an object is dropped here without an event.
    const hurdle = parseJson(readText(event, 'errorResponse'));
    if (isRecord(hurdle)) {
      this.processHurdle(hurdle);
    }
  }

  processHurdle({ workflowId, hurdleResponse }: UnknownRecord): void {
    if (!workflowId || !hurdleResponse || !this.hurdleConfig) {
      return;
    }
    const meta = readRecord(hurdleResponse, 'workflowTemplate.hurdleMeta');
    const velistoKey = readText(meta, 'velistoKey');
    const skipAllowed = readFlag(meta, 'skipAllowed');
    // The key is no path: it may hold dots.
    const workflow = readRecord(this.hurdleConfig, 'workflows')[velistoKey];
    // For the same key, a hurdle that may be skipped reads the `skippable` entry and any other the
    // `blocking` one.
    const target = readRecord(workflow, skipAllowed ? 'skippable' : 'blocking');
    const route = readText(target, 'route');
    // Read before navigating, because afterwards the top route would be the hurdle's own screen.
    const parentScreen = TrackedNavigationHelper.getTopRoute();

    // The hurdle's own params follow the configured ones and so override them; `resumeHurdle`
    // later needs the route and workflow id they carry.
    if (routeNames.includes(route)) {
      TrackedNavigationHelper.navigate(route, {
        ...readRecord(target, 'routeParams'),
        fromHurdle: true,
        hurdleInvokeRoute: parentScreen,
        hurdleWorkflowId: workflowId,
      });
    }
    postBulkEvent(AnalyticsEvents.HURDLE_EVENT, {
      workflowId,
      screen: route || undefined,
      parentScreen,
      actionKey: velistoKey,
      optional: skipAllowed,
    });
  }

  /** Closes the hurdle's `screen`. `parentScreen` may name a tab, which is no route to navigate to. */
  resumeHurdle(screen: ScreenRef, parentScreen: string, workflowId: string): void {
    // The screen is left first; only then does the host learn that it may go on.
    wayOut(screen, parentScreen);
    Hurdle.resumeHurdle(workflowId);
    postBulkEvent(AnalyticsEvents.HURDLE_REPLAY, { workflowId, parentScreen });
  }
}
