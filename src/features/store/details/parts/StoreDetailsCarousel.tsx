/*
 * Shows the store's photos with a category and a state label over them or, when there are none,
 * offers rejection to an agent with the permission for it. StoreDetailsCarousel makes that choice
 * from the length of images and passes displayState and onRejectStore on to RejectStore, which
 * asks for confirmation before it calls back. The rejection itself is left to the owner's
 * callback.
 */
import styled from 'styled-components/native';
import { ImageCarousel } from '../../../../components/images/ImageCarousel';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { askAgent } from '../../../../device/askAgent';
import { showShortToast } from '../../../../host/toast';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { checkUserPermission } from '../../../../routing/checkUserPermission';
import { KefImage } from '../../../../uikit/images/KefImage';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { storeImageUrl } from '../../../storeImages/shared/storeImageUrl';
import { StoreImageWrapper } from '../../shared/StoreDetailsStyledViews';
import { StoreDetailTexts } from '../../shared/StoreDetailTexts';
import type { StoreImage } from '../storeRecords';

const { USER_PERMISSIONS } = AppConstants;

const StoreImagesContainer = styled.View`
  background-color: ${Color.Background.lite};
`;

const Photo = KefImage`
  width: 100%;
  height: 250px;
`;

/**
 * Two pills can share the top edge of a photo, one from each side. The 48% limit holds each to
 * about half the width, and numberOfLines cuts longer text.
 */
const ImagePill = styled.View`
  position: absolute;
  top: ${Spacing.S8}px;
  max-width: 48%;
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.fadedTransparent};
`;

const ImagePillLeft = styled(ImagePill)`
  left: ${Spacing.S8}px;
`;

const ImagePillRight = styled(ImagePill)`
  right: ${Spacing.S8}px;
`;

const ImagePillText = styled(Body.S().Regular)`
  color: ${Color.Text.lite};
`;

const RejectStoreButton = styled(DebouncedTouchable)`
  align-items: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S40}px ${Spacing.S16}px;
`;

const RejectStoreText = styled(Body.L().Bold)`
  color: ${Color.Tag.error};
`;

interface RejectStoreProps {
  displayState: string;
  onRejectStore: () => void;
}

const RejectStore = ({ displayState, onRejectStore }: RejectStoreProps) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  // Stops at a toast when displayState already reads REJECTED, so neither the dialog nor
  // onRejectStore is reached for such a store.
  const ask = () => {
    if (displayState === AppConstants.STORE_DISPLAY_STATUS.REJECTED) {
      showShortToast(StoreDetailTexts.STORE_ALREADY_REJECTED);
      return;
    }
    // Cancel takes the primary slot and OK the secondary one, so onSecondaryBtnClick is the
    // confirming path; swapping the two texts alone would reject the store on Cancel.
    askAgent({
      heading: StoreDetailTexts.REJECT_STORE_HEADER,
      primaryMsg: StoreDetailTexts.REJECT_STORE_TEXT,
      primaryBtnTxt: AppConstants.BUTTON_CANCEL,
      secondaryBtnTxt: AppConstants.BUTTON_OK,
      // A push can put another store behind the dialog.
      onSecondaryBtnClick: () => life.isOnTop && onRejectStore(),
    });
  };
  return (
    <RejectStoreButton onPress={ask}>
      <SvgIcon svg={IconRegistry.FilledCross} fill={theme.color.tag.error} />
      <RejectStoreText>{StoreDetailTexts.NO_IMAGE_REJECT_STORE}</RejectStoreText>
    </RejectStoreButton>
  );
};

interface StoreDetailsCarouselProps extends RejectStoreProps {
  images: readonly StoreImage[];
  /**
   * Without it the photos are still shown, but they stay disabled whatever the agent's
   * permissions.
   */
  onImageTap?: () => void;
}

/** The store's photos; without any, the way to reject the store. */
export const StoreDetailsCarousel = ({ images, onImageTap, ...rejection }: StoreDetailsCarouselProps) => {
  // The carousel is not mounted for an empty array; an agent without NO_IMAGE_REJECTION then sees
  // nothing at all in this place.
  if (images.length === 0) {
    return checkUserPermission(USER_PERMISSIONS.NO_IMAGE_REJECTION) ? <RejectStore {...rejection} /> : null;
  }
  // Both are needed, a handler from the owner and the QC permission. The handler is tested first,
  // so without one no permission is looked up.
  const mayReview = onImageTap !== undefined && checkUserPermission(USER_PERMISSIONS.QC);
  return (
    <StoreImagesContainer>
      <ImageCarousel
        images={images}
        height={260}
        renderImage={({ id, category, imageState }) => (
          <StoreImageWrapper key={id} disabled={!mayReview} onPress={onImageTap}>
            <Photo resizeMode="cover" source={{ uri: storeImageUrl(id) }} />
            {category ? (
              <ImagePillLeft>
                <ImagePillText numberOfLines={1}>{category}</ImagePillText>
              </ImagePillLeft>
            ) : null}
            {imageState ? (
              <ImagePillRight>
                <ImagePillText numberOfLines={1}>{imageState}</ImagePillText>
              </ImagePillRight>
            ) : null}
          </StoreImageWrapper>
        )}
      />
    </StoreImagesContainer>
  );
};
