/*
 * Lays out a package screen as a header row above the screen's content. Props flow one way: the
 * title props go to AppBarTitle, the back and help props to their buttons, and the side components
 * straight into the row.
 */
import { memo, type ReactNode } from 'react';
import styled from 'styled-components/native';
import type { AppBarProps } from '../../uikit/AppBar';
import { HeaderRow } from '../../uikit/HeaderRow';
import { AppBarTitle, type AppBarTitleProps } from './AppBarTitle';
import { BackButton } from './BackButton';
import { HelpWidget } from './HelpWidget';

/**
 * `title` stands in for `titleText`, and `titleComponent` is taken from the title's props alone,
 * so the two parents can't clash over it.
 */
export interface AttachAppBarProps
  extends Omit<AppBarTitleProps, 'titleText'>,
    Omit<AppBarProps, 'titleComponent'> {
  title?: string;
  /**
   * When true, backIconColor and onBackPress have no effect, since no button is rendered.
   */
  hideBackButton?: boolean;
  onBackPress?: () => void;
  backIconColor?: string;
  hideHelp?: boolean;
  onHelpPress?: () => void;
  helpIconColor?: string;
  children?: ReactNode;
}

/**
 * Used twice: the outer one fills the screen, the inner one takes the height that the header
 * leaves.
 */
const Fill = styled.View`
  flex: 1;
`;

/** Frames a package screen's content with the package's own header. */
export const AttachAppBar = memo(
  ({
    title,
    titleSubHeading,
    titleComponent,
    titleColor,
    subtitleColor,
    backgroundColor,
    hideBackButton = false,
    onBackPress,
    backIconColor,
    leftComponent,
    rightComponent,
    hideHelp = false,
    onHelpPress,
    helpIconColor,
    children,
  }: AttachAppBarProps) => (
    <Fill>
      <HeaderRow
        backgroundColor={backgroundColor}
        backButton={
          hideBackButton ? null : <BackButton iconColor={backIconColor} onBackPress={onBackPress} />
        }
        leftComponent={leftComponent}
        title={
          <AppBarTitle
            titleText={title}
            titleSubHeading={titleSubHeading}
            titleComponent={titleComponent}
            titleColor={titleColor}
            subtitleColor={subtitleColor}
          />
        }
        rightComponent={rightComponent}
        endButton={hideHelp ? null : <HelpWidget onHelpPress={onHelpPress} iconColor={helpIconColor} />}
      />
      <Fill>{children}</Fill>
    </Fill>
  ),
);
// The memoised arrow function has no name of its own for React's tools to show.
AttachAppBar.displayName = 'AttachAppBar';
