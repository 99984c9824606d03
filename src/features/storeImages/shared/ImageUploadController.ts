import { ROUTERS } from '../../../constants/ROUTERS';
import { MerchantContext } from '../../../context/MerchantContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { lazy } from '../../../utils/lazy';
import { isRecord, ownEntry } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import { StoreImageBaseConfig } from './StoreImageBaseConfig';
import type { StoreImageContext } from './StoreImageBaseController';
import { StoreImageBaseController } from './StoreImageBaseController';

/** What the upload screen gets of a configured step or category. */
export const stepParamsOf = (entry: unknown) => {
  const step = isRecord(entry) ? entry : {};
  return {
    title: step.category,
    categoryTypes: step.categoryTypes,
    instruction: step.instruction,
    workFlowType: step.workFlowType,
    categoryEnum: step.categoryENUM,
    stepName: step.stepName,
  };
};

/** The ways into the upload of a store's photos. */
export class ImageUploadController extends StoreImageBaseController {
  static readonly getInstance = lazy(() => new ImageUploadController());

  /**
   * Opens the upload screen of one step, always for the current merchant and store. With `fromReviewFlow` it first
   * checks how far the journey is; `params` travel on to every later step.
   */
  navigateToOnBoardingFlow(
    stepName: string,
    fromReviewFlow = false,
    isAddNewStore = false,
    params: object = {},
  ): void {
    const store = { merchantId: MerchantContext.getMerchantId(), storeId: MerchantContext.getStoreId() };
    this.openStep(store, stepName, { fromReviewFlow, isAddNewStore, params });
  }

  /** A journey's later steps are about the store of its first, whichever is current by then. */
  openStep(
    { merchantId, storeId }: Pick<StoreImageContext, 'merchantId' | 'storeId'>,
    stepName: string,
    journey: { fromReviewFlow: boolean; isAddNewStore: boolean; params: object },
  ): void {
    const steps = readRecord(
      StoreImageBaseConfig.getInstance().getConfig().storeImageConfig,
      'onBoardingStepsMap',
    );
    this.setStoreDetails({ merchantId, storeId });
    NavigationHelper.push(ROUTERS.ImageUploadCategoryTypes, {
      ...stepParamsOf(ownEntry(steps, stepName)),
      ...journey,
    });
  }

  /** Always a new list: an open one stays with the store that it was opened for. */
  navigateToCategoryList(title: string, meta: unknown): void {
    NavigationHelper.push(ROUTERS.ImageUploadCategories, { title, meta });
  }

  navigateToBrandingImageUpload(fromReviewFlow = false, isAddNewStore = false, params: object = {}): void {
    this.navigateToOnBoardingFlow('BrandImageUploadWorkflowInitStep', fromReviewFlow, isAddNewStore, params);
  }

  navigateToImagePreview(): void {
    this.navigateToOnBoardingFlow('ShopImagePreview');
  }
}
