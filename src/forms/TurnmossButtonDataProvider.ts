import { TurnmossFormsConfig } from '../config/families/TurnmossFormsConfig';
import { AppConstants } from '../constants/AppConstants';
import type { AppLocation } from '../context/AppContext';
import { UserContext } from '../context/UserContext';
import { LocationHelper } from '../device/LocationHelper';
import { DeviceInfo } from '../host/DeviceInfo';
import { showLongToast } from '../host/toast';
import { ScreenLife } from '../navigation/ScreenLife';
import type { NetworkResponse } from '../net/NetworkResponse';
import { readFlag, readRecord, readText } from '../utils/read';
import { FormTypeEnum } from './FormTypeEnum';
import { getSafeUserId } from './getSafeUserId';
import { handleErrorResponse } from './handleErrorResponse';
import {
  type FormContext,
  type FormMetaData,
  type FormPosition,
  showSurveyFormForMeta,
} from './showSurveyFormForMeta';
import { FETCH_LOCATION_ERROR_MESSAGE } from './TURNMOSS_CONSTANTS';
import { type FormMerchant, type FormRequest, TurnmossButtonApi } from './TurnmossButtonApi';

export interface TurnmossPress {
  formType: string;
  merchant?: FormMerchant;
  /** Asked at the press. */
  agentLocation?: () => Promise<FormPosition>;
  /** Hears of each answered submission whether it was accepted. */
  onFormSubmitCallback?: (success: boolean) => void;
}

interface ButtonView {
  setLoading?: (isLoading: boolean) => void;
  life?: ScreenLife;
}

const isOnNewService = async (): Promise<boolean> =>
  readFlag(await TurnmossFormsConfig.clazz.getInstance().getConfig(), 'executeFormWorkflowsOnV1');

/** Fetches the address of a form's page and opens it. */
export class TurnmossButtonDataProvider {
  agentCurrentLocation: FormPosition | undefined;
  private readonly setLoading: ((isLoading: boolean) => void) | undefined;
  private readonly life: ScreenLife;

  constructor({ setLoading, life = new ScreenLife() }: ButtonView = {}) {
    this.setLoading = setLoading;
    this.life = life;
  }

  async onClickTurnmossButton(press: TurnmossPress): Promise<void> {
    const { formType, merchant, agentLocation } = press;
    this.updateLoading(true);
    try {
      const body = await this.getRequestPayloadForTurnmossUrl(formType, merchant, agentLocation);
      const form = await this.getForm(body);
      // Over another store's page it would be taken for that store's form.
      if (form && this.life.isOnTop) this.handleGetDataSuccess(press, body, form);
    } catch (error) {
      await handleErrorResponse(error);
    } finally {
      this.updateLoading(false);
    }
  }

  async getRequestPayloadForTurnmossUrl(
    formType: string,
    merchant?: FormMerchant,
    agentLocation?: TurnmossPress['agentLocation'],
  ): Promise<FormRequest> {
    if (!(await isOnNewService())) {
      return { formType, merchant, clientContext: await DeviceInfo.getKestrumContext(true) };
    }
    if (agentLocation) return { formType, merchant, agentLocation: await agentLocation() };
    try {
      const { lat, lon } = await this.getLocationWithPromise();
      this.agentCurrentLocation = { latitude: lat, longitude: lon };
      return { formType, merchant, agentLocation: this.agentCurrentLocation };
    } catch {
      showLongToast(FETCH_LOCATION_ERROR_MESSAGE);
      return { formType, merchant };
    }
  }

  async getTurnmossUrlAndData(body: FormRequest): Promise<NetworkResponse> {
    return (await isOnNewService())
      ? TurnmossButtonApi.getTurnmossUrl(body)
      : TurnmossButtonApi.getTurnmossUrlAndData(body);
  }

  /** The service's record of the form; none when it gives the form to nobody now. Fails when it has no page. */
  async getForm(body: FormRequest): Promise<Record<string, unknown> | undefined> {
    const answer = await this.getTurnmossUrlAndData(body);
    if (!readFlag(answer.data, 'success')) return undefined;
    const form = readRecord(answer.data, 'data');
    if (!readText(form, 'turnmossFormUrl')) throw answer;
    return form;
  }

  handleGetDataSuccess(press: TurnmossPress, body: FormRequest, form: Record<string, unknown>): void {
    showSurveyFormForMeta({
      uri: readText(form, 'turnmossFormUrl'),
      context: { ...this.getBasicContext(body), userId: this.getUserId(body, readText(form, 'userId')) },
      formId: press.formType,
      formMetaData: this.getFormMetaData(press, form),
    });
  }

  getBasicContext({ formType, merchant }: FormRequest): FormContext {
    const { merchantId, storeId } = merchant ?? {};
    return merchantId && storeId ? { formType, merchantId, storeId } : { formType };
  }

  getUserId({ formType, merchant }: FormRequest, serviceUserId: string): string {
    const agentId = UserContext.getInstance().getAgentId();
    const isAboutStore = formType === FormTypeEnum.STORE_AUDIT || formType === FormTypeEnum.STORE_SURVEY;
    return getSafeUserId(
      serviceUserId,
      isAboutStore ? [merchant?.merchantId, merchant?.storeId, agentId].join('|') : agentId,
    );
  }

  /** The button shows the change with the next frame. */
  updateLoading(isLoading: boolean): void {
    const { setLoading } = this;
    if (setLoading) requestAnimationFrame(() => setLoading(isLoading));
  }

  /** A new fix of the agent's position; fails without one, also when the agent refused the permission. */
  getLocationWithPromise(): Promise<AppLocation> {
    return new Promise((resolve, reject) => {
      LocationHelper.enableLocation((location, error) => {
        if (location) resolve(location);
        else reject(error);
      }).catch(reject);
    });
  }

  private getFormMetaData(
    { formType, onFormSubmitCallback }: TurnmossPress,
    form: Record<string, unknown>,
  ): FormMetaData | undefined {
    const start = onFormSubmitCallback && { onFormSubmitCallback };
    if (readFlag(form, 'existingFeedbackPresent')) {
      return { ...start, prefilledData: form.feedbackUserResponse };
    }
    return formType === FormTypeEnum.EDC_FORM
      ? { ...start, workflow: AppConstants.WORKFLOW_TYPE.EDC_FORM_CREATE }
      : start;
  }
}
