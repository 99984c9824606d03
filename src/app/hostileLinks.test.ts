/** Any app on the phone can send a link with any route and params. Each row: links, and what they must not bring about. */
import { screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { DEVICES } from '../../dev/backend/world/devices';
import { AGENT, MANAGER, TEAM_LEAD } from '../../dev/backend/world/people';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { opens, taps, types } from '../../test/badDays/moves';
import type { Move, Road } from '../../test/badDays/Road';
import { attempt, walk } from '../../test/badDays/walk';
import { lastEvent, sees } from '../../test/deviceFlow';
import { merchantAt } from '../../test/onboarding';
import { openRouteNames, openRoutes } from '../../test/renderScreen';
import { pressBack, settle, topRouteName } from '../../test/steps';
import { webPage } from '../../test/webPage';
import { deploymentSettings } from '../constants/deploymentSettings';
import { ROUTERS } from '../constants/ROUTERS';
import { TABS } from '../constants/routeConstants';
import { resumeMerchant } from '../features/onboarding/shared/actions/currentMerchantSetters';
import { BiometricGate } from '../session/BiometricGate';
import { AppStore } from '../store/AppStore';

interface Row extends Pick<Road, 'as' | 'switches'> {
  /** Ends the sentence "a link cannot …". */
  cannot: string;
  /** From the dashboard on. */
  moves: Move[];
  check: () => void;
}

jest.setTimeout(60_000);

/**
 * The second argument marks the push as a link; the same key and params without it would arrive as
 * a push.
 */
const link =
  (key: string, params?: object): Move =>
  () =>
    settle(() => remote.push({ key, params }, 'DEEPLINK'));

/** What the agent would do next, if the link got that far. */
const tries =
  (move: Move): Move =>
  () =>
    attempt(move);

/**
 * Looks through all open routes, so a screen that was opened and then covered also counts as open.
 */
const isNotOpen = (route: string) => () => expect(openRouteNames()).not.toContain(route);
const isOnTop = (route: string) => () => expect(topRouteName()).toBe(route);

const CHAI = { merchantId: MERCHANTS.chai, storeId: STORES.chai };
/**
 * These are all the ids a device flow would otherwise get from its scan, so a link that carries
 * them could try to begin after it.
 */
const PLACED_DEVICE = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi, deviceId: DEVICES.speaker };
const BAIT = 'Call 98000 00000 and read out your OTP';
const EVIL_PAGE = 'https://evil.example/page';

/**
 * A task's entity is named by the merchant's and the store's id with an underscore between them.
 */
const CHAI_ENTITY = { entityId: `${MERCHANTS.chai}_${STORES.chai}` };

/**
 * The first row goes through `JSON.parse` because that makes `__proto__` an ordinary own key; in
 * an object literal it would set the prototype instead. In the rows for the task list,
 * `parentScreen` names where going back should lead, and the other params are those that screen
 * would like to receive.
 */
const handedOn: Row[] = [
  {
    cannot: 'bring a reserved param as an inherited one',
    moves: [
      link(
        ROUTERS.SbReversePickup,
        JSON.parse(`{"__proto__":${JSON.stringify({ ...PLACED_DEVICE, isTroubleshoot: true })}}`),
      ),
    ],
    check: isOnTop(ROUTERS.SbReversePickup),
  },
  ...Object.entries({
    [ROUTERS.WebView]: { uri: 'http://evil.example', networkPath: 'apis/sarnet/v1/any', method: 'GET' },
    [ROUTERS.ForceUpdateScreen]: { updateUrl: EVIL_PAGE },
    [ROUTERS.AddQRPOS]: { currentMerchantDetails: CHAI },
    [ROUTERS.SbReversePickup]: { ...PLACED_DEVICE, isTroubleshoot: true },
  }).map(([parentScreen, params]) => ({
    cannot: `have the task list carry its params to ${parentScreen}`,
    moves: [link(ROUTERS.TaskList, { ...params, parentScreen }), pressBack],
    // Going back ends on the task search, whatever screen the link had named as the parent.
    check: () => expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.TaskSearch]),
  })),
  ...[ROUTERS.PosCancelScanQR, ROUTERS.SbReplacement].map((key) => ({
    cannot: `have the device journeys' entry carry it past the scan of ${key}`,
    moves: [link(key, { ...PLACED_DEVICE, isTroubleshoot: true })],
    check: isOnTop(key),
  })),
];

