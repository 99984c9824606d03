/*
 * Loads the asset counts when the widget mounts and draws a card for each asset type, which opens
 * the list of that type. The action writes its result into the view's data and its outcome into
 * the API status, and `AssetCounts` reads both. A failure shows a line with a retry that runs the
 * same action again, and an empty result shows a line without one.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { GridView } from '../../../../uikit/layout/GridView';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { isNullOrEmpty } from '../../../../utils/object';
import { readAssetTypeCounts } from '../../common/AssetTypeCount';
import { readApiStatus } from '../../framework/ApiAction';
import { quenboView } from '../../framework/AppQuenboUI';
import { ActionTriggers } from '../../framework/frameworkEnums';
import type { ViewMaps } from '../../framework/frameworkTypes';
import { ASSET_COUNT_URL, getAction } from '../../framework/inventoryUrls';
import { eventOperation, updateOperation } from '../../framework/Operation';
import { RedirectionAction } from '../../framework/RedirectionAction';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';
import { DynamicGridCard } from './DynamicGridCard';
import { NoDataInlineErrMsg } from './NoDataInlineErrMsg';
import { WidgetSection } from './WidgetSection';

/**
 * The action records its status under this key and `AssetCounts` looks it up by the same one, so
 * both have to use the constant.
 */
const API_STATUS_KEYS = { ASSET_STAT_LIST: 'assetStatList' };

/**
 * The list is stored at `data.stats`, the place from which `AssetCounts` reads it. The success
 * event carries just the length of the list.
 */
const createGetAssetStatList = () =>
  getAction(ASSET_COUNT_URL, API_STATUS_KEYS.ASSET_STAT_LIST)
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .onSuccess({
      dataPath: 'data.data',
      operations: [
        updateOperation('data.stats', '{{args.assetInfoDTOS}}'),
        eventOperation(AnalyticsEvents.MY_INVENTORY_SUCCESS, {
          assetsStatList: '{{args.assetInfoDTOS.length}}',
        }),
      ],
    })
    .onError({
      operations: [
        updateOperation('error.stats', '{{args.data}}'),
        eventOperation(AnalyticsEvents.MY_INVENTORY_FAILURE),
      ],
    });

interface MyInventoryProps {
  heading?: string;
  noBorder?: boolean;
  /** Without it, the signed-in agent. */
  agentId?: string;
}

const AssetCounts = ({
  data,
  apiStatus,
  agentId,
  retry,
}: MyInventoryProps & ViewMaps & { retry: () => void }) => {
  const { theme } = useThemeInComp();
  const { isError, message } = readApiStatus(apiStatus, API_STATUS_KEYS.ASSET_STAT_LIST);

  // Tested before the emptiness check: after a failed first request there are no stats either, and
  // in the other order the agent would read that there are no devices and get no retry.
  if (isError) return <NoDataInlineErrMsg errorText={message} retry={retry} />;
  // An empty list is a valid answer, so no retry is offered.
  if (isNullOrEmpty(data.stats))
    return <NoDataInlineErrMsg errorText={InventoryStrings.AUDIT_INVENTORY.NO_DEVICE_TITLE} />;

  // A press passes on `agentId` next to the asset type, so the list opens for the same agent as
  // the counts. It is undefined when the widget was drawn without one.
  return (
    <GridView
      items={readAssetTypeCounts(data, 'stats')}
      mainAxisItems={3}
      rowGap={theme.n16}
      columnGap={theme.n16}
      // The section's padding, and the layout's margins for an entry that doesn't span the screen.
      totalMargin={theme.n48}
      renderItem={({ assetType, assetName, iconUrl, count }) => (
        <DynamicGridCard
          url={iconUrl}
          title={count}
          message={assetName}
          onPress={() => RedirectionAction.push(ROUTE_KEYS.InventoryList, { assetType, agentId })}
        />
      )}
    />
  );
};

/** How many devices of each type an agent holds. */
export const MyInventoryWidget = quenboView<MyInventoryProps>((ui) => {
  // Kept in a variable because the registered action and the one that the retry executes must be
  // the same object; the retry then goes through the same success and error operations as the load
  // on mounting.
  const getAssetStatList = createGetAssetStatList();

  ui.addAction(getAssetStatList).addComponent((props) => (
    <WidgetSection
      heading={props.heading ?? InventoryStrings.MY_INVENTORY.MY_INVENTORY_HEADING}
      noBorder={props.noBorder}
    >
      <AssetCounts {...props} retry={() => void getAssetStatList.execute()} />
    </WidgetSection>
  ));
});
