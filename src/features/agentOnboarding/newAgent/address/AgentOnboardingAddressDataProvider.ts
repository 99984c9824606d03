import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { holdBack } from '../../../../navigation/holdBack';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import { isUnanswered } from '../../../../net/resultHandlers';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { wayOut } from '../../../../routing/wayOut';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { failureFields, isConfirmed } from '../../answers';
import { WORKFLOW_TYPE } from '../../shared/SelfOnboardingConstants';
import type { AddressForm, AgentAddress, AgentDetails } from '../AgentOnboardingLeadGenContext';
import { AgentOnboardingLeadGenContext } from '../AgentOnboardingLeadGenContext';
import { AgentOnboardingLeadGenDataSource } from '../AgentOnboardingLeadGenNetworkHelper';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';

export const ADDRESS_LINES = ['building', 'street', 'landmark'] as const;

type AddressLine = (typeof ADDRESS_LINES)[number];

type AddressState = AddressForm & { loader: boolean };

const EMPTY_FORM: AddressForm = {
  building: '',
  street: '',
  landmark: '',
  pinCode: '',
  locality: '',
  city: '',
  state: '',
  initialLocalityList: [],
  localityList: [],
  resolvedPinCode: '',
  pinCodeErrorMsg: '',
  buildingErrorMsg: '',
  streetErrorMsg: '',
  landmarkErrorMsg: '',
};

const addressOf = ({
  building,
  street,
  landmark,
  pinCode,
  locality,
  city,
  state,
}: AddressForm): AgentAddress => ({
  building,
  street,
  landmark,
  pinCode,
  locality,
  city,
  state,
});

export const checkButtonDisabled = (form: AddressState): boolean =>
  form.loader ||
  Object.values(addressOf(form)).some((value) => !value.trim()) ||
  form.pinCode !== form.resolvedPinCode ||
  Boolean(form.pinCodeErrorMsg || form.buildingErrorMsg || form.streetErrorMsg || form.landmarkErrorMsg);

export class AgentOnboardingAddressDataProvider {
  private readonly creation = new OnceOnly();
  private readonly context = AgentOnboardingLeadGenContext.getInstance();
  readonly state = new ViewState<AddressState>({
    ...EMPTY_FORM,
    ...this.context.getAgentAddress(),
    loader: false,
  });

  constructor(private readonly life: ScreenLife) {}

  /** A form that was left while its lookup ran would wait for that answer for good. */
  populateDataOnLoad(): void {
    const { pinCode, resolvedPinCode, pinCodeErrorMsg } = this.state.value;
    if (pinCode !== resolvedPinCode && !pinCodeErrorMsg) this.onPincodeChange(pinCode);
  }

  onLineChange(line: AddressLine, text: string): void {
    this.state.update({ [line]: text });
  }

  checkLine(line: AddressLine): void {
    const isValid = new RegExp(AppConstants.ADDRESS_REGEX).test(this.state.value[line]);
    this.state.update({ [`${line}ErrorMsg`]: isValid ? '' : AppConstants.INVALID_ADDRESS });
  }

  readonly onPincodeChange = (pinCode: string): void => {
    this.life.newest('pinCode');
    this.state.update({ pinCode });
    if (pinCode.length === AppConstants.PINCODE_MAX_LENGTH) this.checkPincodeRegex();
  };

  readonly checkPincodeRegex = (): void => {
    const { pinCode } = this.state.value;
    if (AppConstants.PINCODE_REGEX.test(pinCode)) void this.fetchPincodeDetails(pinCode);
    else this.state.update({ pinCodeErrorMsg: AppConstants.INVALID_PINCODE });
  };

  readonly filterLocalities = (text = ''): void =>
    this.state.update({
      localityList: this.state.value.initialLocalityList.filter((name) =>
        name.toLowerCase().includes(text.toLowerCase()),
      ),
    });

