/*
 * Collects the scenes and modals of the three route groups in one list and checks where a push or
 * link to each of them leads.
 */
import { getRegisteredRoutes } from '../../navigation/getRegisteredRoutes';
import type { SceneRecord } from '../../navigation/routeRecords';
import { AddressFrameworkRoutes } from './AddressFrameworkRoutes';
import { CollectionFrameworkRoutes } from './CollectionFrameworkRoutes';
import { UPIMandateSetupRoutes } from './UPIMandateSetupRoutes';

it('no push or link opens a screen of the checkout, the address correction or the mandate', () => {
  const { scenes, modals } = getRegisteredRoutes([
    new CollectionFrameworkRoutes(),
    new AddressFrameworkRoutes(),
    new UPIMandateSetupRoutes(),
  ]);
  const routes: SceneRecord[] = [...scenes, ...modals];
  // The fixed twelve makes a route added to these groups fail here until it is counted.
  expect(routes.map(({ payloadRule }) => payloadRule?.leadsTo)).toEqual(Array(12).fill('ZubDashboard'));
});
