/** Any app on the phone can send a link with any route and params. Each row: links, and what they must not bring about. */
import { screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { DEVICES } from '../../dev/backend/world/devices';
import { AGENT, TEAM_LEAD } from '../../dev/backend/world/people';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { opens, taps } from '../../test/badDays/moves';
import type { Move, Road } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { pressBack, sees, settle, topRouteName } from '../../test/deviceFlow';
import { merchantAt } from '../../test/onboarding';
import { openRouteNames } from '../../test/renderScreen';
import { webPage } from '../../test/webPage';
import { deploymentSettings } from '../constants/deploymentSettings';
import { ROUTERS } from '../constants/ROUTERS';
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

const link =
  (key: string, params?: object): Move =>
  () =>
    settle(() => remote.push({ key, params }, 'DEEPLINK'));

const isNotOpen = (route: string) => () => expect(openRouteNames()).not.toContain(route);
const isOnTop = (route: string) => () => expect(topRouteName()).toBe(route);

const CHAI = { merchantId: MERCHANTS.chai, storeId: STORES.chai };
const PLACED_DEVICE = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi, deviceId: DEVICES.speaker };
const BAIT = 'Call 98000 00000 and read out your OTP';
const EVIL_PAGE = 'https://evil.example/page';

const handedOn: Row[] = [
  ...Object.entries({
    [ROUTERS.WebView]: { uri: 'http://evil.example', networkPath: 'apis/sarnet/v1/any', method: 'GET' },
    [ROUTERS.ForceUpdateScreen]: { updateUrl: EVIL_PAGE },
    [ROUTERS.AddQRPOS]: { currentMerchantDetails: CHAI },
    [ROUTERS.SbReversePickup]: { ...PLACED_DEVICE, isTroubleshoot: true },
  }).map(([parentScreen, params]) => ({
    cannot: `have the task list carry its params to ${parentScreen}`,
    moves: [link(ROUTERS.TaskList, { ...params, parentScreen }), pressBack],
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

const showsEmptyMerchantForm = () => {
  expect(topRouteName()).toBe(ROUTERS.AddMerchant);
  expect(screen.getByLabelText('Shop Name').props.value).toBe('');
  expect(AppStore.getState().currentMerchantDetails).toMatchObject({ merchantId: '', editFlow: false });
};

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
    check: () => expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]),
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
];

const submitsForm: Move = async () => {
  await webPage.load();
  await webPage.say(JSON.stringify({ type: 'turnmoss', data: { campaignId: 'C1', response: {} } }));
  await settle();
};

const identities: Row[] = [
  {
    cannot: 'put another agent behind the photo that a manager is about to approve',
    as: 'Manager',
    moves: [
      () => settle(() => remote.answer('GET apis/sarnet/v1/profile/image/:id', { success: true, data: '' })),
      opens(ROUTERS.TaskAgentPicture, () => ({ entityId: AGENT, name: 'Asha Nair' })),
      link(ROUTERS.TaskAgentPicture, { entityId: TEAM_LEAD }),
    ],
    check: isNotOpen(ROUTERS.TaskAgentPicture),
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
    check: () => expect(remote.requests(`apis/sarnet/v1/profile/idcard/${TEAM_LEAD}`)).toEqual([]),
  },
  ...[{ userId: TEAM_LEAD }, { context: { userId: TEAM_LEAD, agentId: TEAM_LEAD } }].map((params) => ({
    cannot: `send a form as ${JSON.stringify(params)}`,
    moves: [
      link(ROUTERS.TurnmossSurvey, { ...params, uri: Object.values(deploymentSettings.SURVEY_PAGE_URLS)[0] }),
      submitsForm,
    ],
    check: () => {
      const sent = remote.lastRequest('POST apis/holvern/v2/feedbackAndAudit')?.body;
      expect(sent).toHaveProperty('feedbackRequests.0.userId', AGENT);
      expect(JSON.stringify([sent, remote.events()])).not.toContain(TEAM_LEAD);
    },
  })),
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

const NO_COURSES = { success: true, data: { userMandatoryDueCourseCount: 0, userCourses: [] } };

const courseFallsDue: Move = async () => {
  remote.answerCall('Trelvin.getTrainingStatus', async () => ({ mandatoryPendingCourseCount: 1 }));
  await opens(ROUTERS.TrelvinCourseModal, () => ({ isMandatory: true }))();
};

const closesSheet: Move = () =>
  settle(() => screen.UNSAFE_getAllByType(Modal).at(-1)?.props.onRequestClose());

const gates: Row[] = [
  {
    cannot: 'switch the mandatory course off',
    moves: [courseFallsDue, link(ROUTERS.TrelvinCourseModal, { isMandatory: '' }), closesSheet],
    check: () => sees('Mandatory Course Pending'),
  },
  ...[{}, { hurdleInvokeRoute: ROUTERS.Sos, hurdleWorkflowId: 'W1' }].map((ids) => ({
    cannot: `pass the course list off as a hurdle with ${JSON.stringify(ids)}`,
    moves: [
      () => settle(() => remote.answer('apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse', NO_COURSES)),
      link(ROUTERS.TrelvinCourseListingModal, { ...ids, fromHurdle: true, showPopupIfOptional: false }),
      closesSheet,
    ],
    check: () => {
      expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
      expect(remote.calls('Hurdle.resumeHurdle')).toEqual([]);
    },
  })),
  {
    cannot: 'run the start-up again',
    moves: [link(ROUTERS.SplashScreen)],
    check: () => expect(remote.requests('apis/sarnet/v1/user/permissions')).toHaveLength(1),
  },
];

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

beforeEach(() => jest.useFakeTimers());

it.each(
  [...handedOn, ...withoutPasscode, ...identities, ...ownWords, ...gates, ...intents].map(
    (row) => [row.cannot, row] as const,
  ),
)('a link cannot %s', async (_cannot, { as, switches, moves, check }) => {
  await walk({ as, switches, leadIn: moves, steps: [], success: '' }, 0);
  check();
});
