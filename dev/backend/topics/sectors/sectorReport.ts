/*
 * Answers the report on one sector: the filter choices, the outline as a GeoJSON polygon, and the
 * merchants or competitor shops behind a chosen filter. For the list, each candidate first gets a
 * `filterValue`, then the values chosen in the body narrow the list, and only then is a page
 * taken. The total therefore counts all matches, not just those on the page.
 */
import { imageUrl } from '../../../../src/constants/deploymentSettings';
import { readList } from '../../../../src/utils/read';
import { field, ok } from '../../answers';
import type { ServerRequest, Service } from '../../types';
import { KORAMANGALA } from '../../world/sectors';
import type { World } from '../../world/World';
import { competitorRecord, competitorsOf } from './competitors';
import { merchantRow, pageOf, servicesIn } from './merchantList';

const option = (key: string, displayText: string) => ({
  key,
  displayText,
  icon: imageUrl(`/images/zub/map/${key.toLowerCase()}.png`),
});

/**
 * The `key` of an option has to equal a `filterValue` that `reportItems` produces, or choosing it
 * finds nothing.
 */
const filterOptions = () => [
  {
    key: 'TIER',
    displayText: 'Merchant tier',
    multipleSelect: true,
    options: [option('GOLD', 'Gold'), option('SILVER', 'Silver'), { key: 'BRONZE', displayText: 'Bronze' }],
  },
  {
    key: 'COMPETITION',
    displayText: 'Competition',
    multipleSelect: true,
    options: [option('TAGGED', 'Tagged'), option('UNTAGGED', 'Untagged')],
  },
];

function reportItems(world: World, request: ServerRequest) {
  const { sectorId } = world.sector(request.params.sectorId);
  // Without the value TIER, so also when the field is missing, the report is about competitors.
  if (field(request, 'reportFilter') === 'TIER') {
    return servicesIn(world, sectorId).map((service) => ({
      ...merchantRow(world, request, service),
      filterValue: service.tag,
    }));
  }
  // A shop counts for its first sector only, and one without a sector falls to KORAMANGALA.
  return competitorsOf(world)
    .map((shop) => ({ ...competitorRecord(world, shop), filterValue: shop.storeId ? 'TAGGED' : 'UNTAGGED' }))
    .filter(({ sectorIds }) => (sectorIds[0] ?? KORAMANGALA) === sectorId);
}

export const sectorReportAnswers: Service = (world) => ({
  'GET apis/merchant-onboarding/v3/fos-app/sector/filter/options': () => ok(filterOptions()),

  'GET apis/merchant-onboarding/v3/fos-app/sector/:sectorId/vertices': ({ params }) => {
    const { outline } = world.sector(params.sectorId);
    // GeoJSON wants longitude first and a closed ring, so corners A, B, C become A, B, C, A. The
    // slice keeps an empty outline empty, where `outline[0]` would add an undefined corner.
    const ring = [...outline, ...outline.slice(0, 1)].map(({ latitude, longitude }) => [longitude, latitude]);
    return ok({ fence: { geoJson: { type: 'Polygon', coordinates: [ring] } } });
  },

  'POST apis/merchant-onboarding/v3/fos-app/sector/:sectorId/merchants': (request) => {
    const chosen = readList(request.body, 'filterValue');
    const items = reportItems(world, request).filter(({ filterValue }) => chosen.includes(filterValue));
    return ok({ total: items.length, response: pageOf(request, items) });
  },
});
