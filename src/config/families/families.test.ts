import { installHost } from '../../../dev/host/installHost';
import { remote } from '../../../dev/host/remoteControl';
import { settle } from '../../../test/steps';
import { deploymentSettings } from '../../constants/deploymentSettings';
import { LocationHelper } from '../../device/LocationHelper';
import { getConfigErrorCodeMessage } from '../../errors/errorHandler';
import { getErrorObject } from '../../errors/getErrorObject';
import { fetchUserInfo } from '../../session/SessionActions';
import { TrelvinDataSourceHelper } from '../../session/TrelvinDataSourceHelper';
import { LanguageHelper } from '../language/LanguageHelper';
import { familyProcessors } from '../sync/configProcessors';
import { initVelistoConfig } from '../sync/initVelistoConfig';
import { AppDefaultConfig } from './general/AppDefaultConfig';
import { GeneralConfigKeys } from './general/GeneralConfigKeys';
import { getGeneralConfigValue } from './general/getGeneralConfigValue';
import { HelpDeskConfigDefaultConfig } from './HelpDeskConfig';
import { HurdleConfig } from './HurdleConfig';
import { NavigationVelistoHelper } from './navConfig/NavigationVelistoHelper';
import { TrelvinConfig } from './TrelvinConfig';

const deliver = async (key: string, value: unknown) => {
  remote.deliverConfig(key, value);
  await settle();
};

/** Code that reads settings wherever the agent is: what the server delivers must never break it. */
const readers: (() => unknown)[] = [
  () => Object.values(GeneralConfigKeys).map(getGeneralConfigValue),
  () => getConfigErrorCodeMessage('INVALID_OTP'),
  () => getErrorObject({ status: 400, data: { code: 'DAO_ERROR' } }, 'LEAD_MANAGEMENT'),
  () => NavigationVelistoHelper.checkForNavEventFnCall(),
  () => LanguageHelper.setLanguageSuccessHandler('hi'),
  () => TrelvinDataSourceHelper.isListingModalEnabled(),
  () => TrelvinDataSourceHelper.isMandatePopupEnabled(),
  async () => expect(await fetchUserInfo('AG2207190001')).toMatchObject({ success: true }),
  () => new Promise((resolve) => void LocationHelper.enableLocation(resolve, false)),
];

beforeEach(initVelistoConfig);

afterEach(async () => {
  HurdleConfig.hurdleConfigCache = undefined;
  TrelvinConfig.trelvinConfigCache = undefined;
  await deliver('appConfig', {});
  await deliver('errorConstants', {});
});

/** Of these families false is no value: the earlier one holds. */
const PRESENT_VALUES_ONLY = ['Trelvin', 'hurdle', 'errorConstants', 'appConfig'];

test.each(Object.entries(familyProcessors))(
  '%s delivered whole, partly, empty, as false or not at all',
  async (key, createProcessor) => {
    const { family } = createProcessor();
    expect(family.configKey).toBe(key);
    const [firstSection] = Object.entries(family.builtIn);
    const forms = [
      undefined,
      family.builtIn,
      Object.fromEntries([firstSection ?? []]),
      Object.fromEntries(Object.keys(family.builtIn).map((section) => [section, null])),
      {},
      false,
    ];
    for (const form of forms) {
      if (form !== undefined) {
        await deliver(key, form);
      }
      const kept = form === false && PRESENT_VALUES_ONLY.includes(key) ? {} : (form ?? family.builtIn);
      expect(await family.getConfig()).toEqual(kept);
      for (const read of readers) {
        await read();
      }
    }
  },
);

test('general settings are merged over the built-in ones, each time anew', async () => {
  const { KYC_DOCUMENT_LIST, RADIUS, RADIUS_FOR_LEAD_GENERATE, ADD_STORE_VISIBILITY_CHECK, OTP_LENGTH } =
    GeneralConfigKeys;
  expect([RADIUS, RADIUS_FOR_LEAD_GENERATE].map(getGeneralConfigValue)).toEqual(['100', 300]);

  const documents = [{ title: 'Bank Proof', key: 'BANK_PROOF' }];
  await deliver('appConfig', {
    generalConfig: {
      KYC_DOCUMENT_LIST: documents,
      RADIUS: 0,
      ADD_STORE_VISIBILITY_CHECK: { ENABLE_ADD_STORE_FEATURE: false },
    },
  });
  expect([KYC_DOCUMENT_LIST, RADIUS, OTP_LENGTH].map(getGeneralConfigValue)).toEqual([documents, 0, '5']);
  expect(getGeneralConfigValue(ADD_STORE_VISIBILITY_CHECK)).toEqual({
    ...AppDefaultConfig.config.generalConfig.ADD_STORE_VISIBILITY_CHECK,
    ENABLE_ADD_STORE_FEATURE: false,
  });

  await deliver('appConfig', { generalConfig: { OTP_LENGTH: '6' } });
  expect([RADIUS, OTP_LENGTH].map(getGeneralConfigValue)).toEqual(['100', '6']);

  await deliver('appConfig', { generalConfig: null });
  expect([RADIUS, OTP_LENGTH].map(getGeneralConfigValue)).toEqual(['100', '5']);
});

test('the switch of navigation events answers one call behind the storage', async () => {
  const check = async () => {
    const answer = NavigationVelistoHelper.checkForNavEventFnCall();
    await settle();
    return answer;
  };
  const answersAfter = async (value: unknown) => {
    await deliver('NavConfig', value);
    return [await check(), await check()];
  };
  await check();
  expect(await answersAfter({ enableNavigationActionEvent: true })).toEqual([false, true]);
  expect(await answersAfter(false)).toEqual([true, true]);
  expect(await answersAfter({})).toEqual([true, false]);
});

test.each([
  ['stage', 'stage'],
  ['production', 'production'],
  ['test', 'production'],
] as const)('in the environment "%s" help opens the %s addresses', (env, addresses) => {
  installHost({ facts: { env } });
  expect(HelpDeskConfigDefaultConfig.config).toMatchObject({
    cmsUrl: deploymentSettings.HELP_CENTRE_URL[addresses],
    chatBotUrl: deploymentSettings.CHAT_BOT_URL[addresses],
  });
});
