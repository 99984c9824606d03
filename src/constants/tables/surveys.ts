import { deploymentSettings } from '../deploymentSettings';

const { SURVEY_FORM_IDS } = deploymentSettings;

export const surveys = {
  SURVEY_FORM_ID: {
    NO_COMPETITION: 'NO_COMPETITION',
    NOC: 'NOC',
    AQR_CHECKLIST: 'AQR_CHECKLIST',
    STORE_SURVEY: 'STORE_SURVEY',
    STORE_AUDIT: 'STORE_AUDIT',
    SB_DEPLOY: 'SB_DEPLOY',
  },
  SURVEY_FORM_MAP: {
    AQR_CHECKLIST: SURVEY_FORM_IDS.AQR_CHECKLIST,
    P1: SURVEY_FORM_IDS.TASK_PRIORITY,
    P3: SURVEY_FORM_IDS.TASK_PRIORITY,
    STORE_AUDIT: SURVEY_FORM_IDS.STORE_AUDIT,
    NOC: SURVEY_FORM_IDS.NOC,
    NO_COMPETITION: SURVEY_FORM_IDS.NO_COMPETITION,
    STORE_SURVEY: SURVEY_FORM_IDS.STORE_SURVEY,
    DEFAULT: SURVEY_FORM_IDS.STORE_SURVEY,
  },
  TURNMOSS_SURVEY_MAP: deploymentSettings.SURVEY_PAGE_URLS,
  SURVEY_TENANT: ['AQR_CHECKLIST', 'TXN_DROPPER'],
  CATEGORY_FORMS_LIST: [{ title: 'EDC', formType: 'EDC_MERCHANT_FORM_TD' }],
  NOC_PROMPT: {
    TITLE: 'Fill NOC',
    MSG: 'Please fill out the NOC form to start the task. Note that Filling of NOC form is mandatory in order to perform any task.',
    CTA: 'Fill NOC Form',
  },
  NOC: 'NOC',
  STORE_SURVEY: 'TAKE SURVEY',
  STORE_AUDIT: 'ATTRIBUTION FORM',
  SUBMIT_FEEDBACK: 'SUBMIT FEEDBACK',
  SURVEY_LOCATION_CHECK:
    'As per our records, your current location is very far from the store location. So you cannot fill the form.',
  SURVEY_TITLE_GEN: 'Survey Form',
  STORE_SURVEY_BTN: 'Take Survey',
  AUDIT_SURVEY_BTN: 'Store Audit',
  NOC_FORM: 'NOC Form',
  NO_COMPETITION_FORM: 'Competition Not Found',
  AQR_CHECKLIST_FORM: 'Merchant Acquisition Checklist',
  WINBACK_FORM: 'Winback Form',
  AUDIT_FORM: 'Audit Form',
  SB_DEPLOY: 'Deployment Survey',
  EDC_FORM: 'EDC Form',
} as const;
