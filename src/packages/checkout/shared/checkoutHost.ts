import type { PackageLogger, PackageUiHandler } from '../../shared/packageHost';
import type { PackageApiConfig } from '../../shared/services/BaseService';

/* What a host gives the checkout. */

export interface CheckoutApiConfig extends PackageApiConfig {
  /** These three go unchanged into the order that the package's own screens start. */
  fulfilmentType?: string;
  context?: object;
  clientContext?: unknown;
}

export interface CheckoutEntity {
  entityId: string;
  storeId?: string;
  type?: string;
}

export interface CheckoutStatus {
  serviceRequestId: string;
  fulfilmentId: string;
  fulfilmentStatus: unknown;
  paymentStatus: unknown;
}

export interface CheckoutUiHandler extends PackageUiHandler {
  statusCallback?(status: CheckoutStatus): void;
  paymentSuccessCallback?(): void;
  paymentFailCallback?(): void;
}

export interface PaymentRedirectUrls {
  redirectUrl?: string;
  cancelRedirectUrl?: string;
  /** A link with "{url}" that opens a payment page where the bridge cannot. */
  customChromeTabUrl?: string;
}

export interface PaymentSupportHandler {
  getPaymentRedirectUrls(instrumentType: string): PaymentRedirectUrls | undefined;
  isPaymentBridgeSupported(instrumentType: string): boolean;
}

/** Hosts that never open the package's screens name their instrument types instead of a handler. */
export type PaymentSupport = PaymentSupportHandler | readonly string[];

/** For each service those of which one must have succeeded before it. */
export type ServiceOrderMapping = Readonly<Record<string, readonly string[]>>;

export interface CheckoutOptions {
  apiConfig: CheckoutApiConfig;
  productType: string;
  entity: CheckoutEntity;
  serviceOrderValidatingMapping?: ServiceOrderMapping;
  logEvent?: PackageLogger;
  uiHandler?: CheckoutUiHandler;
  paymentSupportHandler?: PaymentSupport;
  additionalContext?: object;
  /** Hears every failure, before the call rejects with it. */
  errorListener?: (error: unknown) => void;
}
