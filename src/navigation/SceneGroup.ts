import { lazyScreen } from './lazyScreen';
import type { RoutesStack } from './RoutesStack';
import { RoutesStackBuilder } from './RoutesStack';
import type { FlowRole, PayloadRule, RouteGroup, SceneRecord, ScreenComponent } from './routeRecords';
import { SceneBuilder } from './SceneBuilder';

/**
 * The usual route: its screen's module runs when it is first opened, and the screen draws its own app bar.
 * The getter must be the only mention of the screen in its file.
 */
export const scene = (
  name: string,
  getScreen: () => ScreenComponent,
  payloadRule?: PayloadRule,
): SceneRecord => ({
  ...new SceneBuilder(name, lazyScreen(getScreen)).addHideNavNar(true).build(),
  payloadRule,
});

/** The inner routes of a flow: a payload that names one opens `entry`, unless its own line leads elsewhere. */
export const innerScenes = (entry: string, scenes: readonly SceneRecord[]): SceneRecord[] =>
  scenes.map((record) => ({ ...record, payloadRule: { leadsTo: entry, ...record.payloadRule } }));

/** For a screen that the merchant's passcode has opened: a session that has ended is renewed on it, and nothing typed is lost. */
export const behindPasscode = (record: SceneRecord): SceneRecord => ({ ...record, isBehindPasscode: true });

/** A route group from lists of its records, in the order in which it registers them. */
export class SceneGroup implements RouteGroup {
  constructor(
    private readonly scenes: readonly SceneRecord[],
    private readonly modals: readonly SceneRecord[] = [],
  ) {}

  addToMainRoute(): RoutesStack {
    const routes = new RoutesStackBuilder();
    for (const record of this.scenes) {
      routes.addScene(record);
    }
    for (const record of this.modals) {
      routes.addModal(record);
    }
    return routes.build();
  }
}

/** For a screen that blocks back: the swipe of iOS asks no back handler. */
export const withoutSwipe = (record: SceneRecord): SceneRecord => ({ ...record, gestureEnabled: false });

/** The routes of a device flow, of which only one can run at a time. Its screens decide where back leads. */
export class DeviceFlowGroup extends SceneGroup {
  constructor(scenes: readonly SceneRecord[], modals?: readonly SceneRecord[]) {
    super(
      scenes.map((record) => ({ flowRole: 'step' as const, ...withoutSwipe(record) })),
      modals?.map(withoutSwipe),
    );
  }
}

/** For a route of a device flow's group that is no ordinary step. */
export const inFlowAs = (flowRole: FlowRole, record: SceneRecord): SceneRecord => ({ ...record, flowRole });

/** For the step from which money or a device has changed hands: no other flow closes this one any more. */
export const committed = (record: SceneRecord): SceneRecord => inFlowAs('committed', record);

/** A payload brings such a page another job: an open one keeps nothing of its task. */
export const firstPage = (record: SceneRecord, flowRole: FlowRole = 'firstPage'): SceneRecord =>
  inFlowAs(flowRole, { ...record, payloadRule: { replacesParams: true, ...record.payloadRule } });

export const landingPage = (record: SceneRecord): SceneRecord => firstPage(record, 'outside');
