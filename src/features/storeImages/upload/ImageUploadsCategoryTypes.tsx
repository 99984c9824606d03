/*
 * Draws one step of the photo journey and leaves its behaviour to a data provider, which holds the
 * step, the observable state and the actions behind the buttons. The incoming props are read into
 * a typed step when the provider is built, and the screen then redraws from provider.state.
 * Preview uses the same layout without the Proceed button, uploads or deletes. The retry and
 * warning modals are mounted only while their flags in the state are set.
 */
import { ScrollView } from 'react-native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { Page } from '../../../components/layout/Page';
import { AppConstants } from '../../../constants/AppConstants';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button as FullWidthButton } from '../../../uikit/buttons/FullWidthButton';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { readFlag, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { categorySettingsOf } from '../data/storeImageRecords';
import { CentredSpinner, DocumentTypeSection, InstructionRow } from '../widgets/documentTypeParts';
import { ImageUploadCategoryTypesDataProvider } from './ImageUploadCategoryTypesDataProvider';
import { ImageUploadRetryModal, ImageUploadWarningModal } from './uploadModals';
import type { ImageUploadStepParams } from './uploadStep';
import { getImageCTAValue, readUploadStep } from './uploadStep';

/** One step of a store's photo journey: the category's document types, each with its photos. */
export const ImageUploadsCategoryTypes = (props: ImageUploadStepParams) => {
  const { theme } = useThemeInComp();
  // Provider members such as open and goBack are handed on below as bare references, so they must
  // keep working when they are not called on the provider object.
  const provider = useDataProvider(
    (life) => new ImageUploadCategoryTypesDataProvider(life, readUploadStep(props)),
  );
  const state = useObservable(provider.state);
  const { title, instruction, categoryEnum, workFlowType, stepName, isPreview } = provider.step;
  // isLoading shows the spinner and stops uploads, deletes and Proceed. isProceedLoading is passed
  // to getImageCTAValue, where it withdraws the delete buttons.
  const { isLoading, isProceedLoading } = state;
  useOnOpen(provider.open);
  useScreenTransition({ workFlow: 'IMAGE_UPLOAD', category: categoryEnum, workFlowType, stepName });
  // The back handler and the arrow in the app bar share goBack, so both ways out follow the same
  // rule.
  useOnTopBackHandler(provider.goBack);

  // The bottom padding belongs to the Proceed button: preview has no button and so needs no
  // padding.
  return (
    <Page>
      <RootAppBar title={title} onBackPress={provider.goBack} hideClose />
      <ScrollView contentContainerStyle={{ paddingBottom: isPreview ? 0 : theme.n56 }}>
        {readText(instruction, 'title') ? (
          <InstructionRow
            instruction={instruction}
            ctaAction={provider.examples.length > 0 ? 'example' : ''}
            onCTAPress={provider.openExamples}
          />
        ) : null}
        {state.rows.map((row) => (
          <DocumentTypeSection
            key={row.documentType}
            row={row}
            header={{
              ctaAction: row.allowImageUpload && !isLoading && !isPreview ? 'upload' : 'uploadDisable',
              // The header passes its document type, which tells the provider which row the new
              // photo is for.
              onCTAPress: () => provider.onUploadPressed(row.documentType),
            }}
            actionOf={({ id, imageState }) => ({
              ctaAction: getImageCTAValue({
                isPreview,
                isLoading,
                isProceedLoading,
                imageState,
                isDeleteImageAllowed: readFlag(categorySettingsOf(row.documentType), 'isDeleteImageAllowed'),
              }),
              // Reached only when the action above is 'delete'; with 'none' the photo's row draws
              // no control that could call it.
              onCTAPress: () => provider.onImageDelete(id),
            })}
          />
        ))}
      </ScrollView>
      {isLoading ? <CentredSpinner /> : null}
      {isPreview ? null : (
        <FullWidthButton buttonDisabled={!state.allowProceed || isLoading} submit={provider.onProceed}>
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
