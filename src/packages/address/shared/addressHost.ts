import type { AttachAppBarProps } from '../../shared/kit/AttachAppBar';
import type { PackageLogger, PackageUiHandler } from '../../shared/packageHost';
import type { PackageApiConfig } from '../../shared/services/BaseService';

/* What a host gives the address correction. */

export interface AddressPart {
  /** One address key, or several that make one text; an entry of one character is then a separator. */
  key: readonly string[];
  /** The caption, and the field's name in the form: no two are the same. */
  label: string;
  /** A text in which it finds no match is in error. */
  regexCheck?: RegExp | string;
  errorMsg?: string;
  placeholder?: string;
  multiline?: boolean;
  autoFocus?: boolean;
  prefilled?: boolean;
}

export interface AddressFormConfig {
  addressParts: readonly AddressPart[];
  footerNote?: string;
  buttonTitle?: string;
  /** Without it a failure shows only the app bar. */
  errorTitle?: string;
  errorMessage?: string;
  errorImage?: string;
  /** Labels of the fields that can be typed in after the map. */
  editableKey?: readonly string[];
  /** When the server lets this address key change, the map opens first. */
  mapCheckKey?: string;
}

export interface AddressWorkFlowData {
  workflowType: string;
  config: AddressFormConfig;
  logEvent?: PackageLogger;
  /** Goes into every event of the screens. */
  eventMetaData?: object;
}

export interface AddressEntity {
  /** The merchant's id. */
  entityId: string;
  type?: string;
  storeId: string;
  /** The device context, as JSON text. */
  clientContext?: unknown;
}

export interface AddressCallBacks {
  addressUpdateSuccessCallback?: (workflowId: string) => void;
  errorScreenFooterCallback?: () => void;
}

/** The host's records, as the package hands them to each of its screens. */
export interface AddressHostRecords {
  workFlowData: AddressWorkFlowData;
  entity: AddressEntity;
  callBacks: AddressCallBacks;
  /** Without them the screens have no app bar. */
  appBarProps?: AttachAppBarProps;
}

export interface AddressOptions extends AddressHostRecords {
  apiConfig: PackageApiConfig;
  uiHandler?: PackageUiHandler;
}
