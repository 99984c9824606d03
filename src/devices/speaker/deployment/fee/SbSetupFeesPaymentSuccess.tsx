/*
 * Confirms the paid fee and sends the agent to the mandate if that is enabled, or otherwise to the
 * survey. The choice is made when the screen opens, and both the button's text and its handler
 * follow it.
 */
import { useState } from 'react';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { StepSuccess } from '../../../shared/steps/successSteps';
import { CONTINUE_BTN, SETUP_FEE_PAID } from '../../shared/constants/SbFlowTexts';
import { isMandateEnabled, mandateStartRoute, openSbSurvey } from '../../shared/openSbSurvey';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';

/** The fee is paid; the mandate or the survey follows. */
export const SbSetupFeesPaymentSuccess = () => {
  const { life, moves, deployment, merchantId } = useDeploymentStep(
    ROUTERS.SbSetupFeesPaymentSuccess,
    SbDeploymentProvider,
  );
  // isMandateEnabled is passed uncalled, so React runs it for the first render alone and the label
  // cannot change under the agent's finger.
  const [needsMandate] = useState(isMandateEnabled);

  const continueHandler = () =>
    needsMandate
      ? moves.push(mandateStartRoute(), 'continueHandler', {
          deviceId: deployment.deviceId,
          merchantInfo: { merchantId },
        })
      : void openSbSurvey(life);

  return (
    <StepSuccess
      successText={SETUP_FEE_PAID}
      redirectButtonText={needsMandate ? 'SETUP UPI MANDATE' : CONTINUE_BTN}
      redirectButtonHandler={continueHandler}
    />
  );
};
