/**
 * What a deployment sets: addresses, numbers, payment handles, ids. The built-in settings read them from here;
 * remote settings replace most of them at run time. Secrets stay empty: the remote settings deliver them.
 */
const SITE = 'https://www.zorvane.example';
const IMAGE_SERVER = 'https://images.zorvane.example';
const FORMS_SITE = 'https://forms.zorvane.example';
const VIDEO_SITE = 'https://videos.zorvane.example';

export const deploymentSettings = {
  IMAGE_SERVER,

  APP_UPDATE_URL: `${SITE}/zub/upgrade.html`,
  TRAINING_URL: `${SITE}/zub/training`,
  CMS_CONTENT_URL: `${SITE}/zub/content`,
  INCENTIVE_CALCULATOR_URL: `${SITE}/zub/incentive-calculator`,
  FEEDBACK_FORM_URL: `${FORMS_SITE}/zub/wow`,
  INVOICING_APP_URL: 'https://opaper.example/invoices',
  TICKETS_SITE_URL: 'https://tickets.zorvane.example/',
  SHORT_LINK_HOST: 'go.zorvane.example',

  HELP_CENTRE_URL: {
    production: 'https://help.zorvane.example/zub/',
    stage: 'https://help-stage.zorvane.example/zub/',
  },
  TICKETS_HOST: {
    production: 'https://tickets.zorvane.example',
    stage: 'https://tickets-stage.zorvane.example',
  },
  DOCSTORE_HOST: {
    production: 'https://docstore.zorvane.example',
    stage: 'https://docstore-stage.zorvane.example',
  },
  CHAT_BOT_URL: {
    production: 'https://chat.zorvane.example/app/?tenant=ZUB',
    stage: 'https://chat-stage.zorvane.example/app/?tenant=ZUB',
  },

  /** The address of the maps' style, with streets and fonts. Empty: plain ground, and no server is asked. */
  MAP_STYLE_URL: '',
  /** One of that style's fonts, for the numbers on points and clusters. */
  MAP_FONT: 'Noto Sans Regular',

  SPEAKER_TERMS_URL: `${SITE}/terms/tonquil`,
  SPEAKER_DEMO_URL: `${VIDEO_SITE}/tonquil`,
  CARD_MACHINE_TERMS_URL: `${SITE}/terms/pos`,
  CARD_MACHINE_DEMO_URL: `${VIDEO_SITE}/pos`,
  EDC_DEMO_URL: `${VIDEO_SITE}/edc`,

  /** Merchants give a missed call to this number. */
  MISSED_CALL_NUMBER: '080-00000000',
  /** Merchants send the text that links their bank account to this number. */
  BANK_LINKING_SMS_NUMBER: '0000000000',
  /** Sent as the e-mail address of a merchant who has none. */
  PLACEHOLDER_EMAIL: 'merchant@zorvane.example',
  /** Payee-handle suffixes of the company's own payment addresses. */
  PAYMENT_HANDLE_SUFFIXES: ['zorvane', 'zorvanebiz', 'zvn', 'zvl'],

  /** Apps whose presence the host reports: {identifier: package name, alias: short name}. */
  COMPETITION_APP_IDENTIFIERS: [] as { identifier: string; alias: string }[],

  SURVEY_FORM_IDS: {
    AQR_CHECKLIST: '00000000-0000-4000-8000-000000000001',
    TASK_PRIORITY: '00000000-0000-4000-8000-000000000002',
    STORE_AUDIT: '00000000-0000-4000-8000-000000000003',
    NOC: '00000000-0000-4000-8000-000000000004',
    NO_COMPETITION: '00000000-0000-4000-8000-000000000005',
    STORE_SURVEY: '00000000-0000-4000-8000-000000000006',
  },
  SURVEY_PAGE_URLS: {
    AQR_CHECKLIST: `${FORMS_SITE}/aqr-checklist`,
    STORE_AUDIT: `${FORMS_SITE}/store-audit`,
    NOC: `${FORMS_SITE}/noc`,
    NO_COMPETITION: `${FORMS_SITE}/no-competition`,
    SB_DEPLOY: `${FORMS_SITE}/sb-deploy`,
    STORE_SURVEY: `${FORMS_SITE}/store-survey`,
  },

  /** The outside warehouse page: what shows while it signs in, its sign-in address and its token. */
  WAREHOUSE_PAGE: {
    html:
      '<!DOCTYPE html><html><head><meta charset="utf-8"><title>Welcome</title></head>' +
      '<body><div class="background"><p>&nbsp;</p><img src="Progress.gif" alt=""></div></body></html>',
    baseURL: 'https://warehouse.example/AppLogin.aspx',
    key: '',
  },
};

/** The address of a picture on the image server; `path` begins with "/". */
export const imageUrl = (path: string): string => IMAGE_SERVER + path;
