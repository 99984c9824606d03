import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { StepAction } from '../../../components/steps/StepAction';
import { TQConfig } from '../../../config/families/TQConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { QrNetworkHelper } from '../../../features/qrKyc/shared/QrNetworkHelper';
import { QrNudgeConstants } from '../../../features/qrKyc/shared/QrNudgeConstants';
import { type ScreenRef, topScreen } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readNumber } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { ViewState } from '../../../utils/ViewState';
import { answerOf } from '../../shared/DeviceAnswer';

export interface QrNudgingEntryButtonProps {
  merchantId: string;
  storeId: string;
  /** Where the flow was started, and ends; the landing page when empty. */
  sourceScreen: string;
  /** The route of the page that shows the button: the add-QR screen's back key returns there. */
  hostScreen: string;
  /** The screens that close when the flow ends. */
  flow: readonly string[];
}

export class QrNudgingEntryButtonDataProvider {
  readonly state = new ViewState({ killSwitchQrNudgingFlow: true, isAsking: false });
  private readonly sourceScreen: string;

  constructor(
    private readonly life: ScreenLife,
    private readonly props: QrNudgingEntryButtonProps,
  ) {
    this.sourceScreen = props.sourceScreen || ROUTERS.SbMapping;
  }

  /** A section without the switch turns nudging on; settings without the section leave it off. */
  readonly getUpdateFromConfig = async (): Promise<void> => {
    const section = getObjectValue(await TQConfig.clazz.getInstance().getConfig(), 'SbMappingConfig');
    if (isRecord(section) && !section.killSwitchQrNudgingFlow)
      this.state.update({ killSwitchQrNudgingFlow: false });
  };

  readonly onClickContinue = () =>
    this.state.oneAtATime('isAsking', async () => {
      const nudgingData = this.state.value.killSwitchQrNudgingFlow
        ? undefined
        : await this.checkIfNudgingIsRequired();
      if (readNumber(nudgingData, 'totalQrNudges') > 0)
        this.life.whenOnTop(() => this.openQrMappingScreen(nudgingData));
      else this.continueToSourceScreen(this.life);
    });

  private continueToSourceScreen(from: ScreenRef): void {
    wayOut(from, this.sourceScreen, { flow: this.props.flow });
  }

  /** Without statistics no QR code counts as missing. */
  private async checkIfNudgingIsRequired(): Promise<unknown> {
    const { merchantId, storeId } = this.props;
    const { success, data } = await answerOf(QrNetworkHelper.getQrStat({ merchantId, storeId }));
    return success ? data : undefined;
  }

  private openQrMappingScreen(nudgingData: unknown): void {
    const { merchantId, storeId, hostScreen } = this.props;
    // An open screen of this route is another merchant's.
    NavigationHelper.push(ROUTERS.AddQRPOS, {
      isAssistedReview: false,
      nudgingData,
      isComingFromTQDeploymentFlow: true,
      currentMerchantDetails: {
        onboardingStage: AppConstants.ONBOARDING_STAGES.ACTIVE,
        merchantId,
        currentStoreId: storeId,
      },
      sourceScreen: hostScreen,
      tqDeploymentNudgingCompletionHandler: () =>
        this.life.isOpen && this.continueToSourceScreen(topScreen()),
    });
    postBulkEvent(AnalyticsEvents.ADD_QR_AFTER_TQ_DEPLOYMENT_SUCCESS, {
      merchantId,
      storeId,
      sourceScreen: this.sourceScreen,
    });
  }
}

/** Ends a speaker's setup, by way of the QR codes that the store still lacks where nudging is on. */
export const QrNudgingEntryButton = (props: QrNudgingEntryButtonProps) => {
  const provider = useDataProvider((life) => new QrNudgingEntryButtonDataProvider(life, props));
  const { killSwitchQrNudgingFlow, isAsking } = useObservable(provider.state);
  useOnOpen(provider.getUpdateFromConfig);
  return (
    <StepAction
      text={killSwitchQrNudgingFlow ? QrNudgeConstants.PROCEED : QrNudgeConstants.ADD_QR}
      isLoading={isAsking}
      onPress={provider.onClickContinue}
    />
  );
};
