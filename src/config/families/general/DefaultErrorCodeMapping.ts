/** Backend errors with texts of their own, as keys of the common translation table. */
export const DefaultErrorCodeMapping = {
  LEAD_MANAGEMENT_DISCOVERABLE_TASK_ALREADY_PRESENT: {
    title: 'error_code_messages.lead_management.discoverable_task_already_present.title',
    message: 'error_code_messages.lead_management.discoverable_task_already_present.message',
  },
  LEAD_MANAGEMENT_ASSIGNED_TASK_ALREADY_PRESENT: {
    title: 'error_code_messages.lead_management.assigned_task_already_present.title',
    message: 'error_code_messages.lead_management.assigned_task_already_present.message',
  },
  LEAD_MANAGEMENT_DAO_ERROR: {
    title: 'error_code_messages.lead_management.dao_error.title',
    message: 'error_code_messages.lead_management.dao_error.message',
  },
  LEAD_MANAGEMENT_BAD_REQUEST: {
    title: 'error_code_messages.lead_management.bad_request.title',
    message: 'error_code_messages.lead_management.bad_request.message',
  },
  TURNMOSS_FORMS_INVALID_AGENT_ID: {
    title: 'error_code_messages.turnmoss_forms.invalid_agent_id.title',
    message: 'error_code_messages.turnmoss_forms.invalid_agent_id.message',
  },
  TURNMOSS_FORMS_DISTANCE_TOO_FAR: {
    title: 'error_code_messages.turnmoss_forms.distance_too_far.title',
    message: 'error_code_messages.turnmoss_forms.distance_too_far.message',
  },
};
