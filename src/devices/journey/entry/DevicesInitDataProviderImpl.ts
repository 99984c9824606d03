/*
 * Reads the params of the landing screen, loads the journey's configuration, and then either
 * starts a MainController or navigates to an older route. initializeMainController is the way in,
 * and the private methods carry out its outcomes. It waits for the configuration and for the
 * screen, so before it acts it checks that this start is still the newest one. The bulk events of
 * one instance share its flowIdentifier, and a failure on the way ends in an error sheet.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { DevicesJourneyConfig } from '../../../config/families/devicesJourney/DevicesJourneyConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { uuidV4 } from '../../../host/uuid';
import { coveredPlace } from '../../../navigation/coveredWork';
import { keepLowest, navigate } from '../../../navigation/navigationActions';
import { openScreens, placeOf, topScreen } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { ROUTE_TO_JOURNEY_META_MAPPING } from '../../../routing/journeyMeta';
import { showErrorModal } from '../../../routing/showErrorModal';
import type { NavigationMeta } from '../../../routing/TrackedNavigationHelper';
import { postScreenTransitionEvent } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import type { UnknownRecord } from '../../../utils/object';
import { deepCompareObjects, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { beginFlowSession } from '../../shared/flowSession';
import type { JourneyDefinition } from '../config/readJourney';
import { readJourney } from '../config/readJourney';
import { JourneyContexts, readJourneyDevice } from '../engine/journeyState';
import { MainController } from '../engine/MainController';

const WORK_FLOW = ROUTERS.DevicesInitLanding;

/** Starts one journey, or hands the agent to the older flow that its kill switch names. */
export class DevicesInitDataProviderImpl {
  /**
   * Made once per instance, so that the initiate event, a later error event and the
   * WorkFlowContext carry the same id.
   */
  private readonly flowIdentifier = uuidV4();

  constructor(
    private readonly life: ScreenLife,
    private readonly deviceInitMeta: UnknownRecord,
  ) {}

  async initializeMainController(): Promise<void> {
    // Taken before the first await. If the screen is started again while the configuration loads,
    // this run ends without a journey and without an error sheet.
    const isNewest = this.life.newest('start');
    try {
      const serviceType = this.text('serviceType');
      if (!serviceType) throw new Error('serviceType is undefined');
      const config = await DevicesJourneyConfig.clazz.getInstance().getConfig();
      const journey = readJourney(config, this.text('deviceType'), serviceType);

      // The agent may have opened another screen during the load, and navigating now would act
      // over that one.
      await new Promise<void>((resolve) => this.life.whenOnTop(resolve));
      // The check comes first because replaceOlderEntry changes the stack, which an overtaken run
      // must not do.
      if (!isNewest() || this.replaceOlderEntry()) return;
      // The kill switch alone is not enough: without a keyParam there is no older route to go to,
      // and the new journey starts.
      if (journey.killSwitch && this.deviceInitMeta.keyParam) this.handOver();
      else this.start(journey);
    } catch (error) {
      if (isNewest()) this.handleError(error);
    }
  }

  private text(name: string): string {
    return readText(this.deviceInitMeta, name);
  }

  private meta(funcName: string): NavigationMeta {
    return { workFlow: WORK_FLOW, workFlowType: this.text('serviceType'), funcName };
  }

  /** This journey starts anew in the place of an older one's screens. One that a push or link has covered may go on yet. */
  private replaceOlderEntry(): boolean {
    const covered = coveredPlace();
    // Example: with covered at 0 and landings at places 1 and 4, this one at 4, lowest is 1. The
    // screen at place 0 stays, a landing with the new params follows it, and this run stops.
    const lowest = openScreens().findIndex(
      ({ name }, place) => place > covered && name === ROUTERS.DevicesInitLanding,
    );
    const isOlder = lowest >= 0 && lowest < placeOf(this.life);
    if (isOlder) keepLowest(lowest, { name: ROUTERS.DevicesInitLanding, params: this.deviceInitMeta });
    return isOlder;
  }

  private handOver(): void {
    const route = this.text('keyParam');
    // A payload can choose the key, and would get past the rules of any route that it names.
    if (!ownEntry(ROUTE_TO_JOURNEY_META_MAPPING, route)) throw new Error('Unknown keyParam');

    const sourceScreen = this.text('sourceScreen');
    const customBackHandler = () => {
      wayOut(topScreen(), sourceScreen, {
        flow: [ROUTERS.DevicesInitLanding, route],
        meta: this.meta('Deviceinitlanding=>customBackHandler=>back'),
      });
      return true;
    };
    postScreenTransitionEvent('navigate', route, this.meta('initializeMainController=>navigate'));
    // The back handler goes along only when a source screen is known, since spreading an empty
    // string adds no key.
    navigate(route, { ...this.deviceInitMeta, ...(sourceScreen && { customBackHandler }) }, false);
  }

  private start(journey: JourneyDefinition): void {
    const { flowIdentifier, deviceInitMeta } = this;
    const controller = new MainController(journey, deviceInitMeta);
    const { setJourneyMeta } = controller.getDataStore();
    const merchant = { merchantId: this.text('merchantId'), storeId: this.text('storeId') };

    // The contexts are filled before controller.initialize(), so that the first step already finds
    // them.
    setJourneyMeta(JourneyContexts.PlanContext({ fulfilmentReferenceId: this.text('checkoutOrderId') }));
    setJourneyMeta(JourneyContexts.WorkFlowContext({ flowIdentifier, workFlowId: this.text('flowId') }));
    setJourneyMeta(JourneyContexts.DeviceContext(readJourneyDevice(deviceInitMeta.deviceDetails)));
    // Needs both ids: with a merchantId but no storeId, no MerchantContext is set.
    if (merchant.merchantId && merchant.storeId) setJourneyMeta(JourneyContexts.MerchantContext(merchant));

    this.post(AnalyticsEvents.SMART_DEVICE_MAIN_CONTROLLER_INITIATE, {
      taskInstanceId: this.text('taskInstanceId'),
      sourceScreen: this.text('sourceScreen'),
      meta: deviceInitMeta.isTroubleshoot ? 'Troubleshoot' : '',
    });
    beginFlowSession(this.life);
    controller.initialize();
  }

  /**
   * Closing the sheet leaves the journey only if the screen at this place still has the params
   * that this run began with.
   */
  private handleError(error: unknown): void {
    this.post(AnalyticsEvents.SMART_DEVICE_JOURNEY_ERROR, { meta: readText(error, 'message') });
    const { life } = this;
    showErrorModal(life, {
      body: 'Failed to initialize Journey!',
      meta: this.meta('handleError=>failure'),
      // A new entry takes the sheet away too, and needs the screen.
      onClose: () =>
        deepCompareObjects(openScreens()[placeOf(life)]?.params ?? {}, this.deviceInitMeta) && wayOut(life),
    });
  }

  /**
   * The fields come last, so a key given there wins over the shared one of the same name.
   */
  private post(eventName: string, fields: object): void {
    postBulkEvent(eventName, {
      merchantId: this.text('merchantId'),
      smartDeviceId: this.text('deviceId'),
      storeId: this.text('storeId'),
      workFlow: WORK_FLOW,
      workFlowType: this.text('serviceType'),
      flowIdentifier: this.flowIdentifier,
      ...fields,
    });
  }
}
