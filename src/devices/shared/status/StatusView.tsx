import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { Content, Headline, SmallLine } from '../../../components/steps/outcomeStyles';
import type { StepActionProps } from '../../../components/steps/StepAction';
import { StepAction } from '../../../components/steps/StepAction';
import type { Drawing } from '../../../constants/IconRegistry';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H14PrimaryText, H24PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { getMinutesINMMSSFormat } from '../../../utils/date';
import { BACK_PREVENT_MSG, CHECK_STATUS_TEXT, RETRY_TEXT } from '../constants/deviceFlowTexts';

const RemainingTime = styled(H24PrimaryBoldText)`
  color: ${Color.StatusHeader.regular};
`;

const Line = styled(H14PrimaryText)`
  text-align: center;
`;

export interface StatusViewProps {
  isFailed?: boolean;
  /** The colour of the timer while nothing has failed. */
  tone?: 'success' | 'alert';
  /** Takes the place of the timer and of the danger sign; null leaves the picture out. */
  icon?: Drawing | null;
  title?: string;
  /** Empty ones are left out. */
  lines?: readonly (string | false | undefined)[];
  /** Milliseconds; without it no time shows. */
  remaining?: number;
  /** A small line above the button. */
  note?: string;
  action?: StepActionProps;
  /** At the foot, for another kind of button. */
  footer?: ReactNode;
  /** Below the texts. */
  children?: ReactNode;
}

/** How far an order has come, over the whole screen. */
export const StatusView = ({
  isFailed = false,
  tone = 'success',
  icon = isFailed ? IconRegistry.ErrorDanger : IconRegistry.Timer,
  title,
  lines = [],
  remaining,
  note,
  action,
  footer,
  children,
}: StatusViewProps) => {
  const { tag } = useThemeInComp().theme.color;
  useAnnouncement(isFailed ? [title, ...lines].filter(Boolean).join('. ') : undefined);
  return (
    <Page>
      <Content>
        <SvgIcon svg={icon} width={160} height={160} fill={isFailed ? tag.error : tag[tone]} />
        {title ? <Headline role="heading">{title}</Headline> : null}
        {lines.map((line) => (line ? <Line key={line}>{line}</Line> : null))}
        {remaining === undefined ? null : (
          <RemainingTime>{`${getMinutesINMMSSFormat(Math.floor(remaining / 1000))} min`}</RemainingTime>
        )}
        {children}
      </Content>
      {note ? <SmallLine>{note}</SmallLine> : null}
      {action ? <StepAction {...action} /> : footer}
    </Page>
  );
};

export interface CountdownViewProps {
  /** What is being attempted, and the line that leads to the remaining time. */
  title: string;
  timeText: string;
  failedText: string;
  remaining: number;
  isFailed: boolean;
  /** "CHECK STATUS", or "RETRY" after a failure. */
  onPress: () => void;
}

/** The usual face of a status countdown. */
export const CountdownView = ({
  title,
  timeText,
  failedText,
  remaining,
  isFailed,
  onPress,
}: CountdownViewProps) =>
  isFailed ? (
    <StatusView
      key="failed"
      isFailed
      lines={[failedText]}
      note={BACK_PREVENT_MSG}
      action={{ text: RETRY_TEXT, onPress }}
    />
  ) : (
    <StatusView
      title={title}
      lines={[timeText]}
      remaining={remaining}
      action={{ text: CHECK_STATUS_TEXT, onPress }}
    />
  );
