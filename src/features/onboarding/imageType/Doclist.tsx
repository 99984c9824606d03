/*
 * Shows the list of photo types with a button that opens the camera for the chosen one. The choice
 * and the upload flag live in the provider, which the component observes and whose methods it
 * hands to the list, the button and both ways back.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { RadioList } from '../../../components/pickers/RadioList';
import { AppConstants } from '../../../constants/AppConstants';
import { useAppDispatch, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { FooterButton } from '../../../uikit/buttons/FooterButton';
import { Loader } from '../../../uikit/status/Loader';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { FormHeading } from '../formParts';
import { DoclistProvider } from './DoclistProvider';

/**
 * Sets all four sides, because this heading stands outside Form, which would otherwise supply the
 * side padding.
 */
const ListHeading = styled(FormHeading)`
  margin: ${Spacing.S16}px;
`;

/** Which kind of shop photo the camera is about to take. */
export const Doclist = ({ isAssistedReview }: { isAssistedReview?: boolean }) => {
  const dispatch = useAppDispatch();
  // A missing parameter counts as false, meaning ordinary onboarding, where a photo may move the
  // merchant's stage.
  const provider = useDataProvider((life) => new DoclistProvider(life, dispatch, Boolean(isAssistedReview)));
  const { type, isUploading } = useObservable(provider.state);
  // The loader also covers requests started elsewhere. It replaces the list, yet the selection
  // survives because the provider holds it.
  const isRequestRunning = useIsRequestRunning();
  useOnTopBackHandler(provider.goBack);
  return (
    <Page>
      <RootAppBar title={AppConstants.SELECT_IMAGE_TYPE} hideClose onBackPress={provider.goBack} />
      {isUploading || isRequestRunning ? (
        <Loader />
      ) : (
        <>
          <ListHeading>{AppConstants.SELECT_IMAGE_TYPE}</ListHeading>
          <RadioList
            data={AppConstants.BRANDING_DOCUMENT_LIST}
            selectedKey={type}
            onSelect={provider.choose}
          />
          <FooterButton
            rightButtonTitle={AppConstants.TAKE_A_PHOTO}
            rightButtonDisabled={!type}
            rightButtonPress={provider.takePhoto}
          />
        </>
      )}
    </Page>
  );
};
