import type { FeePlan } from '../../../shared/fee/FeePlan';
import { BuEntityId, BuyerType, ProductCategory } from '../../shared/DevicesJourneyEnums';

const payerOf = (entityId: string, storeId: string) => ({ entityId, type: BuyerType.MERCHANT, storeId });

export const checkoutPlanRequestBuilder = (
  referenceId: string,
  entityId: string,
  storeId: string,
  productId: string,
  productType: string,
) => ({
  entity: payerOf(entityId, storeId),
  productType,
  productCategory: ProductCategory.DEVICE,
  productId,
  buEntityId: BuEntityId.MERIDEL,
  referenceId,
});

interface OrderIds {
  storeId: string;
  serviceRequestId: string;
  orderReferenceId: string;
}

interface PlanChoice extends OrderIds {
  entityId: string;
  selectedPlan: FeePlan;
  skipOtp: boolean;
  clientContext: string | undefined;
}

export const selectPricingPlanRequestPayload = ({
  entityId,
  storeId,
  selectedPlan,
  ...choice
}: PlanChoice) => ({
  ...choice,
  selectedFee: selectedPlan.fee,
  buEntityId: BuEntityId.MERIDEL,
  entity: payerOf(entityId, storeId),
});

interface PaymentQuestion extends OrderIds {
  merchantId: string;
  fulfilmentReferenceId: string;
  paymentOptions: readonly string[] | undefined;
}

export const getPaymentOptionsRequestPayload = ({ merchantId, storeId, ...order }: PaymentQuestion) => ({
  ...order,
  entity: { ...payerOf(merchantId, storeId), merchantId },
  buEntityId: BuEntityId.MERIDEL,
});