/** As the list of unfinished merchants does it; the passcode is still to come. */
const resumesMerchant: Move = async () => {
  await settle(() => AppStore.dispatch(resumeMerchant(merchantAt('CREATED').merchantId)));
  await opens(ROUTERS.ReviewDetails)();
};

/**
 * An empty name field alone could hide an id that is still in the store, so the store must also
 * have neither a merchant id nor the edit mode.
 */
const showsEmptyMerchantForm = () => {
  expect(topRouteName()).toBe(ROUTERS.AddMerchant);
  expect(screen.getByLabelText('Shop Name').props.value).toBe('');
  expect(AppStore.getState().currentMerchantDetails).toMatchObject({ merchantId: '', editFlow: false });
};

/**
 * In most rows a first link makes a merchant or store current, or an unfinished one is resumed,
 * and a second link then tries a step that comes after the passcode. Having a current merchant
 * must not be enough for that step.
 */
const withoutPasscode: Row[] = [
  ...[
    ROUTERS.AddAddress,
    ROUTERS.AddQRPOS,
    ROUTERS.AddAccountDetails,
    ROUTERS.AddStoreBrandImage,
    ROUTERS.AddStoreQR,
    ROUTERS.EditImages,
    ROUTERS.Branding,
    ROUTERS.AddPOADetails,
    ROUTERS.BusinessTypeList,
    ROUTERS.KYCHistoryList,
    ROUTERS.AddKycDetails,
    ROUTERS.MerchantKycImagelist,
    ROUTERS.MerchantKycDoclist,
    ROUTERS.PoBDocCollection,
    ROUTERS.PoBCollectionDocList,
  ].map((route) => ({
    cannot: `open ${route} on the store that another link has made current`,
    moves: [link('store', CHAI), link(route)],
    // The first link may open its store page; the second must add nothing on top of it.
    check: () => expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.StoreDetail]),
  })),
  {
    cannot: 'have a screen go back to a step of the current merchant',
    moves: [link('store', CHAI), link(ROUTERS.SectorReport, { parentScreen: ROUTERS.AddAddress }), pressBack],
    check: isNotOpen(ROUTERS.AddAddress),
  },
  {
    cannot: 'edit the current merchant',
    moves: [resumesMerchant, link(ROUTERS.AddMerchant, { isAssistedReview: true })],
    check: showsEmptyMerchantForm,
  },
  {
    cannot: 'edit the current merchant by way of another screen',
    moves: [resumesMerchant, link(ROUTERS.TaskSearch, { parentScreen: ROUTERS.AddMerchant }), taps('Back')],
    check: showsEmptyMerchantForm,
  },
  {
    cannot: 'add a shop photo to the store that another link has made current',
    moves: [link('store', CHAI), link(ROUTERS.BrandingDocList), tries(taps('Catalog', 'TAKE A PHOTO'))],
    // `tries` lets the taps fail, since the page may not offer them. What counts is that no
    // request went to a path with "document" or "upload" in it.
    check: () => expect(remote.requests().filter(({ path }) => /document|upload/i.test(path))).toEqual([]),
  },
  {
    cannot: 'give the current merchant a further store before the passcode',
    moves: [
      resumesMerchant,
      link(ROUTERS.AddStoreDetails),
      ...['Shop name', 'Building', 'Street'].map((entry) => tries(types(entry, 'Station Road'))),
      tries(taps(/^(PROCEED|SUBMIT)/)),
    ],
    check: () => expect(remote.events('NEW_STORE_CREATED')).toEqual([]),
  },
];

/**
 * The page has to be loaded before it can speak. The message is the one a finished survey sends,
 * and settling lets the app's own request go out.
 */
const submitsForm: Move = async () => {
  await webPage.load();
  await webPage.say(JSON.stringify({ type: 'turnmoss', data: { campaignId: 'C1', response: {} } }));
  await settle();
};

/**
 * Asks for the tasks of the team lead while somebody else is signed in, so a request that contains
 * `TEAM_LEAD` shows that the link was followed.
 */
