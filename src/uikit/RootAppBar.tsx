/*
 * Composes the status bar, the app bar with its three slots and, while the session timer runs, an
 * empty band below them. The caller's props choose what fills each slot: back arrow and own
 * content on the left, title in the middle, own content, close button and reminder on the right.
 * The status bar and the app bar share one colour, resolved here from a plain value or a theme
 * token.
 */
import { memo, type ReactNode, useState } from 'react';
import { StatusBar } from 'react-native';
import styled from 'styled-components/native';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppBar } from './AppBar';
import { AppBarTitle } from './AppBarTitle';
import { BackSlot, LeftContent, RightButtonSlot, RightContent, SlotRow } from './appBarSlots';
import { BackButton } from './BackButton';
import { CloseWidget } from './CloseWidget';
import { ReminderWidget } from './ReminderWidget';
import type { ColorToken } from './tokenTypes';
import { useThemeInComp } from './useThemeInComp';

export interface RootAppBarProps {
  title?: string | undefined;
  titleComponent?: ReactNode;
  titleColor?: string | ColorToken | undefined;
  /**
   * A token is a function of the theme; a string is used as it is.
   */
  backgroundColor?: string | ColorToken | undefined;
  /**
   * Both buttons show by default, so a screen has to opt out of each.
   */
  hideBackButton?: boolean | undefined;
  onBackPress?: (() => void) | undefined;
  /**
   * Handed to the icon as a plain string: unlike the title and the background, it takes no token.
   */
  backIconColor?: string | undefined;
  /**
   * Shares the row with the back arrow, whose slot is told whether it stands alone.
   */
  leftComponent?: ReactNode;
  rightComponent?: ReactNode;
  hideClose?: boolean | undefined;
  onClosePress?: (() => void) | undefined;
  closeIconColor?: string | undefined;
  showReminderWidget?: boolean | undefined;
}

/** Keeps the screen's content below the countdown that the app draws over every screen. */
const TimerBand = styled.View`
  width: 100%;
  height: ${({ theme }) => theme.n30}px;
  background-color: ${({ theme }) => theme.color.background.lite};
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
    // The initializer runs once per mounted bar, so later renders ask the same provider.
    const [timer] = useState(() => new TimerDataProvider());
    // The token receives the hook's whole result, not just its `theme`.
    const givenColor = typeof backgroundColor === 'function' ? backgroundColor(style) : backgroundColor;
    // Only null or undefined falls back to the primary colour; an empty string is kept.
    const barColor = givenColor ?? style.theme.color.main.primary;
    return (
      <>
        <StatusBar backgroundColor={barColor} barStyle="light-content" />
        <AppBar
          backgroundColor={barColor}
          leftComponent={
            <SlotRow>
              {hideBackButton ? null : (
                <BackSlot $isAlone={!leftComponent}>
                  <BackButton iconColor={backIconColor} onLeftPress={onBackPress} />
                </BackSlot>
              )}
              {leftComponent ? <LeftContent>{leftComponent}</LeftContent> : null}
            </SlotRow>
          }
          titleComponent={
            <AppBarTitle titleText={title} titleComponent={titleComponent} titleColor={titleColor} />
          }
          rightComponent={
            <SlotRow>
              <RightContent>{rightComponent}</RightContent>
              {hideClose ? null : (
                <RightButtonSlot>
                  <CloseWidget onClosePress={onClosePress} iconColor={closeIconColor} />
                </RightButtonSlot>
              )}
              {showReminderWidget ? <ReminderWidget /> : null}
            </SlotRow>
          }
        />
        {timer.isTimerRunning() ? <TimerBand /> : null}
      </>
    );
  },
);
RootAppBar.displayName = 'RootAppBar';
