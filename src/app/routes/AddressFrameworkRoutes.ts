import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';
import { AddressCorrectionContainer } from '../../packages/address/correction/AddressCorrectionContainer';
import { MapContainer } from '../../packages/address/map/MapContainer';
import { ROUTE_KEYS } from '../../packages/shared/ROUTE_KEYS';

/** Only the package opens these: the form saves the address that its params hold. */
export class AddressFrameworkRoutes extends SceneGroup {
  constructor() {
    super(
      innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTE_KEYS.addressMap, () => MapContainer),
        withoutSwipe(scene(ROUTE_KEYS.addressCorrection, () => AddressCorrectionContainer)),
      ]),
    );
  }
}
