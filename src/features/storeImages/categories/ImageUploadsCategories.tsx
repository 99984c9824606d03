/*
 * Shows the categories for which photos of a store can be uploaded, below an instruction taken
 * from the menu entry. The entry supplies the heading and the categories, while the statuses come
 * from the provider's store context. Pressing a row goes through `openForStore`, which opens the
 * category's photo types for the store this screen belongs to.
 */
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { getObjectValue } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { StoreImageBaseDataProvider } from '../data/StoreImageBaseDataProvider';
import { stepParamsOf } from '../shared/ImageUploadController';
import { ImageCategoryStatus } from '../widgets/ImageCategoryStatus';
import { Separator } from '../widgets/statusParts';
import { CategoryList } from './CategoryList';

export interface ImageUploadsCategoriesProps {
  /**
   * Both values arrive from the route unchecked and are read through helpers.
   */
  title?: unknown;
  /** The service menu's entry. */
  meta?: unknown;
}

export const ImageUploadsCategories = (props: ImageUploadsCategoriesProps) => {
  const life = useScreenLife();
  // The base provider is enough here, as this screen holds no state of its own and does not read
  // the store again.
  const provider = useDataProvider((own) => new StoreImageBaseDataProvider(own));
  const title = readText(props, 'title');
  // Names no target and no refresh parameter, unlike the way back from the approval categories.
  const goBack = () => wayOut(life);
  useOnOpen(() => provider.canStart());
  useScreenTransition({ workFlow: 'IMAGE_UPLOAD', category: title });
  useOnTopBackHandler(goBack);

  // The example pictures are passed on with the step, so the next screen need not look the entry
  // up again.
  const openCategory = (entry: unknown) =>
    provider.openForStore(ROUTERS.ImageUploadCategoryTypes, {
      ...stepParamsOf(entry),
      examples: getObjectValue(entry, 'examples'),
    });

  // The attributes are read from the context at render time and not observed, so a later change to
  // them does not redraw the rows by itself.
  return (
    <Page>
      <RootAppBar title={title} onBackPress={goBack} hideClose />
      <CategoryList
        header={
          <>
            <ImageCategoryStatus
              title={readText(props.meta, 'instruction.title')}
              subtitle={readText(props.meta, 'instruction.desc')}
              hideUploadIconLeft
            />
            <Separator />
          </>
        }
        categories={readList(props.meta, 'categories')}
        attributes={provider.context.storeImageAdditionalAttributes}
        onOpen={openCategory}
      />
    </Page>
  );
};
