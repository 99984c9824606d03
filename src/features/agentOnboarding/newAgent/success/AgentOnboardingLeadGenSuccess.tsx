/*
 * Confirms that the new agent's details were captured and names the two steps that follow. The
 * screen does not redirect by itself; the close button and the back key both run the same `close`,
 * which leaves for the dashboard. That shared way out keeps either of them from ending on the
 * address form.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { SuccessScreen } from '../../../../components/steps/SuccessScreen';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { usePageSeen } from '../../usePageSeen';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';

const Texts = AgentOnboardingLeadGenTexts;

/**
 * The screens of the new-agent flow that come before this one, handed to `wayOut` as its `flow`.
 * The list is kept by hand, so a screen added to the flow has to be added here as well.
 */
const FLOW = [ROUTERS.AgentOnboardingLeadGen, ROUTERS.AgentOnboardingSector, ROUTERS.AgentOnboardingAddress];

const NextSteps = styled.View`
  align-self: stretch;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.bgSuccess};
`;

const StepRow = styled(FlexRow)`
  gap: ${Spacing.S8}px;
`;

/**
 * Takes the width left beside the icon, so that a long text wraps within the row instead of
 * running past its edge.
 */
const StepText = styled(Body.S().Regular)`
  flex: 1;
`;

/**
 * Draws the icon in the success colour of the tags, to match the panel behind it, which uses the
 * success background.
 */
const NextStep = ({ icon, text }: { icon: SvgDrawing; text: string }) => {
  const { theme } = useThemeInComp();
  return (
    <StepRow>
      <SvgIcon svg={icon} fill={theme.color.tag.success} width={theme.n16} height={theme.n16} />
      <StepText>{text}</StepText>
    </StepRow>
  );
};

export const AgentOnboardingLeadGenSuccess = () => {
  const life = useScreenLife();
  // Works from this screen's own `life`, which tells `wayOut` which screen is being left.
  const close = () => wayOut(life, ROUTERS.ZubDashboard, { flow: FLOW });
  usePageSeen(AnalyticsEvents.AGENT_ADDRESS_SUCCESSFULLY_CAPTURED_PAGE_SEEN);
  // The filled form beneath would create the agent a second time.
  useOnTopBackHandler(close);
  return (
    <SuccessScreen
      showCongratulations={false}
      successText={Texts.AGENT_DETAILS_CAPTURED}
      autoRedirect={false}
      redirectButtonText={AppConstants.BUTTON_CLOSE}
      redirectButtonHandler={close}
      additionalContent={
        <NextSteps>
          <H14PrimaryBoldText>{Texts.NEXT_STEPS}</H14PrimaryBoldText>
          <NextStep icon={IconRegistry.Message} text={Texts.STEP_1} />
          <NextStep icon={IconRegistry.ArrowCircleRight} text={Texts.STEP_2} />
        </NextSteps>
      }
    />
  );
};
