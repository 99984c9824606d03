import styled from 'styled-components/native';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';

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
