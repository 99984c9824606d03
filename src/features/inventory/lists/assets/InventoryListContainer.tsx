/*
 * Shows an agent's devices by type: a strip of types on top, the chosen type's list below. The
 * framework view creates the actions, its maps come back as props, and the selected type is local
 * state that moves only when the actions accept the change.
 */
import { useState } from 'react';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { Loader } from '../../../../uikit/status/Loader';
import { readText } from '../../../../utils/read';
import { DeviceWidgetStrip } from '../../common/DeviceWidget';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { quenboView } from '../../framework/AppQuenboUI';
import type { ViewMaps } from '../../framework/frameworkTypes';
import { InventoryStrings } from '../../InventoryStrings';
import { AssetListBody } from './AssetListBody';
import { InventoryListActions, readAssetListState } from './InventoryListActions';

interface InventoryListProps {
  /** The type shown first. */
  assetType?: string;
  /** Without it, the signed-in agent. */
  agentId?: string;
}

const AssetsByType = ({
  actions,
  ...props
}: InventoryListProps & ViewMaps & { actions: InventoryListActions }) => {
  // The prop only seeds this state. A later prop would go unnoticed, which is why the container
  // puts the type into the key.
  const [assetType, setAssetType] = useState(readText(props, 'assetType'));
  const state = readAssetListState(props.data, props.apiStatus);

  // changeType has effects, so it runs only for a different type. When it refuses because
  // something loads, the old type stays selected and matches the rows on show.
  const selectAssetClick = (type: string) => {
    if (type !== assetType && actions.changeType(type)) setAssetType(type);
  };

  if (state.stats.isLoading) return <Loader />;
  // Only the stats are asked for again here; the device page has its own status and retry in the
  // body.
  if (state.stats.isError) {
    return (
      <InventoryNotice
        message={state.stats.message || InventoryStrings.DEFAULT_ERROR_MSG}
        retryBtn={() => actions.getAssetStatList.execute()}
      />
    );
  }
  return (
    <>
      <DeviceWidgetStrip types={state.types} selectedType={assetType} selectAssetClick={selectAssetClick} />
      <AssetListBody {...state} assetType={assetType} actions={actions} />
    </>
  );
};

const InventoryList = quenboView<InventoryListProps>((ui) => {
  const actions = new InventoryListActions(ui);
  ui.addComponent((props) => <AssetsByType {...props} actions={actions} />);
});

/** The devices that one agent holds. A link can name another agent or type while it is open: it then starts over. */
export const InventoryListContainer = ({ assetType, agentId }: InventoryListProps) => (
  <TitledPage title={InventoryStrings.ROUTE_TITLE.MANAGE_INVENTORY} ignoresBackKey>
    <InventoryList key={JSON.stringify([agentId, assetType])} assetType={assetType} agentId={agentId} />
  </TitledPage>
);
