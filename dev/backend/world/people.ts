/*
 * Provides the staff of the sample world and the ids by which other modules refer to them.
 * `samplePeople` builds a new list on each call, passing everyone through `person`, which fills in
 * an agent's defaults and applies what the caller gives on top. The reporting tree exists only as
 * `managerId` links, with null at its top.
 */
import { agentPermissions, managerPermissions } from './permissions';
import { HSR_LAYOUT, INDIRANAGAR, KORAMANGALA } from './sectors';

export interface Person {
  userId: string;
  name: string;
  phoneNumber: string;
  email: string;
  role: 'AGENT' | 'TL' | 'TSM';
  status: 'ACTIVE' | 'ONBOARDING_INITIATED';
  businessUnit: string;
  employmentType: string;
  referralCode: string;
  /** Whom they report to. */
  managerId: string | null;
  sectorIds: string[];
  permissions: string[];
}

/**
 * Also the default holder of new tasks, the carrier of devices in stock and the one who signed up
 * the sample merchants.
 */
export const AGENT = 'AG2207190001';
export const MANAGER = 'AG2101040001';
/** Reports to the manager and has a team of their own. */
export const TEAM_LEAD = 'AG2106140001';
/**
 * Not yet 'ACTIVE', which keeps this person out of the colleagues to whom `sampleTasks` gives
 * tasks.
 */
export const NEW_AGENT = 'AG2411250001';

/** Whom the remote control can sign in. */
export const signInChoices = { Agent: AGENT, Manager: MANAGER, 'New agent': NEW_AGENT };

export const sessionOf = (agentId: string) => ({
  agentId,
  token: 'sample-token',
  refreshToken: 'sample-refresh-token',
  prefix: 'O-Bearer',
});

/**
 * Position matters: indexes 0 to 15 report to the manager and 16 to 19 to the team lead, while
 * even and odd ones alternate between two sectors. Index 0 gets the id AG2303010101.
 */
const colleagues = [
  'Arjun Reddy',
  'Bhavana Shetty',
  'Chetan Gowda',
  'Deepa Menon',
  'Farhan Sheikh',
  'Gayatri Iyer',
  'Harish Naik',
  'Imran Pasha',
  'Jyothi Hegde',
  'Kiran Patil',
  'Lavanya Murthy',
  'Manoj Yadav',
  'Nandini Bhat',
  'Om Prakash',
  'Pooja Kamath',
  'Rahul Das',
  'Sneha Pillai',
  'Tarun Joshi',
  'Uma Shankar',
  'Vinay Acharya',
];

export function person(
  userId: string,
  name: string,
  phoneNumber: string,
  more: Partial<Person> = {},
): Person {
  // `more` is spread last, so it beats every default. Giving a `role` at all selects the manager's
  // permissions, which is why plain agents leave it out.
  return {
    userId,
    name,
    phoneNumber,
    email: `${name.toLowerCase().replace(' ', '.')}@partner.example`,
    role: 'AGENT',
    status: 'ACTIVE',
    businessUnit: 'MASS_RETAIL',
    employmentType: 'FTC',
    referralCode: `${name.split(' ')[0]?.toUpperCase()}42`,
    managerId: MANAGER,
    sectorIds: [KORAMANGALA, HSR_LAYOUT],
    permissions: more.role ? managerPermissions() : agentPermissions(),
    ...more,
  };
}

/** One team, two levels deep: 19 people report to the manager, four more to the team lead. */
export const samplePeople = (): Person[] => [
  person(AGENT, 'Asha Nair', '9876543210'),
  person(MANAGER, 'Vikram Rao', '9876500001', {
    role: 'TSM',
    managerId: null,
    sectorIds: [KORAMANGALA, HSR_LAYOUT, INDIRANAGAR],
  }),
  person(TEAM_LEAD, 'Meera Kulkarni', '9876500002', { role: 'TL' }),
  person(NEW_AGENT, 'Ravi Kumar', '9876500003', { status: 'ONBOARDING_INITIATED' }),
  ...colleagues.map((name, index) =>
    person(`AG2303010${101 + index}`, name, `9876500${101 + index}`, {
      managerId: index < 16 ? MANAGER : TEAM_LEAD,
      sectorIds: [index % 2 === 0 ? KORAMANGALA : HSR_LAYOUT],
    }),
  ),
];
