/*
 * Shows a sheet that reminds the agent of one course and offers to start it, to see all courses or
 * to close the sheet. It reads the same userCourses field as the full listing but uses only the
 * first entry.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { readList } from '../../../utils/read';
import { CourseCard } from './CourseCard';
import { COURSE_REMINDER } from './courseListingTexts';

/**
 * Caps the sheet's height. The scroll view inside may shrink but not grow, so a long course
 * scrolls between header and footer while a short one keeps the sheet small.
 */
const Panel = styled(SheetPanel)`
  max-height: 90%;
  overflow: hidden;
`;

const Description = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

interface CourseReminderPopupProps {
  /** The listing as the server gave it. */
  data: unknown;
  openCourse: (moduleId: string, broadcastId: string) => void;
  /**
   * Nothing here hides the sheet; that is left to the caller, for this callback as for the others.
   */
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
  // Takes the first course in the order given, without sorting. An empty list gives undefined, and
  // the sheet then shows its description without a card.
  const [nextCourse] = readList(data, 'userCourses');
  return (
    <Panel>
      <SheetHeader title={COURSE_REMINDER.title} onClose={onClose} />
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
