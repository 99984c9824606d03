/** What was copied, as analytics tells it. */
export const ECopyToClipboardProperty = {
  merchantId: 'merchantId',
  storeId: 'storeId',
  sectorId: 'sectorId',
  hotspotId: 'hotspotId',
} as const;
