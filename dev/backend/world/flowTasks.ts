import { STORES } from './sampleMerchants';
import { flowStep } from './taskKinds';
import type { Task } from './tasks';

type FlowTask = Partial<Task> & Pick<Task, 'storeId' | 'taskType' | 'description' | 'steps'>;

/**
 * The tasks that open a flow, one entry each. The agent holds them unless they say otherwise. What a step needs beyond
 * the ids goes into `facts`: with `facts: { deviceId }`, `flowStep(title, route, button, { deviceId: 'deviceId' })`.
 */
export const flowTasks = (): FlowTask[] => [
  {
    storeId: STORES.lakshmiFar,
    taskType: 'DEVICE_DEPLOYMENT',
    description: 'Deliver the speaker that the merchant ordered',
    actionId: 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER',
    status: 'AVAILABLE',
    holderId: null,
    steps: [flowStep('Set up the speaker', 'SbMapping', 'DEPLOY SPEAKER')],
  },
];
