/*
 * Shows example photos for each document type, as a title and description over a row of pictures
 * that scrolls sideways. The entries come in as unchecked props and are read through readList and
 * readText, down to the single photo address. The screen keeps no state of its own, and its ways
 * out all run through the same goBack.
 */
import { ScrollView } from 'react-native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button as FullWidthButton } from '../../../uikit/buttons/FullWidthButton';
import { KefImage } from '../../../uikit/images/KefImage';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readList, readText } from '../../../utils/read';
import { StoreImageWrapper } from '../../store/shared/StoreDetailsStyledViews';
import { ImageCategoryStatus } from '../widgets/ImageCategoryStatus';
import { Separator } from '../widgets/statusParts';

/**
 * Photos loaded from an address bring no size to the layout, so width and height are fixed here.
 */
const StoreImage = KefImage`
  width: 300px;
  height: 210px;
  border-radius: ${Spacing.S12}px;
`;

const Example = ({ entry }: { entry: unknown }) => {
  const { theme } = useThemeInComp();
  const title = readText(entry, 'categoryType');
  // The address serves as the React key below, so repeats must go; the Set keeps the order of
  // first appearance. Addresses "a", "", "a", "b" leave "a" and "b".
  const urls = new Set(
    readList(entry, 'exampleImage')
      .map((image) => readText(image, 'url'))
      .filter(Boolean),
  );
  // The photos are disabled because there is nothing to open; the image role and the label with
  // the title tell a screen reader what they are.
  return (
    <>
      <ImageCategoryStatus title={title} subtitle={readText(entry, 'desc')} hideUploadIconLeft />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: theme.n8, paddingBottom: theme.n12 }}
      >
        {[...urls].map((uri) => (
          <StoreImageWrapper key={uri} disabled accessibilityRole="image" aria-label={`Example: ${title}`}>
            <StoreImage source={{ uri }} resizeMode="cover" />
          </StoreImageWrapper>
        ))}
      </ScrollView>
      <Separator />
    </>
  );
};

export interface ImageUploadExamplesProps {
  examples?: unknown;
}

/** What the photos of each document type should show. */
export const ImageUploadExamples = (props: ImageUploadExamplesProps) => {
  const life = useScreenLife();
  // Shared by the app bar, the device's back button and the button at the bottom, so that they
  // leave in the same way.
  const goBack = () => wayOut(life);
  useScreenTransition({ workFlow: 'IMAGE_UPLOAD' });
  useOnTopBackHandler(goBack);

  // An entry's place is its key, as nothing guarantees a unique field in unchecked data.
  return (
    <Page>
      <RootAppBar title="Photo Examples" onBackPress={goBack} hideClose />
      <ScrollView>
        {[...readList(props, 'examples').entries()].map(([place, entry]) => (
          <Example key={place} entry={entry} />
        ))}
        <Separator height={60} backgroundColor="transparent" />
      </ScrollView>
      <FullWidthButton submit={goBack}>{AppConstants.BUTTON_PROCEED}</FullWidthButton>
    </Page>
  );
};
