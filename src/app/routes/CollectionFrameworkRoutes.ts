/*
 * Declares the checkout's screens as inner scenes under the dashboard route, using the package's
 * own route keys, so the names registered here are the ones the package navigates to.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { AlertContainer } from '../../packages/checkout/mandateSheet/AlertContainer';
import { UpiMandateContainer } from '../../packages/checkout/mandateSheet/UpiMandateContainer';
import { PaymentOptionsContainer } from '../../packages/checkout/options/PaymentOptionsContainer';
import { SelectedPaymentOptionContainer } from '../../packages/checkout/selectedOption/SelectedPaymentOptionContainer';
import { FulfilmentStatusContainer } from '../../packages/checkout/status/FulfilmentStatusContainer';
import { ROUTE_KEYS } from '../../packages/shared/ROUTE_KEYS';

/** Only a running checkout opens these: they order and pay on its ids, and with their own params. */
export class CollectionFrameworkRoutes extends SceneGroup {
  /**
   * The scenes go to super as two lists: options, selected option and fulfilment status in one,
   * the UPI mandate and its alert in the other. Both name the dashboard, so a change of that route
   * has to be made in both.
   */
  constructor() {
    super(
      innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTE_KEYS.paymentOptions, () => PaymentOptionsContainer),
        scene(ROUTE_KEYS.selectedPaymentOption, () => SelectedPaymentOptionContainer),
        scene(ROUTE_KEYS.fulfilmentStatus, () => FulfilmentStatusContainer),
      ]),
      innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTE_KEYS.upiMandateWorkflow, () => UpiMandateContainer),
        scene(ROUTE_KEYS.alert, () => AlertContainer),
      ]),
    );
  }
}
