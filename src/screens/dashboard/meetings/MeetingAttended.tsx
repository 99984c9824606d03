import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { SuccessScreen } from '../../../components/steps/SuccessScreen';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { goHome } from './goHome';
import { MeetingTexts } from './MeetingTexts';

export const MeetingAttended = () => {
  // Bound after the success screen's own handler, and so asked before it.
  useBackHandler({ customHandler: goHome });
  return (
    <Page>
      <RootAppBar title={MeetingTexts.MEETING_COMPLETED} onBackPress={goHome} hideClose />
      <SuccessScreen
        showCongratulations={false}
        successText={MeetingTexts.MEETING_ATTENDED_HEADING}
        successSubText={MeetingTexts.MEETING_ATTENDED_TEXT}
      />
    </Page>
  );
};
