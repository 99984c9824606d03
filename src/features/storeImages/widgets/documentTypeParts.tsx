/*
 * Holds the parts from which document type screens are put together: a spinner layer, an
 * instruction row and a section that lists a type's photos under its header. Titles and
 * descriptions come from the instruction or the category settings, while the calling screen
 * supplies the actions. Those extras are spread last, so they override what the parts fill in
 * themselves.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { Loader } from '../../../uikit/status/Loader';
import { readText } from '../../../utils/read';
import { formatTextToTitleCase } from '../../../utils/text';
import type { DocumentTypeRow, StoreImage } from '../data/storeImageRecords';
import { categorySettingsOf } from '../data/storeImageRecords';
import { storeImageUrl } from '../shared/storeImageUrl';
import { ImageCategoryStatus } from './ImageCategoryStatus';
import { ImageUploadItemStatus } from './ImageUploadItemStatus';
import { Separator } from './statusParts';

/**
 * Covers the whole parent but lets touches through to what lies below.
 */
const SpinnerLayer = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  pointer-events: none;
`;

/** In the middle of the screen, which stays in view and in reach. */
export const CentredSpinner = () => (
  <SpinnerLayer>
    <Loader />
  </SpinnerLayer>
);

/**
 * Makes all of a widget's props optional, so a caller can pass just the action. The never
 * parameter lets components with any props satisfy the constraint.
 */
type Extras<Widget extends (props: never) => unknown> = Partial<Parameters<Widget>[0]>;
type HeaderExtras = Extras<typeof ImageCategoryStatus>;

/** What a category's settings ask of the agent or the reviewer. */
export const InstructionRow = ({ instruction, ...action }: { instruction: unknown } & HeaderExtras) => (
  <>
    <ImageCategoryStatus
      title={readText(instruction, 'title')}
      subtitle={readText(instruction, 'desc')}
      info={readText(instruction, 'note')}
      hideUploadIconLeft
      {...action}
    />
    <Separator />
  </>
);

interface DocumentTypeSectionProps {
  row: DocumentTypeRow;
  header: HeaderExtras;
  /**
   * Called for each photo on every render, so it should only compute props.
   */
  actionOf: (image: StoreImage) => Extras<typeof ImageUploadItemStatus>;
}

/** One document type over its photos. */
export const DocumentTypeSection = ({ row, header, actionOf }: DocumentTypeSectionProps) => {
  // Without a categoryType in the settings, the title is made from the document type itself.
  // Photos are numbered from their place, so place 0 reads "Image 1"; the place in the key keeps
  // it unique even if an id occurs twice.
  const settings = categorySettingsOf(row.documentType);
  return (
    <>
      <ImageCategoryStatus
        title={readText(settings, 'categoryType') || formatTextToTitleCase(row.documentType)}
        subtitle={readText(settings, 'desc')}
        hideUploadIconLeft
        {...header}
      />
      {[...row.images.entries()].map(([place, image]) => (
        <View key={`${image.id}/${place}`}>
          <Separator height={1} />
          <ImageUploadItemStatus
            url={storeImageUrl(image.id)}
            title={`Image ${place + 1}`}
            subtitle={image.subtitle}
            notes={image.notes}
            imageStatus={image.imageState}
            {...actionOf(image)}
          />
        </View>
      ))}
      <Separator />
    </>
  );
};
