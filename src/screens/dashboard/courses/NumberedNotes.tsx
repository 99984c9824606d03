/*
 * Draws a bordered box with a title and, below it, one row per note with its number in a circle.
 * It keeps no state: the order of the given list alone decides the numbers.
 */
import styled from 'styled-components/native';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

const Frame = styled.View`
  align-self: stretch;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const Title = Body.M().Bold;

const Row = styled.View`
  flex-direction: row;
  gap: ${Spacing.S12}px;
`;

const Circle = styled.View`
  width: ${Spacing.S24}px;
  height: ${Spacing.S24}px;
  border-radius: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Text.medium};
  align-items: center;
  justify-content: center;
`;

const Count = styled(Body.S().Bold)`
  color: ${Color.Text.medium};
`;

/**
 * Takes the width left beside the circle, so that a long note wraps inside the frame.
 */
const Note = styled(Body.M().Regular)`
  flex: 1;
  color: ${Color.Text.medium};
`;

interface NumberedNotesProps {
  title: string;
  /**
   * The texts must differ from each other, since each is the React key of its row. An empty list
   * still draws the frame and title.
   */
  notes: readonly string[];
}

/** What the agent should know before going on. */
export const NumberedNotes = ({ title, notes }: NumberedNotesProps) => (
  <Frame>
    <Title>{title}</Title>
    {notes.map((note, index) => (
      <Row key={note}>
        <Circle>
          <Count>{index + 1}</Count>
        </Circle>
        <Note>{note}</Note>
      </Row>
    ))}
  </Frame>
);
