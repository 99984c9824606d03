import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readRecord, readText, readTexts } from '../../../utils/read';
import { DeviceType } from '../shared/DevicesJourneyEnums';

const getVelistoNodesPrefix = (deviceType: string, serviceType: string) =>
  `${deviceType}_${serviceType}`.toLowerCase();

const nodeName = (ending: string) => (deviceType: string, serviceType: string) =>
  `${getVelistoNodesPrefix(deviceType, serviceType)}_${ending}`;

const getJourneyConfigVelistoNodeName = nodeName('journey_config');
const getWorkflowDetailsVelistoNodeName = nodeName('workflow_details');
const getScreensConfigVelistoNodeName = nodeName('screens_config');
const getJourneyConfigKillSwitchName = nodeName('killswitch');
const getJourneyPermissions = nodeName('permissions');

const getDeviceVariantImagesListKey = (deviceType: string): string =>
  deviceType === DeviceType.TQ
    ? 'dazezadiVariantImages'
    : `${deviceType.toLowerCase().replaceAll('_', '')}VariantImages`;

export interface WorkFlowDetails {
  deviceTypeAlias?: string;
  cadraDeviceType?: string;
  serviceType: string;
  fulfillmentServiceType?: string;
  workFlowSteps: readonly string[];
  supportedPaymentOptions: readonly string[];
  /** From a server's error code to the step that can mend it: `{ workflow, type }`. */
  errorCodeWorkflowMapping?: UnknownRecord;
  defaultSourceScreen?: string;
  flowType?: string;
  clientType?: string;
}

/** One journey, as the settings describe it. */
export interface JourneyDefinition {
  deviceType: string;
  workFlowDetails: WorkFlowDetails;
  /** By step id: `{ screensConfig: [...] }`. */
  screensMapping: UnknownRecord;
  /** The older flow takes the journey's place. */
  killSwitch: boolean;
  permissions: UnknownRecord;
  variantImages: UnknownRecord;
}

const readDetails = (details: unknown, serviceType: string): WorkFlowDetails => {
  const text = (name: string) => readText(details, name) || undefined;
  const mapping = ownEntry(details, 'errorCodeWorkflowMapping');
  return {
    serviceType,
    deviceTypeAlias: text('deviceTypeAlias'),
    cadraDeviceType: text('cadraDeviceType'),
    fulfillmentServiceType: text('fulfillmentServiceType'),
    workFlowSteps: readTexts(details, 'workFlowSteps'),
    supportedPaymentOptions: readTexts(details, 'supportedPaymentOptions'),
    errorCodeWorkflowMapping: isRecord(mapping) ? mapping : undefined,
    defaultSourceScreen: text('defaultSourceScreen'),
    flowType: text('flowType'),
    clientType: text('clientType'),
  };
};

/** Throws when the settings lack the journey, or the tables of pictures. */
export const readJourney = (config: unknown, deviceType: string, serviceType: string): JourneyDefinition => {
  const node = ownEntry(config, getJourneyConfigVelistoNodeName(deviceType, serviceType));
  if (!isRecord(node)) throw new Error('Workflow config not found');
  const images = ownEntry(config, 'deviceVariantsImagesConfig');
  if (!isRecord(images)) throw new Error('Variant images not found');

  const member = (name: typeof getJourneyPermissions) => ownEntry(node, name(deviceType, serviceType));
  return {
    deviceType,
    workFlowDetails: readDetails(member(getWorkflowDetailsVelistoNodeName), serviceType),
    screensMapping: readRecord(member(getScreensConfigVelistoNodeName), ''),
    killSwitch: member(getJourneyConfigKillSwitchName) === true,
    permissions: readRecord(member(getJourneyPermissions), ''),
    variantImages: readRecord(images, getDeviceVariantImagesListKey(deviceType)),
  };
};
