/*
 * Answers the steps of the device journeys that the other topics do not cover: finding a scanned
 * device's store, listing pickup reasons, recording damage and giving the rental price. The damage
 * steps share the workflow that the path's flow id names, and the steps up to the new device come
 * from preFulfilmentAnswers.
 */
import { field, ok } from '../../answers';
import type { Topic } from '../../types';
import { DAMAGE_PARAMS, PICKUP_REASONS } from '../devices/pickupSteps';
import { RENTAL_PLANS } from '../devices/subscriptions';
import { pass, refuse, workflowOf } from '../devices/workflows';
import { preFulfilmentAnswers } from './preFulfilmentAnswers';

const DAMAGE = 'apis/meridel/v1/step/damage_analysis';

const JOURNEYS_ON = {
  SmartDevicesJourneyConfig: {
    edc_reverse_pickup_journey_config: { edc_reverse_pickup_killswitch: false },
    sound_box_replacement_journey_config: { sound_box_replacement_killswitch: false },
  },
};

/** The steps that only the device journeys have. Reasons, items and photos are those of the speaker's pickup. */
export const journeyTopic: Topic = {
  answers: (world) => ({
    'POST apis/meridel/v1/device/:deviceType/qr/device/details/fetch': (request) => {
      const { serialNumber, variant, storeId } = world.device(field(request, 'qrValue'));
      // `refuse` never returns, so below this line the store id is known to be set.
      if (!storeId) refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device stands in no store');
      return ok({
        merchantId: world.store(storeId).merchantId,
        deviceId: serialNumber,
        mappedStoreDetails: { id: storeId },
        deviceVariantMeta: { deviceVariantType: variant },
      });
    },
    'GET apis/meridel/v1/service/:serviceType/:deviceType/reasons': () => ok({ reasons: PICKUP_REASONS }),
    [`GET ${DAMAGE}/damage/params/:flowId`]: (request) => {
      // Called for its checks alone: an unknown or expired workflow is refused before the items
      // are shown.
      workflowOf(world, request);
      return ok({ params: DAMAGE_PARAMS });
    },
    [`POST ${DAMAGE}/flow/:flowId/damage/params`]: (request) => {
      const workflow = workflowOf(world, request);
      // Kept on the workflow, so a second submission replaces the first, and the step stays
      // passed.
      workflow.context.damage = field(request, 'params');
      return pass(workflow, 'damage/params');
    },
    'GET apis/ombrile/v1/subscription/pricingDetails/:merchantId/:subscriptionId': () => ({
      status: 200,
      body: {
        amountPerCycle: RENTAL_PLANS[0]?.subscriptionFee.finalAmount,
        pricingCycle: { window: { timeSpec: 'MONTH', rollingPeriod: 1 } },
      },
    }),
    ...preFulfilmentAnswers(world),
  }),
  switches: { 'Device journeys in place of the older flows': JOURNEYS_ON },
};
