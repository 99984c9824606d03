/*
 * Puts the package header over a screen's content and shares the props out among the header's
 * parts. Title, back button and help button each get only what concerns them, while the side
 * components and the background colour go to the row unchanged.
 */
import { memo, type ReactNode } from 'react';
import type { AppBarProps } from '../../../uikit/bars/AppBar';
import { HeaderRow } from '../../../uikit/bars/HeaderRow';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { AppBarTitle, type AppBarTitleProps } from './AppBarTitle';
import { BackButton } from './BackButton';
import { HelpWidget } from './HelpWidget';

/**
 * Callers give `title`, which becomes AppBarTitle's `titleText`. Leaving `titleComponent` out of
 * the bar's props keeps a single declaration of it, the title's.
 */
export interface AttachAppBarProps
  extends Omit<AppBarTitleProps, 'titleText'>,
    Omit<AppBarProps, 'titleComponent'> {
  title?: string;
  /**
   * Hiding the button also drops its handler and colour; a screen that does so needs another way
   * back.
   */
  hideBackButton?: boolean;
  onBackPress?: () => void;
  backIconColor?: string;
  /**
   * Likewise leaves onHelpPress without a button to call it.
   */
  hideHelp?: boolean;
  onHelpPress?: () => void;
  helpIconColor?: string;
  children?: ReactNode;
}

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
    <Flex1>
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
      <Flex1>{children}</Flex1>
    </Flex1>
  ),
);
// Names the component in React's tools, as memo wraps an anonymous function.
AttachAppBar.displayName = 'AttachAppBar';
