import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { Content } from '../../../components/steps/outcomeStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { MeetingTexts } from './MeetingTexts';
import { Message } from './meetingStyles';

export const MeetingCompleted = () => {
  const life = useScreenLife();
  const goHome = () => wayOut(life, ROUTERS.ZubDashboard);
  const { theme } = useThemeInComp();
  useOnTopBackHandler(goHome);
  return (
    <Page>
      <RootAppBar title={MeetingTexts.MEETING_COMPLETED} onBackPress={goHome} hideClose />
      <Content>
        <SvgIcon svg={IconRegistry.ErrorDanger} width={160} height={160} fill={theme.color.tag.error} />
        <Message>{MeetingTexts.MEETING_COMPLETED_TEXT}</Message>
      </Content>
    </Page>
  );
};
