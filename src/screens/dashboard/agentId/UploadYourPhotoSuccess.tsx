/*
 * Confirms that the photo has been uploaded and is being verified. The footer button and the back
 * key share one handler, so both ways out end on a fresh ZubDashboard with no other route left
 * open.
 */
import styled from 'styled-components/native';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { Content } from '../../../components/steps/outcomeStyles';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';
import { AgentIdTexts } from '../shared/agentId/AgentIdTexts';

const Title = styled(Heading.H2().Bold)`
  text-align: center;
`;

const Message = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

/** The home screen is built anew, and so learns of the photo. */
const goHome = (): true => {
  NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard);
  // In React Native's convention, true from a back handler means the press has been dealt with and
  // the default action is not run. The button has no use for the value.
  return true;
};

/** Tells an agent that their new ID photo waits for the manager. */
export const UploadYourPhotoSuccess = () => {
  // Without this the back key would return to the route beneath, which was built before the
  // upload.
  useBackHandler({ customHandler: goHome });
  return (
    <Page>
      <Content>
        <AgentIdImages.UploadSuccessImage />
        <Title role="heading">{AgentIdTexts.under_verification}</Title>
        <Message>{AgentIdTexts.your_image_has_been_uploaded}</Message>
      </Content>
      <FullWidthFooterButton buttonTitle={AgentIdTexts.got_it} buttonPress={goHome} />
    </Page>
  );
};
