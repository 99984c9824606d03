/*
 * Chooses the address for a web view that shows a help site or a chat bot, and answers the JSON
 * messages that come from it. The config has to be read first, since the addresses, the allowed
 * events and the switch for the chat come from it. A request for the chat either changes the
 * address and keeps the data until the bot reports that it has started, or posts the data to the
 * page at once. Sending the kept data or going back empties it, so it goes out no more than once.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { HelpDeskConfig } from '../../../config/families/HelpDeskConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { CommonConstants } from '../../../constants/CommonConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { UserInfo } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getObjectValue, isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag, readList, readText } from '../../../utils/read';
import { HelpDeskDataSource } from '../helpDesk/HelpDeskDataSource';
import { appInfoMessage, heardSitesOf, newChatAddress, readHelpDeskConfig } from '../shared/helpSite';

/** Tells the chat bot who the agent is and what it is about. */
export interface ChatBotData {
  agentId?: string;
  agentHash?: string;
  name?: string;
  src?: string;
  xtrnlTcktId?: string;
}

/**
 * The name comes in through userInfo, and openChatBot takes only that from it, so the rest of the
 * user's record does not reach the page.
 */
interface ChatRequest extends Omit<ChatBotData, 'name'> {
  userInfo?: UserInfo;
}

export interface HelpFaqViewInterface {
  uri: (url: string) => void;
  inlineChatBotFlow: (isInline: boolean) => void;
  postMessage: (text: string) => void;
  showErrorToast: () => void;
  setAgentHash: (hash: string) => void;
  showLoader: (isLoading: boolean) => void;
  helpConfig?: (config: unknown) => void;
}

const { CMS_EVENTS } = CommonConstants;

/**
 * Copies field by field, so anything else that the input carries is left behind.
 */
const readBotData = (data: unknown): ChatBotData => ({
  agentId: readText(data, 'agentId'),
  agentHash: readText(data, 'agentHash'),
  name: readText(data, 'name'),
  src: readText(data, 'src'),
  xtrnlTcktId: readText(data, 'xtrnlTcktId'),
});

/** Answers the help site and the chat bot, which take turns in one web view. */
export class HelpFaqDataProvider {
  /** None until it has been read. */
  private config: unknown;
  /** Kept for a chat bot that is still starting. */
  private chatBotData: ChatBotData;

  constructor(
    private readonly view: HelpFaqViewInterface,
    chatBotData: unknown,
  ) {
    this.chatBotData = readBotData(chatBotData);
  }

  readonly helpConfigCallback = (config: unknown): void => {
    this.view.helpConfig?.(config);
    // Must be stored before setInitialUrl, which reads the address from it.
    this.config = config;
    this.setInitialUrl();
  };

  async fetchHelpDeskConfig(): Promise<void> {
    this.helpConfigCallback(await readHelpDeskConfig());
  }

  setInitialUrl(): void {
    // A ticket id decides: with T7 the view starts at chatBotUrl, with none at cmsUrl.
    this.view.uri(readText(this.config, this.chatBotData.xtrnlTcktId ? 'chatBotUrl' : 'cmsUrl'));
  }

  getHeardSites(): string[] {
    // Reads a plain field, so the view gets the new sites only with its next render, which the
    // newly set address brings.
    return heardSitesOf(this.config);
  }

  /**
   * An answer without a hash and a failed request end alike, in a toast. The error is caught here,
   * so the loader goes off in both cases.
   */
  async getAgentHash(): Promise<void> {
    this.view.showLoader(true);
    try {
      const hash = readText(await HelpDeskDataSource.fetchAgentHashId(), 'hashedId');
      if (hash) {
        this.view.setAgentHash(hash);
      } else {
        this.view.showErrorToast();
      }
    } catch {
      this.view.showErrorToast();
    }
    this.view.showLoader(false);
  }

  openChatBotSRC(message: unknown, agentId: string, agentHash: string, userInfo: UserInfo): void {
    const src = readText(message, 'src');
    if (src) {
      // The src doubles as the ticket id: FAQ gives src FAQ and xtrnlTcktId FAQ. The id has to be
      // filled, because openChatBot takes up kept data only when it has one.
      this.openChatBot({ src, xtrnlTcktId: src, agentId, agentHash, userInfo }, true);
    }
  }

