import { installHost } from '../../dev/host/installHost';
import { AnalyticsEvents } from './AnalyticsEvents';
import { AppConstants } from './AppConstants';

const accepts = (pattern: RegExp | string, text: string) => new RegExp(pattern).test(text);

describe('AppConstants', () => {
  it('sends an event under the name that analytics knows', () => {
    expect(AnalyticsEvents.TEAM_OVERVIEW_LIST_SUCCESS).toBe('TEAM_LIST_SUCCESS');
  });

  it('ranks the onboarding stages by their order', () => {
    const stages = Object.keys(AppConstants.ONBOARDING_STAGES);
    expect(stages).toEqual(Object.keys(AppConstants.MO_STAGES_MAP));
    const ascending = [
      'CREATED',
      'ACCOUNT_LINKED',
      'MAPPED',
      'ACTIVE',
      'READY_TO_SUBMIT',
      'DROPPED',
      'MIGRATED',
    ];
    expect(stages.filter((stage) => ascending.includes(stage))).toEqual(ascending);
    expect(AppConstants.ONBOARDING_STAGES.ACTIVE).toBe('ACTIVE');
  });

  it('lists the documents in the order of the screens', () => {
    const keys = (list: readonly { key: string }[]) => list.map(({ key }) => key);
    expect(keys(AppConstants.KYC_DOCUMENT_LIST_FORM60)).toEqual([
      ...keys(AppConstants.KYC_DOCUMENT_LIST),
      'DRIVING_LICENCE',
      'VOTER_ID',
    ]);
    expect(keys(AppConstants.POB_DOCUMENT_LIST)).toEqual([
      'GST_CERTIFICATE',
      ...keys(AppConstants.POB_SKIP_GST_DOCUMENT_LIST),
    ]);
  });

  it('cannot be changed by a reader', () => {
    expect(Reflect.set(AppConstants, 'RADIUS', 1)).toBe(false);
    expect(Reflect.set(AppConstants.ONBOARDING_STAGES, 'ACTIVE', 'changed')).toBe(false);
  });

  it('carries no token and no outside script for the warehouse page', () => {
    expect(AppConstants.VENDOR_META.key).toBe('');
    expect(AppConstants.VENDOR_META.html).not.toMatch(/<script/i);
  });

  it('takes the version from the host', () => {
    installHost({ facts: { appVersion: '3.4.9' } });
    expect(AppConstants.APP_VERSION).toBe('3.4.9');
    expect(AppConstants.NUM_APP_VERSION).toBe(3);
  });
});

const handle = AppConstants.SUPPORTED_PSP_LIST[0];

describe('patterns', () => {
  it.each([
    ['MOBILE_REGEX', ['9876543210', '5000000000'], ['4876543210', '98765432101', ' 9876543210']],
    ['PAN_NUMBER_REGEX', ['ABCDE1234F', 'abcde1234f'], ['ABCD12345F', 'ABCDE1234FG']],
    ['GST_NUMBER_REGEX', ['22ABCDE1234F1Z5', 'no. 22ABCDE1234F1Z5, issued'], ['22ABCDE1234F1A5']],
    ['DL_NUMBER_REGEX', ['GT-99143/GZB 11/8/08', 'GT9914#!'], ['GT991', '-GT99143']],
    ['VOTER_ID_REGEX', ['ABC1234567'], ['ABC123456', 'AB12345678']],
    ['EMAIL_REGEX', ['a.b-c@mail.example.in'], ['a@mail.museum', 'a@mail', '@mail.in']],
    ['PINCODE_REGEX', ['560001'], ['060001', '5600011']],
    ['IFSC_REGEX', ['HDFC0abc123'], ['HDFC1abc123']],
    [
      'QRCODE_REGEX',
      [`upi://pay?pn=X&pa=shop.1@${handle}&am=`],
      ['upi://pay?pa=shop@other', `shop@${handle}`],
    ],
    ['DISPLAY_NAME_REGEX', ['Shop', `S${'h'.repeat(99)}`], ['Sho', `S${'h'.repeat(100)}`, 'Shop-1', '1Shop']],
    ['BUSINESS_NAME_REGEX', ["A&B's - 1"], ['AB', 'A_B_C']],
    ['NAME_REGEX', ['Ram’s'], ["Ram's"]],
    ['ADDRESS_REGEX', ['', "12/4 (B), M.G. Road #5 & 6's - ?_@"], [`${'a'.repeat(200)}!`, 'a\nb']],
  ] as const)('%s', (key, good, bad) => {
    expect(good.filter((text) => !accepts(AppConstants[key], text))).toEqual([]);
    expect(bad.filter((text) => accepts(AppConstants[key], text))).toEqual([]);
  });

  it('strips what a field refuses, again and again', () => {
    for (const typed of ['Tea & Co!', 'Tea & Co!']) {
      expect(typed.replace(AppConstants.NAME_REGEX_CHAR, '')).toBe('Tea & Co');
      expect(`${typed}#/1;`.replace(AppConstants.ADDRESS_REGEX_CHAR, '')).toBe('Tea & Co#/1');
    }
  });

  it('answers long texts at once', () => {
    const long = ['pa=', 'a', 'a.', '@a', '1', ' -'].map((part) => `${part.repeat(60_000)}!`);
    const started = performance.now();
    for (const pattern of Object.values(AppConstants).filter((value) => value instanceof RegExp)) {
      for (const text of long) text.search(pattern);
    }
    for (const text of long) accepts(AppConstants.ADDRESS_REGEX, text);
    expect(performance.now() - started).toBeLessThan(1000);
  });
});
