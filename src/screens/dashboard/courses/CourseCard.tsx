/*
 * Draws one course with its name, an optional description, a deadline tag and a start button. The
 * course is untyped server data, so its fields are read by name, and one flag worked out from them
 * sets the colours of border and tag and the tag's wording. A press on the button hands the
 * course's ids to the caller, who decides what opening means.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button } from '../../../uikit/buttons/Button';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getObjectValue } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import { COURSE_LISTING } from './courseListingTexts';

/**
 * The $ prefix keeps the prop within styled-components, so it is not passed on to the native view.
 */
interface Urgency {
  $isDue: boolean;
}

const Card = styled.View<Urgency>`
  align-items: flex-start;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
  border-width: 1px;
  border-color: ${({ $isDue }) => ($isDue ? Color.Tag.error : Color.Separator.medium)};
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

const Tag = styled.View<Urgency>`
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${({ $isDue }) => ($isDue ? Color.Tag.bgError : Color.Tag.bgSuccess)};
`;

const TagText = styled(Body.S().Bold)<Urgency>`
  color: ${({ $isDue }) => ($isDue ? Color.Tag.error : Color.Text.tagGreen)};
`;

const Name = Heading.H4().Bold;

const Description = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

interface CourseCardProps {
  /** A course as the server describes it. */
  data: unknown;
  openCourse: (moduleId: string, broadcastId: string) => void;
}

export const CourseCard = ({ data, openCourse }: CourseCardProps) => {
  const { theme } = useThemeInComp();
  // Read as a raw value so that the typeof checks can tell a real number, 0 included, from a
  // missing one. Without a number there is no tag.
  const days = getObjectValue(data, 'mandatoryDays');
  // Due means mandatory with no days left: a mandatory course with 0 days reads "Due now" in the
  // error colours, one with 3 days reads "Due in 3 days" in green.
  const isDue = readFlag(data, 'mandatory') && typeof days === 'number' && days <= 0;
  const description = readText(data, 'description');
  return (
    <Card $isDue={isDue}>
      {typeof days === 'number' ? (
        <Tag $isDue={isDue}>
          <TagText $isDue={isDue}>{isDue ? 'Due now' : `Due in ${days} days`}</TagText>
        </Tag>
      ) : null}
      <Name>{readText(data, 'courseName')}</Name>
      {description ? <Description>{description}</Description> : null}
      <Button
        text={COURSE_LISTING.startCourseCTA}
        svgIcon={IconRegistry.Play}
        svgIconColor={theme.color.main.secondary}
        height={theme.n36}
        onPress={() => openCourse(readText(data, 'moduleId'), readText(data, 'broadcastId'))}
      />
    </Card>
  );
};
