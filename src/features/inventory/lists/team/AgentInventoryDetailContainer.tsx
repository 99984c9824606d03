import { View } from 'react-native';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { KefScrollView } from '../../../../components/lists/KefScrollView';
import { readText } from '../../../../utils/read';
import { MyInventoryWidget } from '../../dashboard/widgets/MyInventoryWidget';
import { TeamOverviewWidget } from '../../dashboard/widgets/TeamOverviewWidget';
import { InventoryStrings } from '../../InventoryStrings';

interface AgentInventoryDetailProps {
  agentId?: string;
  agentName?: string;
}

/** One agent's devices and their own team: from here a manager walks a level further down. */
export const AgentInventoryDetailContainer = (props: AgentInventoryDetailProps) => {
  const { agentId } = props;

  return (
    <TitledPage
      title={readText(props, 'agentName') || InventoryStrings.AGENT_DETAIL.AGENT_DETAIL}
      ignoresBackKey
    >
      {/* A link can name another agent while the screen is open: the new name must not stand over the old counts. */}
      <KefScrollView key={JSON.stringify(agentId)}>
        <View>
          <MyInventoryWidget
            noBorder
            agentId={agentId}
            heading={InventoryStrings.MY_INVENTORY.INVENTORY_OVERVIEW}
          />
          <TeamOverviewWidget agentId={agentId} />
        </View>
      </KefScrollView>
    </TitledPage>
  );
};
