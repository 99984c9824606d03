/** How far an agent's ID photo has come; an empty text stands for a status that is not known yet. */
export const AgentIDUploadStatus = {
  APPROVED: 'APPROVED',
  REJECTED: 'REJECTED',
  PENDING_APPROVAL: 'PENDING_APPROVAL',
  NOT_UPLOAD: 'NOT_UPLOAD',
} as const;
