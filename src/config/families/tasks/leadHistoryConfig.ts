/**
 * Describes how lead-history entries are presented: an icon, a value type, a text for each kind of
 * change and, for some, a pair of colours. The first four entries carry texts for ADDED, MODIFIED
 * and DELETED. The CURRENT_STATE entries have MODIFIED alone, so looking up another change there
 * gives undefined. RESCHEDULED_AT is the one DATE entry and the only one with a formatType.
 */
const redEntry = { iconBgColor: '#F9E4E2', textColor: '#D64B40' };
/**
 * Spread last into an entry, these colours would win over the same fields set earlier in it. The
 * completed state takes this pair, the expired and deleted states the red one, and
 * CURRENT_STATE_CREATED has no colour fields.
 */
const greenEntry = { iconBgColor: '#E8F3E8', textColor: '#017C07' };

/** How a lead-history entry reads, by its field name. The backticks around the placeholders show on screen. */
export const leadHistoryConfig = {
  REMARKS: {
    icon: 'Chat',
    type: 'STRING',
    textMap: {
      ADDED: 'Remarks added <b>`<finalValue>`<b>',
      MODIFIED: 'Remarks changed from <b>`<initialValue>`<b> to <b>`<finalValue>`<b>',
      DELETED: 'Remarks <b>`<initialValue>`<b> deleted',
    },
  },
  COMMENT: {
    icon: 'EditBlue',
    type: 'STRING',
    textMap: {
      ADDED: 'Comment added <b>`<finalValue>`<b>',
      MODIFIED: 'Comment changed from <b>`<initialValue>`<b> to <b>`<finalValue>`<b>',
      DELETED: 'Comment <b>`<initialValue>`<b> deleted',
    },
  },
  LEAD_INTENT: {
    icon: 'StarOutlined',
    type: 'STRING',
    textMap: {
      ADDED: 'Lead Status added <b>`<finalValue>`<b>',
      MODIFIED: 'Status changed from <b>`<initialValue>`<b> to <b>`<finalValue>`<b>',
      DELETED: 'Status <b>`<initialValue>`<b> deleted',
    },
  },
  RESCHEDULED_AT: {
    icon: 'AccessTimeOutlined',
    type: 'DATE',
    formatType: 'DD/MM/YYYY',
    textMap: {
      ADDED: 'Follow up scheduled for <b>`<finalValue>`<b>',
      MODIFIED: 'Follow up changed from <b>`<initialValue>`<b> to <b>`<finalValue>`<b>',
      DELETED: 'Follow up date <b>`<initialValue>`<b> deleted',
    },
  },
  CURRENT_STATE_CREATED: {
    icon: 'PlusIcon',
    type: 'STRING',
    textMap: { MODIFIED: 'New task created.' },
    hideUserHistory: true,
  },
  CURRENT_STATE_EXPIRED: {
    icon: 'RedCross',
    type: 'STRING',
    textMap: { MODIFIED: 'Task <b><finalValue><b>.' },
    hideUserHistory: true,
    ...redEntry,
  },
  CURRENT_STATE_COMPLETED: {
    icon: 'GreenFilledTick',
    type: 'STRING',
    textMap: { MODIFIED: 'Task <b><finalValue><b>.' },
    hideUserHistory: true,
    ...greenEntry,
  },
  CURRENT_STATE_DELETED: {
    icon: 'RedCross',
    type: 'STRING',
    textMap: { MODIFIED: 'Task <b><finalValue><b>.' },
    hideUserHistory: true,
    ...redEntry,
  },
};
