/*
 * Confirms a language change on a speaker with the merchant's one-time code, then shows a short
 * success screen. The provider first has the code accepted and only then confirms the workflow,
 * using the same workflow and merchant ids for both requests. The workflow id comes from the
 * service store, so the step before must have put it there. A failure raises a sheet, and an
 * expired session also leads back to the details.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import type { RestResult } from '../../../../net/types';
import { followUp } from '../../../../routing/followUp';
import { readText } from '../../../../utils/read';
import { MerchantCodeStep } from '../../../shared/steps/MerchantCodeStep';
import { TimedSuccess } from '../../../shared/steps/successSteps';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { WORK_FLOW_TYPE } from '../../shared/constants/SbFlowConstants';
import { SB_CHANGE_LANGUAGE_NOTE, SB_DEVICE_SERVICE } from '../../shared/constants/SbServiceTexts';
import { SbServiceDataProvider } from '../SbServiceDataProvider';
import { SbServiceDataSource } from '../SbServiceNetworkHelper';

const { headerTitle, buttonText, languageChange } = SB_DEVICE_SERVICE.VerifyNumber;
const FLOW = WORK_FLOW_TYPE.languageUpdate;

export class SbServiceVerifyNoDataProvider extends SbServiceDataProvider {
  /**
   * Read once when the provider is created, so a later change in the stores does not reach this
   * screen's requests.
   */
  private readonly workflowId = this.serviceStore.getWorkflowId();
  private readonly merchant = { merchantId: this.store.getMerchantId() };

  readonly verifyOtp = async (otp: string): Promise<void> => {
    const { workflowId, merchant } = this;
    // The order matters: the second request is built only after the first has passed, so a refused
    // code never leads to a confirmation.
    const isDone =
      (await this.passes(
        'verifyConsent',
        SbServiceDataSource.verifyConsent(FLOW, workflowId, { ...merchant, otp }),
      )) &&
      (await this.passes('confirmWorkFlow', SbServiceDataSource.confirmWorkflow(FLOW, workflowId, merchant)));
    // The agent may have gone back while the confirmation was under way. Going through followUp
    // lets the details show the new language in that case too.
    if (isDone)
      followUp(
        this.life,
        () => this.moves.push(ROUTERS.SbServiceOtpSuccess, 'confirmWorkFlow=>success'),
        languageChange.otpVerifySuccessMsg,
      );
  };

  /**
   * Keeps the workflow id, so the new code belongs to the change already begun.
   */
  readonly resendOtp = (): Promise<void> =>
    this.resendConsent(SbServiceDataSource.initConsent(FLOW, this.workflowId, this.merchant));

  readonly navigateBack = (): void => this.moves.backTo(undefined, 'navigateBack');

  /** Shows a failure; after an expired session over the details, where the change begins again. */
  private async passes(step: string, request: Promise<RestResult>): Promise<boolean> {
    // The step only labels the moves, as in 'verifyConsent=>failure'.
    const answer = await this.askForGood(request);
    if (answer.success) return true;
    const sheet = { body: answer.errorMsg, orToast: true };
    // After any other error an open screen stays, so the agent can enter another code.
    if (answer.isSessionExpired && this.life.isOpen)
      this.moves.failTo(
        { route: ROUTERS.DazezadiDetails, funcName: `${step}=>sessionExpired` },
        `${step}=>failure`,
        sheet,
      );
    else this.moves.showError(`${step}=>failure`, sheet);
    return false;
  }
}

/** The merchant agrees to the new language. */
export const SbServiceVerifyNumber = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbServiceVerifyNoDataProvider(life));
  useScreenEvents(provider.screenFields(ROUTERS.SbServiceVerifyNumber));
  // Only the arrow's move is tracked.
  useOnTopBackHandler();
  return (
    <MerchantCodeStep
      texts={{ headerTitle, buttonText, stepTitle: languageChange.title }}
      onBack={provider.navigateBack}
      instruction={languageChange.verifyOtpMsg}
      phoneNumber={readText(params, 'phoneNumber')}
      verify={provider.verifyOtp}
      resend={provider.resendOtp}
      resendAfter={0}
    />
  );
};

/**
 * Moves on to the details by itself after 3000 ms; a back press does not cut this short.
 */
export const SbServiceOtpSuccess = () => {
  const provider = useDataProvider((life) => new SbServiceDataProvider(life));
  useScreenEvents(provider.screenFields(ROUTERS.SbServiceOtpSuccess));
  return (
    <TimedSuccess
      successText={languageChange.otpVerifySuccessMsg}
      note={SB_CHANGE_LANGUAGE_NOTE}
      delay={3000}
      target={ROUTERS.DazezadiDetails}
      params={{ refreshReq: true }}
    />
  );
};
