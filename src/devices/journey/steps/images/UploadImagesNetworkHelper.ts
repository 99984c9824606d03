import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';

const STEP = 'apis/meridel/v1/step/image_upload';

interface ImageUpload {
  workflowId: string;
  file: { uri: string };
  payload: object;
}

export const UploadImagesNetworkHelper = {
  getImageCategories: () => NetworkApiService.get(`${STEP}/image/categories`),

  uploadImage: ({ workflowId, file, payload }: ImageUpload) =>
    NetworkApiService.upload(apiPath`${STEP}/${workflowId}/image/upload`, file, payload),

  confirmImageUpload: (workflowId: string, body: object) =>
    NetworkApiService.post(apiPath`${STEP}/${workflowId}/confirm`, body),
};

export const UploadImagesDataSource = {
  getImageCategories: UploadImagesNetworkHelper.getImageCategories,
  uploadImage: UploadImagesNetworkHelper.uploadImage,
  confirmUploadImages: UploadImagesNetworkHelper.confirmImageUpload,
};
