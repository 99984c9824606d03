import type { ReactNode } from 'react';
import { ROUTERS } from '../../constants/ROUTERS';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { PlaceholderScreen } from '../../screens/placeholder/PlaceholderScreen';

/** Stands in for a screen that is still to come. */
export const upcomingScreen = () => PlaceholderScreen as (props: object) => ReactNode;

const upcomingScenes = (names: readonly string[]) => names.map((name) => scene(name, upcomingScreen));

const upcoming = (scenes: readonly string[], modals: readonly string[] = []) =>
  new SceneGroup(upcomingScenes(scenes), upcomingScenes(modals));

/** The route groups that are still to come, with the names that they will register. */
export const upcomingRoutes = {
  PosRegistrationRoutes: upcoming([
    ROUTERS.PosLanding,
    ROUTERS.PosScanStoreQR,
    ROUTERS.PosPlanDetails,
    ROUTERS.PosAddressDetails,
    ROUTERS.PosChargeSlip,
    ROUTERS.PosVerifyNumber,
    ROUTERS.PosOtpSuccess,
    ROUTERS.PosSetupFeesInit,
    ROUTERS.PosPaymentSuccess,
    ROUTERS.PosCreateOrderLoader,
    ROUTERS.PosStatusCheck,
    ROUTERS.PosSuccess,
    ROUTERS.PosPanDobCapture,
    ROUTERS.EDCSetupContainer,
  ]),
  PosCancellationRoutes: upcoming([
    ROUTERS.PosCancelScanQR,
    ROUTERS.PosCancelPickupReason,
    ROUTERS.PosCancelDamageDegree,
    ROUTERS.PosCancelVerifyNumber,
    ROUTERS.PosCancelOtpSuccess,
    ROUTERS.PosCancelListItems,
    ROUTERS.PosCancelUploadImages,
    ROUTERS.PosCancelActivationLoader,
    ROUTERS.PosCancelStatusCheck,
    ROUTERS.PosCancelSuccess,
  ]),
};
