/*
 * Shows a manager one agent's photo with name, role and phone number, and lets them approve or
 * reject it. The personal details come with the route, while the photo's address is fetched on
 * mount by a data provider that reports through setters. A decision goes through the same
 * provider, which then leads back to the parent. One loading flag covers both the fetch and the
 * sending, and disables both buttons meanwhile.
 */
import { useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { DialogButton } from '../../../components/modals/DialogButton';
import { ROUTERS } from '../../../constants/ROUTERS';
import { uuidV4 } from '../../../host/uuid';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Loader } from '../../../uikit/status/Loader';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readText } from '../../../utils/read';
import { AgentIDUploadStatus } from '../shared/agentId/AgentIDUploadStatus';
import { FramedPhoto } from './FramedPhoto';
import { HeaderLogo } from './HeaderLogo';
import { TaskAgentPictureDataProvider } from './TaskAgentPictureDataProvider';
import { useParentReturn } from './useParentReturn';

/**
 * Of these only entityId goes to the server; name, role and phone number are just displayed.
 */
interface TaskAgentPictureProps {
  /** The agent whose photo is under review. */
  entityId?: string;
  name?: string;
  role?: string;
  phoneNumber?: string;
  parentScreen?: string;
}

const DetailsView = styled.View`
  align-items: center;
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S16}px;
`;

const Name = styled(Body.XL().Bold)`
  text-align: center;
`;

const Role = styled(Body.L().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

const Phone = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

/** A manager approves or rejects the photo that an agent wants on their ID card. */
export const TaskAgentPicture = (props: TaskAgentPictureProps) => {
  const entityId = readText(props, 'entityId');
  const phoneNumber = readText(props, 'phoneNumber');
  // The || makes an empty text count as missing too, which a default value in the parameters would
  // not do.
  const parentScreen = readText(props, 'parentScreen') || ROUTERS.TaskSteps;
  // At a width of 400 the band is 200 high, the photo is 328 square and reaches 40 up over the
  // band.
  const { width } = useWindowDimensions();
  // Empty until an address arrives. FramedPhoto gets no fallback address here, so the drawn
  // portrait stays visible until then.
  const [source, setSource] = useState('');
  // Starts as true, so the buttons are disabled from the first render on, even before the effect
  // has sent the request.
  const [isLoading, updateLoading] = useState(true);
  // The function itself is passed, not its result, so that each return makes a new id. A constant
  // would look unchanged to a parent that still holds it from an earlier return.
  const goBackHandler = useParentReturn(parentScreen, uuidV4);
  const provider = useDataProvider(
    (life) => new TaskAgentPictureDataProvider(life, { setSource, updateLoading, goBackHandler }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: one review for each opening
  useEffect(() => void provider.getAgentDetailsByIDForTask(entityId), []);

  // Returns a handler and sends nothing yet: decide(...) runs on each render to build the buttons'
  // handlers, and the request goes out on the press. The body takes the agent id from the route,
  // so it names the agent whose photo was asked for.
  const decide = (status: string) => () =>
    void provider.updateProfileIDImageStatus({
      verificationType: 'AGENT_PROFILE_IMAGE',
      status,
      agentId: entityId,
    });
  return (
    <Page>
      <RootAppBar title="QC Agent’s picture" onBackPress={goBackHandler} hideClose />
      <ScrollView contentContainerStyle={{ flexGrow: 1, alignItems: 'center' }}>
        <HeaderLogo color={Color.StatusHeader.regular} height={width * 0.5} />
        <FramedPhoto uri={source} width={width * 0.82} overlap={width * 0.1} />
        <DetailsView>
          <Name role="heading">{readText(props, 'name')}</Name>
          <Role>{readText(props, 'role')}</Role>
          {phoneNumber ? <Phone>{`+91 ${phoneNumber}`}</Phone> : null}
        </DetailsView>
        {isLoading ? <Loader zeroPadding /> : null}
      </ScrollView>
      <DialogButton
        button1Text="REJECT"
        button1Disabled={isLoading}
        button1Function={decide(AgentIDUploadStatus.REJECTED)}
        button2Text="APPROVE"
        button2Disabled={isLoading}
        button2Function={decide(AgentIDUploadStatus.APPROVED)}
      />
    </Page>
  );
};
