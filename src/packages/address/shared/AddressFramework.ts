import { type ScreenRef, topScreen, whenBackOn } from '../../../navigation/openScreens';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { describeFailure } from '../../shared/packageHost';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import type { PathParams, ServiceFactory } from '../../shared/services/BaseService';
import { addressServices } from '../services/addressServices';
import { ADDRESS_SERVICES, EventConstant } from './addressConstants';
import type { AddressOptions } from './addressHost';

/** After an init call, failed or not, exactly one of the package's screens takes the place of the one that asked. */
class AddressServiceUiHandler {
  constructor(private readonly options: AddressOptions) {}

  handleUI(service: string, answer: unknown, askedBy: ScreenRef): void {
    const { workFlowData, entity, callBacks, appBarProps, uiHandler } = this.options;
    if (!uiHandler || service !== ADDRESS_SERVICES.INIT_SERVICE) return;

    const addressData = ownEntry(answer, 'data');
    const { mapCheckKey } = workFlowData.config;
    const mayMove =
      mapCheckKey !== undefined && readList(addressData, 'editableFields').includes(mapCheckKey);
    const open = () =>
      uiHandler.replace(mayMove ? ROUTE_KEYS.addressMap : ROUTE_KEYS.addressCorrection, {
        workFlowData,
        entity,
        callBacks,
        appBarProps,
        ...(addressData ? { addressData } : { apiError: true }),
      });
    // A host outside the app's stack has no screen that could have been left.
    if (askedBy.key) whenBackOn(askedBy, open);
    else open();
  }
}

/** The correction of one store's address. Hosts get it from `AddressFrameworkManager` and start with "INIT_SERVICE". */
export class AddressFramework {
  private readonly services: ServiceFactory;
  private readonly ui: AddressServiceUiHandler;

  constructor(private readonly options: AddressOptions) {
    this.services = addressServices(options.apiConfig);
    this.ui = new AddressServiceUiHandler(options);
  }

  /**
   * Resolves with the answer's body; rejects with the failed response or an error of the package.
   * `askedBy` is the screen that an init call replaces, once it is on top and unless it has closed: a screen that may
   * be covered when it asks hands in its life.
   */
  executeService(
    service: string,
    payload?: unknown,
    pathParams?: PathParams,
    askedBy: ScreenRef = topScreen(),
  ): Promise<unknown> {
    const call = this.run(service, payload, pathParams, askedBy);
    // A failed init shows its own error view, so a host need not listen.
    if (service === ADDRESS_SERVICES.INIT_SERVICE) call.catch(() => {});
    return call;
  }

  handleLogging(eventName: string, data: UnknownRecord): void {
    this.options.workFlowData.logEvent?.(eventName, data);
  }

  readonly getApiConfig = () => this.options.apiConfig;
  readonly getWorkFlowData = () => this.options.workFlowData;
  readonly getEntity = () => this.options.entity;
  readonly getAppBarProps = () => this.options.appBarProps;
  readonly getUIHandler = () => this.options.uiHandler;
  readonly getCallBacks = () => this.options.callBacks;

  private async run(
    service: string,
    payload: unknown,
    pathParams: PathParams | undefined,
    askedBy: ScreenRef,
  ): Promise<unknown> {
    const { workflowType } = this.options.workFlowData;
    let answer: unknown;
    try {
      answer = await this.services.getService(service).execute(service, payload, pathParams);
    } catch (error) {
      const { code, message } = describeFailure(error);
      this.handleLogging(EventConstant.ADDRESSCOLLECTION_ERRORED, {
        service,
        workflowType,
        errorCode: code,
        error: message,
      });
      this.ui.handleUI(service, undefined, askedBy);
      throw error;
    }
    this.handleLogging(EventConstant.ADDRESSCOLLECTION_API_SUCCESS, { service, workflowType });
    this.ui.handleUI(service, answer, askedBy);
    return answer;
  }
}
