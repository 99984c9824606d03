import type { RouteGroup } from '../../navigation/routeRecords';
import { AddressFrameworkRoutes } from './AddressFrameworkRoutes';
import { AgentIDRoutes } from './AgentIDRoutes';
import { AgentOnboardingLeadGenRoutes } from './AgentOnboardingLeadGenRoutes';
import { CollectionFrameworkRoutes } from './CollectionFrameworkRoutes';
import { CommonRoutes } from './CommonRoutes';
import { DevicesRoutes } from './DevicesRoutes';
import { GateMeetingRoutes } from './GateMeetingRoutes';
import { ImageUploadRoutes } from './ImageUploadRoutes';
import { IncentiveSummaryRoutes } from './IncentiveSummaryRoutes';
import { InventoryManagementRoutes } from './InventoryManagementRoutes';
import { LeadManagementRoutes } from './LeadManagementRoutes';
import { ModalsRoutes } from './ModalsRoutes';
import { PosCancellationRoutes, PosRegistrationRoutes } from './PosRoutes';
import { SbMappingRoutes } from './SbMappingRoutes';
import { SbOrderCreate, SbOrderFulFull } from './SbOrderRoutes';
import { SbReplacementScanQRRoutes, SbSimReplacementRoutes } from './SbReplacementRoutes';
import { SbDuesCollectionRoutes, SbReversePickupRoutes } from './SbReversePickupRoutes';
import { SbPingStatusCheckRoutes, SbServiceRoutes } from './SbServiceRoutes';
import { SelfOnboardingRoutes } from './SelfOnboardingRoutes';
import { TeamManagementRoutes } from './TeamManagementRoutes';
import { UPIMandateSetupRoutes } from './UPIMandateSetupRoutes';

/** All route groups; the root stack holds their routes in this order. */
export const RouteRegistry: readonly RouteGroup[] = [
  new ModalsRoutes(),
  new CommonRoutes(),
  new SbMappingRoutes(),
  new SbServiceRoutes(),
  new SbReversePickupRoutes(),
  new SbDuesCollectionRoutes(),
  new SbReplacementScanQRRoutes(),
  new SbPingStatusCheckRoutes(),
  new SbSimReplacementRoutes(),
  new GateMeetingRoutes(),
  new AgentIDRoutes(),
  new PosRegistrationRoutes(),
  new PosCancellationRoutes(),
  new UPIMandateSetupRoutes(),
  new LeadManagementRoutes(),
  new AddressFrameworkRoutes(),
  new SbOrderCreate(),
  new SbOrderFulFull(),
  new CollectionFrameworkRoutes(),
  new TeamManagementRoutes(),
  new ImageUploadRoutes(),
  new InventoryManagementRoutes(),
  new AgentOnboardingLeadGenRoutes(),
  new SelfOnboardingRoutes(),
  new IncentiveSummaryRoutes(),
  ...Object.values(DevicesRoutes),
];
