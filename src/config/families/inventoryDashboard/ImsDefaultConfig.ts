import { imageUrl } from '../../../constants/deploymentSettings';
import { CommonWidgetEnum, DividerENUM, ImsWidgetEnum } from './inventoryWidgets';

const widget = (type: string, configKey: string | null) => ({
  type,
  configKey,
  fullWidth: true,
  divider: DividerENUM.NONE,
});

export const ImsDefaultConfig = {
  config: {
    ImsLayout: [] as string[],
    pelmgardFlowEnabled: false,
    blockingPopUpTypes: [] as string[],
    assetTypeList: [
      {
        assetDisplayName: 'Tonquil',
        assetType: 'TONQUIL',
        assetIconUrl: imageUrl('/images/zub/inventory/96/96/tonquil.png'),
      },
      {
        assetDisplayName: 'EDC',
        assetType: 'EDC',
        assetIconUrl: imageUrl('/images/zub/inventory/96/96/edc.png'),
      },
      {
        assetDisplayName: 'Sim Card',
        assetType: 'SIM_CARD',
        assetIconUrl: imageUrl('/images/zub/inventory/96/96/sim-card.png'),
      },
    ],

    InventoryActionWidgetConfig: widget(CommonWidgetEnum.DYNAMIC_ICON, ImsWidgetEnum.InventoryActionConfig),
    MyInventoryWidget: widget(ImsWidgetEnum.MyInventoryWidget, 'MyInventoryWidgetConfig'),
    TeamOverViewWidget: widget(ImsWidgetEnum.TeamOverViewWidget, 'TeamOverViewWidgetConfig'),
    ReqSentReceiveWidget: widget(ImsWidgetEnum.ReqSentReceiveWidget, null),

    InventoryActionConfig: {
      heading: 'Inventory Actions',
      data: [
        {
          id: 'audit-inventory',
          text: 'Audit Inventory',
          permission: '',
          actionType: 'SCREEN_NAV',
          routeName: 'AuditInventory',
          eventType: 'AUDIT_DEVICE_ICON_CLICK',
          imageURL: imageUrl('/images/zub/inventory/96/96/audit.png'),
        },
        {
          id: 'found',
          text: 'Found Device',
          permission: '',
          actionType: 'SCREEN_NAV',
          routeName: 'AssetSelection',
          eventType: 'FOUND_DEVICE_ICON_CLICK',
          imageURL: imageUrl('/images/zub/inventory/96/96/found.png'),
        },
      ],
    },
    MyInventoryWidgetConfig: { heading: 'My Inventory' },
    TeamOverViewWidgetConfig: { heading: 'Team overview' },
  },
};
