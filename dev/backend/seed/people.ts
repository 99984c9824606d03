import { sampleAgent } from './agent';

/** The signed-in agent as the agent service describes them. */
export const agentProfile = {
  userId: sampleAgent.agentId,
  name: 'Asha Nair',
  phoneNumber: '9876543210',
  email: 'asha.nair@partner.example',
  role: 'FIELD_SALES_EXECUTIVE',
  businessUnit: 'MASS_RETAIL',
  employmentType: 'FTC',
  status: 'ACTIVE',
  referralCode: 'ASHA42',
  userKycdetails: { kycRequired: false, kycRecommended: false, kycStatus: 'COMPLETED' },
  attributes: {
    SHORT_NOTE: 'Koramangala and HSR Layout',
    LAST_ACTIVE_DATE: new Date().toISOString(),
    PASSCODE_BYPASS_ALLOWED: false,
  },
};
