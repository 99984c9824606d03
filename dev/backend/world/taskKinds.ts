/*
 * Defines the steps that a task leads through and the templates from which `newTask` makes tasks.
 * It picks a template by index modulo the length, so with three templates index 4 gives 4 % 3 = 1,
 * the store audit; reordering or adding templates changes which tasks the stores get. `newTask`
 * copies a template's badges and facts but not its steps, so tasks of one kind share the same step
 * objects, which must be treated as read-only. In `flowStep` the caller's params are spread after
 * the standard ids and replace those of the same name.
 */
import type { Task } from './tasks';

export interface SampleStep {
  title: string;
  description: string;
  /**
   * The content of `meta` depends on `id`: for 'SCREEN_NAV' its `key` is a route, for 'PHONE_CALL'
   * it is 'phoneNumber'. Being typed as a bare object, its keys are not checked by the compiler.
   */
  action?: { id: string; meta: object };
  showAttributes?: boolean;
  /**
   * Set on the steps that `flowStep` builds; those written out by hand leave it unset.
   */
  showAdditionalTaskMeta?: boolean;
}

/**
 * One object that both the deployment and the audit template begin with, so an edit here changes
 * both.
 */
const reachTheShop: SampleStep = {
  title: 'Reach the shop',
  description: 'Go to the shop and ask for the owner.',
  showAttributes: true,
  action: { id: 'DIRECTION', meta: { key: 'location', buttonText: 'GET DIRECTIONS' } },
};

/**
 * A step that opens a flow, which gets the task's ids and returns to the steps. A value of `params` that names a field
 * of the store, the task or its `facts` arrives as that field's value.
 */
export const flowStep = (
  title: string,
  route: string,
  buttonText: string,
  params: object = {},
): SampleStep => ({
  title,
  description: 'Do this together with the merchant, then come back and mark the task complete.',
  showAdditionalTaskMeta: true,
  action: {
    id: 'SCREEN_NAV',
    meta: {
      key: route,
      buttonText,
      params: {
        sourceScreen: 'TaskSteps',
        taskInstanceId: 'taskInstanceId',
        merchantId: 'merchantId',
        storeId: 'storeId',
        ...params,
      },
    },
  },
});

/**
 * Holds what is the same for every store; `newTask` adds ids, holder, status and dates. `facts`
 * stays optional as in `Task`, and a template without it yields a task with an empty object.
 */
type TaskKind = Pick<Task, 'taskType' | 'description' | 'points' | 'badges' | 'steps' | 'facts'>;

/** The tasks that every shop may have. */
export const TASK_KINDS: [TaskKind, ...TaskKind[]] = [
  {
    taskType: 'DEVICE_DEPLOYMENT',
    description: 'Deploy a speaker',
    points: 40,
    badges: ['HIGH_PRIORITY'],
    steps: [reachTheShop, flowStep('Set up the speaker', 'SbMapping', 'DEPLOY SPEAKER')],
  },
  {
    taskType: 'STORE_AUDIT',
    description: 'Check the QR code at the counter',
    points: 15,
    badges: [],
    steps: [
      reachTheShop,
      {
        title: 'Compare with the store’s record',
        description: 'The sticker at the counter must be one of this store’s.',
        action: {
          id: 'SCREEN_NAV',
          meta: {
            key: 'store',
            buttonText: 'OPEN STORE',
            params: { merchantId: 'merchantId', storeId: 'storeId' },
          },
        },
      },
      {
        title: 'Report',
        description: 'Say that the sticker is in its place and can be read.',
        action: {
          id: 'MARK_COMPLETE',
          meta: {
            key: 'COMPLETION_META',
            buttonText: 'STICKER IS FINE',
            params: { storeId: 'storeId', outcome: 'STICKER_FINE' },
            promptMsg: 'Noted. You can mark the task complete now.',
            promptType: 'TOAST',
          },
        },
      },
    ],
  },
  {
    taskType: 'LEAD',
    description: 'Follow up: interested in a card machine',
    points: 25,
    badges: [],
    facts: { LEAD_INTENT: 'WARM' },
    steps: [
      {
        title: 'Call the merchant',
        description: 'Ask whether the merchant still wants a card machine.',
        action: {
          id: 'PHONE_CALL',
          meta: { key: 'phoneNumber', buttonText: 'CALL MERCHANT', params: { phoneNumber: 'phoneNumber' } },
        },
      },
      flowStep('Take the order', 'PosLanding', 'ORDER CARD MACHINE'),
    ],
  },
];
