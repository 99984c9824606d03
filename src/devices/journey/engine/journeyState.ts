import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { JOURNEY_META_TYPES } from '../shared/DevicesJourneyEnums';

/* What a journey knows, in five groups. Every field is absent until a step has found it out. */

export interface JourneyMerchant {
  merchantId?: string;
  storeId?: string;
  phoneNumber?: string;
}

export interface JourneyWorkFlow {
  workFlowId?: string;
  /** The first service's id, which stays when a fulfilment takes over `workFlowId`. */
  parentWorkFlowId?: string;
  serviceType?: string;
  fulfillmentServiceType?: string;
  /** Ties the journey's events together. */
  flowIdentifier?: string;
  flowType?: string;
  clientType?: string;
  errorCodeWorkflowMapping?: UnknownRecord;
  defaultSourceScreen?: string;
}

const DEVICE_TEXTS = [
  'deviceType',
  'deviceTypeAlias',
  'cadraDeviceType',
  'deviceId',
  'displayName',
  'deviceVariant',
  'deviceVariantType',
] as const;

export interface JourneyDevice extends Partial<Record<(typeof DEVICE_TEXTS)[number], string>> {
  variantImageMap?: UnknownRecord;
  activationData?: { qrCodeId: string };
}

export interface JourneyPlan {
  instrumentType?: string;
  paymentType?: string;
  paymentOptions?: readonly string[];
  fulfilmentReferenceId?: string;
  orderReferenceId?: string;
  vandrelReferenceId?: string;
  subscriptionId?: string;
}

export interface JourneyReason {
  reasons?: string;
  reasonType?: string;
}

/** All groups in one record. Its names are the placeholders of the request templates. */
export type JourneyMetaModel = JourneyMerchant &
  JourneyWorkFlow &
  JourneyDevice &
  JourneyPlan &
  JourneyReason;

/** What a payload or an answer says about a device; what it leaves out stays as the journey knows it. */
export const readJourneyDevice = (record: unknown): JourneyDevice =>
  Object.fromEntries(DEVICE_TEXTS.map((name) => [name, readText(record, name)]).filter(([, text]) => text));

const tagged =
  <Data>() =>
  <Type extends string>(type: Type) =>
  (data: Data) => ({ type, data });

/** The updates by which a screen changes the journey's state. */
export const JourneyContexts = {
  MerchantContext: tagged<JourneyMerchant>()(JOURNEY_META_TYPES.MERCHANT),
  WorkFlowContext: tagged<JourneyWorkFlow>()(JOURNEY_META_TYPES.WORKFLOW),
  DeviceContext: tagged<JourneyDevice>()(JOURNEY_META_TYPES.DEVICE),
  PlanContext: tagged<JourneyPlan>()(JOURNEY_META_TYPES.PLAN),
  ServiceContext: tagged<JourneyReason>()(JOURNEY_META_TYPES.SERVICE_CONTEXT),
};

export type JourneyUpdate = ReturnType<(typeof JourneyContexts)[keyof typeof JourneyContexts]>;

/** The state of one journey. Screens never see it: they get snapshots, and send updates. */
export class DevicesDataStore {
  private readonly stepIndexMap = new Map<number, number>();

  constructor(
    private meta: JourneyMetaModel,
    /** What the journey was opened with. */
    readonly taskParams: UnknownRecord,
  ) {}

  /** Later updates don't change what this has returned. */
  getMeta(): JourneyMetaModel {
    return this.meta;
  }

  readonly setJourneyMeta = ({ data }: JourneyUpdate): void => {
    this.meta = { ...this.meta, ...data };
  };

  /** The number of the last screen that the step at this place has shown. */
  getStepIndexMap(stepIndex: number): number {
    return this.stepIndexMap.get(stepIndex) ?? 0;
  }

  setStepIndexMap(stepIndex: number, stepNumber: number): void {
    if (stepIndex >= 0) this.stepIndexMap.set(stepIndex, stepNumber);
  }
}
