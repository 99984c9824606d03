import styled from 'styled-components/native';
import { imageUrl } from '../../../constants/deploymentSettings';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { KefImage } from '../../../uikit/images/KefImage';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { TestIdInjector } from '../../../utils/TestIdInjector';

const texts = {
  ALLOW_LOCATION_ACCESS: 'Allow Location Access',
  ALLOW_LOCATION_ACCESS_DESCRIPTION:
    "By clicking 'I agree', you understand and agree that Zorvane will track your location during your working hours for monitoring and improving your performance, and your security.",
  ACCEPT_AND_PROCEED: 'I agree',
};

const Page = styled.View`
  flex: 1;
  align-items: center;
  justify-content: center;
  padding: ${Spacing.S24}px;
  gap: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const Picture = KefImage`
  width: ${({ theme }) => theme.n280}px;
  height: ${({ theme }) => theme.n200}px;
`;

const Title = styled(Heading.H3().Bold)`
  text-align: center;
`;

const Description = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

/** Why the agent is tracked, and the one way on. */
export const TrackingConsentPage = ({ onAcceptAndProceed }: { onAcceptAndProceed: () => void }) => (
  <TestIdInjector testId="LOCATION_CONSENT">
    <Page>
      <Picture source={{ uri: imageUrl('/images/zub/tracking-consent.png') }} />
      <Title role="heading">{texts.ALLOW_LOCATION_ACCESS}</Title>
      <Description>{texts.ALLOW_LOCATION_ACCESS_DESCRIPTION}</Description>
      <Button
        type={ButtonTypes.primary}
        width="100%"
        text={texts.ACCEPT_AND_PROCEED}
        onPress={onAcceptAndProceed}
      />
    </Page>
  </TestIdInjector>
);
