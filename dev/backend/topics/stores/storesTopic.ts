/*
 * Answers the requests around finding a store, opening its page and changing its status, and
 * follows the merchant's KYC upgrade. Searches read the world's merchants or the agent's service
 * list, while the page records come from storeFacts, and products and history are merged in from
 * their own files. The upgrade state lives here per world: the init request starts it, and
 * onVerified finishes it. The topic also supplies settings and switches for the store pages.
 */
import { StoreServiceConfigDefaultConfig } from '../../../../src/config/families/StoreServiceConfig';
import { field, notFound, ok, textField } from '../../answers';
import type { ServerRequest, Topic } from '../../types';
import type { Merchant } from '../../world/merchants';
import { MERCHANTS } from '../../world/sampleMerchants';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { merchantRow, servicedBy } from '../sectors/merchantList';
import { historyAnswers } from './history';
import { productAnswers } from './products';
import { serviceOf, storeRecordV1, storeRecordV2 } from './storeFacts';

/**
 * Keyed by merchant id. No entry means that the upgrade has not been started.
 */
const upgradesOf = state(() => new Map<string, 'IN_PROGRESS' | 'COMPLETED'>());

/** Their KYC is taken on the app's own screens; everybody else's by the host's verification. */
const OWN_KYC = [MERCHANTS.greenLeaf, MERCHANTS.noor];

function kycUpgradeInfo(world: World, { merchantId }: Merchant): object {
  // These merchants are told that no upgrade is required, whatever upgradesOf holds for them.
  if (OWN_KYC.includes(merchantId))
    return { client: 'MERCHANT_ONBOARDING', kycUpgradeRequired: false, status: '' };
  const status = upgradesOf(world).get(merchantId) ?? 'NOT_STARTED';
  // The upgrade stays required while it is IN_PROGRESS and ends with COMPLETED.
  return { client: 'ZORVANE_VERIFIED', kycUpgradeRequired: status !== 'COMPLETED', status };
}

function searchStores(world: World, request: ServerRequest): object[] {
  // Any search type other than PHONENUMBER is taken as a search by merchant id.
  const key = field(request, 'searchType') === 'PHONENUMBER' ? 'phoneNumber' : 'merchantId';
  // The value must match in full once outer spaces are trimmed. Merchants of all stages are found
  // unless the flag is exactly true, which leaves the ACTIVE ones. The result has one row per
  // store, so a merchant with two stores appears twice and one without stores not at all.
  return world.merchants
    .filter((merchant) => merchant[key] === textField(request, 'value').trim())
    .filter(({ stage }) => stage === 'ACTIVE' || field(request, 'onlyOnboardingCompletedMerchant') !== true)
    .flatMap(({ merchantId, phoneNumber, stage, createdAt }) =>
      world.storesOf(merchantId).map(({ storeId, name }) => ({
        merchantId,
        storeId,
        storeName: name,
        phoneNumber,
        onboardingStage: stage,
        updatedAt: createdAt,
      })),
    );
}

/**
 * The colour is left undefined for options that have none, such as those for the last service.
 */
const option = (key: string, displayText: string, colourCode?: string) => ({ key, displayText, colourCode });

/**
 * The list is sent as the whole body of the filter answer. One choice is allowed for the last
 * service, several for the tier.
 */
const LISTING_FILTERS = [
  {
    key: 'lastServiceAt',
    displayText: 'Last service',
    multipleSelect: false,
    options: [option('due', 'Due'), option('now-7d', 'Over a week ago'), option('now', 'Any time')],
  },
  {
    key: 'tags',
    displayText: 'Tier',
    multipleSelect: true,
    options: [
      option('GOLD', 'Gold', '#E0B030'),
      option('SILVER', 'Silver', '#A8A8A8'),
      option('BRONZE', 'Bronze', '#B0733A'),
    ],
  },
];

const { serviceOptions } = StoreServiceConfigDefaultConfig.config;
/**
 * Copies the first default service option and replaces its title and image, so the new entry keeps
 * the other properties of that option. The settings below place it second, right after the
 * original.
 */
const manageCategory = { ...serviceOptions[0], title: 'Manage Category', image: 'ManageCategoryImage' };

/** Finding a store, its page and its service menu. */
export const storesTopic: Topic = {
  // Later entries win in an object literal, so a route written here would replace one of the same
  // name from the two spreads.
  answers: (world) => ({
    ...productAnswers(world),
    ...historyAnswers(world),
    'POST apis/merchant-onboarding/v1/stores/search': (request) => ok(searchStores(world, request)),
    'GET apis/merchant-onboarding/v3/fos-app/service/merchant/search': (request) =>
      ok({
        response: servicedBy(world, request.agentId)
          .map((service) => merchantRow(world, request, service))
          .filter(({ merchant }) => merchant.phoneNumber === request.query.phoneNumber),
      }),
    'GET apis/merchant-onboarding/v3/fos-app/filter/options': () => ({ status: 200, body: LISTING_FILTERS }),
    'GET apis/sarnet/v1/merchantDetails/merchants/:merchantId/:storeId': ({ params }) =>
      ok(storeRecordV1(world, world.store(params.storeId))),
    'GET apis/vuld-merchant/v2/merchant/:merchantId/:storeId': ({ params }) =>
      ok(storeRecordV2(world, world.store(params.storeId))),
    'PUT apis/merchant-onboarding/v3/merchants/store/status': (request) => {
      // This is the shared service record, so the new status shows at once in both store records
      // and in the review facts.
      const service = serviceOf(world, textField(request, 'storeId'));
      if (!service) return notFound('Store');
      // As with photo verdicts, anything but 'APPROVED' is stored as a rejection.
      service.status = field(request, 'displayState') === 'APPROVED' ? 'APPROVED' : 'REJECTED';
      return ok();
    },
    'GET apis/merchant-onboarding/v1/merchant/kyc/upgrade/info/:merchantId': ({ params }) =>
      ok(kycUpgradeInfo(world, world.merchant(params.merchantId))),
    'POST apis/merchant-onboarding/v1/zv/workflow/fos/kyc/upgrade/init': (request) => {
      // Starting again sets a completed upgrade back to IN_PROGRESS.
      upgradesOf(world).set(world.merchant(field(request, 'merchantId')).merchantId, 'IN_PROGRESS');
      const data = { verificationId: world.nextId('verification-') };
      return { status: 200, body: { success: true, workflowId: world.nextId('workflow-'), data } };
    },
  }),
  onVerified: (world, merchantId) => {
    // A merchant verified without a started upgrade gets no entry, so the status stays
    // NOT_STARTED.
    if (upgradesOf(world).has(merchantId)) upgradesOf(world).set(merchantId, 'COMPLETED');
  },
  settings: {
    StoreConfig: {
      enableMerchantTicketVisibility: true,
      enableLeadHistory: true,
      categoryForms: { showCategoryForms: true },
    },
    StoreServiceConfig: { serviceOptions: [serviceOptions[0], manageCategory, ...serviceOptions.slice(1)] },
  },
  switches: {
    'New store page': { StoreConfig: { storeDetailsv2Enabled: true } },
    'The server tests the check-in distance': {
      StoreConfig: { enablePointValidationForStoreCheckin: false },
    },
    'QR codes without a passcode': {
      appConfig: { generalConfig: { SERVICE_OPTION_ENABLE_QRCODE_DEPLOY_BYPASS: true } },
    },
  },
};
