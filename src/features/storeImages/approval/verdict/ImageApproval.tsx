/*
 * Draws the screen on which a reviewer judges store photos in turn. The route's params become an
 * `ImageApprovalDataProvider`, which holds the current position, the chosen evaluation and the
 * open checklist; the screen draws that state and passes presses back. REJECT and APPROVE ask the
 * provider to open a checklist, whose submit sends the verdict, and a successful answer moves the
 * position on or leaves the screen. Because `image` is worked out from the position, the next
 * photo appears in the same mounted screen without navigation.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { Page } from '../../../../components/layout/Page';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { Button, type ButtonProps, ButtonTypes } from '../../../../uikit/buttons/Button';
import { KefImage } from '../../../../uikit/images/KefImage';
import { FlexRowAlignCenter, FlexStyles } from '../../../../uikit/layout/FlexLayouts';
import { H20PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readList, readNumber } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { storeImageTransfromer } from '../../data/storeImageRecords';
import { storeImageUrl } from '../../shared/storeImageUrl';
import { CentredSpinner, InstructionRow } from '../../widgets/documentTypeParts';
import type { ApprovalStepParams } from '../approvalStep';
import { readApprovalStep } from '../approvalStep';
import { CheckSelectionModal } from './CheckSelectionModal';
import { readChecklist } from './checklists';
import { EvaluationCard } from './EvaluationCard';
import type { Evaluation } from './ImageApprovalDataProvider';
import { ImageApprovalDataProvider } from './ImageApprovalDataProvider';
import { storeFactsOf } from './photoFacts';

const Content = styled.View`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
`;

const Photo = KefImage`
  width: 100%;
  border-radius: ${Spacing.S12}px;
`;

const Chips = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
`;

/**
 * A button that shares the row's width equally with its neighbours. The remaining props are spread
 * last, so a caller can override the type, height or style set here.
 */
const VerdictChip = ({ color, ...button }: ButtonProps & { color: string }) => {
  const { disabled } = useThemeInComp().theme.color.main;
  // Fill and border take the same colour, so a disabled chip loses its red or green completely.
  const fill = button.disabled ? disabled : color;
  return (
    <Button
      type={ButtonTypes.primary}
      height={44}
      style={FlexStyles.flex1}
      buttonColor={fill}
      buttonBorderColor={fill}
      {...button}
    />
  );
};

export interface ImageApprovalProps extends ApprovalStepParams {
  /**
   * The raw list from the route. It is turned into photo records before the provider sees it.
   */
  categoryTypesImages?: unknown;
  /** Of the photo to start with. */
  index?: unknown;
}

/** One photo after the other, each approved or rejected through a checklist. */
export const ImageApproval = (props: ImageApprovalProps) => {
  const { tag, icon } = useThemeInComp().theme.color;
  // The photo's height follows the window, at 0.55 of its width: a window 400 wide gives a photo
  // about 220 high, and a rotation resizes it.
  const { width } = useWindowDimensions();
  // The starting position only. Later positions live in `provider.state`, so this value does not
  // follow the reviewer through the photos.
  const index = readNumber(props, 'index');
  // The step, the photos and the starting position are read here from the props and handed over
  // together; from then on the provider works from its own copies of these references.
  const provider = useDataProvider((life) => {
    const images = storeImageTransfromer(readList(props, 'categoryTypesImages'));
    return new ImageApprovalDataProvider(life, readApprovalStep(props), images, index);
  });
  // This subscription is what redraws the screen. `provider.image` is a plain getter over the
  // position in the state, so reading it without observing the state would leave the old photo in
  // view.
  const { evaluation, reasonType, isLoading } = useObservable(provider.state);
  // `image` has to be read again on each render, as it changes with the position; `analysis` is
  // set once for the provider's lifetime.
  const { image, analysis, context } = provider;
  const { title, instruction, approvalModule, stepName, workFlowType } = provider.step;
  useOnOpen(() => provider.canStart(image));
  // Reports the opening of the screen with the starting index, not each photo that follows.
  useScreenTransition({ stepName, workFlowType, index });
  // The hardware back button and the app bar share one handler, so both leave with the same
  // refresh request.
  useOnTopBackHandler(provider.goBack);

  const appBar = <RootAppBar title={title} onBackPress={provider.goBack} hideClose />;
  // Stays below the hooks, since React needs the same hooks in the same order on every render.
  // Below this line `image` is defined, and without one neither chips nor checklist can be
  // reached.
  if (!image) return <Page>{appBar}</Page>;

  // One address serves both the cropped photo on the page and the enlarged preview.
  const url = storeImageUrl(image.id);
  // Builds the props that the two cards share. Without an analysis the agent's card stands alone
  // and shows no radio; with one, the two cards act as a pair of radios over the single
  // `evaluation` value, so choosing one clears the other.
  const choice = (own: Evaluation) => ({
    hasRadio: analysis !== undefined,
    isSelected: evaluation === own,
    // Pressing works without a radio too, and the choice is then sent along with a rejection.
    onPress: () => provider.choose(own),
  });
  return (
    <Page>
      {appBar}
      {/* Each photo starts at the top, where it is seen before it is judged. */}
      <ScrollView key={image.id}>
        <InstructionRow instruction={instruction} />
        <Content>
          <DebouncedTouchable
            aria-label="Enlarge the photo"
            onPress={() => NavigationHelper.navigate(ROUTERS.ImagePreviewModal, { url })}
          >
            <Photo source={{ uri: url }} resizeMode="cover" style={{ height: width * 0.55 }} />
          </DebouncedTouchable>
          <H20PrimaryBoldText role="heading">{context.storeName}</H20PrimaryBoldText>
          {analysis ? (
            <EvaluationCard
              title=" IDfy Evaluation"
              icon={IconRegistry.Idfy}
              facts={analysis.facts}
              startsWithScore
              {...choice('IDFY')}
            />
          ) : null}
          <EvaluationCard
            title="Agent Evaluation"
            facts={storeFactsOf(context, image)}
            {...choice('AGENT')}
          />
        </Content>
      </ScrollView>
      {isLoading ? <CentredSpinner /> : null}
      <Chips>
        {provider.offersDelete ? (
          <Button
            text="DELETE"
            height={44}
            svgIcon={IconRegistry.ImageDelete}
            svgIconColor={icon.dark}
            svgIconSize={18}
            disabled={isLoading}
          />
        ) : null}
        <VerdictChip text="REJECT" color={tag.error} disabled={isLoading} onPress={provider.onRejectClick} />
        <VerdictChip
          text="APPROVE"
          color={tag.success}
          disabled={isLoading || analysis?.mccMatched}
          onPress={provider.onApproveClick}
        />
      </Chips>
      {reasonType ? (
        <CheckSelectionModal
          {...readChecklist(approvalModule, reasonType)}
          submitButtonText={AppConstants.BUTTON_SUBMIT}
          hideCloseBtn
          handleSubmit={provider.handleSubmit}
          onClose={provider.onCloseList}
        />
      ) : null}
    </Page>
  );
};