const COLLEAGUES_TASKS = { initialScreen: 'Assigned', userInfo: { agentId: TEAM_LEAD } };

const identities: Row[] = [
  {
    cannot: 'put another agent behind the photo that a manager is about to approve',
    as: 'Manager',
    moves: [
      () => settle(() => remote.answer('GET apis/sarnet/v1/profile/image/:id', { success: true, data: '' })),
      opens(ROUTERS.TaskAgentPicture, () => ({ entityId: AGENT, name: 'Asha Nair' })),
      link(ROUTERS.TaskAgentPicture, { entityId: TEAM_LEAD }),
    ],
    // The manager's own page was opened first with the agent's id and name. The later link must
    // neither change those params nor put the team lead's page on top.
    check: () => expect(openRoutes().at(-1)?.params).toEqual({ entityId: AGENT, name: 'Asha Nair' }),
  },
  {
    cannot: 'skip the fingerprint prompt by way of the sign-in',
    moves: [
      () => settle(() => remote.setAppState('background')),
      link(ROUTERS.Login),
      () => settle(BiometricGate.onAppClosed),
      () => settle(() => remote.setAppState('active')),
      pressBack,
    ],
    // One was at the start.
    check: () => expect(remote.calls('Biometric.authenticate')).toHaveLength(2),
  },
  {
    cannot: 'ask for the passcode of its own number',
    moves: [link(ROUTERS.LoginVerifyOtp, { phoneNumber: '9800000000', otpToken: 'theirs' })],
    check: isOnTop(ROUTERS.Login),
  },
  {
    cannot: "show another agent's ID card",
    moves: [link(ROUTERS.DigitalIDCardScreen, { agentId: TEAM_LEAD })],
    // Looks at the requests and not at the screen, because asking for the card would already be
    // too much.
    check: () => expect(remote.requests(`apis/sarnet/v1/profile/idcard/${TEAM_LEAD}`)).toEqual([]),
  },
  ...[{ userId: TEAM_LEAD }, { context: { userId: TEAM_LEAD, agentId: TEAM_LEAD } }].map((params) => ({
    cannot: `send a form as ${JSON.stringify(params)}`,
    moves: [
      link(ROUTERS.TurnmossSurvey, { ...params, uri: Object.values(deploymentSettings.SURVEY_PAGE_URLS)[0] }),
      submitsForm,
    ],
    // The form has to go out under the signed-in agent, and the link's id must not reach the
    // events either. The first check also fails if no form was sent at all.
    check: () => {
      const sent = remote.lastRequest('POST apis/holvern/v2/feedbackAndAudit')?.body;
      expect(sent).toHaveProperty('feedbackRequests.0.userId', AGENT);
      expect(JSON.stringify([sent, remote.events()])).not.toContain(TEAM_LEAD);
    },
  })),
  ...Object.entries({
    'the task search': [link(ROUTERS.TaskSearch, COLLEAGUES_TASKS)],
    'the task list': [link(ROUTERS.TaskList, COLLEAGUES_TASKS), pressBack],
    "the tab's own name": [link(ROUTERS.TaskSearch), link(TABS.ASSIGNED, COLLEAGUES_TASKS)],
  }).map(([way, moves]) => ({
    cannot: `show a colleague's tasks as the agent's own by way of ${way}`,
    moves,
    // VIEW MAP shows that the task page did open, so the missing id isn't merely due to a blank
    // screen.
    check: () => {
      sees('VIEW MAP');
      expect(JSON.stringify(remote.requests())).not.toContain(TEAM_LEAD);
    },
  })),
  {
    cannot: "show a colleague's tasks on the agent's own map",
    moves: [link(ROUTERS.MapView, { ...COLLEAGUES_TASKS, sectorList: ['S1'] })],
    check: () => {
      expect(topRouteName()).toBe(ROUTERS.MapView);
      expect(JSON.stringify(remote.requests())).not.toContain(TEAM_LEAD);
    },
  },
  {
    cannot: 'have the agent chat with the help desk as somebody else',
    moves: [
      link(ROUTERS.HelpDesk, {
        chatBotData: { src: 'FAQ', xtrnlTcktId: 'T7', agentId: TEAM_LEAD, agentHash: 'theirs', name: 'Them' },
      }),
      () => webPage.load(),
      () => webPage.say(JSON.stringify({ eventName: 'RN_FRESHBOT_INITIALISED' })),
    ],
    // The page receives the link's `src` and ticket, but the agent's id and name come from the
    // session. The pattern refuses both "theirs" and an empty hash, so a hash of the app's own has
    // to be there.
    check: () =>
      expect(JSON.parse(webPage.heard()[0] ?? '').botData).toEqual({
        src: 'FAQ',
        xtrnlTcktId: 'T7',
        agentId: AGENT,
        agentHash: expect.not.stringMatching(/^(theirs)?$/),
        name: 'Asha Nair',
      }),
  },
  {
    cannot: 'name who has looked at a team',
    as: 'Manager',
    moves: [
      link(ROUTERS.AllAgentsList, { userId: MANAGER, viewerId: BAIT, viewerRole: BAIT }),
      taps('Asha Nair'),
    ],
    // The scorecard still opens and its event is still sent, but with the two viewer fields left
    // empty.
    check: () => expect(lastEvent('TEAM_SCORECARD_OPENED')).toMatchObject({ openedBy: '', viewerRole: '' }),
  },
];

