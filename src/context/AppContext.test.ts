import { settle } from '../../test/steps';
import { ErrorConstantsConfig } from '../config/families/ErrorConstantsConfig';
import { AppConfig } from '../config/families/general/AppConfig';
import { AppDefaultConfig } from '../config/families/general/AppDefaultConfig';
import { getGeneralConfigValue } from '../config/families/general/getGeneralConfigValue';
import { getConfigErrorCodeMessage } from '../errors/errorHandler';
import { AppContext } from './AppContext';

const deliver = async (value: unknown) => {
  AppContext.getInstance();
  await settle();
  await AppConfig.clazz.getInstance().getConfigObservable().setTo(value);
  await settle();
};
const defaults = AppDefaultConfig.config;

test('a remote value replaces what it names and leaves the rest at the defaults', async () => {
  expect(AppContext.getInstance().getAppConfig()).toEqual(defaults);

  await deliver({ generalConfig: { OTP_LENGTH: 0, KYC_DOCUMENT_LIST: [{ id: 1 }], RADIUS: null } });
  expect(getGeneralConfigValue('OTP_LENGTH')).toBe(0);
  expect(getGeneralConfigValue('RADIUS')).toBeNull();
  expect(getGeneralConfigValue('KYC_DOCUMENT_LIST')).toEqual([{ id: 1 }]);
  expect(AppContext.getInstance().getAppConfig().languagesConfig).toEqual(defaults.languagesConfig);

  await deliver({ generalConfig: { RADIUS: '250' } });
  expect(getGeneralConfigValue('RADIUS')).toBe('250');
  expect(getGeneralConfigValue('OTP_LENGTH')).toEqual(defaults.generalConfig.OTP_LENGTH);
});

test.each([{ generalConfig: null }, { generalConfig: 'x' }, 7, []])(
  'settings stay readable after %j was delivered',
  async (value) => {
    await deliver(value);
    expect(getGeneralConfigValue('RADIUS')).toBe(defaults.generalConfig.RADIUS);
  },
);

test('remote error texts lie over the built-in ones', async () => {
  const builtIn = getConfigErrorCodeMessage('GENERIC_ERROR');
  await settle();
  await ErrorConstantsConfig.clazz
    .getInstance()
    .getConfigObservable()
    .setTo({ errorCodeMessages: { NEW_CODE: 'New text' } });
  await settle();
  expect(getConfigErrorCodeMessage('NEW_CODE')).toBe('New text');
  expect(getConfigErrorCodeMessage('GENERIC_ERROR')).toBe(builtIn);
});
