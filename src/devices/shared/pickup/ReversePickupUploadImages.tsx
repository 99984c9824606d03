/*
 * Draws the photo slots of each category and lets the agent go on once the required ones are
 * filled. `usePickupPhotos` holds the categories, the selected slot and the uploads; this
 * component turns each slot into the props of a `PhotoTile`, whose taps go back to that hook with
 * the slot's place. The store category's first slot is drawn large and the others go into a grid.
 * The same `categories` that are drawn are handed to `onContinue`.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOneAtATime } from '../../../components/hooks/useOneAtATime';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { GridView } from '../../../uikit/layout/GridView';
import { H14PrimaryBoldText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { ownEntry } from '../../../utils/object';
import { STORE_CATEGORY } from '../constants/deviceFlowConstants';
import { UPLOAD_STORE_IMAGE, UPLOAD_STORE_IMAGES } from '../constants/deviceFlowTexts';
import type { StepFrameProps } from '../steps/DeviceStep';
import { DeviceStep } from '../steps/DeviceStep';
import { ListPending } from '../useStepList';
import type { ImageCategory } from './imageCategories';
import { lacksRequiredPhoto } from './imageCategories';
import { PhotoTile } from './PhotoTile';
import type { PhotoSource } from './usePickupPhotos';
import { usePickupPhotos } from './usePickupPhotos';

const Sections = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 16, padding: 16, paddingTop: 0 },
})``;

const Section = styled.View`
  gap: 8px;
`;

const StoreText = styled(H14PrimaryBoldText)`
  text-align: center;
  color: ${Color.Main.secondary};
`;

const SIDES = {
  FRONT: 'TQFront',
  TOP: 'TQTop',
  BOTTOM: 'TQBottom',
  LEFT: 'TQLeft',
  RIGHT: 'TQRight',
  BACK: 'TQBack',
} as const;

const Side = ({ imageType }: { imageType: string }) => {
  // A type without an entry in `SIDES` gives undefined, and undefined is then passed as the
  // drawing.
  const name = ownEntry(SIDES, imageType);
  return <SvgIcon svg={name && IconRegistry[name]} width={40} height={40} />;
};

export interface ReversePickupUploadImagesProps extends StepFrameProps, PhotoSource {
  /** Every required slot is filled and no upload runs. The button spins until it has ended. */
  onContinue: (imageCategories: ImageCategory[]) => unknown;
  /** In every empty slot of a grid, in place of the drawing of the speaker's side. */
  placeholderImage?: ReactNode;
  storeText?: string;
  /** The categories stand as the service sent them; otherwise the store's comes first. */
  inServerOrder?: boolean;
  /** A grid's slot takes a photo while another one goes up, and the button spins meanwhile. */
  parallelUploads?: boolean;
  /** False for a category of whose slots only the required ones are drawn. */
  showsOptionalSlots?: (imageCategory: string) => boolean;
}

/** The photos of the store and of the device that is taken back. */
export const ReversePickupUploadImages = (props: ReversePickupUploadImagesProps) => {
  // `props` stays whole because `usePickupPhotos` takes it as its source. Only these four frame
  // props are passed on to `DeviceStep`, so the photo options don't end up there.
  const { texts, onBack, rightComponent, headerComponent, onContinue, placeholderImage } = props;
  const { storeText = UPLOAD_STORE_IMAGE, inServerOrder, parallelUploads } = props;
  const { showsOptionalSlots = (name) => name !== STORE_CATEGORY } = props;
  const { main } = useThemeInComp().theme.color;
  const photos = usePickupPhotos(props);
  const { categories, isAnyUploading } = photos;
  const [isBusy, run] = useOneAtATime();

  const renderSection = ({ imageCategory, images }: ImageCategory, categoryIndex: number) => {
    const tiles = images.map((slot, imageIndex) => {
      // The place counts positions in the full list, before slots are filtered out or sections
      // reordered. If the optional slot at index 1 is hidden, the one after it still has
      // `imageIndex` 2, so a photo lands in the right slot.
      const place = { categoryIndex, imageIndex };
      return {
        slot,
        name: `${imageCategory} ${slot.imageType} photo`.toLowerCase(),
        isSelected: photos.isSelected(place),
        isUploading: photos.isUploading(place),
        isLocked: isBusy || (isAnyUploading && (!parallelUploads || imageCategory === STORE_CATEGORY)),
        onCapture: () => photos.openCamera(place, { imageType: slot.imageType, imageCategory }),
        onRemove: () => photos.onImageRemove(place),
      };
    });
    // Undefined for other categories and for a store category without slots; the heading then
    // falls back to the category's name.
    const large = imageCategory === STORE_CATEGORY ? tiles[0] : undefined;
    // The large tile is left out by identity, so it is drawn even when its slot is optional. By
    // default the store's further slots appear only if required, while other categories show all
    // of theirs.
    const small = tiles.filter(
      (tile) => tile !== large && (tile.slot.isRequired || showsOptionalSlots(imageCategory)),
    );
    return (
      <Section key={categoryIndex}>
        <H16PrimaryBoldText role="heading">
          {large ? UPLOAD_STORE_IMAGES : `Upload ${imageCategory.toLowerCase()} images`}
        </H16PrimaryBoldText>
        {large ? (
          <PhotoTile {...large} height={128}>
            <SvgIcon svg={IconRegistry.Camera} fill={main.secondary} />
            <StoreText>{storeText}</StoreText>
          </PhotoTile>
        ) : null}
        <GridView
          items={small}
          totalMargin={36}
          columnGap={8}
          renderItem={(tile) => (
            <PhotoTile {...tile} height={88} caption={`+ ${tile.slot.imageType}`}>
              {placeholderImage ?? <Side imageType={tile.slot.imageType} />}
            </PhotoTile>
          )}
        />
      </Section>
    );
  };

  // Sections are drawn in two turns, rank 0 and then rank 1. For a device category at index 0 and
  // the store's at index 1, the ranks are 1 and 0: the store's is drawn first but keeps index 1,
  // which its slots' places need. In server order every rank is 0, and the second turn adds
  // nothing.
  const rank = ({ imageCategory }: ImageCategory) =>
    inServerOrder || imageCategory === STORE_CATEGORY ? 0 : 1;
  // A running upload disables the button in both modes; `parallelUploads` decides only whether it
  // also spins.
  return (
    <DeviceStep
      {...{ texts, onBack, rightComponent, headerComponent }}
      onPress={() => categories && run(() => onContinue(categories))}
      isBusy={isBusy || (parallelUploads && isAnyUploading)}
      isDisabled={!categories || isAnyUploading || lacksRequiredPhoto(categories)}
    >
      {categories ? (
        <Sections>
          {[0, 1].flatMap((turn) =>
            categories.flatMap((category, index) =>
              rank(category) === turn ? [renderSection(category, index)] : [],
            ),
          )}
        </Sections>
      ) : (
        <ListPending {...photos.list} />
      )}
    </DeviceStep>
  );
};
