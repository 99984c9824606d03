import styled from 'styled-components/native';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { Color } from '../../../uikit/Color';
import { Heading } from '../../../uikit/Heading';
import { KefPressable } from '../../../uikit/KefPressable';
import { Spacing } from '../../../uikit/Spacing';

export const Sheet = styled(SheetPanel)`
  overflow: hidden;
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

export const NocBox = styled.View`
  align-self: stretch;
  align-items: center;
  padding: ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Main.secondary};
  border-radius: 8px;
`;
