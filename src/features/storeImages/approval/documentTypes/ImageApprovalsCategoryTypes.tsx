/*
 * Shows a category's photos grouped by document type, with the instruction above and a button that
 * completes the step below. The data provider is built from the route's params and owns all state;
 * the screen observes it and passes presses back. Opening and a new doRefresh value run the full
 * load, while a change made elsewhere runs the lighter reload. Tapping a photo opens it for a
 * verdict.
 */
import { ScrollView } from 'react-native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { Page } from '../../../../components/layout/Page';
import { AppConstants } from '../../../../constants/AppConstants';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { Button as FullWidthButton } from '../../../../uikit/buttons/FullWidthButton';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { CentredSpinner, DocumentTypeSection, InstructionRow } from '../../widgets/documentTypeParts';
import type { ApprovalStepParams } from '../approvalStep';
import { readApprovalStep } from '../approvalStep';
import { ImageApprovalCategoryTypesDataProvider } from './ImageApprovalCategoryTypesDataProvider';
/**
 * The params are unknown because nothing has checked them yet; readApprovalStep and readText turn
 * them into typed values when the provider is built.
 */
export interface ImageApprovalsCategoryTypesProps extends ApprovalStepParams {
  categoryEnum?: unknown;
  /** A new value loads the photos again. */
  doRefresh?: unknown;
}

/** The photos of one category that a reviewer is to judge, by document type. */
export const ImageApprovalsCategoryTypes = (props: ImageApprovalsCategoryTypesProps) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const provider = useDataProvider(
    () =>
      new ImageApprovalCategoryTypesDataProvider(
        life,
        readApprovalStep(props),
        readText(props, 'categoryEnum'),
      ),
  );
  const state = useObservable(provider.state);
  const { title, instruction, workFlowType, stepName } = provider.step;
  const goBack = () => wayOut(life);
  // The two hooks differ on purpose. This load shows the spinner and counts the photos as unknown
  // until they arrive; the reload below leaves the present photos in place when it fails. Both
  // methods are arrow properties, so they can be passed without binding.
  useOnOpen(provider.getImageFromCategories, props.doRefresh);
  useReloadAfterChange(provider.reload);
  useScreenTransition({ title, category: provider.categoryEnum, workFlowType, stepName });
  useOnTopBackHandler(goBack);

  // An empty row is called missing only once the photo list is known, so a running or failed load
  // shows no such text. The spinner is added to the list instead of replacing it. The button does
  // not wait for a load: pressed before the photos are there, it starts the load again.
  return (
    <Page>
      <RootAppBar title={title} onBackPress={goBack} hideClose />
      <ScrollView contentContainerStyle={{ paddingBottom: theme.n56 }}>
        <InstructionRow instruction={instruction} />
        {state.categoryTypesImagesDetails.map((row) => (
          <DocumentTypeSection
            key={row.documentType}
            row={row}
            header={{ info: state.hasImageList && row.images.length === 0 ? 'No image uploaded' : '' }}
            actionOf={({ id }) => ({ ctaAction: 'navigate', onCTAPress: () => provider.openImage(id) })}
          />
        ))}
      </ScrollView>
      {state.isLoading ? <CentredSpinner /> : null}
      <FullWidthButton loading={state.isProceedLoading} submit={provider.onProceed}>
        {AppConstants.BUTTON_DONE}
      </FullWidthButton>
    </Page>
  );
};
