/*
 * Turns the choices of a sale into a registration and then has a consent code requested for it.
 * `onContinue` builds one set of fields that serves the click event, the init request and the
 * result event. An accepted answer puts its registration id in the store, and the consent request
 * that follows uses the same id. That second answer supplies the session token, after which the
 * code entry step opens.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { readText } from '../../../../utils/read';
import { entryPointOf } from '../../../shared/getEntryPoint';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';
import type { MappingLocation, PlanChoice } from '../saleChoices';

export const StoreTitleDisplay = { CBS_NAME: 'CBS_NAME', DISPLAY_NAME: 'DISPLAY_NAME' } as const;

export interface PosChargeSlipParams extends PlanChoice {
  address?: MappingLocation;
}

export class PosChargeSlipDataProvider extends PosRegistrationProvider {
  /** Opens the registration and has the merchant's code sent. */
  async onContinue(params: PosChargeSlipParams, storeDisplayTitleType: string): Promise<void> {
    const { merchantId, storeId, flowIdentifier } = this;
    const { rentalPlan: planId, terminalId, planSuggestionId, vendor, address, phoneNumber } = params;
    // The phone number is not among these fields, so it reaches neither the events nor the init
    // request; it is only handed on to the next screen.
    const order = {
      planId,
      merchantId,
      storeId,
      terminalId,
      planSuggestionId,
      storeDisplayTitleType,
      vendor,
    };
    const entryPoint = entryPointOf({ ...this.store.getSourceParams(), isTroubleshoot: false });
    const fields = {
      flowIdentifier,
      sourceFlowType: entryPoint.type,
      sourceFlowId: entryPoint.taskId,
      ...order,
      ...address,
    };
    postBulkEvent(AnalyticsEvents.POS_CONFIGURE_DEVICE_CLICKED, fields);

    const answer = await this.ask(
      PosRegistrationDataSource.initRegistration({ ...order, entryPoint, address }),
    );
    // Without an answer no id is stored and no code is requested, for instance when the agent went
    // back while the request was out.
    if (!answer) return;
    const registrationId = readText(answer.data, 'registrationId');
    // A successful answer with an empty id still counts as a failure, as the consent request needs
    // the id.
    const success = answer.success && registrationId !== '';
    this.post(AnalyticsEvents.POS_INIT_REGISTRATION, { ...fields, registrationId, success });
    if (!success) return this.fail(answer, 'initRegistration');
    this.store.setFlowId(registrationId);
    await this.handleInitConsentRequest(registrationId, phoneNumber);
  }

  private async handleInitConsentRequest(registrationId: string, phoneNumber?: string): Promise<void> {
    const answer = await this.ask(
      PosRegistrationDataSource.initConsent({ merchantId: this.merchantId }, registrationId),
    );
    if (!answer) return;
    if (!answer.success) return this.fail(answer, 'handleInitConsentRequest', 'failure');
    this.setSessionToken(readText(answer.data, 'sessionId'));
    this.moves.push(ROUTERS.PosVerifyNumber, 'handleInitConsentRequest=>success', { phoneNumber });
  }
}
