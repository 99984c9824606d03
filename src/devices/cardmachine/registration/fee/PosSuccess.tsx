/*
 * Shows the two closing pages of a sale. The first confirms the payment and moves on after three
 * seconds, or sooner when its button is pressed. The second confirms the order, holds the back
 * button, and after another three seconds reports the completed order and returns to the
 * provider's home route.
 */
import { useRef } from 'react';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { Page } from '../../../../components/layout/Page';
import { Content, Headline } from '../../../../components/steps/outcomeStyles';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { KefImage } from '../../../../uikit/images/KefImage';
import { CONGRATULATIONS_MSG } from '../../../shared/constants/deviceFlowTexts';
import { blockBack, StepSuccess } from '../../../shared/steps/successSteps';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationProvider, SALE_SCREENS } from '../PosRegistrationProvider';

const PAUSE_MS = 3000;

export const PosPaymentSuccess = () => {
  const { life, moves } = useDataProvider((screen) => new PosRegistrationProvider(screen));
  // The timer and the button share this handler, so it can run twice. A ref lets the later call
  // see that the earlier one has navigated; a state value would be stale in the closure that the
  // timer holds.
  const hasMovedOn = useRef(false);
  const continueHandler = () => {
    if (!hasMovedOn.current) moves.navigate(ROUTERS.PosSuccess, 'continueHandler');
    hasMovedOn.current = true;
  };
  useOnOpen(() => life.after(PAUSE_MS, continueHandler));
  return (
    <StepSuccess
      showCongratulations={false}
      successText="Payment Successful"
      redirectButtonHandler={continueHandler}
    />
  );
};

const Machine = KefImage`
  shadow-color: black;
  shadow-opacity: 0.2;
  shadow-radius: 12px;
`;

/** The sale's last page, which returns the agent to where it began. */
export const PosSuccess = () => {
  const provider = useDataProvider((life) => new PosRegistrationProvider(life));
  // The screen event carries the workflow type, the completion event does not, so it is split off
  // from the ids here.
  const { workFlowType, ...ids } = provider.orderFields();
  useScreenTransition({ workFlowType, ...ids });
  useOnTopBackHandler(blockBack);
  useOnOpen(() =>
    provider.life.after(PAUSE_MS, () => {
      provider.post(AnalyticsEvents.POS_ORDER_PLACEMENT_COMPLETED, ids);
      provider.moves.backTo(provider.homeRoute, 'useEffect=>setTimeout', { flow: SALE_SCREENS });
    }),
  );
  return (
    <Page>
      <Content>
        <Machine source={{ uri: PosFlowConstants.IMAGE_URL.POS_SUCCESS }} width={242} height={278} />
        <Headline role="heading">{CONGRATULATIONS_MSG}</Headline>
        <Headline>{PosFlowConstants.POS_LINK_SUCCESS}</Headline>
      </Content>
    </Page>
  );
};
