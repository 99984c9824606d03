import { postBulkEvent } from '../../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import { poorSignalOf, showPoorSignal } from '../../../shared/login/poorSignal';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { StepSuccess } from '../../../shared/steps/successSteps';
import { SbDeploymentProvider, useDeploymentStep } from '../SbDeploymentProvider';
import { SbMappingDataSource } from '../SbmappingNetworkHelper';

export class SbActivationLoaderDataProviderImpl extends SbDeploymentProvider {
  readonly deviceLoginInit = async (showTimeout: () => void): Promise<void> => {
    const wait = mailboxTimeout(GeneralConfigKeys.SB_LOGIN_MAILBOX_TIMEOUT);
    const answer = await this.ask(
      SbMappingDataSource.deviceLoginInit({ merchantId: this.merchantId }, this.registrationId, true, wait),
    );
    if (!answer) return;
    const { success, errorMsg, errorCode } = answer;
    this.post(AnalyticsEvents.SB_DEVICEACTIVATION_CONFIRMATION, {
      success,
      errorMsg: errorMsg ?? 'No error',
    });

    if (success) {
      this.openSuccess();
    } else if (answer.isTimeout) {
      showTimeout();
      this.post(AnalyticsEvents.SB_LOGININIT_TIMEOUT, { errorMsg });
    } else if (poorSignalOf(errorCode)) {
      this.warnOfPoorSignal(errorCode);
    } else {
      this.failWait(answer, 'onProcessQR');
    }
  };

  private warnOfPoorSignal(errorCode: string): void {
    const funcName = 'handleVerify=>success';
    postBulkEvent(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_BAD_NETWORK);
    showPoorSignal(this.moves, {
      errorCode,
      funcName: 'deviceLoginFailure',
      goBack: {
        funcName,
        onPress: () => postBulkEvent(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_BACK_CLICKED),
        next: () => this.moves.push(ROUTERS.SbScanSIMQR, funcName),
      },
      proceed: {
        funcName,
        onPress: () => postBulkEvent(AnalyticsEvents.TQ_DEPLOYMENT_WARNING_PROCEED_CLICKED),
        next: () => this.openSuccess(),
      },
    });
  }

  private openSuccess(): void {
    this.moves.push(ROUTERS.SbDeviceActivationSuccess, 'onProcessQR=>success');
  }
}

/** Waits until the speaker has come online with its SIM. */
export const SbActivationLoader = () => {
  const provider = useDeploymentStep(ROUTERS.SbActivationLoader, SbActivationLoaderDataProviderImpl);
  return <DeviceWait wait={provider.deviceLoginInit} />;
};

export const SbDeviceActivationSuccess = () => {
  useDeploymentStep(ROUTERS.SbDeviceActivationSuccess, SbDeploymentProvider);
  // The order that follows may be refused for good.
  useOnTopBackHandler(stayHere);
  return (
    <StepSuccess successText="Device activation is successful" redirectRoute={ROUTERS.SbCreateOrderLoader} />
  );
};
