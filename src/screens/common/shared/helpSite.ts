import { HelpDeskConfig } from '../../../config/families/HelpDeskConfig';
import { CommonConstants } from '../../../constants/CommonConstants';
import { AppInfo } from '../../../host/AppInfo';
import { osName } from '../../../host/platform';
import { readList, readText } from '../../../utils/read';

/* What every screen that shows the help site or its chat bot needs. */

export const readHelpDeskConfig = (): Promise<unknown> => {
  const family = HelpDeskConfig.clazz.getInstance();
  return family.getConfig().catch(() => family.builtIn);
};

/** The only sites that may ask for the agent's data. */
export const heardSitesOf = (config: unknown): string[] => [
  readText(config, 'cmsUrl'),
  readText(config, 'chatBotUrl'),
  ...readList(config, 'otherSites').map(String),
];

/** The configured address has a query already. */
export const newChatAddress = (config: unknown): string =>
  `${readText(config, 'chatBotUrl')}&uniqueId=${Date.now()}`;

export const appInfoMessage = () => ({
  eventName: CommonConstants.CMS_EVENTS.RN_FETCH_APP_INFO,
  appVersion: AppInfo.APP_VERSION,
  locale: CommonConstants.DEFAULT_LOCAL,
  platform: osName,
});
