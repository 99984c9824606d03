import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { SuccessScreen } from '../../../components/steps/SuccessScreen';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { MeetingTexts } from './MeetingTexts';

export const MeetingAttended = () => {
  const life = useScreenLife();
  const goHome = () => wayOut(life, ROUTERS.ZubDashboard);
  // Bound after the success screen's own handler, and so asked before it.
  useOnTopBackHandler(goHome);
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
