/*
 * Shows the speaker landing page and leads from it into deployment, service, pickup, inventory or
 * SIM replacement. The component passes texts and callbacks to the shared landing layout, while
 * the provider picks the tiles from the settings and makes the moves. The route's source
 * parameters go into the shared store when the page gains focus and once more when a deployment
 * starts, so the store matches this page whatever another flow has written there.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import type { GeneralConfigKey } from '../../../config/families/general/GeneralConfigKeys';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { IMAGE_URL } from '../../shared/constants/deviceFlowImages';
import { textSetting } from '../../shared/deviceRequests';
import type { LandingOption } from '../../shared/landing/DeviceLandingPage';
import { DeviceLandingPage } from '../../shared/landing/DeviceLandingPage';
import { SbIcons } from '../../shared/SbIcons';
import { metaOf, useScreenEvents } from '../../shared/useScreenEvents';
import { PICK_UP_STEPS } from '../core/FlowToActionMap';
import { SbDataProvider } from '../core/SbDataProvider';
import { fetchVariantImages } from '../core/sbImages';
import { DAZEZADI_OPTIONS, TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SB_INTRODUCING_DESCRIPTION, SB_INTRODUCING_TEXT } from '../shared/constants/SbFlowTexts';

export class SbLandingPageDataProvider extends SbDataProvider {
  /** Another flow may have been looked into meanwhile, and have left its own source in the store. */
  startNow(params: unknown): void {
    // Comes before the push: the next screen is opened with empty route parameters, so the source
    // is not carried by the route.
    this.setSourceParams(params);
    postBulkEvent(AnalyticsEvents.SB_START_NEW_DEPLOYMENT);
    postBulkEvent(AnalyticsEvents.SB_LANDING_SCREEN_CTA, { cta_action: DAZEZADI_OPTIONS.MAPPING });
    this.open(ROUTERS.SbBenefits, 'startNow');
  }

  /**
   * Service is offered unconditionally, the other three by their settings. A setting that is off
   * leaves `false` in the array, and the filter drops it while keeping the order: with pickup and
   * SIM replacement off, the result is Service, Inventory. The list is built anew on each render,
   * so a changed setting shows at the next one.
   */
  options(): LandingOption[] {
    const isOn = (setting: GeneralConfigKey) => Boolean(getGeneralConfigValue(setting));
    const { SERVICE, PICK_UP, INVENTORY, SIM_REPLACEMENT } = DAZEZADI_OPTIONS;
    return [
      { title: SERVICE, icon: IconRegistry.Service, onPress: () => this.open(ROUTERS.SbServiceScanQR) },
      isOn(GeneralConfigKeys.REVERSE_PICKUP_ENTRY) && {
        title: PICK_UP,
        icon: IconRegistry.PickUp,
        onPress: () => this.pickUp(),
      },
      isOn(GeneralConfigKeys.WMS_INVENTORY_ENTRY) && {
        title: INVENTORY,
        icon: SbIcons.Inventory,
        onPress: () => this.open(ROUTERS.InventoryDashboard),
      },
      isOn(GeneralConfigKeys.SIM_REPLACEMENT_ENTRY) && {
        title: SIM_REPLACEMENT,
        icon: IconRegistry.Service,
        onPress: () => this.open(ROUTERS.SbSimReplacement),
      },
    ].filter((option) => option !== false);
  }

  /**
   * With the setting on, pickup runs through the flow's step table; otherwise it is a plain push
   * of its own screen, and the store's variant and workflow stay as they were.
   */
  private pickUp(): void {
    if (this.store.isReversePickupPlatFormizationEnabled()) {
      // Variant and workflow must both be set before the next step is asked for, since that call
      // takes no arguments. A variant left by an earlier scan, such as TQ_2_0, would otherwise
      // start the pickup in its middle.
      this.store.setTQVariant(PICK_UP_STEPS.DEFAULT);
      this.store.setTQWorkFlow(TQ_WORK_FLOWS.PICK_UP);
      this.handlesFlowNextStep();
    } else {
      this.open(ROUTERS.SbReversePickup);
    }
  }

  /**
   * The function name goes to tracking. Tiles share the default, and the deployment start passes
   * its own to be told apart.
   */
  private open(route: string, funcName = 'onServiceClickListener'): void {
    TrackedNavigationHelper.routePush(this.life, route, {}, { funcName });
  }
}

/** Where every speaker flow begins. */
export const SbLandingPage = ({ route }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbLandingPageDataProvider(life));
  useOnOpen(fetchVariantImages);
  // Also on each return: the flow that was open above has left its own source in the store.
  useFocusedEffectWrapper(() => provider.setSourceParams(route.params), [route.params]);
  // The meta comes from the route and not from the store, so it doesn't depend on what another
  // flow has stored. Without parameters it is '{}'.
  useScreenEvents({ screenName: 'SbLandingPage', meta: metaOf(route.params) });
  return (
    <DeviceLandingPage
      title="Tonquil"
      picture={IMAGE_URL.DAZEZADI}
      heading={SB_INTRODUCING_TEXT}
      description={SB_INTRODUCING_DESCRIPTION}
      startText="START NOW"
      onStart={() => provider.startNow(route.params)}
      demo={{ uri: textSetting(GeneralConfigKeys.DAZEZADI_DEMO_LINK), title: 'Tonquil Demo' }}
      options={provider.options()}
    />
  );
};
