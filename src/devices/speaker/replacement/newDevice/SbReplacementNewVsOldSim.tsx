/*
 * Asks whether the old SIM is used again or a new one is put in, and routes the flow accordingly.
 * Choosing the old SIM has it validated at once and leads to inserting it, while a new SIM leads
 * to the scan step, which does the validation itself. The chosen text is held by the screen and
 * handed to the provider on the button press.
 */
import { useState } from 'react';
import { useOneAtATime } from '../../../../components/hooks/useOneAtATime';
import { CustomDropDown } from '../../../../components/pickers/CustomDropDown';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { SIM_ERROR, SIM_SELECT_CONFIRM } from '../../../shared/constants/deviceFlowTexts';
import { DeviceStep, StepPicture } from '../../../shared/steps/DeviceStep';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SIM_IMAGE } from '../../shared/constants/SbFlowImages';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

/**
 * Serves as label, as value and as the text that the provider compares with, so a reworded option
 * still matches as long as it comes from this constant.
 */
const EXISTING_SIM = 'Use Existing SIM card';
const OPTIONS = [EXISTING_SIM, 'Replace with a new SIM card'].map((value) => ({ value, displayText: value }));
const FIELD = { marginHorizontal: 16 };

export class SbRpNewVsOldSimDataProvider extends SbReplacementProvider {
  async handleSimflow(option: string): Promise<void> {
    // Nothing is sent for a new SIM at this point, since its code and its provider are not known
    // before the scan.
    if (option !== EXISTING_SIM)
      return this.moves.push(ROUTERS.SbReplacementSimScanQR, 'onProcessQR=>simflow');
    const { merchantId, flowId } = this;
    const answer = await this.ask(
      SbReplacementDataSource.validateSim(flowId, { simType: 'OLD_SIM', merchantId }),
    );
    // Without an answer there is no outcome to report, so neither the success nor the failure
    // event is posted.
    if (!answer) return;
    if (answer.success) {
      this.postOfSetup(AnalyticsEvents.SB_SIMQR_RESOLUTION_SUCCESS, { qrCode: '' });
      this.moves.push(ROUTERS.SbReplacementInsertSIM, 'validateSim=>success');
    } else {
      this.postOfSetup(AnalyticsEvents.SB_SIMQR_RESOLUTION_FAILURE, {
        qrCode: '',
        errorMsg: answer.errorMsg,
      });
      // Tracking comes first, then the error is shown under the SIM heading; the agent can choose
      // again unless the session has ended.
      this.fail(answer, 'validateSim', SIM_ERROR);
    }
  }
}

/** Step 9: whether the old speaker's SIM moves into the new one. */
export const SbReplacementNewVsOldSim = () => {
  const provider = useReplacementStep(SbRpNewVsOldSimDataProvider);
  // Empty until the dropdown is submitted, which keeps the button disabled; submitting without a
  // choice sets it back to empty.
  const [option, setOption] = useState('');
  const [isBusy, run] = useOneAtATime();
  return (
    <DeviceStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementNewVsOldSim}
      onPress={() => run(() => provider.handleSimflow(option))}
      isBusy={isBusy}
      isDisabled={!option}
    >
      <CustomDropDown
        style={FIELD}
        label="Select a new SIM or an existing SIM"
        dropDownHeader="Choose any one option"
        submitButtonText={SIM_SELECT_CONFIRM}
        items={OPTIONS}
        selectedValue={option}
        handleSubmit={(chosen = '') => setOption(chosen)}
      />
      <StepPicture uri={SIM_IMAGE} />
    </DeviceStep>
  );
};
