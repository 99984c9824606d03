import { ROUTERS } from '../../../constants/ROUTERS';
import { ownEntry } from '../../../utils/object';
import { NEXT_STEPS_ACTIONS } from '../../shared/constants/deviceFlowConstants';
import type { FlowStep, StepTable } from '../../shared/stepLookup';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';

const VARIANTS = { DEFAULT: 'TQ', TQ_1_0: 'TQ_1_0', TQ_2_0: 'TQ_2_0' } as const;

/* Each step key is also the route of its screen. */

export const PICK_UP_STEPS = {
  SbReversePickup: ROUTERS.SbReversePickup,
  SbPickupReason: ROUTERS.SbPickupReason,
  SbPickPlanSelection: ROUTERS.SbPickPlanSelection,
  SbPickupListItems: ROUTERS.SbPickupListItems,
  SbPickupUploadImages: ROUTERS.SbPickupUploadImages,
  SbPickupStatusCheck: ROUTERS.SbPickupStatusCheck,
  SbPickupActivationLoader: ROUTERS.SbPickupActivationLoader,
  ...VARIANTS,
} as const;

export const TQ_ORDER_CREATE_STEPS = {
  SbOCEmptyOrder: ROUTERS.SbOCEmptyOrder,
  SbOCByPassLanding: ROUTERS.SbOCByPassLanding,
  SbOCPlanDetails: ROUTERS.SbOCPlanDetails,
  SbOCSetupFeesInit: ROUTERS.SbOCSetupFeesInit,
  SbOCStatusCheck: ROUTERS.SbOCStatusCheck,
  SbOCSuccess: ROUTERS.SbOCSuccess,
  ...VARIANTS,
} as const;

const type = NEXT_STEPS_ACTIONS.NAVIGATE;

const tableOf = (
  firstRoute: string,
  rows: [id: string, nextRoute: string, shown?: Partial<FlowStep>][],
): StepTable => ({
  initialStep: { type, value: firstRoute },
  ...Object.fromEntries(rows.map(([id, value, shown]) => [id, { id, type, value, ...shown }])),
});

const pickupFrame = (step: number, stepTitle: string) => ({
  headerTitle: 'Reverse Pickup',
  flowText: 'Reverse Pickup',
  buttonText: 'CONTINUE',
  step,
  stepTitle,
  stepperText: `Reverse Pickup ${step} of 4`,
  stepperProgress: step * 25,
});

const scan = {
  ...pickupFrame(1, 'Please scan the QR Code at the bottom of the device'),
  buttonText: 'SCAN DEVICE QR',
};
const reason = { ...pickupFrame(2, 'Please select a device status'), allowBackHandler: true };
const items = { ...pickupFrame(3, 'Please tick the list of items being picked up '), allowBackHandler: true };
const photos = { ...pickupFrame(4, 'Please upload Images'), allowBackHandler: false };

/** The scan stores the device's variant. This table has no row for the scan, so the pickup goes on at its start. */
const pickupOfKnownDevice = tableOf(ROUTERS.SbPickupReason, [
  [PICK_UP_STEPS.SbPickupReason, ROUTERS.SbPickupListItems, reason],
  [PICK_UP_STEPS.SbPickupListItems, ROUTERS.SbPickPlanSelection, items],
  [PICK_UP_STEPS.SbPickPlanSelection, ROUTERS.SbPickupUploadImages, reason],
  [PICK_UP_STEPS.SbPickupUploadImages, ROUTERS.SbPickupActivationLoader, photos],
  [PICK_UP_STEPS.SbPickupActivationLoader, ROUTERS.SbReverseSuccess, photos],
  [PICK_UP_STEPS.SbPickupStatusCheck, ROUTERS.SbReverseSuccess, photos],
]);

/** Which screen follows which, by workflow and device variant. */
export const FLOW_TO_ACTION_MAP: Readonly<Record<string, Readonly<Record<string, StepTable>>>> = {
  [TQ_WORK_FLOWS.PICK_UP]: {
    [VARIANTS.DEFAULT]: tableOf(ROUTERS.SbReversePickup, [
      [PICK_UP_STEPS.SbReversePickup, ROUTERS.SbPickupReason, scan],
    ]),
    [VARIANTS.TQ_1_0]: pickupOfKnownDevice,
    [VARIANTS.TQ_2_0]: pickupOfKnownDevice,
  },
  [TQ_WORK_FLOWS.ORDER_CREATE]: {
    [VARIANTS.DEFAULT]: tableOf(ROUTERS.SbOCEmptyOrder, [
      [TQ_ORDER_CREATE_STEPS.SbOCEmptyOrder, ROUTERS.SbOCByPassLanding],
      [TQ_ORDER_CREATE_STEPS.SbOCByPassLanding, ROUTERS.SbOCPlanDetails],
      [TQ_ORDER_CREATE_STEPS.SbOCPlanDetails, ROUTERS.SbOCSetupFeesInit],
      [TQ_ORDER_CREATE_STEPS.SbOCSetupFeesInit, ROUTERS.SbOCSuccess],
      [TQ_ORDER_CREATE_STEPS.SbOCStatusCheck, ROUTERS.SbOCSuccess],
      [TQ_ORDER_CREATE_STEPS.SbOCSuccess, ROUTERS.SbMapping],
    ]),
  },
};

/** Empty for a workflow or a variant without a table. */
export const stepTableOf = (workFlow: string, variant: string): StepTable =>
  ownEntry(ownEntry(FLOW_TO_ACTION_MAP, workFlow) ?? {}, variant || VARIANTS.DEFAULT) ?? {};
