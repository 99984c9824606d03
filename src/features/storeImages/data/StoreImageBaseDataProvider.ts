import { postEvent } from '../../../analytics/postEvent';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { getErrorMsg, toastFailure } from '../../../errors/getErrorMsg';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { ApiErrorInfo, RestResult } from '../../../net/types';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { getObjectValue } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { StoreImageBaseController } from '../shared/StoreImageBaseController';
import type { UploadedImageData } from './StoreImageBaseNetworkHelper';
import { StoreImageBaseDataSource } from './StoreImageBaseNetworkHelper';
import type { StoreImage } from './storeImageRecords';
import { storeImageTransfromer } from './storeImageRecords';

export interface ImageAnswer {
  success: boolean;
  /** The body's `data`, of a success only. */
  data: unknown;
  /** A refusal with status 200 has none. */
  error?: ApiErrorInfo;
  /** For the sentence of a failure. */
  result: RestResult;
}

export const imageAnswerOf = async (request: Promise<RestResult>): Promise<ImageAnswer> => {
  const result = await request;
  const success = readFlag(result.data, 'success');
  return {
    success,
    data: success ? getObjectValue(result.data, 'data') : undefined,
    error: result.error,
    result,
  };
};

/** For the event that tells of an answer. */
export const outcomeOf = ({ success, error }: ImageAnswer) => ({ success, errorMsg: error?.errorMsg });

export const toastAnswer = (
  { result }: ImageAnswer,
  general = getConfigErrorCodeMessage('INTERNAL_SERVER_ERROR'),
): void => showShortToast(getErrorMsg(result, general));

export const postImageEvent = (eventType: string, eventData: object = {}): void =>
  postEvent(eventType, { bulk: false, eventData });

/** The requests of one screen of the image flows, all about the store that the screen was opened for. */
export class StoreImageBaseDataProvider {
  /** Taken once: a push can lead through another store while this screen waits beneath. */
  readonly context = new StoreImageBaseController().getStoreDetails();
  protected readonly ids: StoreIds = {
    merchantId: this.context.merchantId ?? '',
    storeId: this.context.storeId ?? '',
  };

  constructor(protected readonly life: ScreenLife) {}

  /** Opens another screen of the flow for the same store. */
  openForStore(route: string, params: object): void {
    new StoreImageBaseController().setStoreDetails(this.context);
    NavigationHelper.push(route, params);
  }

  /** False, with an error that leaves the screen, when a link has opened it without a store or what else it needs. */
  canStart(...needed: unknown[]): boolean {
    const isComplete = this.hasStore && needed.every(Boolean);
    if (!isComplete) this.failAndLeave();
    return isComplete;
  }

  getEntityId(): string {
    return `${this.ids.merchantId}_${this.ids.storeId}`;
  }

  protected get hasStore(): boolean {
    return Boolean(this.ids.merchantId && this.ids.storeId);
  }

  protected failAndLeave(failure?: unknown): void {
    showErrorModal(this.life, { body: getErrorMsg(failure), onClose: () => wayOut(this.life) });
  }

  protected getDocumentCategoryToDocumentTypeMap(category: string): Promise<ImageAnswer> {
    return imageAnswerOf(
      StoreImageBaseDataSource.getDocumentCategoryToDocumentTypeMap({ ...this.ids, category }),
    );
  }

  /** Nothing, after a toast, when no list has come: the photos would else look missing. */
  protected async getImageListFromSource(category: string): Promise<StoreImage[] | undefined> {
    const { merchantId, storeId } = this.ids;
    const { data, result } = await imageAnswerOf(
      StoreImageBaseDataSource.getImagesList(category, merchantId, storeId),
    );
    if (Array.isArray(data)) return storeImageTransfromer(data);
    if (this.life.isOpen) toastFailure(result);
    return undefined;
  }

  protected deleteImageFromSource(imageId: string, documentCategory: string): Promise<ImageAnswer> {
    const { merchantId, storeId } = this.ids;
    return imageAnswerOf(
      StoreImageBaseDataSource.deleteImage(imageId, merchantId, storeId, documentCategory),
    );
  }

  /** With a list the service is told which photos the step is about. */
  protected markAsComplete(
    workflowType: string,
    stepName: string,
    uploadedImageDataList?: readonly UploadedImageData[],
  ): Promise<ImageAnswer> {
    return imageAnswerOf(
      StoreImageBaseDataSource.markAsComplete({
        entityId: this.getEntityId(),
        entityType: 'MERCHANT',
        workflowType,
        stepName,
        ...(uploadedImageDataList && { workflowMeta: { uploadedImageDataList } }),
      }),
    );
  }

  protected getJourneyForEntity(workflowType: string): Promise<ImageAnswer> {
    return imageAnswerOf(StoreImageBaseDataSource.getJourneyForEntity(this.getEntityId(), workflowType));
  }

  protected getMerchantDetails(): Promise<ImageAnswer> {
    return imageAnswerOf(StoreImageBaseDataSource.getMerchantDetails(this.ids));
  }

  /** Rejects when the request fails. */
  protected getStoreDetails(): Promise<RestResult> {
    return StoreImageBaseDataSource.getStoreDetails(this.ids.merchantId, this.ids.storeId);
  }
}
