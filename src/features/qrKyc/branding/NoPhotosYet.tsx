/*
 * Fills the screen while there are no branding photos: a picture area, two centred headline lines
 * with a hint, and a camera button floating over the scrolling content. The isQr flag picks both
 * the wording and the picture area, which is a single picture for QR and otherwise a carousel of
 * samples. Both kinds of picture go through renderPicture, so they share one size and one
 * placeholder drawing. The component changes nothing itself; a press on the button calls onCamera,
 * and the caller decides what follows.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Illustration } from '../../../components/images/Illustration';
import { ImageCarousel } from '../../../components/images/ImageCarousel';
import { AppConstants } from '../../../constants/AppConstants';
import { imageUrl } from '../../../constants/deploymentSettings';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

/**
 * sample(3) asks imageUrl for /images/zub/store/500/500/shop-sample-3.png, so a new sample needs
 * an image stored under the matching number.
 */
const sample = (number: number) => imageUrl(`/images/zub/store/500/500/shop-sample-${number}.png`);

/**
 * The carousel gets these through Object.values, so the order written here is the order of the
 * slides.
 */
export const BrandingSampleImages = {
  IMAGE_URLS: {
    SAMPLE1: sample(1),
    SAMPLE2: sample(2),
    SAMPLE3: sample(3),
    SAMPLE4: sample(4),
    SAMPLE5: sample(5),
    SAMPLE6: sample(6),
    SAMPLE7: sample(7),
  },
};

/**
 * Used both for the picture itself and for the carousel around it; the two must agree, or slides
 * and frame would differ in height.
 */
const PICTURE_HEIGHT = 220;

const Picture = styled(Illustration)`
  width: 100%;
  height: ${PICTURE_HEIGHT}px;
`;

const Words = styled.View`
  padding: ${Spacing.S24}px;
`;

const Line = styled(Body.XL().Bold)`
  text-align: center;
`;

const Hint = styled(H14GreyText)`
  margin-top: ${Spacing.S12}px;
  text-align: center;
`;

/**
 * Sits outside the ScrollView and is placed absolutely, so it stays put while the words scroll
 * beneath it. The bottom padding of the scrolled content lets the hint be moved clear of it.
 */
const CameraButton = styled(DebouncedTouchable)`
  position: absolute;
  right: ${Spacing.S24}px;
  bottom: ${Spacing.S24}px;
  padding: ${Spacing.S16}px;
  border-radius: ${Spacing.S32}px;
  background-color: ${Color.Main.secondary};
`;

const renderPicture = (url: string) => <Picture url={url} drawing={IconRegistry.ShopPlaceHolder} />;

/** Says which photos are wanted, and offers the camera. */
export const NoPhotosYet = ({ isQr, onCamera }: { isQr: boolean; onCamera: () => void }) => {
  const { theme } = useThemeInComp();
  // Both constant groups must offer the same three text keys, since the markup below reads them
  // without knowing which group it got.
  const texts = isQr ? AppConstants.NO_BRANDING_QR : AppConstants.NO_BRANDING;
  return (
    <Flex1>
      <ScrollView contentContainerStyle={{ paddingTop: theme.n32, paddingBottom: theme.n80 }}>
        {isQr ? (
          renderPicture(AppConstants.IMAGE_URL.NO_BRANDING_QR)
        ) : (
          <ImageCarousel
            images={Object.values(BrandingSampleImages.IMAGE_URLS)}
            renderImage={renderPicture}
            height={PICTURE_HEIGHT}
          />
        )}
        <Words>
          <Line>{texts.NO_BRANDING_HEADER}</Line>
          <Line>{texts.NO_BRANDING_HEADER1}</Line>
          <Hint>{texts.NO_BRANDING_TEXT}</Hint>
        </Words>
      </ScrollView>
      <CameraButton aria-label="Take a photo" onPress={onCamera}>
        <SvgIcon svg={IconRegistry.Camera} fill={theme.color.icon.lite} width={28} height={28} />
      </CameraButton>
    </Flex1>
  );
};
