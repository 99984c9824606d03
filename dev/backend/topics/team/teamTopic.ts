/*
 * Answers what the app asks about people: reportees, a search by phone number, flagged merchants,
 * work figures and incentives. Profiles and figures come from the world's people and the services
 * credited to them, while the incentives are computed from the calendar and fixed rates, the same
 * for everyone. The scorecard endpoints are merged in, and the work summary shares their
 * calculation, so both show equal numbers for the same agent and period.
 */
import dayjs from 'dayjs';
import { ok } from '../../answers';
import { photoUrl } from '../../pictures';
import type { Topic } from '../../types';
import type { Person } from '../../world/people';
import { AGENT } from '../../world/people';
import type { World } from '../../world/World';
import { servicedBy } from '../sectors/merchantList';
import { scorecardAnswers, workOf } from './scorecards';

/**
 * Accepts undefined and then finds nobody, which lets memberRecord ask for the manager's manager
 * without a check.
 */
const managerOf = (world: World, person?: Person) =>
  world.people.find(({ userId }) => userId === person?.managerId);

function memberRecord(world: World, person: Person) {
  const { userId, name, role } = person;
  const manager = managerOf(world, person);
  const skipManager = managerOf(world, manager);
  // The hierarchy reaches two levels up at most. It is undefined for a person without a manager,
  // and its inner part is undefined when that manager has none.
  return {
    userId,
    name,
    role,
    agentType: role,
    profileImageUrl: userId === AGENT ? photoUrl('photo', userId) : '',
    agentHierarchy: manager && { name: manager.name, hierarchy: skipManager && { name: skipManager.name } },
  };
}

function incentiveMonth(monthsBack: number) {
  const month = dayjs().subtract(monthsBack, 'month');
  // Earlier months get higher figures. For the current month 12 merchants and 5 speakers make 1200
  // + 750 = 1950; one month back, 21 and 7 make 2100 + 1050 = 3150.
  const [merchants, speakers] = [12 + monthsBack * 9, 5 + monthsBack * 2];
  const total = merchants * 100 + speakers * 150;
  // Values are sent as text; bold marks the total.
  const row = (field: string, value: number, bold = false) => ({ field, value: String(value), bold });
  // The dayjs object is not changed by startOf or endOf, so one month serves all three texts.
  return {
    month: month.format('MMMM YYYY'),
    startDate: month.startOf('month').format('DD MMM'),
    endDate: month.endOf('month').format('DD MMM'),
    totalIncentiveEarned: `₹${total}`,
    earningDetails: {
      unit: 'INR',
      incentiveData: [
        row('Merchant onboarding', merchants * 100),
        row('Speakers', speakers * 150),
        row('Total', total, true),
      ],
    },
    activityDetails: {
      incentiveData: [row('Merchants onboarded', merchants), row('Speakers deployed', speakers)],
    },
  };
}

/** What a manager sees of the team, and an agent of their own figures. */
export const teamTopic: Topic = {
  answers: (world) => ({
    ...scorecardAnswers(world),

    'GET apis/merchant-onboarding/v1/users/flagged-merchant': ({ query }) => {
      // The two counts are independent: a service that is both pending and flagged counts in each.
      const services = servicedBy(world, query.agentId);
      return ok({
        appVerification: services.filter(({ status }) => status === 'PENDING').length,
        physicalVerification: services.filter(({ isFlagged }) => isFlagged).length,
      });
    },

    'GET apis/merchant-onboarding/v1/users/work/summary': ({ agentId, query }) =>
      ok(workOf(world, world.person(agentId), query.reportsPeriod)),

    'GET apis/merchant-onboarding/v2/agent/actions': () => ok([]),

    'GET apis/sarnet/v1/basicProfile/getReportees': ({ agentId }) =>
      ok(world.teamOf(agentId).map((person) => memberRecord(world, person))),

    'GET apis/sarnet/v1/basicProfile/search': ({ query }) => {
      // The number must match exactly. If nobody has it, the answer is still ok but carries
      // undefined, unlike the lookups by id, which refuse with 404.
      const person = world.people.find(({ phoneNumber }) => phoneNumber === query.searchValue);
      return ok(person && memberRecord(world, person));
    },

    'GET apis/sarnet/v1/agent/tracker/getTargetActions': ({ query }) =>
      ok([
        {
          group: 'Tracking',
          actionTypes: world.person(query.targetUserId).managerId ? ['VIEW_AGENT_ACTIVITY'] : [],
        },
        { group: 'Account', actionTypes: ['RESET_DEVICE'] },
      ]),

    'GET apis/sarnet/v1/user/incentive': () =>
      ok({ monthIncentiveReponseList: [0, 1, 2].map(incentiveMonth) }),
  }),
};
