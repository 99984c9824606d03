/*
 * Works out the figures of agents and adds them up into scorecards. Visits are counted from the
 * services of an agent in a period, and the other figures are derived from that count, so equal
 * data gives equal results. A scorecard covers one person or everybody below them, while the
 * search for reportees gives each direct report's figures separately. The team topic uses workOf
 * for an agent's own summary.
 */
import { imageUrl } from '../../../../src/constants/deploymentSettings';
import { field, ok, textField } from '../../answers';
import type { Service } from '../../types';
import type { Person } from '../../world/people';
import type { World } from '../../world/World';
import { isInPeriod, pageOf, servicedBy } from '../sectors/merchantList';

const PERIODS = [
  { key: 'TODAY', displayText: 'Today' },
  { key: 'YESTERDAY', displayText: 'Yesterday' },
  { key: 'THIS_MONTH', displayText: 'This Month' },
  { key: 'LAST_MONTH', displayText: 'Previous Month' },
];

/** An agent's figures: the visits of the period, and further counts that differ from agent to agent. */
export function workOf(world: World, person: Person, period?: unknown) {
  const serviceCount = servicedBy(world, person.userId).filter(({ lastServiceAt }) =>
    isInPeriod(lastServiceAt, period),
  ).length;
  // With 9 visits and position 7 in world.people this gives 3 + 2 = 5 acquisitions, hence 3 with
  // KYC and 2 devices. The position must be found by identity, so pass the world's own record, not
  // a copy. Without visits the second part remains, whatever the period.
  const acquisitionCount = Math.ceil(serviceCount / 4) + (world.people.indexOf(person) % 5);
  return {
    kycedAcquiredCount: Math.floor(acquisitionCount * 0.7),
    acquisitionCount,
    serviceCount,
    tqDeployedCount: Math.floor(acquisitionCount / 2),
  };
}

/**
 * Each person is followed by their own reports, at any depth; the user asked about is left out.
 * The managerId links must not form a loop, or this would not end.
 */
const everyoneUnder = (world: World, userId: string): Person[] =>
  world.teamOf(userId).flatMap((person) => [person, ...everyoneUnder(world, person.userId)]);

function categories(world: World, people: Person[], period: unknown) {
  // Nobody to count gives no categories at all, instead of rows of zeros.
  if (people.length === 0) return [];
  const works = people.map((person) => workOf(world, person, period));
  const row = (key: keyof (typeof works)[number], displayText: string) => ({
    key,
    displayText,
    value: works.reduce((sum, work) => sum + work[key], 0),
  });
  // The name is also part of the icon's path, so renaming a category asks for another image.
  const category = (categoryName: string, categoryValues: object[]) => ({
    categoryName,
    categoryIcon: imageUrl(`/images/zub/scorecard/${categoryName}.png`),
    categoryValues,
  });
  return [
    category('Onboarding', [
      row('acquisitionCount', 'Merchants onboarded'),
      row('kycedAcquiredCount', 'With full KYC'),
    ]),
    category('Servicing', [row('serviceCount', 'Stores visited')]),
    category('Devices', [row('tqDeployedCount', 'Speakers deployed')]),
  ];
}

export const scorecardAnswers: Service = (world) => ({
  'GET apis/sarnet/v3/scorecard/reportPeriod': () => ok(PERIODS),

  'GET apis/sarnet/v3/scorecard/user/:userId': ({ params, query }) => {
    // Looking the person up first gives an unknown id status 404 in the aggregated case too, where
    // the team would just be empty.
    const person = world.person(params.userId);
    const people = query.scorecardType === 'AGGREGATED' ? everyoneUnder(world, person.userId) : [person];
    return ok({
      lastUpdatedAt: Date.now(),
      scorecardBucketedResponseList: categories(world, people, query.reportsPeriod),
    });
  },

  'POST apis/sarnet/v1/scorecard/:userId/reportees/search': (request) => {
    // An empty text is contained in every name and so finds the whole team.
    const text = textField(request, 'searchText').trim().toLowerCase();
    const found = world.teamOf(request.params.userId).filter(({ name }) => name.toLowerCase().includes(text));
    // agentCount covers all matches, not just the page. Figures are worked out for the people on
    // the page alone.
    return ok({
      agentCount: found.length,
      userProfileWithWorkSummaryList: pageOf(request, found).map((person) => ({
        id: person.userId,
        agentId: person.userId,
        name: person.name,
        agentType: person.role,
        lastActive: true,
        lastActiveDate: person.status === 'ACTIVE' ? Date.now() : undefined,
        userWorkContext: workOf(world, person, field(request, 'reportPeriod')),
      })),
    });
  },
});
