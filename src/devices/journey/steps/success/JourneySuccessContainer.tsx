/*
 * Draws the closing success screen of a journey from the step's params and leaves it by button or
 * timer. The container builds the provider, calls start when the page opens, and hands the button
 * its handler. Both ways end in getSuccessScreen, so they lead to the same target; the back key,
 * where allowed, leaves without naming one.
 */
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { SuccessScreen } from '../../../../components/steps/SuccessScreen';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { showShortToast } from '../../../../host/toast';
import { KefImage } from '../../../../uikit/images/KefImage';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { readFlag, readNumber } from '../../../../utils/read';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { ButtonText, DmsFlowConstants } from '../../config/DmsFlowConstants';
import { getSourceScreen } from '../../engine/leaveJourney';
import type { StepScreen } from '../../engine/stepContract';

const Picture = KefImage``;

class JourneySuccessDataProviderImpl extends StepProvider {
  /**
   * Read once as the provider is built: start and the screen's autoRedirect prop use the same
   * value, so they cannot disagree.
   */
  readonly autoRedirect = readFlag(this.params, 'redirectConfig.autoRedirect');

  /** The job is done: there is nothing to give up. */
  override goBack(): void {
    if (readFlag(this.params, 'allowBackHandler')) this.leave('baseSubController=>handleBack');
    else showShortToast(DmsFlowConstants.BACK_NOT_ALLOWED);
  }

  readonly start = (): void => {
    if (!this.autoRedirect) return;
    // The target is worked out when the timer fires, not when it is set.
    this.life.after(readNumber(this.params, 'redirectConfig.delay'), () =>
      this.leave('autoRedirect=>timeout', this.getSuccessScreen()),
    );
  };

  /**
   * Reports the press before leaving; the timer in start leaves without this event.
   */
  readonly navigateToSuccessScreen = (): void => {
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_SUCCESS_SCREEN_CONTINUE);
    this.leave('navigateToSuccessScreen=>success', this.getSuccessScreen());
  };

  private getSuccessScreen(): string {
    // An empty route counts as none, so '' falls back to the screen the journey came from.
    return this.text('redirectConfig.redirectRoute') || getSourceScreen(this.params);
  }
}

/** The last screen, which leaves the journey by its button or, if the settings say so, by itself. */
export const JourneySuccessContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, JourneySuccessDataProviderImpl);
  useOnOpen(provider.start);
  // An empty source picks the built-in icon in place of the picture.
  const uri = provider.text('imageSource');
  return (
    <SuccessScreen
      successComponent={
        uri ? (
          <Picture source={{ uri }} width={312} height={312} />
        ) : (
          <SvgIcon svg={IconRegistry.SuccessCircle} width={150} height={150} />
        )
      }
      showCongratulations={readFlag(screen.params, 'showCongratulations')}
      successText={provider.text('title')}
      successSubText={provider.text('subTitle')}
      autoRedirect={provider.autoRedirect}
      redirectButtonText={provider.text('buttonText') || ButtonText.CONTINUE}
      redirectButtonHandler={provider.navigateToSuccessScreen}
    />
  );
};