  /** In place of the help site where that is allowed; otherwise the page that shows gets the data. */
  openChatBot({ userInfo, ...request }: ChatRequest, inline: boolean): void {
    // Until the config is there, neither the address nor the switch is known, so the request is
    // dropped.
    if (!this.config) {
      return;
    }
    const asked = readBotData({ ...request, name: readText(userInfo, 'name') });
    if (inline && !readFlag(this.config, 'killSwitchInlineBotFlow')) {
      this.view.inlineChatBotFlow(true);
      this.view.uri(newChatAddress(this.config));
      // Kept instead of posted, because the page that would hear it now is the site being left.
      // initOnLoadChat sends it once the bot has started.
      this.chatBotData = asked;
      return;
    }
    let botData = asked;
    if (this.chatBotData.xtrnlTcktId) {
      // The ticket may be a link's; who chats is always the agent.
      const { src, xtrnlTcktId } = this.chatBotData;
      // A bot that has started brings only the agent, without src or ticket. With FAQ and T7 kept
      // and AG1 signed in, the page gets src FAQ, xtrnlTcktId T7 and agentId AG1.
      botData = { ...asked, src, xtrnlTcktId };
      // Comes after both fields have been read. It also ends the inline state, and a repeated
      // start message then finds nothing to send.
      this.clearChatBotData();
    }
    if (botData.src) {
      this.post({ eventName: CMS_EVENTS.RN_OPEN_CHATBOT, botData });
    }
  }

  clearChatBotData(): void {
    this.chatBotData = {};
    this.view.inlineChatBotFlow(false);
  }

  initOnLoadChat(agent: ChatRequest): void {
    if (this.chatBotData.src) {
      this.openChatBot(agent, false);
    }
  }

  analyticsEventIngestion(message: unknown): void {
    const eventType = readText(message, 'eventType');
    const eventData = getObjectValue(message, 'eventData');
    if (!isRecord(eventData) || !readList(this.config, 'eventTypeAllowed').includes(eventType)) {
      return;
    }
    const fields = readList(this.config, 'eventDataAllowed');
    // A field passes only when its name is listed and its value is a text. From { wp_cms_pageName:
    // 'faq', wp_cms_type: 7 } the number is dropped even if its name is listed.
    const allowed = Object.entries(eventData).filter(
      ([field, value]) => typeof value === 'string' && fields.includes(field),
    );
    // An allowed type is posted even when no field is left.
    postBulkEvent(eventType, Object.fromEntries(allowed));
  }

  /**
   * The hash is passed in with each message because it arrives after the provider has been made;
   * until then it is empty.
   */
  handleMessage(text: string, agentId: string, agentHash: string, userInfo: UserInfo): void {
    // The try covers the handling as well as the parsing, so an error thrown by a handler gives
    // the same toast. An event name that matches no case is passed over in silence.
    try {
      const message: unknown = JSON.parse(text);
      switch (readText(message, 'eventName')) {
        case CMS_EVENTS.RN_FETCH_APP_INFO:
          this.post(appInfoMessage());
          break;
        case CMS_EVENTS.RN_OPEN_CHATBOT:
          this.openChatBotSRC(message, agentId, agentHash, userInfo);
          break;
        case CMS_EVENTS.RN_FRESHBOT_INITIALISED:
          this.initOnLoadChat({ agentId, agentHash, userInfo });
          break;
        case CMS_EVENTS.RN_ANALYTICS_EVENT_INGESTION:
          this.analyticsEventIngestion(message);
          break;
      }
    } catch {
      this.view.showErrorToast();
    }
  }

  finish(): void {
    void HelpDeskConfig.clazz.getInstance().Config.unsubscribe(this.helpConfigCallback);
  }

  getViewTicketLink(): string {
    const link = getGeneralConfigValue(GeneralConfigKeys.VIEW_TICKETS_LINK);
    // Anything but a text counts as no link.
    return typeof link === 'string' ? link : '';
  }

  navigateToViewTicket(): void {
    NavigationHelper.navigate(ROUTERS.ViewTickets);
  }

  logHelpOpenEvent(): void {
    postBulkEvent(AnalyticsEvents.HELP_OPEN);
  }

  goBack(): void {
    NavigationHelper.goBack();
  }

  private post(message: UnknownRecord): void {
    // The page gets JSON text, the same form in which handleMessage takes its messages.
    this.view.postMessage(JSON.stringify(message));
  }
}
