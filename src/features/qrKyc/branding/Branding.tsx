/*
 * Draws the photo page for either a store's shop photos or its QR sticker, with the choice read
 * from the store. BrandingProvider holds the actions, while this component selects the photo
 * groups and request state and turns them into a loader, an error, an empty state or the list. A
 * change of page or store triggers a new opening, and the results come back through the store. As
 * a tab of the image editor it drops its own app bar and footer.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { useIsTimerRunning } from '../../../session/useIsTimerRunning';
import { useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { Flex1ColumnCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H14GreyText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useMerchantFacts } from '../merchantFacts';
import { AddRow } from '../parts/AddRow';
import { FooterBar, ProceedBar } from '../parts/ProceedBar';
import { Upload } from '../photoList/Upload';
import { hasMinimumShopPhotos } from '../shared/getImageCount';
import type { BrandingProps } from './BrandingProvider';
import { BrandingProvider, selectIsQrPage } from './BrandingProvider';
import { NoPhotosYet } from './NoPhotosYet';

const { BRANDING, BRANDING_QR, BUTTON_PROCEED } = AppConstants;

/** The editor's tab bar, unlike an app bar, leaves no room for the session's countdown. */
const CountdownGap = styled.View`
  height: ${Spacing.S40}px;
`;

/**
 * Callers wrap this in an arrow function so that a press event cannot end up as the route's
 * params.
 */
const openTypePicker = (params?: object) => NavigationHelper.push(ROUTERS.BrandingDocList, params);

export const Branding = (props: BrandingProps) => {
  const { editFlow, isLeadImagesReview, isAssistedReview } = props;
  const latest = useLatest(props);
  // The provider gets a getter instead of the props, so a handler called later reads the props of
  // the latest render and not those it was built with.
  const provider = useDataProvider((life) => new BrandingProvider(life, () => latest.current));
  const { storeId, isActive } = useMerchantFacts();
  const isQr = useAppSelector(selectIsQrPage);
  const groups = useAppSelector(({ imageList }) => (isQr ? imageList.qr : imageList.branding));
  const isRequestRunning = useIsRequestRunning();
  const hasCountdown = useIsTimerRunning();
  // Looked at only when there are no photos, to tell a failed request from a store that has none
  // yet. Photos already loaded stay visible after an error.
  const hasThrown = useAppSelector(({ ajaxStatus }) => ajaxStatus.state === 'error');
  // An opener may set the page or the store only after this screen has been drawn.
  useOnOpen(provider.openOnTop, `${isQr}/${storeId}`);
  // Returned, not called: React runs close as the effect's cleanup, so the photo lists are reset
  // when the screen goes away.
  useEffect(() => provider.close, [provider]);
  useOnTopBackHandler(provider.goBack);

  // The sticker page can always be submitted from here, while shop photos keep the button disabled
  // until their minimum is reached. The review label needs a store that is not active, which
  // matches next, where an active store is handled before an assisted review.
  const renderFooter = () =>
    isQr ? (
      <ProceedBar submit={provider.next}>
        {isAssistedReview && !isActive ? AppConstants.BUTTON_REVIEW : BUTTON_PROCEED}
      </ProceedBar>
    ) : (
      <FooterBar
        leftButtonTitle={AppConstants.TAKE_A_PHOTO}
        leftButtonPress={() => openTypePicker({ isAssistedReview })}
        rightButtonTitle={BUTTON_PROCEED}
        rightButtonDisabled={!hasMinimumShopPhotos(groups)}
        rightButtonPress={provider.next}
      />
    );

  const renderContent = () => {
    // Comes first so that a running request hides the old photos together with their delete
    // buttons. After a deletion nobody can press on an entry that is about to vanish.
    if (isRequestRunning) return <Loader />;
    if (groups.length === 0) {
      return hasThrown ? (
        <Flex1ColumnCenter>
          <H14GreyText>{AppConstants.SERVER_ERROR}</H14GreyText>
        </Flex1ColumnCenter>
      ) : (
        <NoPhotosYet isQr={isQr} onCamera={isQr ? provider.takeQrPhoto : () => openTypePicker()} />
      );
    }
    return (
      <>
        <Upload
          imageData={groups}
          isBranding={!isQr}
          deleteDisable={isLeadImagesReview}
          deleteDocument={provider.deleteDocument}
          addImageButton={() =>
            isQr && <AddRow text={BRANDING_QR.BRANDING_ADD_IMAGE_TEXT} onPress={provider.takeQrPhoto} />
          }
        />
        {editFlow || isLeadImagesReview ? null : renderFooter()}
      </>
    );
  };

  return (
    <Page>
      {editFlow ? null : (
        <RootAppBar
          title={(isQr ? BRANDING_QR : BRANDING).BRANDING_SCREEN_HEADER}
          onBackPress={provider.goBack}
          onClosePress={provider.goBack}
        />
      )}
      {editFlow && hasCountdown ? <CountdownGap /> : null}
      {renderContent()}
    </Page>
  );
};
