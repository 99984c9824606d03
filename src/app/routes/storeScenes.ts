import { ROUTERS } from '../../constants/ROUTERS';
import { AddressCorrectionContainer } from '../../features/store/addressCorrection/AddressCorrectionContainer';
import { ServiceableAgent } from '../../features/store/agents/ServiceableAgent';
import { StoreDetailsContainer } from '../../features/store/details/StoreDetailsContainer';
import { ViewMerchantForm } from '../../features/store/filledForm/ViewMerchantForm';
import { MerchantListing } from '../../features/store/listing/MerchantListing';
import { OrderList } from '../../features/store/orders/OrderList';
import { MerchantProductDetails } from '../../features/store/products/MerchantProductDetails';
import { StoreProductDetails } from '../../features/store/products/StoreProductDetails';
import { MerchantSearch } from '../../features/store/search/MerchantSearch';
import { MerchantsServiceSearch } from '../../features/store/search/MerchantsServiceSearch';
import { ServiceOptions } from '../../features/store/services/ServiceOptions';
import { MerchantSummary } from '../../features/store/summary/MerchantSummary';
import { MerchantTicketsContainer } from '../../features/store/tickets/MerchantTicketsContainer';
import { CategoryUpdate } from '../../features/store/updates/CategoryUpdate';
import { StoreDisplayNameUpdate } from '../../features/store/updates/StoreDisplayNameUpdate';
import type { SceneRecord } from '../../navigation/routeRecords';
import { behindPasscode, innerScenes, scene } from '../../navigation/SceneGroup';

/** Finding a store, its page with the pages below it, and its service menu. */
export const storeScenes = (): SceneRecord[] => [
  scene(ROUTERS.MerchantSearch, () => MerchantSearch),
  scene(ROUTERS.MerchantsServiceSearch, () => MerchantsServiceSearch),
  scene(ROUTERS.MerchantListing, () => MerchantListing),
  scene(ROUTERS.StoreDetail, () => StoreDetailsContainer),
  // They show the rows, names and pictures that the store page hands them.
  ...innerScenes(ROUTERS.ZubDashboard, [
    scene(ROUTERS.MerchantSummary, () => MerchantSummary),
    scene(ROUTERS.MerchantProductDetails, () => MerchantProductDetails, { replacesParams: true }),
    scene(ROUTERS.StoreProductDetails, () => StoreProductDetails, { replacesParams: true }),
  ]),
  scene(ROUTERS.OrderList, () => OrderList),
  scene(ROUTERS.MerchantTickets, () => MerchantTicketsContainer),
  scene(ROUTERS.ServiceableAgent, () => ServiceableAgent),
  scene(ROUTERS.ViewMerchantForm, () => ViewMerchantForm, {
    replacesParams: true,
    reservedParams: ['title'],
  }),
  // A service that opens by itself sends the merchant a passcode, or starts a KYC upgrade.
  scene(ROUTERS.ServiceOptions, () => ServiceOptions, { reservedParams: ['serviceToOpen'] }),
  // Only the server says whether an address may change, and why not.
  scene(ROUTERS.AddressCorrection, () => AddressCorrectionContainer, {
    reservedParams: ['addressUpdateAllowed', 'ineligibilityReason'],
  }),
  // They change whichever store is current, and the passcode is asked for before them.
  ...innerScenes(ROUTERS.ZubDashboard, [
    behindPasscode(scene(ROUTERS.StoreNameUpdate, () => StoreDisplayNameUpdate)),
    behindPasscode(scene(ROUTERS.CategoryUpdate, () => CategoryUpdate)),
  ]),
];
