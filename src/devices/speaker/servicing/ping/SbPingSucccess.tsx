/*
 * Shows how a ping ended and asks the agent whether it was heard. The isTimeout flag of the route
 * picks the first face, and the agent's answer then switches to another face on the same screen
 * without navigating. The footer button changes its meaning with the face: it denies the ping,
 * finishes the flow or goes back for another try.
 */
import { useState } from 'react';
import { postEvent } from '../../../../analytics/postEvent';
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { readFlag } from '../../../../utils/read';
import { FlowMoves } from '../../../shared/FlowMoves';
import { StatusView } from '../../../shared/status/StatusView';
import { stayHere } from '../../../shared/steps/DeviceStep';
import { TQ_WORK_FLOWS } from '../../shared/constants/SbFlowConstants';
import { SbPingTexts } from './SbPingTexts';

/**
 * Each text labels the footer button, so it has to match what onPress does in that step. For
 * CONFIRMATION that is the denial; the confirming button is a separate one.
 */
const FACES = {
  CONFIRMATION: {
    icon: 'PingConfirmation',
    title: SbPingTexts.CONFIRM_PING,
    text: SbPingTexts.DIDNT_HEAR_THE_PING,
  },
  SUCCESS: { icon: 'PingSuccess', title: SbPingTexts.PING_SUCCESS, text: SbPingTexts.DONE },
  NOT_REACHED: { icon: 'PingFailed', title: SbPingTexts.PING_FAILED, text: SbPingTexts.RETRY },
  TIMEOUT: { icon: 'ErrorDanger', title: SbPingTexts.PING_TIMED_OUT, text: SbPingTexts.RETRY },
} as const;

/**
 * A face added above becomes a valid step at once, but onPress would treat it as a retry until it
 * gets a branch there.
 */
type Step = keyof typeof FACES;

/** The ping's outcome. Beneath lies the spent waiting screen, so the buttons are the only way out. */
export const SbPingSucccess = ({ route: { params } }: ScreenProps) => {
  const moves = useDataProvider((life) => new FlowMoves(life));
  const isTimeout = readFlag(params, 'isTimeout');
  // The flag sets only the first step; later changes of the params do not move it.
  const [step, setStep] = useState<Step>(isTimeout ? 'TIMEOUT' : 'CONFIRMATION');
  useScreenTransition({
    screenName: ROUTERS.SbPingSuccces,
    workFlowType: TQ_WORK_FLOWS.PING_TEST,
    isSuccess: isTimeout,
  });
  // On SUCCESS the press is swallowed by returning true, without calling stayHere.
  useOnTopBackHandler(() => step === 'SUCCESS' || stayHere());

  const answer = (eventType: string, next: Step) => {
    postEvent(eventType, { bulk: false });
    setStep(next);
  };
  // NOT_REACHED and TIMEOUT share the last branch, which returns to the landing screen for a new
  // test.
  const onPress = () => {
    if (step === 'CONFIRMATION') answer(AnalyticsEvents.PING_TEST_DID_NOT_HEAR, 'NOT_REACHED');
    else if (step === 'SUCCESS')
      moves.backTo(ROUTERS.ZubDashboard, 'onSuccessDone', { flow: [ROUTERS.SbPingLanding] });
    else moves.backTo(ROUTERS.SbPingLanding, 'onRetry');
  };

  const { icon, title, text } = FACES[step];
  const isFailed = step === 'TIMEOUT' || step === 'NOT_REACHED';
  return (
    <StatusView
      icon={IconRegistry[icon]}
      isFailed={isFailed}
      title={title}
      action={isFailed ? { text, onPress } : undefined}
      footer={<Button type={ButtonTypes.link} height={56} text={text} onPress={onPress} />}
    >
      {step === 'CONFIRMATION' ? (
        <Button
          type={ButtonTypes.primary}
          width="60%"
          text={SbPingTexts.CONFIRM}
          onPress={() => answer(AnalyticsEvents.PING_TEST_CONFIRMED, 'SUCCESS')}
        />
      ) : null}
    </StatusView>
  );
};