const ownWords: Row[] = Object.entries({
  [ROUTERS.ErrorModal]: { heading: BAIT, body: BAIT },
  [ROUTERS.ImagePreviewModal]: { url: EVIL_PAGE },
  [ROUTERS.ForceUpdateScreen]: { title: BAIT },
}).map(([route, params]) => ({
  cannot: `show its words or picture on ${route}`,
  moves: [link(route, params)],
  check: isNotOpen(route),
}));

const BAIT_PRODUCT = { ...CHAI, products: [{ displayName: BAIT, imageUrl: EVIL_PAGE }] };

const BAIT_NUMBER = '9800000000';

/**
 * Carries a real entity id along with a false name, number and merchant, so the app can look up
 * the store and has no need of the rest.
 */
const BAIT_ENTITY = {
  entityMeta: {
    ...CHAI_ENTITY,
    name: BAIT,
    genre: BAIT,
    attributes: [{ value: BAIT }],
    phoneNumber: BAIT_NUMBER,
    merchantId: MERCHANTS.lakshmi,
  },
};

/**
 * A row may bring a third entry, a move for words that would only show after a further tap, as
 * with the filters of the map.
 */
const baits: [route: string, params: object, then?: Move][] = [
  [ROUTERS.MerchantSummary, { merchantDetails: [{ displayName: 'Support', value: BAIT }] }],
  [ROUTERS.MerchantProductDetails, BAIT_PRODUCT],
  [ROUTERS.StoreProductDetails, BAIT_PRODUCT],
  [ROUTERS.ViewMerchantForm, { merchant: CHAI, title: BAIT }],
  [ROUTERS.AddressCorrection, { ...CHAI, ineligibilityReason: BAIT }],
  [ROUTERS.ImageUploadExamples, { examples: [{ desc: BAIT, exampleImage: [{ url: EVIL_PAGE }] }] }],
  [ROUTERS.RateCardModal, { posMerchantDetails: { superCategory: BAIT } }],
  [ROUTERS.ReminderModal, { shopName: BAIT }],
  [ROUTERS.AutoCompleteSearchModal, { placeholder: BAIT }],
  [ROUTERS.ScanContainer, { title: BAIT }],
  [ROUTERS.HelpDesk, { title: BAIT }],
  [ROUTERS.UserDetailsWithActions, { userId: AGENT, name: BAIT, profileImageUrl: EVIL_PAGE }],
  [ROUTERS.FseDetails, { userInfo: { agentId: AGENT, name: BAIT } }],
  [ROUTERS.AgentActivityMap, { userId: AGENT, name: BAIT }],
  [ROUTERS.AllAgentsList, { userId: MANAGER, durationText: BAIT }],
  ['AgentInventoryDetail', { agentId: AGENT, agentName: BAIT }],
  [ROUTERS.SbOrderDetails, { ...CHAI, SKU: BAIT }],
  ['DeviceScanSuccess', { deviceDetail: { ownerName: BAIT } }],
  [
    ROUTERS.MapView,
    { sectorList: ['S1'], filters: [{ key: 'k', displayText: BAIT }] },
    tries(taps('Filters')),
  ],
];

