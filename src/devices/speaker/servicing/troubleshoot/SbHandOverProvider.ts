/*
 * Turns a screen name sent by the chat bot into the start of a reverse pickup, a SIM replacement
 * or a device replacement. handleBotEvent picks the branch, and each of the three branches calls
 * handOver, which makes the scanned device the current one in the store and builds the params from
 * there. The two replacements then navigate to their screen. The pickup does the same while its
 * platform flag is off; with the flag on it sets up the flow's state itself and asks for the next
 * step.
 */
import { ROUTERS } from '../../../../constants/ROUTERS';
import { actionMetaToPayload } from '../../../../features/tasks/shared/actionMetaToPayload';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import type { UnknownRecord } from '../../../../utils/object';
import { getObjectValue } from '../../../../utils/object';
import { parseJson } from '../../../../utils/parseJson';
import { readText } from '../../../../utils/read';
import { beginFlowSession } from '../../../shared/flowSession';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import { SbServiceDataProvider } from '../SbServiceDataProvider';

/** Starts the flow that the chat bot recommends, for the device that was scanned. */
export class SbHandOverProvider extends SbServiceDataProvider {
  /**
   * Read once, at construction, so a device that another flow later puts into the store does not
   * change which one is handed over.
   */
  private readonly device = this.store.getSbDeviceDetails() ?? {};

  constructor(
    life: ScreenLife,
    protected readonly merchantInfo: unknown,
  ) {
    super(life);
  }

  /** A name that is none of the three may be the JSON text of another link, with params. */
  protected handleBotEvent(screenName: string, redirectionData?: unknown): void {
    // An event that arrives while another screen lies on top is dropped, not kept for later, so
    // the bot cannot navigate from beneath an open flow.
    if (!this.life.isOnTop) return;
    if (screenName === ROUTERS.SbReversePickup) this.navigateToReversePickUp();
    else if (screenName === ROUTERS.SbSimReplacement)
      this.navigateToSimReplacement(readText(redirectionData, 'sourceScreen'));
    else if (screenName === ROUTERS.SbReplacement) this.navigateToSbReplacement();
    else {
      // With {"screenName": X, "params": {"sourceScreen": "A"}} as the name, the method calls
      // itself with X and those params, and "A" reaches navigateToSimReplacement. Without params
      // or an inner name nothing happens. The inner name is shorter than the text that held it, so
      // the recursion ends.
      const link = parseJson(screenName);
      const params = getObjectValue(link, 'params');
      if (params && readText(link, 'screenName')) this.handleBotEvent(readText(link, 'screenName'), params);
    }
  }

  private navigateToReversePickUp(): void {
    const params = this.handOver(ROUTERS.DazezadiDetails);
    if (!this.store.isReversePickupPlatFormizationEnabled()) {
      TrackedNavigationHelper.navigate(
        ROUTERS.SbReversePickup,
        params,
        this.moves.meta('navigateToReversePickUp'),
      );
      return;
    }
    // This path has no start screen that would open the pickup.
    beginFlowSession(this.life);
    // The work flow selects the step table, so it has to be set before handlesFlowNextStep looks
    // for a step.
    this.setSourceParams(params);
    this.setReverseFlowIdentifier();
    this.store.setTQWorkFlow(TQ_WORK_FLOWS.PICK_UP);
    this.handlesFlowNextStep('', params);
  }

  private navigateToSimReplacement(sourceScreen: string): void {
    const task = this.serviceStore.getTaskInfo();
    // Must precede handOver: that method prefers the stored task to its argument, so with a task
    // present the new sourceScreen gets into the params by way of this copy.
    if (task && sourceScreen) this.serviceStore.setTaskInfo({ ...task, sourceScreen });
    const params = this.handOver(sourceScreen || ROUTERS.SbTroubleShoot);
    TrackedNavigationHelper.navigate(
      ROUTERS.SbSimReplacement,
      params,
      this.moves.meta('navigateToSimReplacement'),
    );
  }

  private navigateToSbReplacement(): void {
    const params = {
      ...this.handOver(ROUTERS.SbTroubleShoot),
      deviceDetails: this.getDeviceDetailForWorkFlow(),
    };
    const { route, payload } = actionMetaToPayload({ key: ROUTERS.SbReplacement, params }, this.device);
    TrackedNavigationHelper.navigate(route, payload);
  }

  /** Puts the scanned device into the store and gives the next flow's params. A task may have named another device. */
  private handOver(sourceScreen: string): UnknownRecord {
    const { store } = this;
    // Has to run before the ids are read from the store below. Those ids come after the task's
    // fields in the object and therefore win: a task for device 1 and a scan of device 2 give
    // deviceId 2.
    this.adoptDevice(this.device);
    return {
      ...(this.serviceStore.getTaskInfo() ?? { sourceScreen }),
      deviceId: store.getDeviceId(),
      merchantId: store.getMerchantId(),
      phoneNumber: readText(this.merchantInfo, 'phoneNumber'),
      storeId: store.getStoreId(),
      isTroubleshoot: true,
    };
  }

  private getDeviceDetailForWorkFlow() {
    const variant = getObjectValue(this.device, 'deviceVariantMeta.deviceVariantType');
    return {
      deviceVariant: variant,
      deviceType: 'SOUND_BOX',
      deviceVariantType: variant,
      deviceId: this.device.deviceId,
      displayName: this.device.alias,
    };
  }
}
