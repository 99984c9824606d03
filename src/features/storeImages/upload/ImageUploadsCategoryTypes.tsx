import { ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button as FullWidthButton } from '../../../uikit/buttons/FullWidthButton';
import { Loader } from '../../../uikit/status/Loader';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { readFlag, readText } from '../../../utils/read';
import { formatTextToTitleCase } from '../../../utils/text';
import { useObservable } from '../../../utils/useObservable';
import type { DocumentTypeRow } from '../data/storeImageRecords';
import { categorySettingsOf } from '../data/storeImageRecords';
import { storeImageUrl } from '../shared/storeImageUrl';
import { ImageCategoryStatus } from '../widgets/ImageCategoryStatus';
import { ImageUploadItemStatus } from '../widgets/ImageUploadItemStatus';
import { Separator } from '../widgets/statusParts';
import type { ImageUploadState } from './ImageUploadCategoryTypesDataProvider';
import { ImageUploadCategoryTypesDataProvider } from './ImageUploadCategoryTypesDataProvider';
import { ImageUploadRetryModal, ImageUploadWarningModal } from './uploadModals';
import type { ImageUploadStepParams } from './uploadStep';
import { getImageCTAValue, readUploadStep } from './uploadStep';

const SpinnerLayer = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  pointer-events: none;
`;

interface DocumentTypeSectionProps {
  row: DocumentTypeRow;
  provider: ImageUploadCategoryTypesDataProvider;
  state: ImageUploadState;
}

const DocumentTypeSection = ({
  row,
  provider,
  state: { isLoading, isProceedLoading },
}: DocumentTypeSectionProps) => {
  const { isPreview } = provider.step;
  const settings = categorySettingsOf(row.documentType);
  const isDeleteImageAllowed = readFlag(settings, 'isDeleteImageAllowed');
  return (
    <>
      <ImageCategoryStatus
        title={readText(settings, 'categoryType') || formatTextToTitleCase(row.documentType)}
        subtitle={readText(settings, 'desc')}
        hideUploadIconLeft
        ctaAction={row.allowImageUpload && !isLoading && !isPreview ? 'upload' : 'uploadDisable'}
        onCTAPress={() => provider.onUploadPressed(row.documentType)}
      />
      {row.images.map(({ id, subtitle, notes, imageState }, place) => (
        <View key={id}>
          <Separator height={1} />
          <ImageUploadItemStatus
            url={storeImageUrl(id)}
            title={`Image ${place + 1}`}
            subtitle={subtitle}
            notes={notes}
            imageStatus={imageState}
            ctaAction={getImageCTAValue({
              isPreview,
              isLoading,
              isProceedLoading,
              imageState,
              isDeleteImageAllowed,
            })}
            onCTAPress={() => provider.onImageDelete(id)}
          />
        </View>
      ))}
      <Separator />
    </>
  );
};

/** One step of a store's photo journey: the category's document types, each with its photos. */
export const ImageUploadsCategoryTypes = (props: ImageUploadStepParams) => {
  const { theme } = useThemeInComp();
  const provider = useDataProvider(
    (life) => new ImageUploadCategoryTypesDataProvider(life, readUploadStep(props)),
  );
  const state = useObservable(provider.state);
  const { title, instruction, categoryEnum, workFlowType, stepName, isPreview } = provider.step;
  const heading = readText(instruction, 'title');
  useOnOpen(provider.open);
  useScreenTransition({ workFlow: 'IMAGE_UPLOAD', category: categoryEnum, workFlowType, stepName });
  useOnTopBackHandler(provider.goBack);

  return (
    <Page>
      <RootAppBar title={title} onBackPress={provider.goBack} hideClose />
      <ScrollView contentContainerStyle={{ paddingBottom: isPreview ? 0 : theme.n56 }}>
        {heading ? (
          <>
            <ImageCategoryStatus
              title={heading}
              subtitle={readText(instruction, 'desc')}
              info={readText(instruction, 'note')}
              hideUploadIconLeft
              ctaAction={provider.examples.length > 0 ? 'example' : ''}
              onCTAPress={provider.openExamples}
            />
            <Separator />
          </>
        ) : null}
        {state.rows.map((row) => (
          <DocumentTypeSection key={row.documentType} row={row} provider={provider} state={state} />
        ))}
      </ScrollView>
      {state.isLoading ? (
        <SpinnerLayer>
          <Loader />
        </SpinnerLayer>
      ) : null}
      {isPreview ? null : (
        <FullWidthButton buttonDisabled={!state.allowProceed || state.isLoading} submit={provider.onProceed}>
          {AppConstants.BUTTON_PROCEED}
        </FullWidthButton>
      )}
      {state.showRetryModal ? (
        <ImageUploadRetryModal message={state.failureMessage} ctaAction={provider.retakePhotos} />
      ) : null}
      {state.showWarningModal ? (
        <ImageUploadWarningModal onClose={provider.closeWarning} onGoBack={provider.leave} />
      ) : null}
    </Page>
  );
};
