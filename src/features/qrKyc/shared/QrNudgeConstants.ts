/** The cards, the warning and the expected counts are remote settings: see the family "storeQrConfig". */
export const QrNudgeConstants = {
  QR_PAGE_CTA: { PRIMARY: 'ADD QR CODE', PROCEED: 'PROCEED' },
  ADD_QR_MESSAGE: { ADD_NEW: 'ADD NEW QR CODE', ADD_ANOTHER: 'ADD ANOTHER QR CODE' },
  zrpMessage: 'No Qr added!',
  ADD_QR_HEADER: 'Add QR Code',
  ASSIGNING_QR: 'Assigning QR',
  ADD_QR: 'ADD QR',
  PROCEED: 'PROCEED',
  QR_ACTION_TYPES: { VIEW: 'VIEW', ADD: 'ADD', SKIP: 'SKIP', PROCEED: 'PROCEED' },
  QR_WORKFLOW_TYPE: { ONBOARDING: 'ONBOARDING', SERVICING: 'SERVICING' },
} as const;
