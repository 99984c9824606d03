/**
 * Default settings for the Trelvin pop-up and course listing: the pop-up cannot be dismissed and
 * carries two notes about a pending course, and the listing is off.
 */
export const TrelvinConfigDefaultConfig = {
  config: {
    trelvinMandatePopup: {
      killSwitchPopup: false,
      allowMandatoryPopupDismiss: false,
      allowExtensiveEvents: true,
      allowAccessAppCountFromCache: true,
      disableClearTokenFromCache: false,
      notes: [
        'Please complete the pending course assigned to you.',
        'On completion of the course you will be able to proceed using the ZUB app.',
      ],
    },
    trelvinCourseListing: { trelvinCourseListingFeatureFlag: false },
  },
};
