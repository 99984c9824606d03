import { deploymentSettings } from '../constants/deploymentSettings';
import { AppInfo } from '../host/AppInfo';

export const Constant = { UNAUTHORISED_HTTP_CODE: 401, EXPIRY_HTTP_CODE: 412 } as const;

/** Only the stage environment has addresses of its own. */
const forEnvironment = <T>(values: { production: T; stage: T }): T =>
  AppInfo.ENV === 'stage' ? values.stage : values.production;

export const NetworkConstants = Object.freeze({
  REFRESH_TOKEN_URL: 'apis/sarnet/v2/auth/refresh',
  KEY_REQUEST_SHOULD_DISABLE_CHECKSUM: 'should_disable_checksum',
  get APP_CONFIG_URL() {
    return forEnvironment({ production: 'apis/appconfig/v1', stage: 'apis/config/v1' });
  },
  /** The agent's ticket token follows, percent-encoded. */
  get TICKETS_URL() {
    return `${forEnvironment(deploymentSettings.TICKETS_HOST)}/en?tenantName=FOS_FD&token=`;
  },
  /** A document id, "/", a width, "/" and a height follow. */
  get DOCSTORE_URL() {
    return `${forEnvironment(deploymentSettings.DOCSTORE_HOST)}/images/`;
  },
  API_TIMEOUT: 10000,
  X_CSRF_TOKEN: 'x-csrf-token',
  AUTHORIZATION: 'Authorization',
  X_AUTH_TOKEN: 'X-Auth-Token',
  X_REFRESH_TOKEN: 'X-Refresh-Token',
  X_USER_ROLE: 'x-user-role',
  SET_COOKIE: 'Set-Cookie',
  COOKIE: 'cookie',
  SUCCESS: 'SUCCESS',
  RETRY: 'RETRY',
  LOGOUT: 'LOGOUT',
  REJECT: 'REJECT',
  QUEUED: 'QUEUED',
  NOT_SATISFIED: 'NOT_SATISFIED',
  JWT: 'JWT',
  REFRESH_TOKEN: 'REFRESH_TOKEN',
  SESSION_INFO: 'SESSION_INFO_NEW',
  SESSION_INFO_OLD: 'SESSION_INFO',
  UNAUTHORISED_CODE: 401,
  JWT_UNAUTHORISED_CODE: 'PR004',
  JWT_EXPIRED_CODE_HTTP: 412,
  JWT_EXPIRED_CODE: 'PR003',
  AUTH_TOKEN: 'AUTH_TOKEN_JWT',
  KEY_HEADER_MAILBOX_ID: 'X-MAILBOX-ID',
  KEY_HEADER_MAILBOX_TTL: 'X-MAILBOX-TTL',
  KEY_HEADER_REQUEST_ID: 'X-Request-ID',
  X_CALL_MODE: 'X-Call-Mode',
  API_CALL_MODE_POLLING: 'POLLING',
  MAILBOX_TTL: '90000',
  MAILBOX_REQUESTED_STATE: {
    RECEIVED: 'RECEIVED',
    REQUESTED: 'REQUESTED',
    RESPONDED: 'RESPONDED',
    READ: 'READ',
    ERROR: 'ERROR',
    UNKNOWN: 'UNKNOWN',
  },
  MAILBOX_RETRY: 5,
  MAILBOX_RETRY_TIME: 2000,
  RETRY_COUNT_EXHAUSTED_STATUS: 600,
} as const);
