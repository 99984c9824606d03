import { ROUTERS } from '../constants/ROUTERS';

interface JourneyMeta {
  readonly serviceType: string;
  readonly deviceType: string;
  readonly fulfillmentServiceType?: string;
}

/** The device journey that a launch key opens. */
export const ROUTE_TO_JOURNEY_META_MAPPING: Readonly<Record<string, JourneyMeta>> = Object.freeze({
  [ROUTERS.PosCancelScanQR]: { serviceType: 'REVERSE_PICKUP', deviceType: 'EDC' },
  [ROUTERS.SbReplacement]: {
    serviceType: 'REPLACEMENT',
    deviceType: 'SOUND_BOX',
    fulfillmentServiceType: 'REPLACEMENT_PRE_FULFILLMENT',
  },
});
