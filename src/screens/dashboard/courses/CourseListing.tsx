/*
 * Shows the agent's courses as a list of cards under a header with a title, a logo button and,
 * where allowed, a back button. It keeps no state and fetches nothing: the listing comes from the
 * caller, and presses go back through callbacks. When there are no courses, EmptyList takes the
 * place of the cards.
 */
import styled from 'styled-components/native';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { BackButton } from '../../../uikit/bars/BackButton';
import { KefImage } from '../../../uikit/images/KefImage';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { readList, readText } from '../../../utils/read';
import { CourseCard } from './CourseCard';
import { BRENLOW_LOGO, COURSE_LISTING } from './courseListingTexts';
import { EmptyList } from './EmptyList';

/**
 * Serves as both width and height, so the logo is square.
 */
const LOGO_SIZE = 48;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Title = Heading.H3().Bold;

const Subheader = styled(Body.S().Regular)`
  color: ${Color.Text.medium};
`;

/**
 * Used as a template tag, as styled components are; the empty template adds no styles.
 */
const Logo = KefImage``;

/**
 * The courses are read from the userCourses field of data and keyed by courseId, so those ids must
 * differ within one listing for the list to tell its rows apart.
 */
interface CourseListingProps {
  /** The listing as the server gave it. */
  data: unknown;
  openTrelvin: () => void;
  openCourse: (moduleId: string, broadcastId: string) => void;
  /**
   * Governs the header's back button only, and onBackPress is called from nowhere else here. The
   * device's back key is not handled in this component.
   */
  allowBack: boolean;
  onBackPress: () => void;
}

/** All courses of the agent. */
export const CourseListing = ({
  data,
  openTrelvin,
  openCourse,
  allowBack,
  onBackPress,
}: CourseListingProps) => {
  // The theme supplies plain values for props and inline styles; the styled parts above take
  // theirs from the tokens.
  const { theme } = useThemeInComp();
  return (
    <Page>
      <Header>
        {allowBack ? <BackButton iconColor={theme.color.text.dark} onLeftPress={onBackPress} /> : null}
        <Flex1>
          <Title role="heading">{COURSE_LISTING.header}</Title>
          <Subheader>{COURSE_LISTING.subheader}</Subheader>
        </Flex1>
        <DebouncedTouchable aria-label={`Open ${COURSE_LISTING.header}`} onPress={openTrelvin}>
          <Logo source={{ uri: BRENLOW_LOGO }} width={LOGO_SIZE} height={LOGO_SIZE} />
        </DebouncedTouchable>
      </Header>
      <GenericList
        data={readList(data, 'userCourses')}
        keyExtractor={(course) => readText(course, 'courseId')}
        renderItem={({ item }) => <CourseCard data={item} openCourse={openCourse} />}
        contentContainerStyle={{ gap: theme.n16, padding: theme.n16 }}
        ListEmptyComponent={EmptyList}
      />
    </Page>
  );
};
