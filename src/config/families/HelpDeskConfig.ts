import { deploymentSettings } from '../../constants/deploymentSettings';
import { AppInfo } from '../../host/AppInfo';
import { SingletonWrapper } from '../../utils/SingletonWrapper';
import { ConfigFamily } from '../core/ConfigFamily';
import { processorOf } from '../sync/FamilyConfigProcessor';

export const HelpDeskConfigDefaultConfig = {
  get config() {
    const environment = AppInfo.ENV === 'stage' ? 'stage' : 'production';
    return {
      cmsUrl: deploymentSettings.HELP_CENTRE_URL[environment],
      /** Readers append "&uniqueId=": the address has to carry a query of its own. */
      chatBotUrl: deploymentSettings.CHAT_BOT_URL[environment],
      /** Further addresses of ours that the two sites may lead to. Other sites are not told who the agent is. */
      otherSites: [],
      killSwitchInlineBotFlow: false,
      eventTypeAllowed: ['WP_CMS_EVENT_FEEDBACK', 'WP_CMS_EVENT_PAGE_LOAD', 'WP_CMS_EVENT_CLICK'],
      eventDataAllowed: [
        'wp_cms_pageName',
        'wp_cms_category',
        'wp_cms_selected_option',
        'wp_cms_enteredText',
        'wp_cms_locale',
        'wp_cms_type',
      ],
    };
  },
};

export const HelpDeskConfigKeys = { HelpDeskConfig: 'HelpDesk' };

export class HelpDeskConfig extends ConfigFamily {
  static readonly HelpDeskConfigName = HelpDeskConfigKeys.HelpDeskConfig;
  static readonly clazz = new SingletonWrapper(
    () => new HelpDeskConfig(HelpDeskConfigKeys.HelpDeskConfig, HelpDeskConfigDefaultConfig.config),
  );
}

export const HelpDeskConfigProcessor = processorOf(HelpDeskConfig);
