/**
 * Navigation events stay off until a stored setting turns enableNavigationActionEvent on.
 */
export const NavDefaultConfig = { config: { enableNavigationActionEvent: false } };
