/*
 * Shows the categories whose photos await approval for one store and keeps their statuses current.
 * The list is first drawn from the attributes in the store context; each focus and each reported
 * change then reads the store again and puts the fresh attributes into `categoryState`, which
 * redraws the rows. Pressing a row opens the photo types of that category with its approval
 * module.
 */
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { uuidV4 } from '../../../host/uuid';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Observable } from '../../../utils/Observable';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readList, readRecord, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { imageAnswerOf, StoreImageBaseDataProvider } from '../data/StoreImageBaseDataProvider';
import { stepParamsOf } from '../shared/ImageUploadController';
import { CategoryList } from './CategoryList';

class ImageApprovalsCategoriesDataProvider extends StoreImageBaseDataProvider {
  /**
   * Starts with the attributes already known, so the rows have statuses before the first read has
   * ended.
   */
  readonly categoryState = new Observable(this.context.storeImageAdditionalAttributes);

  /** A failure shows nothing: the statuses that are known stay. */
  async getMerchantDetailsFromSource(): Promise<void> {
    if (!this.hasStore) return;
    // Taken before the read begins. When focus and a change start two reads close together, a
    // slower, older answer is dropped instead of overwriting the newer one.
    const isNewest = this.life.newest();
    // A rejected read becomes undefined and so skips the update below.
    const store = await this.readStore().catch(() => undefined);
    if (store && isNewest()) this.categoryState.set(readRecord(store, 'storeImageAdditionalAttributes'));
  }

  /**
   * An arrow property, because it is handed to the list as a bare callback and still needs `this`.
   */
  readonly openCategory = (entry: unknown): void =>
    this.openForStore(ROUTERS.ImageApprovalsCategoryTypes, {
      ...stepParamsOf(entry),
      approvalModule: getObjectValue(entry, 'approvalModule'),
    });

  /**
   * The id is new on each call, so the store page receives a changed parameter every time.
   */
  readonly goBack = () => wayOut(this.life, ROUTERS.StoreDetail, { params: { isRefresh: uuidV4() } });

  /**
   * A setting decides which of the two store requests is used. Both answers carry the store in
   * `data`, so the caller need not know which one ran.
   */
  private async readStore(): Promise<unknown> {
    const settings = await StoreConfig.clazz.getInstance().getConfig();
    const answer = readFlag(settings, 'storeDetailsv2Enabled')
      ? imageAnswerOf(this.getStoreDetails())
      : this.getMerchantDetails();
    return (await answer).data;
  }
}

export interface ImageApprovalCategoriesProps {
  title?: unknown;
  /** The `ApprovalOption` whose row was pressed on the store page. */
  meta?: unknown;
}

export const ImageApprovalCategories = (props: ImageApprovalCategoriesProps) => {
  const provider = useDataProvider((life) => new ImageApprovalsCategoriesDataProvider(life));
  // Only the attributes are observed; the categories themselves come from the props.
  const attributes = useObservable(provider.categoryState);
  const title = readText(props, 'title');
  useOnOpen(() => provider.canStart());
  // Coming back from a category counts as focus, so a verdict given there shows up here. `void`
  // marks the promise as deliberately not awaited.
  useFocusedEffectWrapper(() => void provider.getMerchantDetailsFromSource());
  useReloadAfterChange(() => provider.getMerchantDetailsFromSource());
  useScreenTransition({ workFlow: 'IMAGE_APPROVAL', title });
  useOnTopBackHandler(provider.goBack);

  return (
    <Page>
      <RootAppBar title={title} onBackPress={provider.goBack} hideClose />
      <CategoryList
        categories={readList(props.meta, 'categories')}
        attributes={attributes}
        onOpen={provider.openCategory}
      />
    </Page>
  );
};
