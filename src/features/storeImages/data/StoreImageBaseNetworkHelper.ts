/*
 * Sends the requests behind the store photo flows: listing and deleting photos, reading document
 * types, closing a workflow step, uploading, and changing a photo's status. The functions build a
 * path with its parameters or body and hand the promise back without reading the answer.
 * StoreImageBaseDataProvider calls them through StoreImageBaseDataSource and turns nearly all the
 * results into an ImageAnswer. Only getStoreDetails is handed on raw, because its failures arrive
 * as rejections.
 */
import { apiPath, withQuery } from '../../../net/apiPath';
import { HttpRequestType } from '../../../net/enumerations';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { restClientFramework } from '../../../net/restClientFramework';
import type { RestResult } from '../../../net/types';
import { FOS_APP, ONBOARDING } from '../../onboarding/shared/actions/servicePaths';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { StoreDetailsNetworkHelper } from '../../store/shared/StoreDetailsNetworkHelper';

export interface UploadedImageData {
  imageId: string;
  documentType: string;
  documentCategory?: string;
}

export interface StepCompletion {
  entityId: string;
  entityType: 'MERCHANT';
  workflowType: string;
  stepName: string;
  /**
   * The provider leaves the key out altogether when it has no list to report.
   */
  workflowMeta?: { uploadedImageDataList: readonly UploadedImageData[] };
}

/** The service verifies the photos before it answers. */
const COMPLETION_WAIT_MS = 300000;

export const StoreImageBaseNetworkHelper = {
  getImagesList: (category: string, merchantId: string, storeId: string) =>
    NetworkApiService.get(apiPath`${ONBOARDING}/v2/fos-app/image-list/${merchantId}`, { category, storeId }),

  getDocumentCategoryToDocumentTypeMap: ({
    merchantId,
    storeId,
    category,
  }: StoreIds & { category: string }) =>
    NetworkApiService.get(apiPath`${ONBOARDING}/v2/fos-app/DocumentCategoryToDocumentTypeMap/${merchantId}`, {
      category,
      storeId,
    }),

  // The ids that place the photo travel in the query, since the path names only the photo itself.
  deleteImage: (imageId: string, merchantId: string, storeId: string, documentCategory: string) =>
    NetworkApiService.delete(
      withQuery(apiPath`${FOS_APP}/documents/${imageId}`, { merchantId, storeId, documentCategory }),
    ),

  // The wait is the last positional argument, so those before it must be spelled out to reach it:
  // 300000 ms gives the service five minutes.
  markAsComplete: (body: StepCompletion) =>
    NetworkApiService.post(
      `${ONBOARDING}/v1/workflow/workflowStep/complete`,
      body,
      {},
      true,
      true,
      COMPLETION_WAIT_MS,
    ),

  // The provider joins the merchant and store ids for entityId, so M1 and S2 give M1_S2.
  getJourneyForEntity: (entityId: string, workflowType: string) =>
    NetworkApiService.get(apiPath`${ONBOARDING}/v1/workflow/journey/${entityId}/${workflowType}`),

  // Takes the ids by name and passes them on by position, merchant first; swapping two strings
  // would go unnoticed by the type checker.
  getMerchantDetails: ({ storeId, merchantId }: StoreIds) =>
    StoreDetailsNetworkHelper.getMerchantDetails(merchantId, storeId),
};

export const StoreImageBaseDataSource = {
  ...StoreImageBaseNetworkHelper,

  /** Unlike all the others it rejects when the request fails. */
  getStoreDetails: async (merchantId: string, storeId: string): Promise<RestResult> =>
    restClientFramework
      .networkRequestBuilder()
      .subUrl(apiPath`${ServicePrefixes.VULD_MERCHANT}/v2/merchant/${merchantId}/${storeId}`)
      .method(HttpRequestType.GET)
      .tokenRequired(true)
      .build()
      .async(),
};

export const ImageUploadCategoryTypesNetworkHelper = {
  ImageUpload: (file: { uri: string; fileType: string; name: string; fileName: string }, fields: object) =>
    NetworkApiService.upload(`${ONBOARDING}/v1/workflow/image/upload`, file, fields),
};

/**
 * Both names point to one object, so a member replaced through one changes for the other too.
 */
export const ImageUploadCategoryTypesDataSource = ImageUploadCategoryTypesNetworkHelper;

export const ImageApprovalNetworkHelper = {
  imageApproval: (body: object) =>
    NetworkApiService.put(`${ONBOARDING}/v1/workflow/imageStatus/change`, body),
};

export const ImageApprovalDataSource = ImageApprovalNetworkHelper;
