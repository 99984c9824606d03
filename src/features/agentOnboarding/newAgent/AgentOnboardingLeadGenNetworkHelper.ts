import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { AddressRequests } from '../../onboarding/shared/actions/addressActions';
import type { SelfOnboardingConstants } from '../shared/SelfOnboardingConstants';
import type { AgentAddress, AgentDetails } from './AgentOnboardingLeadGenContext';

const ONBOARDING = `${ServicePrefixes.SARNET}/v1/onboarding`;

export type ManagerType = keyof typeof SelfOnboardingConstants.MANAGER_TYPE;

export interface ProfileCreation {
  userCreationRequestByManager: Partial<AgentDetails> & { sectors: string[]; address: [AgentAddress] };
  workflowType: string;
}

export const AgentOnboardingLeadGenNetworkHelper = {
  fetchRoles: () => NetworkApiService.get(`${ONBOARDING}/list/roles`),
  fetchManagers: (agentType: string) =>
    NetworkApiService.get(`${ONBOARDING}/fetch/eligible/managers`, { agentType }),
  searchManager: (query: { managerType: ManagerType; agentType: string; searchedPhoneNumber: string }) =>
    NetworkApiService.get(`${ONBOARDING}/isEligible/manager`, query),
  checkEligibility: ({ phoneNumber, roleSelected }: { phoneNumber: string; roleSelected: string }) =>
    NetworkApiService.get(apiPath`${ONBOARDING}/check/eligibility/${phoneNumber}`, { roleSelected }),
  fetchPincodeDetails: (pincode: string) => AddressRequests.pincode(pincode),
  createProfile: (body: ProfileCreation) => NetworkApiService.post(`${ONBOARDING}/profile/create`, body),
};

export const AgentOnboardingLeadGenDataSource = AgentOnboardingLeadGenNetworkHelper;
