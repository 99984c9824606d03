const texts = (name: string) => ({
  title: `error_code_messages.${name}.title`,
  message: `error_code_messages.${name}.message`,
});

/** Backend errors with texts of their own, as keys of the common translation table. */
export const DefaultErrorCodeMapping = {
  LEAD_MANAGEMENT_DISCOVERABLE_TASK_ALREADY_PRESENT: texts(
    'lead_management.discoverable_task_already_present',
  ),
  LEAD_MANAGEMENT_ASSIGNED_TASK_ALREADY_PRESENT: texts('lead_management.assigned_task_already_present'),
  LEAD_MANAGEMENT_DAO_ERROR: texts('lead_management.dao_error'),
  LEAD_MANAGEMENT_BAD_REQUEST: texts('lead_management.bad_request'),
  TURNMOSS_FORMS_INVALID_AGENT_ID: texts('turnmoss_forms.invalid_agent_id'),
  TURNMOSS_FORMS_DISTANCE_TOO_FAR: texts('turnmoss_forms.distance_too_far'),
};
