import styled from 'styled-components/native';
import { Body } from '../../../uikit/Body';
import { Color } from '../../../uikit/Color';
import { Heading } from '../../../uikit/Heading';
import { KefPressable } from '../../../uikit/KefPressable';
import { Spacing } from '../../../uikit/Spacing';

export const Page = styled.View`
  flex: 1;
  background-color: ${Color.Background.lite};
`;

export const Sheet = styled.View`
  flex-shrink: 1;
  border-top-left-radius: 12px;
  border-top-right-radius: 12px;
  overflow: hidden;
  background-color: ${Color.Background.lite};
`;

/** Its lower padding keeps the text clear of the button, which lies over the bottom edge. */
export const Content = styled.ScrollView.attrs(({ theme }) => ({
  contentContainerStyle: { padding: theme.n16, paddingBottom: 80, gap: theme.n16, alignItems: 'center' },
}))``;

export const CloseButton = KefPressable`
  width: 30px;
  height: 30px;
  align-items: center;
  justify-content: center;
  align-self: flex-end;
`;

export const Title = styled(Heading.H3().Bold)`
  text-align: center;
`;

export const Notes = styled.View`
  align-self: stretch;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: 8px;
`;

export const NotesTitle = Body.M().Bold;

export const NoteRow = styled.View`
  flex-direction: row;
  gap: ${Spacing.S12}px;
`;

export const NoteNumberCircle = styled.View`
  width: ${Spacing.S24}px;
  height: ${Spacing.S24}px;
  border-radius: ${Spacing.S24}px;
  border-width: 1px;
  border-color: ${Color.Text.medium};
  align-items: center;
  justify-content: center;
`;

export const NoteNumber = styled(Body.S().Bold)`
  color: ${Color.Text.medium};
`;

export const NoteText = styled(Body.M().Regular)`
  flex: 1;
  color: ${Color.Text.medium};
`;

export const NocBox = styled.View`
  align-self: stretch;
  align-items: center;
  padding: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Main.secondary};
  border-radius: 8px;
`;
