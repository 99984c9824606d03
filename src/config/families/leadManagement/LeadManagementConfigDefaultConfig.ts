/**
 * Bundled values that LeadManagementConfig hands to its ConfigFamily constructor.
 */
export const LeadManagementConfigDefaultConfig = {
  config: { leadManagementConfigV2KillSwitch: true, enableTaskReminderLocalNotification: true },
};
