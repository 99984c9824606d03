import { ROUTERS } from '../../../constants/ROUTERS';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { BusyOverlay } from '../../shared/BusyOverlay';
import { BACK_PREVENT_MSG, CHECK_STATUS_TEXT, RETRY_TEXT } from '../../shared/constants/deviceFlowTexts';
import { StatusView } from '../../shared/status/StatusView';
import { useStatusCountdown } from '../../shared/status/useStatusCountdown';
import { DeviceReadyPage } from '../../shared/steps/successSteps';
import { QrNudgingEntryButton } from '../core/QrNudgingEntryButton';
import { SB_IMAGE_TYPE } from '../shared/constants/SbFlowImages';
import {
  DAZEZADI_TIMER_MSG,
  DEVICE_MAPPING_ATTEMPT_MSG,
  ORDER_STATUS_TEXT,
} from '../shared/constants/SbFlowTexts';
import { SbWorkFlowBaseDataProvider, useFulfilmentStep } from './SbWorkFlowBaseDataProvider';
import { SbWorkFlowStatusCheckDataProvider } from './SbWorkFlowStatusCheckDataProvider';
import { FULFILMENT_SCREENS } from './SmartDeviceJourneyFlow';

/** Counts down while the fulfilment's outcome is open. */
export const SbWorkFlowStatusCheck = () => {
  const provider = useFulfilmentStep(SbWorkFlowStatusCheckDataProvider);
  const { isContinuing } = useObservable(provider.state);
  const { remaining, status, failedStatus, isChecking, check } = useStatusCountdown(provider.statusSource());
  const isFailed = Boolean(failedStatus);
  const isBusy = isChecking || isContinuing;
  return (
    <StatusView
      isFailed={isFailed}
      title={isFailed ? undefined : DEVICE_MAPPING_ATTEMPT_MSG}
      lines={[`${ORDER_STATUS_TEXT}${status.replace('_', ' ')}`, DAZEZADI_TIMER_MSG]}
      remaining={remaining}
      note={BACK_PREVENT_MSG}
      action={{
        text: isFailed ? RETRY_TEXT : CHECK_STATUS_TEXT,
        isDisabled: isBusy,
        onPress: () => provider.onCheckStatusButtonPress(status, check),
      }}
    >
      <BusyOverlay isBusy={isBusy} />
    </StatusView>
  );
};

/** The fulfilment's last page. */
export const SbWorkFlowSuccess = () => {
  const provider = useFulfilmentStep(SbWorkFlowBaseDataProvider);
  return (
    <DeviceReadyPage picture={provider.pictureOf(SB_IMAGE_TYPE.SUCCESS)}>
      <QrNudgingEntryButton
        merchantId={provider.flow.getMerchantId()}
        storeId={provider.flow.getStoreId()}
        sourceScreen={readText(provider.store.getSourceParams(), 'sourceScreen') || ROUTERS.TaskSteps}
        hostScreen={ROUTERS.SbWorkFlowSuccess}
        flow={FULFILMENT_SCREENS}
      />
    </DeviceReadyPage>
  );
};
