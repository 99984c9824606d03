/**
 * Holds the English sentences for failures as nested tables, whose path is the key that callers
 * pass to the translator, as in 'error.default_error'. Renaming a key therefore means changing the
 * callers that spell it out. The entries under error_code_messages are grouped by module and then
 * by backend code, each with a title and a message. The shape is also the type of the Hindi table,
 * so a key added here must be added there before the code compiles.
 */
export const en = {
  error: {
    default_error: 'Something went wrong. Please try again',
    network_error: 'Please check your internet connection and try again',
    please_retry: 'Please try again',
    server_error: 'We could not complete your request. Please try again after some time',
  },
  general_errors: {
    default_server_error: {
      title: 'Something went wrong',
      message: 'We could not complete your request. Please try again after some time',
    },
    polling_exhaust_error: {
      title: 'This is taking longer than usual',
      message: 'We have not received an answer yet. Please try again after some time',
    },
  },
  error_code_messages: {
    lead_management: {
      discoverable_task_already_present: {
        title: 'Task already present',
        message: 'A task for this lead is already open for agents nearby',
      },
      assigned_task_already_present: {
        title: 'Task already assigned',
        message: 'A task for this lead is already assigned to an agent',
      },
      dao_error: {
        title: 'Lead not saved',
        message: 'We could not save the lead. Please try again after some time',
      },
      bad_request: {
        title: 'Details not accepted',
        message: 'Please check the details of the lead and try again',
      },
    },
    turnmoss_forms: {
      invalid_agent_id: {
        title: 'Form not available',
        message: 'This form is not available for your agent ID',
      },
      distance_too_far: {
        title: 'Too far from the store',
        message: 'Please go to the store and open the form there',
      },
    },
  },
};
