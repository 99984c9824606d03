import { ok } from '../../answers';
import type { Topic } from '../../types';
import { type Sector, sectorAt } from '../../world/sectors';
import type { World } from '../../world/World';

const sectorsOf = (world: World, agentId: string): Sector[] =>
  world.person(agentId).sectorIds.map((sectorId) => world.sector(sectorId));

function figuresOf(world: World, { sectorId }: Sector) {
  const total = world.stores.filter((store) => store.sectorId === sectorId).length;
  return {
    sectorId,
    totalNumberOfMerchantInSector: total,
    dailyActiveMerchant: Math.round(total * 0.6),
    monthlyActiveMerchant: Math.round(total * 0.7),
  };
}

export const sectorsTopic: Topic = {
  answers: (world) => ({
    'GET apis/merchant-onboarding/v1/users/validate/sector': ({ query, agentId }) => {
      const place = { latitude: Number(query.latitude), longitude: Number(query.longitude) };
      return sectorAt(sectorsOf(world, agentId), place) ? ok() : { status: 200, body: { success: false } };
    },
    'GET apis/merchant-onboarding/v3/fos-app/merchant/sector': ({ agentId }) =>
      ok(sectorsOf(world, agentId).map((sector) => figuresOf(world, sector))),
  }),
};
