import { useState } from 'react';
import { useOneAtATime } from '../../../../components/hooks/useOneAtATime';
import { CustomDropDown } from '../../../../components/pickers/CustomDropDown';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { DeviceStep, StepPicture } from '../../../shared/steps/DeviceStep';
import { SimSelectionTexts } from '../../common/JourneyTexts';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { JourneyRouteKeys } from '../../config/JourneyRouteKeys';
import type { StepScreen } from '../../engine/stepContract';
import {
  SIM_SELECT_TYPE,
  SIMSelectionEnum,
  ValidationStepTypes,
  WorkFlow,
} from '../../shared/DevicesJourneyEnums';

const SIMFlowList = Object.values(SIMSelectionEnum).map((value) => ({ value, displayText: value }));

const FIELD = { marginHorizontal: 16 };

class SelectSimDataProviderImpl extends StepProvider {
  async handleSIMflow(choice: string): Promise<void> {
    const fields = { workFlow: WorkFlow.SELECT_SIM, meta: choice };
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SELECT_SIM_CLICK, fields);
    if (choice !== SIMSelectionEnum.USE_EXISTING_SIM) return this.onComplete();

    const answer = await this.validate({
      type: ValidationStepTypes.SELECT_SIM,
      simType: SIM_SELECT_TYPE.OLD_SIM,
    });
    if (!answer) return;
    if (!answer.success) return this.fail(answer, AnalyticsEvents.SMART_DEVICE_SELECT_SIM_FAILURE, fields);
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SELECT_SIM_SUCCESS, { ...fields, success: true });
    // There is no card to scan: the step goes on with what follows that screen.
    if (!this.actionHandler(answer)) this.screen.onNext(true, JourneyRouteKeys.ScanSimQrCode);
  }
}

/** The new device gets the old one's SIM card, or a new one. */
export const SelectSim = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, SelectSimDataProviderImpl);
  const [choice, setChoice] = useState('');
  const [isBusy, run] = useOneAtATime();
  return (
    <DeviceStep
      {...provider.frame('stepTitle')}
      onPress={() => run(() => provider.handleSIMflow(choice))}
      isBusy={isBusy}
      isDisabled={!choice}
    >
      <CustomDropDown
        style={FIELD}
        label={provider.text('headerTitle')}
        dropDownHeader={SimSelectionTexts.SIM_SELECTION_TEXT}
        submitButtonText={SimSelectionTexts.CONFIRM_BUTTON_TEXT}
        items={SIMFlowList}
        selectedValue={choice}
        handleSubmit={(value) => setChoice(value ?? '')}
      />
      <StepPicture uri={provider.text('imageSource')} />
    </DeviceStep>
  );
};
