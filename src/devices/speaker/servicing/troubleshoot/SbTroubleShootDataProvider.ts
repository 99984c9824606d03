/*
 * Brings up the support chat inside a web page and reacts to what the page reports. Three things
 * arrive in no fixed order: the page has loaded, the bot has initialised, and the token request
 * has been answered. Each of them calls initiateChatBot, which does nothing until the last one is
 * in and then posts the merchant, device and token data once. Later deep link events go to the
 * inherited handleBotEvent, which starts the recommended flow.
 */
import { CommonConstants } from '../../../../constants/CommonConstants';
import { UserContext } from '../../../../context/UserContext';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import {
  appInfoMessage,
  heardSitesOf,
  newChatAddress,
  readHelpDeskConfig,
} from '../../../../screens/common/shared/helpSite';
import { getObjectValue } from '../../../../utils/object';
import { parseJson } from '../../../../utils/parseJson';
import { readFlag, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { DEVICE_TYPE } from '../../shared/constants/SbFlowConstants';
import { SbServiceDataSource } from '../SbServiceNetworkHelper';
import { SbHandOverProvider } from './SbHandOverProvider';

const { CMS_EVENTS } = CommonConstants;

/** Time for the bot to draw its greeting. */
const GREETING_MS = 1000;
const GO_BACK = 'SbTroubleShootDataProvider=>navigateBack';

/** Answers the chat bot's page. */
export class SbTroubleShootDataProvider extends SbHandOverProvider {
  readonly state = new ViewState({ url: '', heardSites: [] as string[], isLoading: true });
  /**
   * Both flags go from false to true and are not reset, so whichever event comes last finds the
   * earlier ones recorded.
   */
  private readonly ready = { page: false, bot: false };
  private tokenAnswer: unknown;
  private isBotOpen = false;

  constructor(
    life: ScreenLife,
    private readonly params: unknown,
    private readonly postMessage: (text: string) => void,
  ) {
    // The base class keeps this merchantInfo; handOver reads the phone number from it and
    // initiateChatBot the merchant's id, name and first store.
    super(life, getObjectValue(params, 'merchantInfo'));
  }

  async fetchHelpDeskConfig(): Promise<void> {
    const config = await readHelpDeskConfig();
    // With the kill switch set, the address is the configured cmsUrl, otherwise the one
    // newChatAddress builds. The site list goes out in the same update because the page mounts as
    // soon as there is a url.
    this.state.update({
      url: readFlag(config, 'killSwitchInlineBotFlow') ? readText(config, 'cmsUrl') : newChatAddress(config),
      heardSites: heardSitesOf(config),
    });
  }

  async handleChatBotToken(): Promise<void> {
    const answer = await this.ask(SbServiceDataSource.getChatBotToken(), { isBare: true });
    if (!answer) return;
    // A successful answer without a token counts as a failure too: the loader goes away and the
    // failure is reported with a way back.
    if (answer.success && readText(answer.body, 'token')) {
      this.tokenAnswer = answer.body;
      this.initiateChatBot();
    } else {
      this.state.update({ isLoading: false });
      this.moves.failTo({ funcName: GO_BACK }, 'getChatBotToken=>failure', {
        body: answer.errorMsg,
        trackedAs: 'navigate',
      });
    }
  }

  readonly onPageLoaded = (): void => {
    this.ready.page = true;
    this.initiateChatBot();
  };

  /** The cover would hide the page's own "RETRY". */
  readonly onPageFailed = (): void => this.state.update({ isLoading: false });

  readonly handleMessageEvent = (text: string): void => {
    // The page sends plain text. An eventName that matches none of the cases is ignored.
    const message = parseJson(text);
    switch (readText(message, 'eventName')) {
      case CMS_EVENTS.RN_FETCH_APP_INFO:
        this.postMessage(JSON.stringify(appInfoMessage()));
        break;
      case CMS_EVENTS.RN_FRESHBOT_INITIALISED:
        this.ready.bot = true;
        this.initiateChatBot();
        break;
      case CMS_EVENTS.RN_FAQ_DEEPLINK:
        // No redirectionData is passed here, so a sourceScreen can come only from the params of a
        // link nested in screenName.
        this.handleBotEvent(readText(message, 'screenName'));
        break;
    }
  };

  readonly navigateBack = (): void => this.moves.backTo(undefined, GO_BACK);

  /** Once, when page, bot and token are all there. */
  private initiateChatBot(): void {
    // If the token comes first, then the page, then the bot, the first two calls return here and
    // the third goes on. Setting isBotOpen before posting keeps a repeated load event from opening
    // the chat again.
    if (this.isBotOpen || !this.ready.page || !this.ready.bot || !this.tokenAnswer) return;
    this.isBotOpen = true;
    const botData = {
      mer_id: getObjectValue(this.merchantInfo, 'merchantId'),
      mer_name: getObjectValue(this.merchantInfo, 'merchantName'),
      str_id: readText(this.merchantInfo, 'stores[0].name'),
      agentHash: readText(this.tokenAnswer, 'userId'),
      src: DEVICE_TYPE.dazezadi,
      xtrnlTcktId: readText(this.params, 'deviceId'),
      name: UserContext.getInstance().getUserInfo().name,
      token: readText(this.tokenAnswer, 'token'),
    };
    this.postMessage(JSON.stringify({ eventName: CMS_EVENTS.RN_OPEN_CHATBOT, botData }));
    // The delay runs from the posting of the open request, not from a reply of the bot, so the
    // loader goes after 1000 ms either way.
    this.life.after(GREETING_MS, () => this.state.update({ isLoading: false }));
  }
}
