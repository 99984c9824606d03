/*
 * Lays out the full page that asks the agent to do a mandatory course: an optional cross on top, a
 * scrolling middle with picture, texts and notes, and a start button in the footer. It decides
 * nothing itself. The parent passes in whether closing is allowed and what the cross and the
 * button do.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { IconRegistry } from '../../../constants/IconRegistry';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { Subtitle, Title } from './courseStyles';
import { MANDATORY_COURSE_META } from './MANDATORY_COURSE_META';
import { NumberedNotes } from './NumberedNotes';

interface PendingCoursesUIProps {
  isMandatory: boolean;
  openTrelvin: () => void;
  /**
   * Only decides whether the cross is drawn. The back key does not pass through here, so the owner
   * of onClose has to check the permission as well.
   */
  allowBack: boolean;
  onClose: () => void;
  /**
   * Left out or undefined, the default notes step in. An empty list is kept as it is and hides the
   * whole notes box.
   */
  notes?: readonly string[];
}

/** Keeps its height without the cross, so that the content stays where it is. */
const TopRow = styled.View`
  min-height: 52px;
  align-items: flex-start;
  padding: ${Spacing.S4}px;
`;

/** Tells the agent of a course that comes first, and leads to it. */
export const PendingCoursesUI = ({
  isMandatory,
  openTrelvin,
  allowBack,
  onClose,
  notes = MANDATORY_COURSE_META.notes,
}: PendingCoursesUIProps) => {
  const { theme } = useThemeInComp();
  // Stays below the theme hook, because React needs the same hooks to run in every render.
  if (!isMandatory) return null;
  return (
    <Page>
      <TopRow>
        {allowBack ? (
          <IconButton
            label="Close"
            svg={IconRegistry.Close}
            color={theme.color.text.dark}
            onPress={onClose}
          />
        ) : null}
      </TopRow>
      <ScrollView
        contentContainerStyle={{
          flexGrow: 1,
          alignItems: 'center',
          justifyContent: 'center',
          gap: theme.n16,
          padding: theme.n24,
          paddingTop: 0,
        }}
      >
        <SvgIcon svg={IconRegistry.MandatoryDoc} width={112} height={120} />
        <Title role="heading">{MANDATORY_COURSE_META.title}</Title>
        <Subtitle>{MANDATORY_COURSE_META.subtitle}</Subtitle>
        {notes.length > 0 ? <NumberedNotes title={MANDATORY_COURSE_META.notesTitle} notes={notes} /> : null}
      </ScrollView>
      <FullWidthFooterButton buttonTitle={MANDATORY_COURSE_META.startBtn} buttonPress={openTrelvin} />
    </Page>
  );
};
