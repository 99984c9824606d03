/*
 * Gathers the fixed values of the self-onboarding journey in one object: identifiers shared with
 * the server and the texts of the screens. The workflow type and the completed status are also
 * exported on their own, which is how `JourneyDataProvider` takes them, while it reads the action
 * ids from the object.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * Passed to the journey request and part of its path, so another value would ask for another
 * journey.
 */
export const WORKFLOW_TYPE = 'ONBOARDING';

/**
 * Compared with `data.status` by strict equality: a different spelling or case counts as not
 * completed.
 */
export const WORKFLOW_COMPLETED_STATUS = 'COMPLETED';

/**
 * `Object.freeze` reaches just the top level. The nested maps are read-only through `as const`,
 * which the type checker enforces but nothing does at run time. The values under
 * `ONBOARDING_ACTION_ID_MAP` are matched against the server's answer and must keep its spelling,
 * whereas the keys are names for use in code.
 */
export const SelfOnboardingConstants = Object.freeze({
  WORKFLOW_TYPE,
  WORKFLOW_COMPLETED_STATUS,
  ONBOARDING_ACTION_ID_MAP: {
    DEFAULT_PROFILE_CREATION: 'DEFAULT_PROFILE_CREATION',
    EMAIL_ADDITION_AND_VERIFICATION: 'EMAIL_ADDITION_AND_VERIFICATION',
    TERMS_AND_CONDITION_CONSENT: 'TERMS_AND_CONDITION_CONSENT',
    DOCUMENTS_ADDITION_AND_VERIFICATION: 'DOCUMENTS_ADDITION_AND_VERIFICATION',
  },
  ZV_WORKFLOW_STATES: {
    CREATED: 'CREATED',
    PENDING: 'PENDING',
    IN_PROGRESS: 'IN_PROGRESS',
    SUCCESS: 'SUCCESS',
    PSEUDO_SUCCESS: 'PSEUDO_SUCCESS',
    FAILURE: 'FAILURE',
  },
  MANAGER_TYPE: { REPORTING_MANAGER: 'REPORTING_MANAGER', PAYEE_MANAGER: 'PAYEE_MANAGER' },
  /** Seconds. */
  RESEND_EMAIL_TIMER: 60,

  EMAIL_VERIFICATION_HEADING: 'Email verification',
  EMAIL_DESCRIPTION: 'Please enter the email id (you will receive invoice and payment details on this email)',
  EMAIL_PLACEHOLDER: 'Enter your email address',
  EMAIL_BOTTOM_TEXT: 'Kindly ensure you input a valid email address.',
  EMAIL_VERIFICATION_DESCRIPTION:
    'Please open your email and click on the verification link to verify your email',
  RESEND_EMAIL_TEXT: 'Resend verification mail',
  EMAIL_VERIFICATION_PENDING: 'Email verification pending',
  EMAIL_PENDING_DESCRIPTION: ' Unfortunately, we could not verify your email yet',
  RESEND_EMAIL: 'RESEND EMAIL',
  TERMS_AND_CONDITIONS: 'Terms and Conditions',
  TNC_DESCRIPTION: 'Please accept the below terms and conditions',
  AGREE_TEXT: 'I agree with the ',
  TNC_READ_TEXT: 'Please read the terms and conditions to agree',
  TNC_ACK_DESCRIPTION: 'Kindly verify and proceed to verification',
  ZV_SUCCESS_TEXT: 'Agent Kyc details successfully verified',
  ZV_PSEUDO_SUCCESS_TEXT:
    'Your KYC verification is in progress , it can take upto 48hrs to get the final status. Please check the current status here',
  ZV_FAILURE_TEXT: 'Your onboarding has been blocked due to a KYC failure',
  AGENT_DETAILS_CAPTURED: 'Agent Profile Details Successfully Captured',
  BACK_NOT_ALLOWED: 'Back not allowed',
  JOURNEY_WAITING_MODAL_HEADER: 'Please wait while we finalise your Zub profile',
  ONBOARDING_SUCCESS: 'Your profile details have been created with the Zorvane Zub team',
  PROCEED_ZUB_HOMEPAGE: 'PROCEED TO ZUB HOMEPAGE',
  IMAGE_URLS: { SELF_ONBOARDING_SUCCESS: imageUrl('/agent-onboarding/success.png') },
} as const);
