import { saveData } from '../../../../config/core/KeyValueStore';
import { AppConstants } from '../../../../constants/AppConstants';
import type { AppLocation } from '../../../../context/AppContext';
import { LocationHelper } from '../../../../device/LocationHelper';
import { toastFailure } from '../../../../errors/getErrorMsg';
import type { PickedFile } from '../../../../host/FilePicker';
import { showShortToast } from '../../../../host/toast';
import { apiPath, encodeValue, withQuery } from '../../../../net/apiPath';
import { holdWhileCovered } from '../../../../net/holdWhileCovered';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RestResult } from '../../../../net/types';
import type { RequestAction } from '../../../../session/framedRequest';
import { framedRequest, Marks, reportOnly, successWith } from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../../store/AppStore';
import type { ImageGroup } from '../../../../store/reducers/onboardingSlices';
import { getObjectValue, ownEntry } from '../../../../utils/object';
import { readFlag, readList, readText } from '../../../../utils/read';
import { FOS_APP } from './servicePaths';

const { UPLOAD } = ACTION_TYPE;
const { BRAND_IMAGE, BUSINESS_PROOF, QR_IMAGE, ID_PROOF, BUSINESS_DOCUMENT } = AppConstants.DOCUMENTS_TYPE;

/** In the order in which the types first occur. */
const groupByType = (documents: unknown[], headers: Readonly<Record<string, string>>): ImageGroup[] =>
  [...new Set(documents.map((document) => readText(document, 'type')))].map((type) => ({
    headerName: ownEntry(headers, type),
    type,
    images: documents.filter((document) => readText(document, 'type') === type),
  }));

export const updateBrandingImagesList = (documents: unknown[]) => ({
  type: UPLOAD.UPDATE_BRANDING_IMAGES_LIST,
  brandingList: groupByType(documents, AppConstants.DOCUMENTS_TYPE_MAP),
});

export const updateIDProofImagesList = (documents: unknown[]) => ({
  type: UPLOAD.UPDATE_ID_PROOF_IMAGES_LIST,
  idProofList: groupByType(documents, AppConstants.ID_PROOF_TYPES),
});

export const updateBusinessProofImagesList = (documents: unknown[]) => ({
  type: UPLOAD.UPDATE_BUSINESS_PROOF_IMAGES_LIST,
  businessProofList: groupByType(documents, AppConstants.BUSINESS_PROOF_TYPES),
});

export const updateQRImagesList = (qrList: unknown[], headerName: string) => ({
  type: UPLOAD.UPDATE_BRANDING_QR_IMAGES_LIST,
  qrList,
  headerName,
});

export const resetImagesInitState = () => ({ type: UPLOAD.RESET_IMAGES_INIT_STATE });

const isShopPhoto = (category: string): boolean => category === BRAND_IMAGE || category === BUSINESS_PROOF;

/** Shop photos and the business proof always travel together. */
export const categoryQueryOf = (category: string): string =>
  isShopPhoto(category)
    ? `category=${BRAND_IMAGE}&category=${BUSINESS_PROOF}`
    : `category=${encodeValue(category)}`;

/** Under this key the key-value store holds the local path of a photo that was uploaded from this phone. */
export const localCopyKey = (docId: string, merchantId: string, category: string): string =>
  `${docId}${merchantId}${category}`;

/**
 * Fills the list of `category`; only QR photos also reach the callback. `categoryQuery` goes into the path as it is.
 * Unlike all other actions it rejects after an exception.
 */
export const getDocumentList =
  (
    merchantId: string,
    category: string,
    categoryQuery: string,
    storeId: string,
    callback?: (documents: unknown[]) => void,
  ): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const path = apiPath`${FOS_APP}/documents/list-document/${merchantId}`;
    const thrown: unknown[] = [];
    await dispatch(
      framedRequest({
        name: 'getDocumentList',
        about: { merchantId, storeId },
        send: () => NetworkApiService.get(withQuery(`${path}?${categoryQuery}`, { storeId })),
        isSuccess: successWith('data'),
        onSuccess: (_data, result) => {
          const documents = readList(result.data, 'data');
          if (isShopPhoto(category)) dispatch(updateBrandingImagesList(documents));
          if (category === ID_PROOF) dispatch(updateIDProofImagesList(documents));
          if (category === BUSINESS_DOCUMENT) dispatch(updateBusinessProofImagesList(documents));
          if (category === QR_IMAGE) {
            dispatch(updateQRImagesList(documents, AppConstants.DOCUMENTS_TYPE_MAP.QR_IMAGE));
            callback?.(documents);
          }
        },
        onException: (error) => thrown.push(error),
      }),
    );
    if (thrown.length > 0) throw thrown[0];
  };

/** Reads the list of a category again, for callers that don't wait for it. */
export const reloadDocumentList =
  (merchantId: string, category: string, storeId: string): AppThunk<Promise<void>> =>
  (dispatch) =>
    dispatch(getDocumentList(merchantId, category, categoryQueryOf(category), storeId)).catch(reportOnly);

export const deleteDocuments =
  (
    docId: string,
    merchantId: string,
    category: string,
    storeId: string,
    onDeleted: () => void = () => {},
  ): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'deleteDocuments',
        about: { merchantId, storeId },
        isChange: true,
        send: () =>
          NetworkApiService.delete(
            apiPath`${FOS_APP}/documents/${docId}?merchantId=${merchantId}&storeId=${storeId}`,
          ),
        onSuccess: onDeleted,
        // The request lasts until the list has come: the old one would allow a deletion below the minimum.
        afterAnswer: ({ data }) =>
          readFlag(data, 'success') && dispatch(reloadDocumentList(merchantId, category, storeId)),
        onException: reportOnly,
      }),
    );

export const getImagesList = (): AppThunk<Promise<RestResult>> => () =>
  NetworkApiService.get(`${FOS_APP}/images`);

/** Uploads a photo with the position where it was taken; without a position nothing is sent. */
export const uploadDocuments =
  (
    image: PickedFile,
    merchantId: string,
    category: string,
    type: string,
    storeId: string,
    /** The request lasts until what this returns has settled. */
    onUploaded?: () => unknown,
    stageUpdate = false,
  ): RequestAction =>
  async (dispatch) => {
    dispatch({ type: ACTION_TYPE.BEGIN_AJAX_CALL });
    const position = await holdWhileCovered(
      new Promise<AppLocation | null>((resolve) => {
        LocationHelper.enableLocation(resolve).catch(() => resolve(null));
      }),
    );
    if (!position) {
      showShortToast(AppConstants.LOCATION_ERROR);
      dispatch({ type: ACTION_TYPE.END_API_CALL });
      return undefined;
    }
    const file = { uri: image.path, fileType: image.type, name: image.fileName, fileName: image.fileName };
    const fields = {
      category,
      type,
      merchantId,
      storeId,
      stageUpdate: String(stageUpdate),
      latitude: position.lat,
      longitude: position.lon,
    };
    let followUp: unknown;
    return dispatch(
      framedRequest({
        name: 'uploadDocuments',
        marks: Marks.NO_BEGIN,
        send: () => NetworkApiService.upload(`${FOS_APP}/documents/upload`, file, fields),
        isSuccess: (body) => readFlag(body, 'success') && readList(body, 'data').length > 0,
        onSuccess: (ids) => {
          void saveData(localCopyKey(String(getObjectValue(ids, '[0]')), merchantId, category), image.path);
          followUp = onUploaded?.();
        },
        afterAnswer: () => followUp,
        onRefusal: toastFailure,
        onException: reportOnly,
      }),
    );
  };
