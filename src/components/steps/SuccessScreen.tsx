/*
 * Shows that something has succeeded and leads on to redirectRoute, after a delay or at the press
 * of a button. autoRedirect chooses: with it the move is scheduled and redirectMessage is shown,
 * without it nothing is scheduled and a StepAction stands in the message's place. Both ways use
 * moveOn and so share target and params, unless redirectButtonHandler takes over the button.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { useBackHandler } from '../hooks/useBackHandler';
import { useMoveOnAfter } from '../hooks/useMoveOnAfter';
import { Page } from '../layout/Page';
import { Content, Headline, SmallLine } from './outcomeStyles';
import { StepAction } from './StepAction';

const SubText = styled(Body.S().Regular)`
  font-size: 12px;
  color: ${Color.Text.medium};
  text-align: center;
`;

const NoteBox = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: 8px;
  margin: 0 16px 16px;
  padding: 12px;
  border-radius: 8px;
  background-color: ${Color.Tag.bgPending};
`;

const NoteTitle = Body.S().Bold;

/**
 * Takes the width beside the title, so that a long note wraps inside the box.
 */
const NoteText = styled(Body.S().Regular)`
  flex: 1;
`;

export interface SuccessScreenProps {
  /** Takes the place of the check mark. */
  successComponent?: ReactNode;
  /**
   * Adds a fixed headline above successText; the two can stand together.
   */
  showCongratulations?: boolean;
  successText?: string;
  successSubText?: string;
  /**
   * Scrolls with the texts, whereas the note stays below the scrolling part.
   */
  additionalContent?: ReactNode;
  /**
   * Cut off after three lines.
   */
  note?: string;
  /** Moves on by itself; otherwise there is a button. */
  autoRedirect?: boolean;
  /**
   * Left out, no move is scheduled, and the button does nothing unless it has its own handler.
   */
  redirectRoute?: string;
  params?: object;
  /** Milliseconds before it moves on. */
  delay?: number;
  /**
   * Shown only while autoRedirect is on.
   */
  redirectMessage?: string;
  redirectButtonText?: string;
  /** Takes the place of the way to `redirectRoute`. */
  redirectButtonHandler?: () => void;
  /** Screens hand over more than is needed here, such as their navigation. */
  [other: string]: unknown;
}

/** Closes a step or a flow. */
export const SuccessScreen = ({
  successComponent = <SvgIcon svg={IconRegistry.CheckCircle} width={125} height={125} />,
  showCongratulations = true,
  successText,
  successSubText,
  additionalContent,
  note,
  autoRedirect = true,
  redirectRoute,
  params,
  delay = 2000,
  redirectMessage,
  redirectButtonText = 'CONTINUE',
  redirectButtonHandler,
}: SuccessScreenProps) => {
  // Checks the route itself, because the button can call it without one; the timer is only given
  // it when there is a route.
  const moveOn = () => {
    if (redirectRoute) {
      NavigationHelper.navigate(redirectRoute, params);
    }
  };
  // Without a handler of its own the back key goes back one screen; a move already scheduled still
  // takes place.
  useBackHandler();
  // The hook has to be called on every render, so the condition sits in its argument: undefined
  // means there is no move to make.
  useMoveOnAfter(delay, autoRedirect && redirectRoute ? moveOn : undefined);

  return (
    <Page>
      <Content>
        {successComponent}
        {showCongratulations ? <Headline>Congratulations!</Headline> : null}
        {successText ? <Headline role="heading">{successText}</Headline> : null}
        {successSubText ? <SubText>{successSubText}</SubText> : null}
        {additionalContent}
      </Content>
      {note ? (
        <NoteBox>
          <NoteTitle>NOTE:</NoteTitle>
          <NoteText numberOfLines={3}>{note}</NoteText>
        </NoteBox>
      ) : null}
      {autoRedirect ? (
        <SmallLine>{redirectMessage}</SmallLine>
      ) : (
        <StepAction text={redirectButtonText} onPress={redirectButtonHandler ?? moveOn} />
      )}
    </Page>
  );
};
