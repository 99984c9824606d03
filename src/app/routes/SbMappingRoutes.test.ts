/*
 * Builds the nine speaker route groups, flattens their scenes and modals into one list, and pins
 * which of those routes a payload may open. A route added to one of these groups outside
 * `innerScenes` makes the test fail until its key is listed here.
 */
import type { PayloadRule } from '../../navigation/routeRecords';
import { SbMappingRoutes } from './SbMappingRoutes';
import { SbOrderCreate, SbOrderFulFull } from './SbOrderRoutes';
import { SbReplacementScanQRRoutes, SbSimReplacementRoutes } from './SbReplacementRoutes';
import { SbDuesCollectionRoutes, SbReversePickupRoutes } from './SbReversePickupRoutes';
import { SbPingStatusCheckRoutes, SbServiceRoutes } from './SbServiceRoutes';

it('lets a payload open only the speaker flows’ first screens', () => {
  const groups = [
    SbMappingRoutes,
    SbServiceRoutes,
    SbPingStatusCheckRoutes,
    SbReversePickupRoutes,
    SbDuesCollectionRoutes,
    SbSimReplacementRoutes,
    SbReplacementScanQRRoutes,
    SbOrderCreate,
    SbOrderFulFull,
  ];
  // Modals are read along with scenes, so that a pop-up cannot stay open to payloads unnoticed.
  const routes = groups
    .map((Group) => new Group().addToMainRoute())
    .flatMap((stack): { key: string; payloadRule?: PayloadRule }[] => [
      ...stack.getScenes(),
      ...stack.getModals(),
    ]);
  // A route without a rule, or with one that leads elsewhere, counts as open too.
  const open = routes.filter(({ payloadRule }) => payloadRule?.leadsTo !== 'SbMapping').map(({ key }) => key);
  expect(open).toEqual([
    'SbMapping',
    'SbBenefits',
    'SbScanStoreQR',
    'WMSAuth',
    'SbServiceScanQR',
    'SbReversePickup',
    'SbDuesCollection',
    'SbSimReplacement',
    'SbReplacement',
    'SbOrderDetails',
  ]);
});
