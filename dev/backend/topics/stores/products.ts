/*
 * Describes the products of a store in two shapes built from the same facts. detailsOf gathers the
 * raw details by product type; one answer returns them under the product's response key, the other
 * turns them into labelled sections. The product list and the labels come from the app's own
 * default config, so the types in detailsOf have to match the productType values there.
 */
import { StoreDefaultConfig } from '../../../../src/config/families/storeDetails/StoreDefaultConfig';
import { getDynamicAttributesFromJson } from '../../../../src/features/store/summary/dynamicAttributes';
import type { UnknownRecord } from '../../../../src/utils/object';
import { ownEntry } from '../../../../src/utils/object';
import { notFound, ok, Refusal } from '../../answers';
import type { Service } from '../../types';
import type { Device } from '../../world/devices';
import type { Store } from '../../world/merchants';
import type { World } from '../../world/World';
import { pickupsOf } from '../devices/pickupSteps';
import { RENTAL_PLANS, SPEAKER_LANGUAGES, subscriptionsOf } from '../devices/subscriptions';

/**
 * Plan, language and date come from the subscription with the same serial number. Without one they
 * stay undefined, but the speaker is still listed.
 */
function placedSpeaker(world: World, { serialNumber, qrCodeId, simNumber }: Device): UnknownRecord {
  const subscription = subscriptionsOf(world).get(serialNumber);
  return {
    deploymentStatus: 'DEPLOYED',
    serialNumber,
    qrCode: qrCodeId,
    deploymentDate: subscription?.deployedAt,
    plan: RENTAL_PLANS.find(({ id }) => id === subscription?.planId)?.description,
    speakerLanguage: SPEAKER_LANGUAGES.find(({ id }) => id === subscription?.language)?.language,
    isSimDeployed: simNumber !== null,
  };
}

/**
 * A pickup names just the serial number, so the device has to be looked up to leave out card
 * machines.
 */
const returnedSpeakers = (world: World, store: Store): UnknownRecord[] =>
  pickupsOf(world)
    .filter(
      ({ storeId, serialNumber }) =>
        storeId === store.storeId && world.device(serialNumber).kind === 'SPEAKER',
    )
    .map(({ serialNumber, pickedUpAt }) => ({
      serialNumber,
      reversePickupStatus: 'COMPLETED',
      reversePickUpDate: pickedUpAt,
    }));

/** By product type; devices come as lists. */
function detailsOf(world: World, store: Store): Record<string, UnknownRecord | UnknownRecord[] | undefined> {
  const merchant = world.merchant(store.merchantId);
  // Counts only devices that stand in this store at present; picked-up speakers come from the
  // pickups instead.
  const devices = (kind: Device['kind']) =>
    world.devices.filter((device) => device.storeId === store.storeId && device.kind === kind);
  // The details are worked out afresh for each request, so new deployments and pickups show at
  // once. Dues are 125 per speaker in the store: two speakers make 250, and returned ones add
  // nothing.
  return {
    HEALTH: { merchantState: merchant.stage },
    TONQUIL: [
      ...devices('SPEAKER').map((speaker) => placedSpeaker(world, speaker)),
      ...returnedSpeakers(world, store),
    ],
    KYC: { cbsName: merchant.ownerName, poiStatus: merchant.kycState, pobStatus: merchant.kycState },
    LOAN: {
      applicationStatus: 'OFFERED',
      principal: 50000,
      tenure: '6 months',
      monthlyInterestRate: '2%',
      processingFee: 750,
    },
    DUES: { totalMerchantDues: devices('SPEAKER').length * 125 },
    POS: devices('CARD_MACHINE').map(({ serialNumber }) => ({
      deviceSerialNo: serialNumber,
      posCurrentStatus: 'ACTIVE',
      posDeploymentDate: subscriptionsOf(world).get(serialNumber)?.deployedAt,
    })),
  };
}

const { storeDetailsProducts: products, storeDetailsDisplayNameMapping: labels } = StoreDefaultConfig.config;

/**
 * Upper-casing lets the lower-case serviceEndPoint from the product summary find its product
 * again. An unknown type is thrown as a Refusal that carries the not-found answer, so callers can
 * use the result without a test.
 */
const productNamed = (type: unknown) => {
  const product = products.find(({ productType }) => productType === String(type).toUpperCase());
  if (!product) throw new Refusal(notFound('Product'));
  return product;
};

/** The agent service labels the same details itself, in a section for each device. */
function sectionsOf(world: World, store: Store, endPoint: unknown): object {
  const { productType, displayName: title, imageUrl: icon } = productNamed(endPoint);
  // Wrapping and flattening brings the three possible forms to one list: a single record gives one
  // section, a list gives one per device, and missing details give none.
  const sections = [detailsOf(world, store)[productType] ?? []].flat().map((details) => ({
    title,
    icon,
    properties: getDynamicAttributesFromJson(details, ownEntry(labels, productType)),
  }));
  // Sections are numbered from zero in list order, so two speakers become section0 and section1,
  // with returned ones after those in place.
  return Object.fromEntries(sections.map((section, place) => [`section${place}`, section]));
}

/**
 * The summary drops apiResponseKey and adds the lower-case endpoint, which the caller sends back
 * as :endPoint.
 */
export const productAnswers: Service = (world) => ({
  'GET apis/sarnet/v1/merchantDetails/productSummary': () =>
    ok({
      productsAndServices: products.map(({ apiResponseKey: _key, ...product }) => ({
        ...product,
        serviceEndPoint: product.productType.toLowerCase(),
      })),
    }),
  'GET apis/sarnet/v1/merchantDetails/:endPoint/details/:merchantId/:storeId': ({ params }) =>
    ok(sectionsOf(world, world.store(params.storeId), params.endPoint)),
  'GET apis/vuld-merchant/v2/merchant/:merchantId/:storeId/product/details': ({ params, query }) => {
    // The response key differs by product, so it is taken from the config and not from the
    // request.
    const { productType, apiResponseKey } = productNamed(query.productTypes);
    return ok({ [apiResponseKey]: detailsOf(world, world.store(params.storeId))[productType] });
  },
});
