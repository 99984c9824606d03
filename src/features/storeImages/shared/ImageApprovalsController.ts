import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { lazy } from '../../../utils/lazy';
import { StoreImageBaseController } from './StoreImageBaseController';

/** The way into the approval of a store's photos. */
export class ImageApprovalsController extends StoreImageBaseController {
  static readonly getInstance = lazy(() => new ImageApprovalsController());

  navigateToCategoryList(title: string, meta: unknown): void {
    NavigationHelper.navigate(ROUTERS.ImageApprovalCategories, { title, meta });
  }
}
