/*
 * Explains to the agent that a speaker can be deployed for a merchant without a smartphone, and
 * continues the order flow on confirmation. The page keeps no state of its own: the provider
 * supplies the event fields and the flow controller, and the controller picks the next screen from
 * the name of this finished step. Going back leaves through the shared way out, without asking the
 * controller.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { Page } from '../../../../components/layout/Page';
import { Content, Headline } from '../../../../components/steps/outcomeStyles';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { BorderLessButton } from '../../../../features/store/shared/StoreDetailsStyledViews';
import { wayOut } from '../../../../routing/wayOut';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H14PrimaryBoldText, H14PrimaryText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { TQ_ORDER_CREATE_STEPS } from '../../core/FlowToActionMap';
import {
  MERCHANT_DOES_NOT_HAVE_SMARTPHONE_DESCRIPTION,
  MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT,
  OKAY_UNDERSTAND,
  YOU_CAN_DEPLOY_TONQUIL_TEXT,
} from '../../shared/constants/SbFlowTexts';
import { SbOCDataProvider } from '../SbOCDataProvider';

/**
 * Centres the description together with the bold sentence nested in it, which flows on as part of
 * the same paragraph.
 */
const Explanation = styled(H14PrimaryText)`
  text-align: center;
`;

const Rule = styled.View`
  width: 90%;
  height: 1px;
  background-color: ${Color.Separator.medium};
`;

/** Tells that the agent can order the speaker in the merchant's place. */
export const SbOCByPassLanding = () => {
  // The shared order provider is enough, as the page sends no request. Creating it also passes the
  // order workflow to the base class.
  const provider = useDataProvider((life) => new SbOCDataProvider(life));
  const { theme } = useThemeInComp();
  // The fields are read from the store during render, so merchant, store and flow identifier have
  // to be there before this page opens.
  useScreenTransition(provider.screenFields(ROUTERS.SbOCByPassLanding));
  // The confirm button calls the controller directly, without the wait for the top that
  // `openStepAfter` adds for moves following a request.
  return (
    <Page>
      <RootAppBar hideClose onBackPress={() => wayOut(provider.life)} />
      <Content>
        <SvgIcon svg={IconRegistry.Help} width={50} height={50} fill={theme.color.main.primary} />
        <Headline role="heading">{MERCHANT_DOES_NOT_HAVE_SMARTPHONE_TEXT}</Headline>
        <Explanation>
          {MERCHANT_DOES_NOT_HAVE_SMARTPHONE_DESCRIPTION}
          <H14PrimaryBoldText>{YOU_CAN_DEPLOY_TONQUIL_TEXT}</H14PrimaryBoldText>
        </Explanation>
        <Rule />
      </Content>
      <BorderLessButton
        text={OKAY_UNDERSTAND}
        onPress={() => provider.controller.handlesFlowNextStep(TQ_ORDER_CREATE_STEPS.SbOCByPassLanding)}
      />
    </Page>
  );
};
