/*
 * Answers the questions about sectors: which one a place lies in, which ones an agent may enter,
 * and the figures and staff of each. Nearly everything starts from the `sectorIds` of a person,
 * which are resolved to sector records through the world. The figures are derived from the number
 * of services in the sector, and the detail view builds on the same figures, so list and details
 * agree. The report, competitor and agent tracker answers are merged into the same table, and the
 * competitor stickers are offered as codes.
 */
import { failure, ok } from '../../answers';
import type { Topic } from '../../types';
import { type Sector, sectorAt } from '../../world/sectors';
import type { World } from '../../world/World';
import { workOf } from '../team/scorecards';
import { agentTrackerAnswers } from './agentTracker';
import { COMPETITORS, competitorAnswers, competitorSticker } from './competitors';
import { listMerchants, servicesIn } from './merchantList';
import { sectorReportAnswers } from './sectorReport';

/**
 * Keeps the order of the person's `sectorIds` and yields the world's own sector records, which the
 * access check below compares by identity.
 */
const sectorsOf = (world: World, agentId: string): Sector[] =>
  world.person(agentId).sectorIds.map((sectorId) => world.sector(sectorId));

/**
 * Only the total is counted; the active numbers are fixed shares of it, rounded to whole
 * merchants. A total of 5 gives 3 daily (5 × 0.6) and 4 monthly (3.5 rounded up).
 */
function figuresOf(world: World, { sectorId }: Sector) {
  const total = servicesIn(world, sectorId).length;
  return {
    sectorId,
    totalNumberOfMerchantInSector: total,
    dailyActiveMerchant: Math.round(total * 0.6),
    monthlyActiveMerchant: Math.round(total * 0.7),
  };
}

function detailsOf(world: World, sector: Sector) {
  const { sectorId, totalNumberOfMerchantInSector, dailyActiveMerchant, monthlyActiveMerchant } = figuresOf(
    world,
    sector,
  );
  // Only active agents assigned to this sector are listed; other roles and inactive people are
  // left out even if they hold the sector.
  const users = world.people
    .filter(
      ({ role, status, sectorIds }) =>
        role === 'AGENT' && status === 'ACTIVE' && sectorIds.includes(sectorId),
    )
    .map((person) => {
      const { userId, name, phoneNumber, role } = person;
      // Only the first two words of the name are used: a third word is dropped, and a single word
      // leaves `lastName` undefined, so JSON omits it.
      const [firstName, lastName] = name.split(' ');
      const work = workOf(world, person);
      return {
        userId,
        firstName,
        lastName,
        phoneNumber,
        role,
        shortNote: person.employmentType,
        lastActiveDate: Date.now(),
        kycAndImpsVerifiedMerchant: work.kycedAcquiredCount,
        onboardingMerchantCount: work.acquisitionCount,
        servicedMerchantCount: work.serviceCount,
      };
    });
  // The values reuse the figures computed above, so the labels "Paid today" and "Paid this month"
  // show the 60% and 70% shares, not counted payments.
  return {
    users,
    sectorAttribute: [
      { key: 'sectorId', displayText: 'Sector', value: sectorId },
      { key: 'name', displayText: 'Locality', value: sector.name },
      { key: 'total', displayText: 'Active stores', value: totalNumberOfMerchantInSector },
      { key: 'daily', displayText: 'Paid today', value: dailyActiveMerchant },
      { key: 'monthly', displayText: 'Paid this month', value: monthlyActiveMerchant },
    ],
  };
}

/**
 * The search puts its text in upper case before comparing, so "kor" finds ids that contain "KOR".
 * The access check uses `includes` on objects, so it holds only while `world.sector` returns the
 * same record for the same id; a copy would make each sector inaccessible. In the merged table a
 * later spread replaces an earlier answer with the same key.
 */
export const sectorsTopic: Topic = {
  answers: (world) => ({
    'GET apis/merchant-onboarding/v1/users/validate/sector': ({ query, agentId }) => {
      const place = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
      // Only the agent's own sectors are searched. A place inside somebody else's sector gives the
      // same reply as a place in none: status 200 with `success` false, not an error status.
      const sector = sectorAt(sectorsOf(world, agentId), place);
      return sector ? ok([sector.sectorId]) : { status: 200, body: { success: false } };
    },
    'GET apis/merchant-onboarding/v3/fos-app/merchant/sector': ({ agentId }) =>
      ok(sectorsOf(world, agentId).map((sector) => figuresOf(world, sector))),

    'GET apis/merchant-onboarding/v3/fos-app/merchant/sector/search': ({ query }) =>
      ok(
        world.sectors
          .filter(({ sectorId }) => sectorId.includes(query.sectors?.toUpperCase() ?? ''))
          .map((sector) => figuresOf(world, sector)),
      ),

    'GET apis/merchant-onboarding/v3/fos-app/merchant/sector/:sectorId': ({ params }) =>
      ok(detailsOf(world, world.sector(params.sectorId))),

    'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list': (request) =>
      listMerchants(world, request),

    'GET apis/sarnet/v1/agent/accessible/sectors': ({ query, agentId }) =>
      ok({ sectors: world.person(query.reporteeId ?? agentId).sectorIds.map((sectorId) => ({ sectorId })) }),

    'GET apis/sarnet/v1/agent/isAccessible/:sectorId': ({ params, agentId }) =>
      sectorsOf(world, agentId).includes(world.sector(params.sectorId))
        ? ok()
        : failure(400, 'SECTOR_NOT_ACCESSIBLE', 'You have no access to this sector'),

    'GET apis/sarnet/v1/onboarding/isValidSector/:sectorId': ({ params }) =>
      ok({ sectorId: world.sector(params.sectorId).sectorId }),

    ...sectorReportAnswers(world),
    ...competitorAnswers(world),
    ...agentTrackerAnswers(world),
  }),
  codes: {
    'Other providers': {
      'Other provider, our merchant': competitorSticker(COMPETITORS.tagged),
      'Other provider, shop nearby': competitorSticker(COMPETITORS.near),
      'Other provider, shop far away': competitorSticker(COMPETITORS.far),
      'Other provider, unknown shop': competitorSticker(COMPETITORS.unknown),
    },
  },
};
