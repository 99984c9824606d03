import { ROUTERS } from '../../../constants/ROUTERS';
import { MerchantContext } from '../../../context/MerchantContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { lazy } from '../../../utils/lazy';
import { isRecord, ownEntry } from '../../../utils/object';
import { readRecord } from '../../../utils/read';
import { StoreImageBaseConfig } from './StoreImageBaseConfig';
import { StoreImageBaseController } from './StoreImageBaseController';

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
    const steps = readRecord(
      StoreImageBaseConfig.getInstance().getConfig().storeImageConfig,
      'onBoardingStepsMap',
    );
    const found = ownEntry(steps, stepName);
    const step = isRecord(found) ? found : {};
    this.setStoreDetails({
      merchantId: MerchantContext.getMerchantId(),
      storeId: MerchantContext.getStoreId(),
    });
    NavigationHelper.push(ROUTERS.ImageUploadCategoryTypes, {
      title: step.category,
      categoryTypes: step.categoryTypes,
      instruction: step.instruction,
      workFlowType: step.workFlowType,
      categoryEnum: step.categoryENUM,
      stepName: step.stepName,
      fromReviewFlow,
      isAddNewStore,
      params,
    });
  }

  navigateToCategoryList(title: string, meta: unknown): void {
    NavigationHelper.navigate(ROUTERS.ImageUploadCategories, { title, meta });
  }

  navigateToBrandingImageUpload(fromReviewFlow = false, isAddNewStore = false, params: object = {}): void {
    this.navigateToOnBoardingFlow('BrandImageUploadWorkflowInitStep', fromReviewFlow, isAddNewStore, params);
  }

  navigateToImagePreview(): void {
    this.navigateToOnBoardingFlow('ShopImagePreview');
  }
}
