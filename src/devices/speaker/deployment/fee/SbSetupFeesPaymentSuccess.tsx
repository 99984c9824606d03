import { useState } from 'react';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { StepSuccess } from '../../../shared/steps/successSteps';
import { CONTINUE_BTN } from '../../shared/constants/SbFlowTexts';
import { isMandateEnabled, mandateStartRoute, openSbSurvey } from '../../shared/openSbSurvey';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';

/** The fee is paid; the mandate or the survey follows. */
export const SbSetupFeesPaymentSuccess = () => {
  const { life, moves, deployment, merchantId } = useDeploymentStep(
    ROUTERS.SbSetupFeesPaymentSuccess,
    SbDeploymentProvider,
  );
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
      successText="Payment is successful. Tonquil is ready for use"
      redirectButtonText={needsMandate ? 'SETUP UPI MANDATE' : CONTINUE_BTN}
      redirectButtonHandler={continueHandler}
    />
  );
};
