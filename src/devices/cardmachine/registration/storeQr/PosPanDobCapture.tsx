/*
 * Collects the name and date that a PAN check needs and sends them with the PAN and merchant id
 * that the opener passed in. The form writes edits into the provider's ViewState, and the button
 * sends what that state holds. A success tells the opener through its callback and goes back; a
 * failure lets the agent give up or try again. The callback is how the store scan learns of the
 * outcome: it gets true after a success and no value on a plain back.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { InputForwardRef } from '../../../../components/inputs/InputForwardRef';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { askAgent } from '../../../../device/askAgent';
import { RenderDocDateField, RenderFieldDisabled } from '../../../../features/qrKyc/shared/documentFields';
import { dismissKeyboard } from '../../../../host/keyboard';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { maskString } from '../../../../utils/text';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

interface PosPanDobCaptureProps {
  merchantId?: string;
  merchantPanNumber?: string;
  merchantPanName?: string;
  /** Has the store scan look at the PAN record again; true after a capture. */
  onRefreshCallBack?: (isAdded?: boolean) => void;
}

export class PosPanDobCaptureDataProvider extends PosRegistrationProvider {
  /**
   * The date starts empty, so the button stays disabled until the date field reports one.
   */
  readonly state = new ViewState({ merchantPanName: '', dateOfBirth: '', isVerifying: false });

  constructor(
    life: ScreenLife,
    private readonly params: PosPanDobCaptureProps,
  ) {
    super(life);
    // A missing name becomes an empty string, which keeps the button disabled until the agent
    // types one.
    this.state.update({ merchantPanName: params.merchantPanName ?? '' });
  }

  readonly onVerifyPanDetails = (): Promise<void> =>
    this.state.oneAtATime('isVerifying', async () => {
      const { merchantId = '', merchantPanNumber, onRefreshCallBack } = this.params;
      // Name and date are taken once, before the request, so a later edit does not change what is
      // sent.
      const { merchantPanName, dateOfBirth } = this.state.value;
      const answer = await this.ask(
        PosRegistrationDataSource.verifyPanDetails({
          merchantPanNumber,
          merchantId,
          merchantPanName,
          dateOfBirth,
        }),
      );
      // Without an answer there is no result to act on: the form keeps its values and the screen
      // stays.
      if (!answer) return;
      if (!answer.success) return void this.life.whenOnTop(() => this.showFailure(answer.errorMsg));
      // The opener is told before this screen goes back, so its new PAN lookup has already started
      // when the scan step shows again.
      onRefreshCallBack?.(true);
      postBulkEvent(AnalyticsEvents.POS_DOB_CAPTURE_SUCCESS, { merchantId });
      this.moves.goNavBack('onVerifyPanDetails=>success');
    });

  readonly goBackHandler = (): void => {
    // Called without a value, so the scan step repeats its lookup but posts no event about an
    // added date.
    this.params.onRefreshCallBack?.();
    this.moves.goNavBack('goBackHandler');
    dismissKeyboard();
  };

  private showFailure(message: string | undefined): void {
    const { HEADER, CLOSE, RETRY } = AppConstants.PAN_CAPTURE;
    askAgent({
      heading: HEADER,
      primaryMsg: message,
      primaryBtnTxt: CLOSE,
      secondaryBtnTxt: RETRY,
      onPrimaryBtnClick: () => this.giveUp('onVerifyPanDetails=>onPrimaryBtnClick'),
      // Emptying the date disables the button again, since isDisabled tests it; the name stays as
      // typed.
      onSecondaryBtnClick: () => this.state.update({ dateOfBirth: '' }),
    });
  }
}

/**
 * With 'handled', a tap on a control in the form works while the keyboard is open, instead of only
 * closing the keyboard.
 */
const Form = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 16, padding: 16 },
  keyboardShouldPersistTaps: 'handled',
})``;

const texts = { headerTitle: PosFlowConstants.ADD_PAN_DETAILS, buttonText: AppConstants.PROCEED_BUTTON };

/** Adds the date that a merchant's PAN record lacks. */
export const PosPanDobCapture = (params: PosPanDobCaptureProps) => {
  const provider = useDataProvider((life) => new PosPanDobCaptureDataProvider(life, params));
  const { state } = provider;
  const { merchantPanName, dateOfBirth, isVerifying } = useObservable(state);
  useScreenTransition({ merchantId: params.merchantId });
  return (
    <DeviceStep
      texts={texts}
      onBack={provider.goBackHandler}
      onPress={provider.onVerifyPanDetails}
      isDisabled={!dateOfBirth || !merchantPanName}
    >
      <Form>
        <RenderFieldDisabled
          label={PosFlowConstants.PAN_NUMBER}
          value={maskString(params.merchantPanNumber ?? '', 3, 2)}
        />
        <InputForwardRef
          fieldName={PosFlowConstants.NAME_AS_PER_PAN}
          value={merchantPanName}
          autoCapitalize="characters"
          autoCorrect={false}
          handleChange={(name) => state.update({ merchantPanName: name })}
        />
        <RenderDocDateField
          selectedType="UPDATE_PAN"
          minAge={PosFlowConstants.DOI_MIN_AGE}
          onChangeText={(_field, date) => state.update({ dateOfBirth: date })}
        />
      </Form>
      {isVerifying ? <WaitingModal header={AppConstants.VALIDATING_PAN_DETAILS} /> : null}
    </DeviceStep>
  );
};