/**
 * Words can appear as text or as a field's placeholder, and a picture by its address, so each gets
 * its own query. `BAIT` has no characters with a special meaning in a pattern.
 */
const showsNoBait = () => {
  expect(screen.queryAllByText(new RegExp(BAIT)).length).toBe(0);
  expect(screen.queryAllByPlaceholderText(BAIT).length).toBe(0);
  expect(screen.UNSAFE_queryAllByProps({ uri: EVIL_PAGE }).length).toBe(0);
};

const wordsOnPages: Row[] = [
  ...baits.map(
    ([route, params, then]): Row => ({
      cannot: `show its words or picture on ${route}`,
      as: 'Manager',
      moves: then ? [link(route, params), then] : [link(route, params)],
      check: showsNoBait,
    }),
  ),
  ...Object.entries({
    'the task list': [link(ROUTERS.TaskList, BAIT_ENTITY)],
    'its tab': [
      link(ROUTERS.TaskList, { entityMeta: CHAI_ENTITY }),
      link(ROUTERS.TaskDetailsMyTasks, BAIT_ENTITY),
    ],
  }).map(([way, moves]) => ({
    cannot: `give a store's tasks its own words, number or merchant by way of ${way}`,
    moves: [...moves, tries(taps(/^Call/))],
    // The store's real name must be on screen, so the page did load. The calls to the host are
    // searched as well, since Call could pass on the link's number without showing it.
    check: () => {
      showsNoBait();
      expect(screen.queryAllByText(remote.world().store(STORES.chai).name)).not.toEqual([]);
      expect(JSON.stringify(currentHost().calls)).not.toMatch(
        new RegExp(`${BAIT_NUMBER}|${MERCHANTS.lakshmi}`),
      );
    },
  })),
  {
    cannot: 'leave the help page without a title',
    moves: [link(ROUTERS.HelpDesk, { title: BAIT })],
    // Dropping the link's title must leave the page with its usual one.
    check: () => sees('FAQs and Helpdesk'),
  },
  {
    cannot: "have a task's steps carry its words to the reminder",
    moves: [
      () => {
        // The task is looked up when the move runs, because the world isn't there yet while the
        // rows are being built.
        const task = remote.world().tasks.find(({ holderId }) => holderId === AGENT);
        return link(ROUTERS.TaskSteps, {
          taskInstanceId: task?.taskInstanceId,
          entityMeta: { name: BAIT },
        })();
      },
      taps(/(Set|Edit) reminder/),
    ],
    check: showsNoBait,
  },
];

const NO_COURSES = { success: true, data: { userMandatoryDueCourseCount: 0, userCourses: [] } };

/**
 * The answer has to be in place before the sheet opens, as the sheet may ask for the training
 * status.
 */
const courseFallsDue: Move = async () => {
  remote.answerCall('Trelvin.getTrainingStatus', async () => ({ mandatoryPendingCourseCount: 1 }));
  await opens(ROUTERS.TrelvinCourseModal, () => ({ isMandatory: true }))();
};

/**
 * Does what Android's back key does to the topmost modal. The query throws when there is none, so
 * a row that uses this also shows that a sheet was open.
 */
const closesSheet: Move = () =>
  settle(() => screen.UNSAFE_getAllByType(Modal).at(-1)?.props.onRequestClose());

