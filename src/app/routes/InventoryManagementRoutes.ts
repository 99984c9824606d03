/*
 * Registers the inventory screens: the dashboard and the audit, the lists of devices, the team
 * views and the transfer of devices. All but two of the twenty go through `scene`; the two tabbed
 * pages are built by `sceneWithBar`, which gives each a bar of its own. The first list passed to
 * the parent holds the pages, the second what opens as a modal. Screens that rely on their opener
 * share one options object, which leads a payload to the inventory dashboard.
 */
import { AssetSelectionContainer } from '../../features/inventory/audit/assetSelection/AssetSelectionContainer';
import { FoundDeviceContainer } from '../../features/inventory/audit/found/FoundDeviceContainer';
import { DeviceScanSuccess } from '../../features/inventory/audit/lookUp/DeviceScanSuccess';
import { ScanDevice } from '../../features/inventory/audit/lookUp/ScanDevice';
import { AuditInventoryContainer } from '../../features/inventory/audit/pending/AuditInventoryContainer';
import { DeviceIDForm } from '../../features/inventory/common/device/DeviceIDForm';
import { ScanDeviceQR } from '../../features/inventory/common/device/ScanDeviceQR';
import { FullScreenMessage } from '../../features/inventory/common/FullScreenMessage';
import { InventoryDashboardContainer } from '../../features/inventory/dashboard/InventoryDashboardContainer';
import { InventoryRouteKeys } from '../../features/inventory/InventoryRouteKeys';
import { InventoryListContainer } from '../../features/inventory/lists/assets/InventoryListContainer';
import { AgentInventoryDetailContainer } from '../../features/inventory/lists/team/AgentInventoryDetailContainer';
import {
  TeamOverviewRootAppBar,
  TeamOverviewTabs,
} from '../../features/inventory/lists/team/TeamOverviewTabs';
import { TransferRequestDetailContainer } from '../../features/inventory/transfer/detail/TransferRequestDetailContainer';
import { ReceiveInventoryForm } from '../../features/inventory/transfer/form/ReceiveInventoryForm';
import { ReceiveInventoryContainer } from '../../features/inventory/transfer/receive/ReceiveInventoryContainer';
import { SentRequestsContainer } from '../../features/inventory/transfer/requests/TransferRequestContainer';
import {
  TransferRequestRootAppBar,
  TransferRequestTabs,
} from '../../features/inventory/transfer/requests/TransferRequestTabs';
import { DeleteConfirmationModal } from '../../features/inventory/transfer/review/DeleteConfirmationModal';
import { ReviewInventoryContainer } from '../../features/inventory/transfer/review/ReviewInventoryContainer';
import { ReceiveInventoryScan } from '../../features/inventory/transfer/scan/ReceiveInventoryScan';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { ScreenComponent } from '../../navigation/routeRecords';
import { SceneBuilder } from '../../navigation/SceneBuilder';
import { SceneGroup, scene, withoutSwipe } from '../../navigation/SceneGroup';

/**
 * Goes to SceneBuilder directly in order to attach a bar. Hiding is turned off explicitly: the
 * registry test expects a bar over just three scenes, and the two built here are among them, so
 * another use of this helper changes that expected list. The screen and its bar are each passed as
 * a function through `lazyScreen`. It takes no options, so a page that needs `leadsTo` or reserved
 * params can't be built with it as it stands.
 */
const sceneWithBar = (name: string, getScreen: () => ScreenComponent, getBar: () => ScreenComponent) =>
  new SceneBuilder(name, lazyScreen(getScreen)).addHideNavNar(false).addNavNar(lazyScreen(getBar)).build();

export class InventoryManagementRoutes extends SceneGroup {
  constructor() {
    // The argument lists of super() use both constants, so they are set before it; the language
    // allows that as long as nothing touches `this` until super() returns.
    const keys = InventoryRouteKeys.ROUTE_KEYS;
    // For the screens that act on what their opener hands them: a request, a device, the next route.
    const inner = { leadsTo: keys.InventoryDashboard };

    // Two names are easily swapped: ScanDeviceQR is a page in the first list and leads a payload
    // to the dashboard, while ScanQRDevice is in the second list, shows ScanDevice and takes no
    // options. `replacesParams` matters when the target is already open: with the list showing
    // agent A, a link without an agent has to end with no agent, not with A.
    super(
      [
        // Its widgets would show the named agent's devices as "My Inventory".
        scene(keys.InventoryDashboard, () => InventoryDashboardContainer, { reservedParams: ['agentId'] }),
        scene(keys.AuditInventory, () => AuditInventoryContainer),
        scene(keys.ScanDeviceQR, () => ScanDeviceQR, inner),
        scene(keys.FullScreenMessage, () => FullScreenMessage, inner),
        scene(keys.DeviceIDForm, () => DeviceIDForm, inner),
        scene(keys.FoundDevice, () => FoundDeviceContainer),
        // Or a link that names no agent would keep the one whose list is open.
        scene(keys.InventoryList, () => InventoryListContainer, { replacesParams: true }),
        scene(keys.DeviceScanSuccess, () => DeviceScanSuccess, inner),
        scene(keys.AgentInventoryDetail, () => AgentInventoryDetailContainer, {
          reservedParams: ['agentName'],
          replacesParams: true,
        }),
        sceneWithBar(
          keys.TeamOverviewTab,
          () => TeamOverviewTabs,
          () => TeamOverviewRootAppBar,
        ),
        sceneWithBar(
          keys.ReceiveRequestTab,
          () => TransferRequestTabs,
          () => TransferRequestRootAppBar,
        ),
        scene(keys.ReceiveInventory, () => ReceiveInventoryContainer),
        scene(keys.ReceiveInventoryScan, () => ReceiveInventoryScan, inner),
        withoutSwipe(scene(keys.ReceiveInventoryForm, () => ReceiveInventoryForm, inner)),
        withoutSwipe(scene(keys.ReviewInventory, () => ReviewInventoryContainer, inner)),
        withoutSwipe(scene(keys.TransferRequestDetail, () => TransferRequestDetailContainer)),
        scene(keys.RequestSentList, () => SentRequestsContainer),
      ],
      [
        scene(keys.AssetSelection, () => AssetSelectionContainer),
        scene(keys.DeleteAssetConfirmation, () => DeleteConfirmationModal, inner),
        scene(keys.ScanQRDevice, () => ScanDevice),
      ],
    );
  }
}
