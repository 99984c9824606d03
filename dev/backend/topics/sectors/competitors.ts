/*
 * Holds sample shops that use another provider's sticker, and answers what is known of one and how
 * much open work there is at a store. A shop is found by its payment address; when it is linked to
 * a store of the world, the merchant and the open tasks are reached through that store id. The
 * task counts accept a second kind of id as well, which leads to a store without any competitor.
 */
import { isPending } from '../../../../src/features/tasks/shared/taskEnums';
import { notFound, ok } from '../../answers';
import type { Service } from '../../types';
import { near, type Place } from '../../world/places';
import { STORES } from '../../world/sampleMerchants';
import { sectorAt } from '../../world/sectors';
import { state, type World } from '../../world/World';
import { taskRecord } from '../tasks/taskRecords';

/** A shop as another payment provider's sticker shows it. */
export interface Competitor {
  vpa: string;
  providerName: string;
  businessName: string;
  /**
   * Null when it is not known where the shop is; its record then has no coordinates and no
   * sectors.
   */
  place: Place | null;
  profileState: 'HIGH' | 'MEDIUM' | 'LOW';
  /** Set when the shop is one of ours too. */
  storeId: string | null;
}

export const COMPETITORS = {
  tagged: 'lakshmi.store@otherpay',
  near: 'juice.corner@otherpay',
  far: 'highway.dhaba@quickpe',
  unknown: 'nobody@quickpe',
};

export const competitorSticker = (vpa: string): string => `upi://pay?pa=${vpa}&pn=Shop`;

/**
 * `more` is spread last, so it overrides the defaults of a medium profile and no store. The
 * provider's name follows from the end of the address: "otherpay" gives OtherPay, anything else
 * QuickPe.
 */
const competitor = (
  vpa: string,
  businessName: string,
  place: Place | null,
  more: Partial<Competitor> = {},
): Competitor => ({
  vpa,
  providerName: vpa.endsWith('otherpay') ? 'OtherPay' : 'QuickPe',
  businessName,
  place,
  profileState: 'MEDIUM',
  storeId: null,
  ...more,
});

/**
 * The samples cover the cases that differ in the answers: a shop linked to a store, one nearby,
 * one far off and one without a place.
 */
export const competitorsOf = state((world) => [
  competitor(COMPETITORS.tagged, 'Lakshmi Provision Store', world.store(STORES.lakshmi).place, {
    storeId: STORES.lakshmi,
    profileState: 'HIGH',
  }),
  competitor(COMPETITORS.near, 'Juice Corner', near(-40, 45)),
  competitor(COMPETITORS.far, 'Highway Dhaba', near(900, 800), { profileState: 'LOW' }),
  competitor('flower.cart@quickpe', 'Flower Cart', null),
]);

/**
 * `storeId` is taken out of the rest and put back together with the merchant's id just when it is
 * set, so an unlinked shop has neither key. Spreading a null place adds nothing.
 */
export function competitorRecord(world: World, { place, storeId, ...shop }: Competitor) {
  const sector = place && sectorAt(world.sectors, place);
  return {
    ...shop,
    ...place,
    ...(storeId && { storeId, merchantId: world.store(storeId).merchantId }),
    offerAvailable: shop.profileState === 'HIGH',
    sectorIds: sector ? [sector.sectorId] : [],
  };
}

/** The id is another provider's payment address, or a merchant's and a store's id joined by "_". */
function openTaskCounts(world: World, id = '') {
  // The payment address is tried first. Otherwise the part after the first "_" counts: "M1_S1"
  // gives the store "S1". A known competitor without a store also falls through to the split.
  const storeId = competitorsOf(world).find(({ vpa }) => vpa === id)?.storeId ?? id.split('_')[1];
  const open = world.tasks.filter((task) => task.storeId === storeId && isPending(task.status));
  // The first open task supplies `entityMeta` for the whole answer, while the numbers cover all
  // open ones: two tasks worth 10 and 20 points give the values 2 and 30.
  const [first] = open;
  if (!first) return { tasksPresent: false, attributes: [] };
  return {
    tasksPresent: true,
    attributes: [
      { value: open.length, displayText: 'tasks' },
      { value: open.reduce((sum, { points }) => sum + points, 0), displayText: 'points' },
    ],
    entityMeta: taskRecord(world, first).entityMeta,
  };
}

export const competitorAnswers: Service = (world) => ({
  'GET apis/merchant-onboarding/v1/fos-app/competitor/profile/:vpa': ({ params }) => {
    // An address outside the samples, such as `COMPETITORS.unknown`, is answered with `notFound`.
    const shop = competitorsOf(world).find(({ vpa }) => vpa === params.vpa);
    return shop ? ok(competitorRecord(world, shop)) : notFound('Profile');
  },
  'GET apis/holvern/v1/task/stats/:id': ({ params }) => ok(openTaskCounts(world, params.id)),
});
