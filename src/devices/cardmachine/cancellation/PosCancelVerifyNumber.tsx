/*
 * Gets the merchant's agreement through a code and then raises the service request for the pickup.
 * Verifying the code and creating the request are two calls in a row, and the second follows only
 * a successful first. Once the code is accepted, the step can't be left by going back. The footer
 * shows what the merchant receives or pays, and a short screen after it leads on to the list of
 * items.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { followUp } from '../../../routing/followUp';
import { H14PrimaryText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { readNumber } from '../../../utils/read';
import { PICKUP_REQUESTED } from '../../shared/constants/deviceFlowTexts';
import { failureSheet } from '../../shared/DeviceAnswer';
import { askToLeaveFlow } from '../../shared/deadEnd';
import { hasGoneThrough } from '../../shared/hasGoneThrough';
import { forgetPickupImages } from '../../shared/pickup/imageCategories';
import { rupeesOf } from '../../shared/plan/DevicePlan';
import { stayHere } from '../../shared/steps/DeviceStep';
import { MerchantCodeStep } from '../../shared/steps/MerchantCodeStep';
import { metaOf } from '../../shared/useScreenEvents';
import { PosOtpVerified } from '../core/PosOtpVerified';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { PosCancelDataSource } from './PosCancelNetworkHelper';
import { PosCancelProvider } from './PosCancelProvider';

export class PosCancelVerifyNumberDataProvider extends PosCancelProvider {
  /**
   * Decides what back does: before the code is accepted the agent is asked whether to leave,
   * afterwards the screen stays. It is never set back to false, even if the service request fails.
   */
  private hasConsent = false;

  /** A merchant who won't tell the code keeps the machine. */
  readonly onBack = (): unknown => (this.hasConsent ? stayHere() : askToLeaveFlow());

  readonly handleVerify = async (otp: string, clearCode: () => void): Promise<void> => {
    const { merchantId, flowId } = this;
    this.post(AnalyticsEvents.POS_PICKUP_PASSCODE_SUBMITTED, { flowId });
    const answer = await this.ask(PosCancelDataSource.verifyConsent(flowId, { merchantId, otp }));
    if (!answer) return;
    const { success, errorMsg } = answer;
    // A correct code leads straight to the service request, without another press by the agent.
    if (success) return this.handleCreateRequest();
    this.post(AnalyticsEvents.POS_VERIFY_PASSCODE_RESOLUTION_FAILURE, { success, errorMsg });
    // The refused code is cleared before the error appears, so the field is empty for the next
    // try.
    clearCode();
    this.moves.showError('reversePickupConsentVerifyFromSource=>failure', { body: errorMsg });
  };

  /**
   * Resolves to whether a new code was sent; the code step needs this to restart its countdown
   * only after a real resend.
   */
  readonly onResendOTP = (): Promise<boolean> => this.startConsent('reversePickupConsentInitFromSource');

  /** From here on the machine is no longer billed. */
  private async handleCreateRequest(): Promise<void> {
    // Set before the request goes out, so back is already blocked while the answer is pending.
    this.hasConsent = true;
    this.post(AnalyticsEvents.POS_VERIFY_PASSCODE_RESOLUTION_SUCCESS, { success: true });
    const { flowId, merchantId, storeId } = this;
    // Unlike the answers of `ask` in this class, this one is used without a check for a missing
    // answer.
    const answer = await this.askForGood(
      PosCancelDataSource.reversePickupCreateRequest(flowId, { merchantId }),
    );
    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.POS_SERVICE_REQUEST_RESOLUTION, {
      success,
      errorMsg,
      MID: merchantId,
      SID: storeId,
    });
    // The event above carries the answer's own `success`, but whether to go on is decided by
    // `hasGoneThrough`, which looks at the flow, the operation and the whole answer.
    if (!hasGoneThrough(flowId, 'service/request', answer))
      return this.moves.showError('reversePickupCreateRequestFromSource=>failure', failureSheet(answer));
    followUp(
      this.life,
      () => {
        // Photos of an earlier pickup must not show up in this one. `void` marks that the push
        // doesn't wait for the clearing to finish.
        void forgetPickupImages();
        this.moves.push(ROUTERS.PosCancelOtpSuccess, 'reversePickupCreateRequestFromSource=>success');
      },
      PICKUP_REQUESTED,
    );
  }
}

const Box = styled.View`
  gap: 4px;
  padding: 16px;
  border-radius: 8px;
  background-color: ${Color.Background.mediumLite};
`;

const Amounts = ({ amountInfo }: { amountInfo: unknown }) => {
  const refund = readNumber(amountInfo, 'adjustmentAmount');
  const charge = readNumber(amountInfo, 'finalAmount');
  // A refund of 500 against a charge of 600 gives -100, shown as "Merchant will pay ₹100". With
  // the amounts swapped the merchant receives 100. The sign only picks the verb, hence `Math.abs`;
  // a net of 0 reads as "pay".
  const net = refund - charge;
  return (
    <Box>
      <H16PrimaryBoldText>{`Merchant will ${net > 0 ? 'receive' : 'pay'} ${rupeesOf(Math.abs(net))}`}</H16PrimaryBoldText>
      <H14PrimaryText>{`Refund amount: ${rupeesOf(refund)}`}</H14PrimaryText>
      <H14PrimaryText>{`Cancellation amount: ${rupeesOf(charge)}`}</H14PrimaryText>
    </Box>
  );
};

/** Step 4: the merchant agrees to the pickup and its amounts. */
export const PosCancelVerifyNumber = ({ amountInfo }: { amountInfo?: unknown }) => {
  const provider = useDataProvider((life) => new PosCancelVerifyNumberDataProvider(life));
  const phoneNumber = provider.store.getPhoneNumber();
  // Drops `storeId` from the fields, so the events of this screen go out without it but with the
  // phone number.
  const { storeId: _storeId, ...fields } = provider.screenFields();
  useScreenTransition({ ...fields, screenName: ROUTERS.PosCancelVerifyNumber, phoneNumber });
  return (
    <MerchantCodeStep
      texts={PosFlowConstants.POS_CANCELLATION_STEPS.PosCancelOTPVerify}
      onBack={provider.onBack}
      instruction={`${PosFlowConstants.POS_VERIFY_OTP_TEXT} `}
      phoneNumber={phoneNumber}
      verify={provider.handleVerify}
      resend={provider.onResendOTP}
      waitsOnlyIfSent
      timeLabel={PosFlowConstants.TIME_REMAINING}
      note={PosFlowConstants.POS_VERIFY_OTP_DESCRIPTION}
      footer={<Amounts amountInfo={amountInfo} />}
    />
  );
};

/**
 * Stands between the accepted code and the items, and hands its own params on to the next screen.
 */
export const PosCancelOtpSuccess = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new PosCancelProvider(life));
  useScreenTransition({ ...provider.screenFields(), meta: metaOf(params) });
  return <PosOtpVerified next={ROUTERS.PosCancelListItems} params={params} />;
};
