/*
 * Draws either a touchable or the time left, depending on one number of seconds in its state. A
 * press calls the owner and then, if the control restarts itself, sets that number. An effect
 * ticks it down each second while it is above zero, and at zero the touchable returns.
 */
import { memo, type ReactNode, useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { clearBackgroundInterval, setBackgroundInterval } from '../../host/backgroundTimer';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { DebouncedTouchable } from '../../uikit/touchables/OpacityTouchable';
import { countdownText } from '../../utils/countdownText';

const Label = styled(Body.M().Bold)`
  color: ${Color.Main.secondary};
`;

const TimeLeft = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

export interface CountdownEnabledComponentProps {
  countdownSeconds?: number;
  initiallyStartCountdown?: boolean;
  /** False: the owner starts the next countdown, by drawing the control anew. */
  restartsOnPress?: boolean;
  onPress: () => void;
  disabled?: boolean;
  buttonText?: string;
  renderActualComponent?: () => ReactNode;
  renderCountdownComponent?: (timeText: string) => ReactNode;
}

/** A control that, once pressed, gives way to a countdown and comes back at its end. */
export const CountdownEnabledComponent = memo(
  ({
    countdownSeconds = 60,
    initiallyStartCountdown = false,
    restartsOnPress = true,
    onPress,
    disabled = false,
    buttonText = 'Resend',
    renderActualComponent,
    renderCountdownComponent,
  }: CountdownEnabledComponentProps) => {
    // The start value is read at mount only. A later change of `countdownSeconds` counts from the
    // next press on.
    const [secondsLeft, setSecondsLeft] = useState(initiallyStartCountdown ? countdownSeconds : 0);
    const isRunning = secondsLeft > 0;

    // This depends on running or not, rather than on the seconds, so one interval lasts for the
    // whole countdown instead of being rebuilt at every tick.
    useEffect(() => {
      if (!isRunning) return;
      // The updater form is needed because the callback outlives many renders: a captured
      // `secondsLeft` of 60 would give 59 at every tick.
      const tick = setBackgroundInterval(() => setSecondsLeft((seconds) => Math.max(0, seconds - 1)), 1000);
      return () => clearBackgroundInterval(tick);
    }, [isRunning]);

    if (isRunning) {
      const timeText = countdownText(secondsLeft);
      return renderCountdownComponent ? renderCountdownComponent(timeText) : <TimeLeft>{timeText}</TimeLeft>;
    }
    return (
      <DebouncedTouchable
        disabled={disabled}
        onPress={() => {
          // The owner hears of the press first; if its handler throws, no countdown starts.
          onPress();
          if (restartsOnPress) setSecondsLeft(countdownSeconds);
        }}
      >
        {renderActualComponent ? renderActualComponent() : <Label>{buttonText}</Label>}
      </DebouncedTouchable>
    );
  },
);
CountdownEnabledComponent.displayName = 'CountdownEnabledComponent';
