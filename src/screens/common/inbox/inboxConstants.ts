import { imageUrl } from '../../../constants/deploymentSettings';

export const inboxConstants = Object.freeze({
  /** The page that the host is asked for, all drawn at first. */
  INITIAL_NOTIFICATION_LIST_SIZE: 50,
  noNotificationImg: imageUrl('/images/kef/ia/1120/480/no_notifications.png'),
  defaultIcon: imageUrl('/images/kef/assets/192/286/zub_logo.png'),
});
