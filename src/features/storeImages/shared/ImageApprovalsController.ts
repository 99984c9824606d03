import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { lazy } from '../../../utils/lazy';
import { StoreImageBaseController } from './StoreImageBaseController';

/** The way into the approval of a store's photos. */
export class ImageApprovalsController extends StoreImageBaseController {
  static readonly getInstance = lazy(() => new ImageApprovalsController());

  /** Always a new list: an open one stays with the store that it was opened for. */
  navigateToCategoryList(title: string, meta: unknown): void {
    NavigationHelper.push(ROUTERS.ImageApprovalCategories, { title, meta });
  }
}
