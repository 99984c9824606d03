/*
 * Serves the speaker catalogue and tells how far an order's fulfilment has come. The product type
 * in the request picks variants, languages or SIM providers, and the chosen language is stored in
 * the workflow's context, where `placeSpeakerOrder` reads it once the order is placed. An order
 * finishes either when its status is asked for after its time has run out, or through one of the
 * two outside events.
 */
import { readText } from '../../../../src/utils/read';
import { notFound, ok } from '../../answers';
import type { ServerRequest, Topic } from '../../types';
import type { World } from '../../world/World';
import { SPEAKER_LANGUAGES, SPEAKER_VARIANTS } from '../devices/subscriptions';
import { simProviders } from '../devices/workflowSteps';
import { workflowOf } from '../devices/workflows';
import { finishOrder, orderStatus, speakerOrdersOf } from './speakerOrders';

/**
 * `features` is taken out of the variant so that it stands beside the metadata and is not repeated
 * inside it.
 */
const variants = () =>
  SPEAKER_VARIANTS.map(({ features, ...variant }) => ({
    productId: `DEVICE_${variant.deviceBaseVariantType}`,
    features,
    productMetaData: { ...variant, deviceType: 'SOUND_BOX' },
  }));

/** The first variant speaks one language, the second two. */
const languagesOf = (variant: string) =>
  SPEAKER_LANGUAGES.slice(0, variant === 'TQ_1_0' ? 1 : 2).map(({ id, language, displayName }) => ({
    productId: `LANGUAGE_${id}`,
    displayText: language,
    productMetaData: { displayName, lang: id, langVersion: '1' },
  }));

/**
 * The default case also catches a missing product type, which therefore yields the SIM providers.
 */
function productsFor(world: World, { body }: ServerRequest): object[] {
  switch (readText(body, 'product.productType')) {
    case 'DEVICE':
      return variants();
    case 'VAS':
      return languagesOf(readText(body, 'supportedFilters[0].deviceBaseVariantType'));
    default:
      return simProviders(world).map((productId) => ({ productId }));
  }
}

/**
 * The filter is run for its effect: `finishOrder` changes each order that is in progress and
 * returns false for the others. Using `some` instead would stop after the first finished order and
 * leave the rest waiting.
 */
const finishOrders = (world: World, status: 'COMPLETED' | 'FAILED'): boolean =>
  [...speakerOrdersOf(world).values()].filter((order) => finishOrder(world, order, status)).length > 0;

/** The catalogue, and the orders of speakers. Their fee is the checkout's, their steps are those of the device journeys. */
export const speakerOrdersTopic: Topic = {
  answers: (world) => ({
    'POST apis/meridel/v1/catalogue/options': (request) => ok({ products: productsFor(world, request) }),
    'POST apis/meridel/v1/service/REGISTRATION/step/context': (request) => {
      workflowOf(world, request).context.language = readText(request.body, 'context.languageType');
      return ok();
    },
    'GET apis/meridel/v1/service/REGISTRATION_PRE_FULFILLMENT/status/:flowId': ({ params }) => {
      // Reading the status can change it: with less than a second left, `orderStatus` completes
      // the order and places the device. An order that was never confirmed is reported as FAILED.
      const order = speakerOrdersOf(world).get(params.flowId);
      return order ? orderStatus(world, order) : notFound('Order');
    },
  }),
  outside: {
    'The fulfilment completes': (world) =>
      finishOrders(world, 'COMPLETED') ? 'The speaker stands in its store.' : undefined,
    'The fulfilment fails': (world) =>
      finishOrders(world, 'FAILED') ? 'The order has to be started again.' : undefined,
  },
};
