/** Widget kinds drawn by the common renderer. */
export const CommonWidgetEnum = { DYNAMIC_ICON: 'DYNAMIC_ICON' } as const;

/** The entries of the inventory settings; the last three are the dashboard's own widgets. */
export const ImsWidgetEnum = {
  InventoryActionWidgetConfig: 'InventoryActionWidgetConfig',
  ImsLayout: 'ImsLayout',
  InventoryActionConfig: 'InventoryActionConfig',
  MyInventoryWidget: 'MyInventoryWidget',
  TeamOverViewWidget: 'TeamOverViewWidget',
  ReqSentReceiveWidget: 'ReqSentReceiveWidget',
} as const;

export const DividerENUM = { NONE: 'NONE', TOP: 'TOP', BOTTOM: 'BOTTOM', BOTH: 'BOTH' } as const;

/** A plain band, or a thin shadowed line. */
export const DividerTypeEnum = { DEFAULT: 'DEFAULT', SHADOW: 'SHADOW' } as const;