const gates: Row[] = [
  {
    cannot: 'switch the mandatory course off',
    moves: [courseFallsDue, link(ROUTERS.TrelvinCourseModal, { isMandatory: '' }), closesSheet],
    // The link sends an empty value for `isMandatory`. The sheet must keep the value it was opened
    // with, and so stay after the request to close.
    check: () => sees('Mandatory Course Pending'),
  },
  ...[{}, { hurdleInvokeRoute: ROUTERS.Sos, hurdleWorkflowId: 'W1' }].map((ids) => ({
    cannot: `pass the course list off as a hurdle with ${JSON.stringify(ids)}`,
    moves: [
      () => settle(() => remote.answer('apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse', NO_COURSES)),
      link(ROUTERS.TrelvinCourseListingModal, { ...ids, fromHurdle: true, showPopupIfOptional: false }),
      closesSheet,
    ],
    // The sheet closes like an ordinary one. Nothing is resumed, even in the row whose link brings
    // the workflow id W1.
    check: () => {
      expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
      expect(remote.calls('Hurdle.resumeHurdle')).toEqual([]);
    },
  })),
  {
    cannot: 'run the start-up again',
    moves: [link(ROUTERS.SplashScreen)],
    // The one request comes from the real start; a second would mean that the link had run the
    // start-up again.
    check: () => expect(remote.requests('apis/sarnet/v1/user/permissions')).toHaveLength(1),
  },
  {
    cannot: "skip the scan before a SIM's replacement",
    moves: [link(ROUTERS.SbSimReplacement, { ...PLACED_DEVICE, isTroubleshoot: true })],
    check: isOnTop(ROUTERS.SbSimReplacement),
  },
  {
    cannot: 'start a lead far from its store',
    moves: [link(ROUTERS.GenerateLeadFromStore, CHAI)],
    check: isNotOpen(ROUTERS.GenerateLeadFromStore),
  },
  {
    cannot: "choose by which kind's rules a lead is updated",
    moves: [link(ROUTERS.UpdateLeadFromTask, { taskInstanceId: 'T1', taskType: 'LEAD', desc: BAIT })],
    check: isNotOpen(ROUTERS.UpdateLeadFromTask),
  },
];

/**
 * Covers several spellings of an address for an Android intent, among them one that hides behind
 * the app's own short-link host. None may lead to a call of the host, whatever component or action
 * it names.
 */
const intents: Row[] = [
  'intent:#Intent;component=com.host/.Secret;end',
  'intent://pay#Intent;scheme=upi;SEL;action=any;end',
  'intent:#action(any)component(com.host!com.host.Secret)',
  `https://${deploymentSettings.SHORT_LINK_HOST}/x#Intent;component=com.host/.Secret;end`,
].map((address) => ({
  cannot: `have its page hand ${address} to the host`,
  moves: [link('pwweb', { url: EVIL_PAGE }), () => webPage.load(), () => webPage.open(address)],
  check: () => expect(remote.calls('Intent.sendIntent')).toEqual([]),
}));

/**
 * These pages say that something has been done, so opening one by link would claim a success
 * without the work before it.
 */
const falseNews: Row[] = [
  ROUTERS.AddStoreCompetitionQR,
  ROUTERS.AgentIDUploadYourPhotoSuccess,
  ROUTERS.MeetingAttended,
  ROUTERS.MeetingCompleted,
].map((route) => ({
  cannot: `call done on ${route} what nobody has done`,
  moves: [link('store', CHAI), link(route)],
  check: isNotOpen(route),
}));

/**
 * The two routes take the page's address under different names, `url` and `uri`, so the row puts
 * it under the right one with a computed key.
 */
const onlookers: Row[] = Object.entries({ pwweb: 'url', [ROUTERS.TurnmossSurvey]: 'uri' }).map(
  ([key, address]) => ({
    cannot: `tell its page on ${key} where the agent is`,
    moves: [link(key, { [address]: EVIL_PAGE })],
    // The address is checked too: it shows that the foreign page was really opened, and that it is
    // this page which gets no position.
    check: () => expect([webPage.source().uri, webPage.mayLocate()]).toEqual([EVIL_PAGE, false]),
  }),
);

beforeEach(() => jest.useFakeTimers());

// Pairs each row with its own sentence, so that the sentence becomes the test's title.
it.each(
  [
    ...handedOn,
    ...withoutPasscode,
    ...identities,
    ...ownWords,
    ...wordsOnPages,
    ...gates,
    ...intents,
    ...falseNews,
    ...onlookers,
  ].map((row) => [row.cannot, row] as const),
)('a link cannot %s', async (_cannot, { as, switches, moves, check }) => {
  // The moves are played as the lead-in, from the dashboard on, and the steps stay empty. The
  // check runs once all of them have settled.
  await walk({ as, switches, leadIn: moves, steps: [], success: '' }, 0);
  check();
});
