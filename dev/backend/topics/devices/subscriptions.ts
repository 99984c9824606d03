import { readText } from '../../../../src/utils/read';
import { state, type World } from '../../world/World';
import type { Workflow } from './workflows';

export const SPEAKER_VARIANTS = [
  {
    deviceBaseVariantType: 'TQ_1_0',
    displayName: 'Tonquil 1.0',
    features: ['Loud and clear', 'Battery for 4 days'],
  },
  {
    deviceBaseVariantType: 'TQ_2_0',
    displayName: 'Tonquil 2.0',
    features: ['4G network', 'Battery for 7 days'],
  },
];

export const SPEAKER_LANGUAGES = [
  { id: 'en', language: 'English', displayName: 'English (India)' },
  { id: 'hi', language: 'Hindi', displayName: 'हिन्दी' },
  { id: 'mr', language: 'Marathi', displayName: 'मराठी' },
];

const plan = (
  id: string,
  description: string,
  [initialAmount, finalAmount]: [number, number],
  rent: number,
  cycle: string,
) => ({
  id,
  description,
  setupFee: { initialAmount, finalAmount },
  subscriptionFee: { finalAmount: rent, feeCycle: { displayValue: cycle } },
});

/** Amounts are in paise. */
export const RENTAL_PLANS = [
  plan('PLAN_MONTHLY', '₹125 every month', [49900, 29900], 12500, '1 Month'),
  plan('PLAN_YEARLY', '₹1200 once a year', [19900, 19900], 120000, '12 Months'),
];

/** What a merchant has agreed to for a device in their store. */
export interface Subscription {
  planId: string;
  /** A language's id. */
  language: string;
  deployedAt: number;
}

/** By the device's serial number. */
export const subscriptionsOf = state(
  (world) =>
    new Map<string, Subscription>(
      world.devices
        .filter(({ storeId }) => storeId)
        .map(({ serialNumber }) => [
          serialNumber,
          { planId: 'PLAN_MONTHLY', language: 'en', deployedAt: Date.now() - 200 * 86_400_000 },
        ]),
    ),
);

/** Ends a workflow with its device standing in its store, on the plan and in the language of its context. */
export function placeDevice(world: World, workflow: Workflow): void {
  const { deviceId, storeId, simNumber, context } = workflow;
  Object.assign(world.device(deviceId), { storeId, simNumber, holderId: null });
  subscriptionsOf(world).set(deviceId, {
    planId: readText(context, 'planId'),
    language: readText(context, 'language'),
    deployedAt: Date.now(),
  });
  workflow.done.add('confirm');
}
