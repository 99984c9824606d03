import { ROUTERS } from '../../constants/ROUTERS';
import { ImageUploadsCategories } from '../../features/storeImages/categories/ImageUploadsCategories';
import { ImageUploadsCategoryTypes } from '../../features/storeImages/upload/ImageUploadsCategoryTypes';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

export class ImageUploadRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.ImageUploadCategories, () => ImageUploadsCategories),
      scene(ROUTERS.ImageUploadCategoryTypes, () => ImageUploadsCategoryTypes),
      scene(ROUTERS.ImageUploadExamples, upcomingScreen),
      scene(ROUTERS.ImageApprovalCategories, upcomingScreen),
      scene(ROUTERS.ImageApprovalsCategoryTypes, upcomingScreen),
      scene(ROUTERS.ImageApproval, upcomingScreen),
    ]);
  }
}
