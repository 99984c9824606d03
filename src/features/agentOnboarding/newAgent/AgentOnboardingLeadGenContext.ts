import { agentStore } from '../../../utils/agentStore';
import { readShown } from '../../../utils/read';

export interface AgentDetails {
  name: string;
  phoneNumber: string;
  agentType: string;
  /** Both ids go back to the server as they came. */
  managerId?: unknown;
  payeeManagerId?: unknown;
  educationQualification: string;
}

export interface AgentAddress {
  building: string;
  street: string;
  landmark: string;
  pinCode: string;
  locality: string;
  city: string;
  state: string;
}

export interface AddressForm extends AgentAddress {
  initialLocalityList: string[];
  localityList: string[];
  /** The PIN code that city, state and localities belong to. */
  resolvedPinCode: string;
  pinCodeErrorMsg: string;
  buildingErrorMsg: string;
  streetErrorMsg: string;
  landmarkErrorMsg: string;
}

/** Carries what the manager has entered from screen to screen, until the first screen closes. */
export class AgentOnboardingLeadGenContext {
  static readonly getInstance = agentStore(() => new AgentOnboardingLeadGenContext());

  private agentDetails: Partial<AgentDetails> = {};
  private agentSectors: string[] = [];
  private agentAddress: Partial<AddressForm> = {};

  getAgentDetails(): Partial<AgentDetails> {
    return this.agentDetails;
  }

  setAgentDetails(details: Partial<AgentDetails>): void {
    this.agentDetails = details;
  }

  getAgentSectors(): string[] {
    return this.agentSectors;
  }

  setAgentSectors(sectors: string[]): void {
    this.agentSectors = sectors;
  }

  getAgentAddress(): Partial<AddressForm> {
    return this.agentAddress;
  }

  setAgentAddress(form: Partial<AddressForm>): void {
    this.agentAddress = form;
  }

  /** What every step's event says of the new agent. */
  eventFields() {
    const { name, agentType } = this.agentDetails;
    return {
      selectedAgentName: name,
      selectedAgentRole: agentType,
      selectedManagerId: readShown(this.agentDetails, 'managerId'),
      selectedPayeeManagerId: readShown(this.agentDetails, 'payeeManagerId'),
    };
  }
}
