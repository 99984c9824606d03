/**
 * Holds the wording of the setup page, its step cards and the verification outcome. STEP_1 to
 * STEP_3 stand in both step groups because StepContent looks up title and description by the same
 * key, so a new step needs an entry in each. The freeze is shallow: it covers the top level, not
 * the nested groups.
 */
export const PosSetupTexts = Object.freeze({
  POS_TITLE: 'Set Up Pos Devices',
  POS_DEMO_STEPS: {
    STEP_1: 'Step 1: Restart',
    STEP_2: 'Step 2: Configure',
    STEP_3: 'Step 3: Demo Transaction',
  },
  POS_DEMO_STEPS_DESCRIPTION: {
    STEP_1: 'Restart the device',
    STEP_2: 'Provide the below details to the cashier and confirm the mapping is done',
    STEP_3:
      "Request a transaction from merchant's billing system and make the payment from Zorvane's POS device",
  },
  DEMO_STEP_2: {
    ZQ_SID: 'Zorvane SID ',
    ZQ_MID: 'Zorvane MID ',
    ZQ_TID: 'Zorvane TID ',
    ProviderID: 'ProviderID',
  },
  ENTER_TRANSACT_ID: 'Enter last 4 digits of the TXNID/RRN/UTR',
  Enter_TXNID_RRN_UTR: 'Enter only last 4 digits of TXNID/RRN/UTR',
  VERIFY: 'VERIFY',
  TRANSACTION_VERIFIED: 'Transaction verified',
  ZQ_CONTACT: 'Zorvane Contact & POS partner contact',
  CONTACT: 'Contact',
  COMPANY_CONTACT: 'Zorvane Contact',
  BILLING_POS: 'Billing POS',
  CONTACT_NUMBER: 'Contact Number',
  EMAIL: 'Email',
  DONE: 'DONE',
  ALL_DONE: 'All tasks are completed',
  NO_TASK_ENTITY: 'Please open this task from the task list',
});
