/*
 * Turns a flat set of props into the parts that HeaderRow arranges, gives the status bar the
 * colour of the header and adds a band below while the countdown runs. The timer and the window
 * level reach it by hook and context, so the band can come and go without a change of props.
 */
import { memo, type ReactNode, useContext } from 'react';
import { StatusBar } from 'react-native';
import styled from 'styled-components/native';
import { useIsTimerRunning } from '../../session/useIsTimerRunning';
import { WindowLevel } from '../layout/WindowFrame';
import type { ColorToken } from '../theme/useThemeInComp';
import { useThemeInComp } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';
import { AppBarTitle } from './AppBarTitle';
import { BackButton } from './BackButton';
import { CloseWidget } from './CloseWidget';
import { HeaderRow } from './HeaderRow';
import { ReminderWidget } from './ReminderWidget';

export interface RootAppBarProps {
  title?: string;
  /**
   * Takes the place of `title`, and `titleColor` then has no effect.
   */
  titleComponent?: ReactNode;
  titleColor?: string | ColorToken;
  backgroundColor?: string | ColorToken;
  hideBackButton?: boolean;
  /**
   * Runs instead of leaving the screen. BackButton still drops the press while back is held or
   * just after a return.
   */
  onBackPress?: () => void;
  backIconColor?: string;
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  /**
   * The cross shows unless this is set, even where no onClosePress is given.
   */
  hideClose?: boolean;
  onClosePress?: () => void;
  closeIconColor?: string;
  showReminderWidget?: boolean;
}

/** Keeps the screen's content below the countdown that the app draws over every screen. */
const TimerBand = styled.View`
  width: 100%;
  height: ${Spacing.S30}px;
  background-color: ${Color.Background.lite};
`;

/** The header of nearly every screen. */
export const RootAppBar = memo(
  ({
    title,
    titleComponent,
    titleColor,
    backgroundColor,
    hideBackButton = false,
    onBackPress,
    backIconColor,
    leftComponent,
    rightComponent,
    hideClose = false,
    onClosePress,
    closeIconColor,
    showReminderWidget = false,
  }: RootAppBarProps) => {
    const style = useThemeInComp();
    // The countdown belongs to the app's own window: nothing would fill the band above it.
    const isInAppWindow = useContext(WindowLevel) <= 1;
    // The hook stands left of `&&` because React needs the same hooks in each render; on the right
    // it would be skipped in windows above level 1. Level 0, the default outside a frame, and
    // level 1 may show the band, level 2 may not.
    const hasCountdown = useIsTimerRunning() && isInAppWindow;
    // The status bar needs a plain colour, so a token is called here with the whole style object,
    // from which it reads `theme`. Status bar and header then share the one result.
    const givenColor = typeof backgroundColor === 'function' ? backgroundColor(style) : backgroundColor;
    // Only a missing colour gives way to the primary one; an empty string would be kept.
    const barColor = givenColor ?? style.theme.color.main.primary;
    return (
      <>
        <StatusBar backgroundColor={barColor} barStyle="light-content" />
        <HeaderRow
          backgroundColor={barColor}
          backButton={
            hideBackButton ? null : <BackButton iconColor={backIconColor} onLeftPress={onBackPress} />
          }
          leftComponent={leftComponent}
          title={<AppBarTitle titleText={title} titleComponent={titleComponent} titleColor={titleColor} />}
          rightComponent={rightComponent}
          endButton={
            hideClose ? null : <CloseWidget onClosePress={onClosePress} iconColor={closeIconColor} />
          }
        >
          {showReminderWidget ? <ReminderWidget /> : null}
        </HeaderRow>
        {hasCountdown ? <TimerBand /> : null}
      </>
    );
  },
);
RootAppBar.displayName = 'RootAppBar';
