/*
 * Supplies sample tasks that each consist of a single step leading into one flow, at one of the
 * named stores. `sampleTasks` hands every entry to `newTask` as overrides on the template at index
 * 1 of `TASK_KINDS`, so an entry without points gets that template's 15. An entry's position makes
 * its id: the first becomes TI-FLOW-1, and inserting one ahead of others renumbers those behind
 * it. Each `deviceId` names a device that `sampleDevices` places in the same store, so the two
 * lists have to change together.
 */
import { DEVICES } from './devices';
import { STORES } from './sampleMerchants';
import { flowStep } from './taskKinds';
import type { Task } from './tasks';

/**
 * The four required fields are those that `newTask` can't fill sensibly: without its own type,
 * description and steps, an entry would silently take over those of the store audit template.
 */
type FlowTask = Partial<Task> & Pick<Task, 'storeId' | 'taskType' | 'description' | 'steps'>;

/**
 * Leaves out the store, status and holder, which the caller adds around the spread. In the step's
 * params the values are names of facts, not the facts themselves: with `ORDER_ID: 'ORDER-A'` in
 * `facts`, the param 'ORDER_ID' stands for 'ORDER-A'.
 */
export const speakerOrderTask = (facts: { ORDER_ID: string; FLOW_ID: string; SKU: string }) => ({
  taskType: 'DEVICE_DEPLOYMENT',
  description: 'Deliver the speaker that the merchant ordered',
  actionId: 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER',
  facts,
  steps: [
    flowStep('Set up the speaker', 'SbOrderDetails', 'DEPLOY SPEAKER', {
      ORDER_ID: 'ORDER_ID',
      FLOW_ID: 'FLOW_ID',
      SKU: 'SKU',
    }),
  ],
});

/**
 * The tasks that open a flow, one entry each. The agent holds them unless they say otherwise. What a step needs beyond
 * the ids goes into `facts`: with `facts: { deviceId }`, `flowStep(title, route, button, { deviceId: 'deviceId' })`.
 */
export const flowTasks = (): FlowTask[] => [
  {
    storeId: STORES.lakshmiFar,
    ...speakerOrderTask({ ORDER_ID: 'ORDER-A', FLOW_ID: 'ORDER-FLOW-A', SKU: 'TQ_2_0' }),
    status: 'AVAILABLE',
    holderId: null,
  },
  {
    storeId: STORES.noor,
    taskType: 'DEVICE_SERVICE',
    description: 'The speaker stays silent',
    facts: { deviceId: DEVICES.secondOfTwoSpeakers, workFlowId: 'TROUBLE1' },
    steps: [
      flowStep('Look at the speaker', 'SbServiceScanQR', 'SERVICE SPEAKER', {
        deviceId: 'deviceId',
        workFlowId: 'workFlowId',
      }),
    ],
  },
  {
    storeId: STORES.noor,
    taskType: 'DEVICE_PICKUP',
    description: 'Take the speaker back',
    facts: { deviceId: DEVICES.secondOfTwoSpeakers },
    steps: [flowStep('Pick up the speaker', 'SbReversePickup', 'PICK UP SPEAKER', { deviceId: 'deviceId' })],
  },
  {
    storeId: STORES.balaji,
    taskType: 'DEVICE_PICKUP',
    description: 'Take the card machine back',
    facts: { deviceId: DEVICES.cardMachine },
    steps: [
      flowStep('Pick up the card machine', 'PosCancelScanQR', 'PICK UP CARD MACHINE', {
        deviceId: 'deviceId',
      }),
    ],
  },
  {
    storeId: STORES.lakshmi,
    taskType: 'DEVICE_SERVICE',
    description: 'Replace the faulty speaker',
    facts: { deviceId: DEVICES.speaker },
    steps: [flowStep('Swap the speaker', 'SbReplacement', 'REPLACE SPEAKER', { deviceId: 'deviceId' })],
  },
  {
    storeId: STORES.chai,
    taskType: 'DEVICE_DEPLOYMENT',
    description: 'Offer the merchant a speaker',
    steps: [flowStep('Place a new speaker', 'SbScanStoreQR', 'PLACE SPEAKER')],
  },
  {
    storeId: STORES.noor,
    taskType: 'DUES_COLLECTION',
    description: 'Collect the rent for two speakers',
    facts: { duesAmount: '37550' },
    steps: [flowStep('Ask for the dues', 'SbDuesCollection', 'COLLECT DUES', { duesAmount: 'duesAmount' })],
  },
  {
    storeId: STORES.balaji,
    taskType: 'DEVICE_SERVICE',
    description: 'Connect the card machine to the billing system',
    steps: [flowStep('Set up the tills', 'EDCSetupContainer', 'SET UP BILLING')],
  },
  {
    storeId: STORES.chai,
    taskType: 'DEVICE_DEPLOYMENT',
    description: 'Offer a card machine',
    steps: [flowStep('Take the order', 'PosLanding', 'SELL CARD MACHINE')],
  },
];
