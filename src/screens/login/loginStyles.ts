import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

export const Page = styled.View`
  flex: 1;
  padding: ${Spacing.S24}px ${Spacing.S16}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

export const Content = styled.ScrollView.attrs({ keyboardShouldPersistTaps: 'handled' })`
  flex: 1;
`;

export const Title = styled(Body.XL().Bold)`
  padding: ${Spacing.S24}px 0 ${Spacing.S8}px;
`;

export const Description = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
  padding-bottom: ${Spacing.S24}px;
`;

export const SentTo = styled(Body.L().Regular)`
  padding: ${Spacing.S24}px 0;
`;

export const PhoneNumber = styled(Body.L().Bold)`
  color: ${Color.Text.secondary};
`;

export const ResendRow = styled.View`
  padding-top: ${Spacing.S24}px;
  align-items: flex-start;
`;

export const ResendContent = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S4}px;
`;

export const ResendText = styled(Body.M().Bold)`
  color: ${Color.Text.secondary};
`;

export const CountdownText = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

/** Keeps its height while the spinner stands in for the button. */
export const Footer = styled.View`
  height: ${Spacing.S56}px;
  justify-content: center;
`;
