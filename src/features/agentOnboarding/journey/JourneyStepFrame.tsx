/*
 * Lays out one step page: the back arrow, heading and description on top, the step's own content
 * in the middle and the footer below. The arrow and the back key both end in the caller's onBack,
 * so a step decides in one place what going back does. A step that must not be left can pass
 * refuseBack, which shows a toast and does not navigate.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { showShortToast } from '../../../host/toast';
import { BackButton } from '../../../uikit/bars/BackButton';
import { FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { SelfOnboardingConstants } from '../shared/SelfOnboardingConstants';

const Top = styled.View`
  padding: ${Spacing.S8}px ${Spacing.S16}px ${Spacing.S16}px;
  gap: ${Spacing.S8}px;
`;

const ArrowRow = styled(FlexRow)`
  min-height: ${Spacing.S48}px;
`;

/**
 * Takes the height left between top and foot, so the footer keeps its place even when a step has
 * no children.
 */
const StepBody = styled.View`
  flex: 1;
  padding: 0 ${Spacing.S16}px;
`;

const Foot = styled.View`
  padding: ${Spacing.S16}px;
`;

/** A finished step cannot be entered again, and the app cannot be used before the last one. */
export const refuseBack = (): void => showShortToast(SelfOnboardingConstants.BACK_NOT_ALLOWED);

interface JourneyStepFrameProps {
  heading: string;
  description: string;
  /** For the arrow and the back key. */
  onBack: () => void;
  footer: ReactNode;
  children?: ReactNode;
}

/** The page of the e-mail and terms steps. */
export const JourneyStepFrame = ({
  heading,
  description,
  onBack,
  footer,
  children,
}: JourneyStepFrameProps) => {
  const { theme } = useThemeInComp();
  // The block body drops whatever onBack returns, so the back hook gets no value from the caller's
  // handler.
  useOnTopBackHandler(() => {
    onBack();
  });
  return (
    <Page>
      <Top>
        <ArrowRow>
          <BackButton iconColor={theme.color.icon.dark} onLeftPress={onBack} />
        </ArrowRow>
        <H20PrimaryBoldText role="heading">{heading}</H20PrimaryBoldText>
        <H14GreyText>{description}</H14GreyText>
      </Top>
      <StepBody>{children}</StepBody>
      <Foot>{footer}</Foot>
    </Page>
  );
};
