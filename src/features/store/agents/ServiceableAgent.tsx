/*
 * Lists the agents who serve a position, with the name, the role and a way to phone each of them.
 * The provider loads them on mount and again when a coordinate changes, and its state decides
 * between loader, rows and the empty message. Failures are not handled here: the provider raises
 * the error modal itself.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { PhoneCallWidget } from '../../tasks/shared/PhoneCallWidget';
import type { ServingAgent } from './ServiceableAgentDataProvider';
import { ServiceableAgentDataProvider } from './ServiceableAgentDataProvider';

const SERVICEABLE_AGENTS = 'Serviceable agents';
const NO_SERVICEABLE_AGENTS_IN_SECTOR = 'No serviceable agents in this sector';

const Row = styled(FlexRowAlignCenter)`
  padding: ${Spacing.S20}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Name = styled(Body.M().Regular)`
  margin-bottom: 5px;
`;

const Role = styled(Body.M().Bold)`
  color: ${Color.Text.medium};
`;

/**
 * The role is put into capitals only for display; the record keeps it as the server sent it.
 */
const AgentItem = ({ item }: { item: ServingAgent }) => (
  <Row>
    <Flex1>
      <Name>{item.name}</Name>
      <Role>{item.role.toUpperCase()}</Role>
    </Flex1>
    <PhoneCallWidget phoneWidget={item.cta} workflow={AppConstants.WORKFLOW_TYPE.SERVICEABLE_AGENT} />
  </Row>
);

/**
 * The coordinates go to the provider as they are, without conversion.
 */
interface ServiceableAgentProps {
  latitude?: unknown;
  longitude?: unknown;
}

/** The colleagues who serve a place. */
export const ServiceableAgent = ({ latitude, longitude }: ServiceableAgentProps) => {
  const provider = useDataProvider((life) => new ServiceableAgentDataProvider(life));
  // Both values come from one state object, so the loader and the list change together.
  const { isLoading, agents } = useObservable(provider.state);
  // The void keeps the effect from returning the promise, which React would take for a cleanup
  // function.
  useEffect(
    () => void provider.getServiceableAgentList(latitude, longitude),
    [provider, latitude, longitude],
  );

  // A failed load ends with an empty list as well, so the message for an empty sector can stand
  // behind the error modal.
  return (
    <TitledPage title={SERVICEABLE_AGENTS}>
      <GenericList
        data={agents}
        showLoader={isLoading}
        renderItem={({ item }) => <AgentItem item={item} />}
        ListEmptyComponent={<EmptyContainer message={NO_SERVICEABLE_AGENTS_IN_SECTOR} />}
      />
    </TitledPage>
  );
};
