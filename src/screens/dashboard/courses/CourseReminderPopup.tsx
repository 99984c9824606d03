import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { IconButton } from '../../../components/inputs/IconButton';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Body } from '../../../uikit/Body';
import { Color } from '../../../uikit/Color';
import { FullWidthFooterButton } from '../../../uikit/FullWidthFooterButton';
import { Heading } from '../../../uikit/Heading';
import { Spacing } from '../../../uikit/Spacing';
import { useThemeInComp } from '../../../uikit/useThemeInComp';
import { readList } from '../../../utils/read';
import { CourseCard } from './CourseCard';
import { COURSE_REMINDER } from './courseListingTexts';

const Panel = styled.View`
  max-height: 90%;
  overflow: hidden;
  border-top-left-radius: ${Spacing.S16}px;
  border-top-right-radius: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${Spacing.S8}px ${Spacing.S8}px 0 ${Spacing.S16}px;
`;

const Title = styled(Heading.H3().Bold)`
  flex: 1;
`;

const Description = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

interface CourseReminderPopupProps {
  /** The listing as the server gave it. */
  data: unknown;
  openCourse: (moduleId: string, broadcastId: string) => void;
  onClose: () => void;
  onSeeAllClick: () => void;
}

/** Shows the next course; the agent may put it off. */
export const CourseReminderPopup = ({
  data,
  openCourse,
  onClose,
  onSeeAllClick,
}: CourseReminderPopupProps) => {
  const { theme } = useThemeInComp();
  const [nextCourse] = readList(data, 'userCourses');
  return (
    <Panel>
      <TitleRow>
        <Title role="heading">{COURSE_REMINDER.title}</Title>
        <IconButton label="Close" svg={IconRegistry.Close} color={theme.color.text.dark} onPress={onClose} />
      </TitleRow>
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        contentContainerStyle={{ gap: theme.n16, padding: theme.n16, paddingTop: theme.n4 }}
      >
        <Description>{COURSE_REMINDER.description}</Description>
        {nextCourse ? <CourseCard data={nextCourse} openCourse={openCourse} /> : null}
      </ScrollView>
      <FullWidthFooterButton buttonTitle={COURSE_REMINDER.seeAllCourses} buttonPress={onSeeAllClick} />
    </Panel>
  );
};
