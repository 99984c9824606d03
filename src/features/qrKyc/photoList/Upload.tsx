/*
 * Lists uploaded photos under a header per group, each with a thumbnail, its upload time and,
 * unless disabled, a delete button. Raw records are first read into flat documents, which the
 * rows, the thumbnails and the delete callback all share. A tap on a thumbnail stores which photo
 * to preview in local state and then opens the image modal through the store, so the preview
 * depends on both.
 */
import type { ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { openImageModal } from '../../../store/ModalActions';
import type { ImageGroup } from '../../../store/reducers/onboardingSlices';
import { useAppDispatch } from '../../../store/storeHooks';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { formatIfDate } from '../../../utils/date';
import { getObjectValue, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { storeImageUrl } from '../../storeImages/shared/storeImageUrl';
import { MINIMUM_SHOP_PHOTOS } from '../shared/getImageCount';
import { AsyncImage } from './AsyncImage';
import { ImageModal } from './ImageModal';

const Header = styled.View`
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Background.mediumLite};
`;

const Row = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S12}px ${Spacing.S8}px ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

/**
 * The shortfall is worked out for branding photos only. With a minimum of 3 and 1 photo the line
 * reads "1 image(s) uploaded/2 more image(s) required"; a type without a minimum, or with enough
 * photos, gives zero or less and shows just the first part.
 */
const countLine = ({ type = '', images }: ImageGroup, isBranding: boolean): string => {
  const missing = isBranding ? (ownEntry(MINIMUM_SHOP_PHOTOS, type) ?? 0) - images.length : 0;
  return `${images.length} image(s) uploaded${missing > 0 ? `/${missing} more image(s) required` : ''}`;
};

/**
 * Records arrive untyped, so every field passes through a reader here and the rest of the code can
 * rely on this one shape.
 */
const readDocument = (record: unknown) => ({
  id: readText(record, 'id'),
  merchantId: readText(record, 'merchantId'),
  category: readText(record, 'category'),
  type: readText(record, 'type'),
  uploadedAt: formatIfDate(getObjectValue(record, 'createdAt'), 'MMM DD YYYY [at] h:mm A'),
});

export type UploadedDocument = ReturnType<typeof readDocument>;

interface UploadProps {
  imageData: readonly ImageGroup[];
  deleteDocument?: (document: UploadedDocument) => void;
  addImageButton?: () => ReactNode;
  isBranding?: boolean;
  deleteDisable?: boolean;
}

/** A merchant's uploaded photos, grouped by type. */
export const Upload = ({
  imageData,
  deleteDocument,
  addImageButton,
  isBranding = false,
  deleteDisable,
}: UploadProps) => {
  const dispatch = useAppDispatch();
  const { theme } = useThemeInComp();
  const [preview, setPreview] = useState<{ uri: string; headerName: string }>();
  // This return must stay below the hooks, or their order would change once the first photo
  // arrives. An empty list also leaves out the add button, so the caller has to offer its own way
  // to add a first photo.
  if (imageData.length === 0) return null;

  const showLarge = (id: string, { headerName = '' }: ImageGroup) => {
    // Asks for the image without the thumbnail's size limit. The trim covers a group without a
    // header name: "Shop" becomes "Shop Image", an empty name just "Image". The preview stays set
    // after closing, as the store's flag is what hides it.
    setPreview({ uri: storeImageUrl(id), headerName: `${headerName} Image`.trim() });
    dispatch(openImageModal());
  };

  // The name is a position within the group, counted from 1, so deleting "Image 1" turns the
  // former "Image 2" into "Image 1". Identify a document by its id, not by this label.
  const renderRow = (group: ImageGroup, document: UploadedDocument, name: string) => (
    <Row key={document.id}>
      <DebouncedTouchable aria-label={`Show ${name}`} onPress={() => showLarge(document.id, group)}>
        <AsyncImage
          fileID={document.id}
          merchantID={document.merchantId}
          category={document.category}
          isBranding={isBranding}
        />
      </DebouncedTouchable>
      <Flex1>
        <H14PrimaryText>{name}</H14PrimaryText>
        <H12GreyText>{document.uploadedAt}</H12GreyText>
      </Flex1>
      {deleteDisable ? null : (
        <DebouncedTouchable
          aria-label={`Delete ${name}`}
          style={{ padding: theme.n12 }}
          onPress={() => deleteDocument?.(document)}
        >
          <SvgIcon svg={IconRegistry.Bin} width={20} height={20} fill={theme.color.icon.medium} />
        </DebouncedTouchable>
      )}
    </Row>
  );

  return (
    <ScrollView>
      {imageData.map((group) => (
        <View key={group.type ?? ''}>
          <Header>
            {group.headerName ? <H14PrimaryBoldText>{group.headerName}</H14PrimaryBoldText> : null}
            <H12GreyText>{countLine(group, isBranding)}</H12GreyText>
          </Header>
          {group.images.map((record, place) => renderRow(group, readDocument(record), `Image ${place + 1}`))}
        </View>
      ))}
      {addImageButton?.()}
      {preview ? <ImageModal {...preview} /> : null}
    </ScrollView>
  );
};
