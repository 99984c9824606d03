/*
 * Prepares and starts the address framework for one store. A run collects the position, the device
 * context and the form settings, gives up if it is no longer the newest, and then either publishes
 * an error for the screen or has the framework run its init service. The order matters, since the
 * framework is built from the context and the settings. Later navigation comes back through the
 * handler defined here.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { AppLocation } from '../../../context/AppContext';
import { getKestrumContextwithLocationCheck } from '../../../device/getKestrumContextwithLocationCheck';
import { LocationHelper } from '../../../device/LocationHelper';
import { URL_CONFIG } from '../../../host/UrlConfig';
import { pop, push, replace } from '../../../navigation/navigationActions';
import { currentScene } from '../../../navigation/navigationRef';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AddressFramework } from '../../../packages/address/shared/AddressFramework';
import { AddressFrameworkManager } from '../../../packages/address/shared/AddressFrameworkManager';
import { ADDRESS_SERVICES, ADDRESS_TENANTS } from '../../../packages/address/shared/addressConstants';
import type { AddressCallBacks, AddressFormConfig } from '../../../packages/address/shared/addressHost';
import type { PackageUiHandler } from '../../../packages/shared/packageHost';
import { ROUTE_KEYS } from '../../../packages/shared/ROUTE_KEYS';
import { Observable } from '../../../utils/Observable';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { AddressConfig } from './AddressConfig';

export const AddressCorrectionTexts = Object.freeze({
  EDIT_ADDRESS: 'Edit Address',
  RETRY: 'RETRY',
  DEFAULT_ERROR: 'Something went wrong.',
  DEFAULT_ERROR_MESSAGE: 'There is some issue please retry.',
  ACTION_NOT_ALLOWED: 'Action Not Allowed',
  ACTION_NOT_ALLOWED_ERR_MESSAGE:
    'The transaction location of the merchant is very far from the onboarding location',
});

const T = AddressCorrectionTexts;

/**
 * Typed as unknown so that includes accepts whatever currentScene returns.
 */
const FLOW_SCREENS: readonly unknown[] = [
  ROUTERS.AddressCorrection,
  ROUTE_KEYS.addressMap,
  ROUTE_KEYS.addressCorrection,
];

/**
 * Only replace is guarded; push and pop go straight to the navigation.
 */
const uiHandler: PackageUiHandler = {
  push,
  pop,
  replace: (route, params) => {
    // An answer that comes after the agent has left must not take another screen's place.
    if (FLOW_SCREENS.includes(currentScene())) replace(route, params);
  },
};

export interface AddressCorrection extends StoreIds {
  workflowType: string;
  addressUpdateAllowed: boolean;
  ineligibilityReason?: string;
  /**
   * Both callbacks are required here, so the caller has to fill in a default, as the container
   * does with a step back.
   */
  callBacks: Required<AddressCallBacks>;
}

interface CorrectionError {
  heading: string;
  message: string;
  showRetry: boolean;
}

/** Builds the address framework for one store and starts it; the framework's screen then takes this one's place. */
export class AddressCorrectionProviderImpl {
  /**
   * While this is undefined the screen shows its loader; a value shows the error instead.
   */
  readonly error = new Observable<CorrectionError | undefined>(undefined);

  constructor(private readonly life: ScreenLife) {}

  async init(correction: AddressCorrection): Promise<void> {
    // Taken before the first wait, so that the check after the waits can tell whether a later run
    // has begun.
    const isNewest = this.life.newest();
    const { workflowType, merchantId, storeId } = correction;
    // Clearing the old error brings the loader back during a retry.
    this.error.set(undefined);

    // Wraps the callback style in a promise. A null position is not an error here; it is passed on
    // to the context call.
    const location = await new Promise<AppLocation | null>(
      (resolve) => void LocationHelper.enableLocation(resolve),
    );
    // A failure becomes undefined instead of rejecting, so the run goes on to the branch that
    // offers a retry.
    const clientContext = await getKestrumContextwithLocationCheck(location).catch(() => undefined);
    const config = await AddressConfig.clazz.getInstance().getAddressConfig(workflowType);
    // One check after the three waits is enough, because nothing visible changes between them.
    if (!isNewest()) return;
    if (clientContext === undefined) {
      this.error.set({ heading: T.DEFAULT_ERROR, message: T.DEFAULT_ERROR_MESSAGE, showRetry: true });
      return;
    }

    // Built before the eligibility test, so a refused store replaces the last instance too, though
    // its init service does not run.
    const framework = this.createAddressFrameworkInstance(correction, config, clientContext);
    if (!correction.addressUpdateAllowed) {
      // The two operators differ on purpose in effect: ?? fills in only a missing reason, so ''
      // stays '' here and becomes the general message through || below.
      const reason = correction.ineligibilityReason ?? T.ACTION_NOT_ALLOWED_ERR_MESSAGE;
      this.error.set({
        heading: T.ACTION_NOT_ALLOWED,
        message: reason || T.DEFAULT_ERROR_MESSAGE,
        showRetry: false,
      });
      return;
    }
    // The screen does not wait for init, so a rejection left uncaught here would have no one to
    // handle it.
    await framework
      .executeService(
        ADDRESS_SERVICES.INIT_SERVICE,
        { clientContext },
        { merchantId, storeId, workflowType },
        this.life,
      )
      // The framework's form shows the failure.
      .catch(() => {});
  }

  /** It replaces the workflow's last instance, which knows another store or position. */
  private createAddressFrameworkInstance(
    { workflowType, merchantId, storeId, callBacks }: AddressCorrection,
    config: AddressFormConfig,
    clientContext: string,
  ): AddressFramework {
    // The footer callback also serves as the back action of the framework's app bar, so leaving
    // means the same on its screens as on this one.
    return AddressFrameworkManager.getAddressFrameworkBuilder()
      .apiConfig({ tenant: ADDRESS_TENANTS.ZUB, baseUrl: URL_CONFIG.BASE_URL, servicesConfig: {} })
      .workFlowData({
        workflowType,
        config,
        // The spread hands over a fresh object, also when the event comes without data.
        logEvent: (name, data) => postBulkEvent(name, { ...data }),
        eventMetaData: { merchantId, storeId },
      })
      .entity({ entityId: merchantId, type: 'MERCHANT', storeId, clientContext })
      .callBacks(callBacks)
      .appBarProps({
        title: T.EDIT_ADDRESS,
        onBackPress: callBacks.errorScreenFooterCallback,
        hideHelp: true,
      })
      .uiHandler(uiHandler)
      .build();
  }
}
