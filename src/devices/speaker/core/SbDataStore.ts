import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { TQDefaultConfig } from '../../../config/families/TQConfig';
import { agentStore } from '../../../utils/agentStore';
import { Observable } from '../../../utils/Observable';
import type { UnknownRecord } from '../../../utils/object';
import { FlowStore } from '../../shared/FlowStore';

const emptyFlow = () => ({
  merchantId: '',
  storeId: '',
  deviceId: '',
  registrationId: '',
  flowId: '',
  workFlowType: '',
  phoneNumber: '',
  sbDeviceDetails: {} as UnknownRecord | undefined,
  /** The params with which the flow's first screen was opened; a task hands in its own ids. */
  sourceParams: undefined as UnknownRecord | undefined,
  mappingFlowIdentifier: '',
  reverseFlowIdentifier: '',
  replacementFlowIdentifier: '',
  simReplaceFlowIdentifier: '',
  serviceFlowIdentifier: '',
  /** "TQ" stands for no particular variant. */
  tqVariant: '',
  orderReferenceId: '',
  vandrelReferenceId: '',
  statusFulfilmentId: '',
  reversePickupSkipOTP: false,
  merchantTier: '',
});

type Flow = ReturnType<typeof emptyFlow>;

/**
 * The speaker flow that the agent is working through. No flow clears it: each overwrites what it needs,
 * and a hand-over from one flow to the next relies on the variant and the device details that it finds.
 */
export class SbDataStore extends FlowStore<Flow> {
  static readonly getInstance = agentStore(() => new SbDataStore(emptyFlow()));

  /** Screens draw again when the pictures have been read. */
  readonly variantImageMap = new Observable<UnknownRecord | undefined>({});
  /** Read once, so that one pickup never mixes the two paths. */
  private readonly isReversePickupPlatFormization = Boolean(
    getGeneralConfigValue(GeneralConfigKeys.TONQUIL_PLATFORMIZATION_REVERSE_PICKUP_ENABLED),
  );

  readonly getMerchantId = this.getter('merchantId');
  readonly setMerchantId = this.setter('merchantId');
  readonly getStoreId = this.getter('storeId');
  readonly setStoreId = this.setter('storeId');
  readonly getDeviceId = this.getter('deviceId');
  readonly setDeviceId = this.setter('deviceId');
  readonly getRegistrationId = this.getter('registrationId');
  readonly setRegistrationId = this.setter('registrationId');
  readonly getFlowId = this.getter('flowId');
  readonly setFlowId = this.setter('flowId');
  readonly getTQWorkFlow = this.getter('workFlowType');
  readonly setTQWorkFlow = this.setter('workFlowType');
  readonly getPhoneNumber = this.getter('phoneNumber');
  readonly setPhoneNumber = this.setter('phoneNumber');
  readonly getSbDeviceDetails = this.getter('sbDeviceDetails');
  readonly setSbDeviceDetails = this.setter('sbDeviceDetails');
  readonly getSourceParams = this.getter('sourceParams');
  readonly setSourceParams = this.setter('sourceParams');
  readonly getMappingFlowIdentifier = this.getter('mappingFlowIdentifier');
  readonly setMappingFlowIdentifier = this.setter('mappingFlowIdentifier');
  readonly getReverseFlowIdentifier = this.getter('reverseFlowIdentifier');
  readonly setReverseFlowIdentifier = this.setter('reverseFlowIdentifier');
  readonly getReplacementFlowIdentifier = this.getter('replacementFlowIdentifier');
  readonly setReplacementFlowIdentifier = this.setter('replacementFlowIdentifier');
  readonly getSimReplaceFlowIdentifier = this.getter('simReplaceFlowIdentifier');
  readonly setSimReplaceFlowIdentifier = this.setter('simReplaceFlowIdentifier');
  readonly getServiceFlowIdentifier = this.getter('serviceFlowIdentifier');
  readonly setServiceFlowIdentifier = this.setter('serviceFlowIdentifier');
  readonly getTQVariant = this.getter('tqVariant');
  readonly setTQVariant = this.setter('tqVariant');
  readonly getOrderReferenceId = this.getter('orderReferenceId');
  readonly setOrderReferenceId = this.setter('orderReferenceId');
  readonly getVandrelReferenceId = this.getter('vandrelReferenceId');
  readonly setVandrelReferenceId = this.setter('vandrelReferenceId');
  readonly getStatusFulfilmentId = this.getter('statusFulfilmentId');
  readonly setStatusFulfilmentId = this.setter('statusFulfilmentId');
  readonly getReversePickupSkipOTP = this.getter('reversePickupSkipOTP');
  readonly setReversePickupSkipOTP = this.setter('reversePickupSkipOTP');
  readonly getMerchantTier = this.getter('merchantTier');
  readonly setMerchantTier = this.setter('merchantTier');

  isReversePickupPlatFormizationEnabled(): boolean {
    return this.isReversePickupPlatFormization;
  }

  /** Pictures by variant and kind: empty until they are read, the built-in ones when the settings have none. */
  getVariantImageMap(): UnknownRecord {
    return this.variantImageMap.value ?? TQDefaultConfig.config.tqVariantImages;
  }

  setVariantImageMap(map: UnknownRecord | undefined): void {
    this.variantImageMap.set(map);
  }
}
