import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { ImageUploadController } from '../../storeImages/shared/ImageUploadController';

const { CREATE_STORE, ADD_STORE_IMAGES, MAP_STORE_QR, ADD_STORE_COMPETITION_QR } =
  AppConstants.STORE_ATTRIBUTE;

export const STORE_CREATED = 'Store has been successfully created';

/** Opens one of the steps by which a merchant gets a further store, each over the one before. */
export const addStoreWithStep = (step: string, payload?: object): void => {
  const images = ImageUploadController.getInstance();
  switch (step) {
    case CREATE_STORE:
      NavigationHelper.push(ROUTERS.AddStoreDetails, payload);
      break;
    case ADD_STORE_IMAGES:
      if (images.getNewQCAndOQCFlow()) {
        images.navigateToBrandingImageUpload(true, true);
      } else {
        NavigationHelper.push(ROUTERS.AddStoreBrandImage, payload);
      }
      break;
    case MAP_STORE_QR:
      NavigationHelper.push(ROUTERS.AddStoreQR);
      break;
    case ADD_STORE_COMPETITION_QR:
      NavigationHelper.push(ROUTERS.AddStoreCompetitionQR);
      break;
  }
};

/** The screens that adding a store passes through; none of them stays beneath when it is left. */
export const ADD_STORE_STEPS: readonly string[] = [
  ROUTERS.AddStoreDetails,
  ROUTERS.ImageUploadCategoryTypes,
  ROUTERS.AddStoreBrandImage,
  ROUTERS.AddStoreQR,
  ROUTERS.AddStoreCompetitionQR,
];
