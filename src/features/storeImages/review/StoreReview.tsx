/*
 * Draws the review page from the provider's state and hands each user action back to the provider.
 * The body is an error, a loader or the deck of cards. The scanner, the check-in wait, the reasons
 * sheet, the progress overlay and the photo preview are laid over it, depending on the state.
 * Apart from the choice of rejection reasons and of what a back press does, the decisions are
 * taken in the provider.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { ProgressHud } from '../../../components/modals/ProgressHud';
import { WaitingModal } from '../../../components/modals/WaitingModal';
import { Scan } from '../../../components/scan/Scan';
import { AppConstants } from '../../../constants/AppConstants';
import { useAppDispatch } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { useObservable } from '../../../utils/useObservable';
import { Preview } from '../../onboarding/shared/pictures/Preview';
import { CentredSpinner } from '../widgets/documentTypeParts';
import { RejectionFilter } from './RejectionFilter';
import { ReviewDeck } from './ReviewDeck';
import type { ImageCard } from './reviewRecords';
import { StoreReviewProvider } from './StoreReviewProvider';

const { REJECTION_FILTER, OQC_REJECTION_FILTER } = AppConstants;

const Container = styled(Page)`
  overflow: hidden;
`;

/**
 * A business proof has its own list of reasons; a card of another category gets the general list.
 */
const reasonsFor = ({ category }: ImageCard) =>
  (category === AppConstants.DOCUMENTS_TYPE.BUSINESS_PROOF ? OQC_REJECTION_FILTER : REJECTION_FILTER).options;

export interface StoreReviewProps {
  /** The store's place in the list that its page was opened from. */
  currentStoreIndex?: unknown;
}

/** A manager judges a store's photos card by card. */
export const StoreReview = ({ currentStoreIndex }: StoreReviewProps) => {
  const dispatch = useAppDispatch();
  // The value arrives untyped, so anything but a number counts as no place in the list. The
  // provider then has no next store to turn to and goes back instead.
  const index = typeof currentStoreIndex === 'number' ? currentStoreIndex : undefined;
  const provider = useDataProvider((life) => new StoreReviewProvider(life, dispatch, index));
  const { store, error, loading, showProgressHud, imageToReject, openQRScanner, isCheckingIn, imageUrl } =
    useObservable(provider.state);
  useOnOpen(provider.open);
  // The preview closes first and the page stays. While reasons are being picked or the next store
  // is loading, this handler leaves the page where it is, so the card that waits for its reasons
  // isn't dropped by a back press.
  useOnTopBackHandler(() => {
    if (imageUrl) provider.showPreview(undefined);
    else if (!imageToReject && !showProgressHud) provider.goBackHandler();
  });

  const renderBody = () => {
    // An error wins over `loading`: a retry keeps the error in view, with the spinner below laid
    // over it, until the load has ended. Without an error a reload replaces the deck with the
    // loader.
    if (!error) return loading || !store ? <Loader /> : <ReviewDeck provider={provider} store={store} />;
    return (
      <ErrorComponent
        errorImage={{ image: AppConstants.IMAGE_URL.NO_MERCHANT, width: 280, height: 120 }}
        errorText={error.errorMsg}
        buttonText={error.isRetry ? AppConstants.RETRY_AGAIN : AppConstants.GET_NEXT_STORE}
        onRetry={error.isRetry ? provider.getStoreDetails : provider.getNextStoreData}
      />
    );
  };

  return (
    <Container>
      <RootAppBar
        title={AppConstants.REVIEW_STORE_HEADER_TEXT}
        onBackPress={provider.goBackHandler}
        hideClose
      />
      {renderBody()}
      {error && loading ? <CentredSpinner /> : null}
      {openQRScanner ? <Scan onResult={provider.onScan} onClose={() => provider.showScanner(false)} /> : null}
      {isCheckingIn ? <WaitingModal header={AppConstants.CHECKING_IN} /> : null}
      {imageToReject ? (
        <RejectionFilter
          options={reasonsFor(imageToReject)}
          onClose={provider.closeReasons}
          onSubmit={provider.submitReasons}
        />
      ) : null}
      {showProgressHud ? <ProgressHud loaderText="Fetching next Store to Review" /> : null}
      {imageUrl ? (
        <Preview image={{ uri: imageUrl }} onClose={() => provider.showPreview(undefined)} />
      ) : null}
    </Container>
  );
};