  readonly onLocalitySelect = (index: number): void => {
    const { pinCode, localityList, initialLocalityList } = this.state.value;
    const locality = localityList[index] ?? '';
    postBulkEvent(AnalyticsEvents.SELECT_LOCALITY_CLICK, {
      selectedAgentPinCode: pinCode,
      selectedAgentLocality: locality,
    });
    this.state.update({ locality, localityList: initialLocalityList });
  };

  readonly onSubmit = (): void => {
    // A press on the footer takes the focus from no entry.
    for (const line of ADDRESS_LINES) this.checkLine(line);
    if (checkButtonDisabled(this.state.value)) return;
    void this.state.oneAtATime('loader', () => this.createProfile(addressOf(this.state.value)));
  };

  readonly onBack = (): void => {
    const { loader: _loader, ...form } = this.state.value;
    this.context.setAgentAddress(form);
    wayOut(this.life);
  };

  private async fetchPincodeDetails(pinCode: string): Promise<void> {
    const isNewest = this.life.newest('pinCode');
    const result = await AgentOnboardingLeadGenDataSource.fetchPincodeDetails(pinCode);
    if (!isNewest()) return;
    const details = readList(result.data, 'pincodeDetails');
    if (details.length === 0) {
      postBulkEvent(AnalyticsEvents.AGENT_INVALID_PINCODE_ERROR, {
        selectedAgentPinCode: pinCode,
        ...failureFields(result),
      });
      this.state.update({ pinCodeErrorMsg: getErrorMsg(result, AppConstants.INVALID_PINCODE) });
      return;
    }
    const localities = details.map((detail) => readText(detail, 'locality'));
    const { locality, resolvedPinCode } = this.state.value;
    const keepsChoice = resolvedPinCode === pinCode && localities.includes(locality);
    this.state.update({
      city: readText(details[0], 'district'),
      state: readText(details[0], 'state'),
      locality: keepsChoice ? locality : localities[0],
      localityList: localities,
      initialLocalityList: localities,
      resolvedPinCode: pinCode,
      pinCodeErrorMsg: '',
    });
  }

  /** The first form accepts only a number that no agent has. */
  private async isNumberTaken({ phoneNumber = '', agentType = '' }: Partial<AgentDetails>): Promise<boolean> {
    const result = await AgentOnboardingLeadGenDataSource.checkEligibility({
      phoneNumber,
      roleSelected: agentType,
    });
    return !isConfirmed(result) && !isUnanswered(result);
  }

  private async createProfile(address: AgentAddress): Promise<void> {
    const details = this.context.getAgentDetails();
    const sectors = this.context.getAgentSectors();
    const fields = {
      ...this.context.eventFields(),
      selectedAgentSectorList: sectors.join(','),
      selectedAgentBuilding: address.building,
      selectedAgentStreet: address.street,
      selectedAgentLandmark: address.landmark,
      selectedAgentPinCode: address.pinCode,
      selectedAgentLocality: address.locality,
      selectedAgentCity: address.city,
      selectedAgentState: address.state,
      selectedAgentEducationQualification: details.educationQualification,
    };
    postBulkEvent(AnalyticsEvents.SUBMIT_ADDRESS_CLICK, fields);
    const request = {
      userCreationRequestByManager: { ...details, sectors, address: [address] as [AgentAddress] },
      workflowType: WORKFLOW_TYPE,
    };
    const creation = this.creation.send(
      () => AgentOnboardingLeadGenDataSource.createProfile(request),
      () => this.isNumberTaken(details),
    );
    const result = await holdBack(this.life, creation);
    if (isConfirmed(result)) {
      const showSuccess = () => NavigationHelper.push(ROUTERS.AgentOnboardingLeadGenSuccess);
      followUp(this.life, showSuccess, AgentOnboardingLeadGenTexts.AGENT_DETAILS_CAPTURED);
    } else {
      postBulkEvent(AnalyticsEvents.SUBMIT_ADDRESS_ERROR, { ...fields, ...failureFields(result) });
      showErrorModal(this.life, { body: getErrorMsg(result), orToast: true });
    }
  }
}
