/*
 * Draws the lead's side of a gate meeting: a band with the time left, and below it either the QR
 * code or the reason why there is none. The screen holds only state; the provider gets the
 * setters, asks for the position, starts the meeting and reports back through them. Rendering
 * follows from the four values alone.
 */
import { type ReactNode, useEffect, useState } from 'react';
import QRCode from 'react-native-qrcode-svg';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { Content } from '../../../components/steps/outcomeStyles';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { enableLocation } from '../../../device/locationActions';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { useAppDispatch } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Loader } from '../../../uikit/status/Loader';
import { getMinutesINMMSSFormat } from '../../../utils/date';
import { MeetingTexts } from './MeetingTexts';
import { CODE_SIZE, CodeFrame, Message, TimeBand, TimeText } from './meetingStyles';
import { StartMeetingDataProvider } from './StartMeetingDataProvider';

/** A QR code holds some two thousand characters; a longer text must not end the app. */
const reportCode = (error: unknown) => void AppExceptionLogger.captureException('GateMeetingCode', error);

/** Shows the meeting's QR code while the meeting lasts. */
export const StartMeeting = () => {
  const dispatch = useAppDispatch();
  // Loading is true from the first render, because the search for the position begins as soon as
  // the screen is mounted.
  const [isLoading, setLoading] = useState(true);
  const [qrIntent, setQrIntent] = useState('');
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [errorMsg, setErrorMsg] = useState('');
  // React keeps state setters the same between renders, so the provider can go on calling them
  // long after the render that passed them.
  const provider = useDataProvider(
    (life) => new StartMeetingDataProvider({ setLoading, setQrIntent, setSecondsLeft, setErrorMsg }, life),
  );
  // Each run of this effect starts a meeting on the server, so the provider must stay the same
  // object between renders.
  useEffect(() => {
    provider.start((callback) => void dispatch(enableLocation(callback)));
  }, [provider, dispatch]);
  useBackHandler();

  const content = (): ReactNode => {
    // An error takes the place of the code and the request to scan it.
    if (errorMsg) {
      return (
        <>
          <SvgIcon svg={IconRegistry.ErrorDanger} width={96} height={96} />
          <Message>{errorMsg}</Message>
        </>
      );
    }
    return (
      <>
        <Message>{MeetingTexts.ATTENDANCE_TEXT}</Message>
        <CodeFrame>
          {isLoading ? <Loader /> : null}
          {qrIntent ? <QRCode value={qrIntent} size={CODE_SIZE} onError={reportCode} /> : null}
        </CodeFrame>
      </>
    );
  };
  // The band is missing while secondsLeft is 0: before the answer, after a failure and once the
  // time is up. 180 reads as 03:00.
  return (
    <Page>
      <RootAppBar title={MeetingTexts.SCAN_MEETING_QR} hideClose />
      {secondsLeft > 0 ? (
        <TimeBand>
          <TimeText>{AppConstants.TIME_REMAINING_TEXT + getMinutesINMMSSFormat(secondsLeft)}</TimeText>
        </TimeBand>
      ) : null}
      <Content>{content()}</Content>
    </Page>
  );
};
