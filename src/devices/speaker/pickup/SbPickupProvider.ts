import { postBulkEvent } from '../../../analytics/postEvent';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import type { StepTable } from '../../shared/stepLookup';
import { stayHere } from '../../shared/steps/DeviceStep';
import { metaOf } from '../../shared/useScreenEvents';
import { PICK_UP_STEPS, stepTableOf } from '../core/FlowToActionMap';
import type { SbViewInterface } from '../core/SbDataProvider';
import { SbPlacedDeviceProvider } from '../core/SbPlacedDeviceProvider';
import { SB_DEFAULT_VARIANT, TQ_WORK_FLOWS, WORK_FLOW_ACTOR_TYPE } from '../shared/constants/SbFlowConstants';

/** What closes when a pickup is left; the other screens close as screens between these. */
export const PICKUP_SCREENS = [ROUTERS.SbDuesCollection, ROUTERS.SbReversePickup, ROUTERS.SbPickupReason];

/** What the steps of a pickup share, on either path. */
export class SbPickupProvider extends SbPlacedDeviceProvider {
  readonly isPlatform = this.store.isReversePickupPlatFormizationEnabled();

  constructor(life: ScreenLife, view: Omit<SbViewInterface, 'workFlow'> = {}) {
    super(life, { ...view, workFlow: TQ_WORK_FLOWS.PICK_UP });
  }

  /** Whom the checkout charges. */
  get entity() {
    return { entityId: this.merchantId, type: WORK_FLOW_ACTOR_TYPE.MERCHANT, storeId: this.storeId };
  }

  /** The screen from which the pickup began. */
  get sourceScreen(): string {
    return readText(this.store.getSourceParams(), 'sourceScreen') || ROUTERS.SbMapping;
  }

  /** A variant without a table of its own is picked up like the default one. */
  override getFlowActions(): StepTable {
    const table = stepTableOf(TQ_WORK_FLOWS.PICK_UP, this.store.getTQVariant());
    return table[PICK_UP_STEPS.SbPickupReason]
      ? table
      : stepTableOf(TQ_WORK_FLOWS.PICK_UP, SB_DEFAULT_VARIANT);
  }

  /** The back handler of a step: on the platform path its table says whether there is a way back. */
  backOf(stepKey: string, { onLegacyPath }: { onLegacyPath: boolean }): (() => true) | undefined {
    const isAllowed = this.isPlatform ? this.getScreenData(stepKey)?.allowBackHandler : onLegacyPath;
    return isAllowed ? undefined : stayHere;
  }

  /** For the events that spell the two ids out. */
  postSpelledOut(eventType: string, fields: object = {}): void {
    postBulkEvent(eventType, { merchantId: this.merchantId, storeId: this.storeId, ...fields });
  }

  /* The fields of a screen's enter and exit events. */

  screenFields(screenName: string) {
    return {
      flowIdentifier: this.store.getReverseFlowIdentifier(),
      screenName,
      workFlowType: TQ_WORK_FLOWS.PICK_UP,
    };
  }

  stepFields(screenName: string) {
    const { merchantId, storeId, flowId } = this;
    return { ...this.screenFields(screenName), merchantId, storeId, flowId };
  }

  sourceFields(screenName: string) {
    return { ...this.screenFields(screenName), meta: metaOf(this.store.getSourceParams()) };
  }
}
