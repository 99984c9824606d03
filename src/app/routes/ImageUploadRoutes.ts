/*
 * Registers six screens: two for uploading a store's images, one with examples and three for
 * approving images. All six name ZubDashboard as the place that a payload leads to. Only the two
 * upload screens also stand behind the passcode.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { ImageApprovalsCategoryTypes } from '../../features/storeImages/approval/documentTypes/ImageApprovalsCategoryTypes';
import { ImageApproval } from '../../features/storeImages/approval/verdict/ImageApproval';
import { ImageApprovalCategories } from '../../features/storeImages/categories/ImageApprovalCategories';
import { ImageUploadsCategories } from '../../features/storeImages/categories/ImageUploadsCategories';
import { ImageUploadExamples } from '../../features/storeImages/examples/ImageUploadExamples';
import { ImageUploadsCategoryTypes } from '../../features/storeImages/upload/ImageUploadsCategoryTypes';
import { behindPasscode, SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';

/** No params name the store: opened by a payload, these would work on the one that the last flow has left. */
const NEEDS_ITS_STORE = { leadsTo: ROUTERS.ZubDashboard };

export class ImageUploadRoutes extends SceneGroup {
  constructor() {
    // The wrappers nest because each takes a scene record and hands one on: the category types
    // page is built by `scene`, put behind the passcode, then loses its swipe. Five scenes share
    // one options object; the examples carry an equal one of their own, for a different reason.
    super([
      behindPasscode(scene(ROUTERS.ImageUploadCategories, () => ImageUploadsCategories, NEEDS_ITS_STORE)),
      withoutSwipe(
        behindPasscode(
          scene(ROUTERS.ImageUploadCategoryTypes, () => ImageUploadsCategoryTypes, NEEDS_ITS_STORE),
        ),
      ),
      // Its texts and pictures are its params.
      scene(ROUTERS.ImageUploadExamples, () => ImageUploadExamples, { leadsTo: ROUTERS.ZubDashboard }),
      scene(ROUTERS.ImageApprovalCategories, () => ImageApprovalCategories, NEEDS_ITS_STORE),
      scene(ROUTERS.ImageApprovalsCategoryTypes, () => ImageApprovalsCategoryTypes, NEEDS_ITS_STORE),
      scene(ROUTERS.ImageApproval, () => ImageApproval, NEEDS_ITS_STORE),
    ]);
  }
}
