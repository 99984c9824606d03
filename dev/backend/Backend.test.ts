/*
 * Checks the sample backend from the app's side: requests go through NetworkApiService to an
 * installed host, and the assertions look at the body that comes back. Several tests serve a
 * Backend with small topics of their own, so that one route, event or switch can be judged alone.
 * Others go through remote to change the world, flip switches or set off outside events. The last
 * test walks a new World to see that its seeded records fit together.
 */
import { TQDefaultConfig } from '../../src/config/families/TQConfig';
import { TrelvinConfig } from '../../src/config/families/TrelvinConfig';
import { familyProcessors } from '../../src/config/sync/configProcessors';
import { onboardingStages } from '../../src/constants/tables/onboardingStages';
import { NetworkApiService } from '../../src/net/NetworkApiService';
import { deliverSettings } from '../../test/deliverSettings';
import { installHost } from '../host/installHost';
import { remote } from '../host/remoteControl';
import { ok } from './answers';
import { Backend } from './Backend';
import { builtInFamilies } from './settings';
import { nextPayment, paymentsTopic } from './topics/payments/paymentsTopic';
import type { Topic } from './types';
import { STICKERS, STORES } from './world/sampleMerchants';
import { state, World } from './world/World';

const serve = (...topics: Topic[]) => installHost({ backend: new Backend(() => topics) });
/**
 * The handler answers with its own pattern, so a test can read from the data which of several
 * matching routes won.
 */
const answering = (path: string): Topic => ({ answers: () => ({ [path]: () => ok(path) }) });
const get = async (path: string) => (await NetworkApiService.get(path)).data;

describe('answers', () => {
  const paths = ['GET apis/shop/:id/:part', 'GET apis/shop/:id/name', 'GET apis/shop/own/:part'];

  // The second pair of brackets keeps a list of paths as one argument instead of three. Both
  // orders must give the same winners, because routes are sorted by rank: for shop/own/name all
  // three match, their ranks end in 11, 10 and 01, and 01 comes first.
  test.each([[paths], [[...paths].reverse()]])('a literal segment wins in the order %j', async (order) => {
    serve(...order.map(answering));
    expect(await get('apis/shop/1/town')).toMatchObject({ data: paths[0] });
    expect(await get('apis/shop/1/name')).toMatchObject({ data: paths[1] });
    expect(await get('apis/shop/own/name')).toMatchObject({ data: paths[2] });
  });

  test('two topics cannot answer the same path, whatever they call its values', async () => {
    const { network } = serve(answering('GET apis/shop/:id'), answering('GET apis/shop/:shopId'));
    // Routes are built on the first request, so the clash shows up now and not when the topics are
    // served. Both patterns are reduced to "/:id" before they are compared.
    await get('apis/shop/1');
    expect(network.faults.splice(0)).toEqual([expect.stringContaining('"GET apis/shop/:id" stands twice')]);
  });

  test('a key that stands twice in a query keeps both values', async () => {
    serve({ answers: () => ({ 'GET apis/shop': ({ queryLists }) => ok(queryLists) }) });
    expect(await get('apis/shop?kind=a&page=1&kind=b')).toMatchObject({
      data: { kind: ['a', 'b'], page: ['1'] },
    });
  });

  test('show what a test has arranged, and an unknown record as not found', async () => {
    remote.world().qrCode(STICKERS.unused).storeId = STORES.chai;
    expect(await get(`apis/merchant-onboarding/v3/fos-app/qrcodes/${STICKERS.unused}`)).toMatchObject({
      data: { mapping: { store: { displayName: 'Chai Katta' } } },
    });
    expect(await get('apis/sarnet/v1/user/nobody/profile')).toMatchObject({ code: 'NOT_FOUND' });
  });
});

// Seeding waits for the first call with a world. The pushed name must still be there on the second
// call, while another world starts from an empty list of its own.
test('state is seeded when first asked, once for each world', () => {
  const seed = jest.fn((): string[] => []);
  const namesOf = state(seed);
  const world = new World();
  expect(seed).not.toHaveBeenCalled();
  namesOf(world).push('Asha');
  expect([namesOf(world), namesOf(new World())]).toEqual([['Asha'], []]);
});

test('an outside event ends the answers that wait for it, and complains when none does', async () => {
  serve(paymentsTopic, {
    answers: (world) => ({ 'GET apis/fee': async () => ok(await nextPayment(world)) }),
  });
  const fee = get('apis/fee');
  // Lets the request reach its handler and start waiting. Without this pause the event could come
  // first and throw, as nothing would be waiting yet.
  await new Promise((resolve) => setImmediate(resolve));
  remote.happen('The payment fails');
  expect(await fee).toMatchObject({ data: false });
  // The first event has already emptied the list of waiting answers, so a known event now throws
  // too. An unknown label fails earlier, with a different message.
  expect(() => remote.happen('The merchant pays')).toThrow('Nothing is waiting');
  expect(() => remote.happen('It rains')).toThrow('no outside event');
});

describe('settings', () => {
  test('switches of one family add up over its whole value, outlive a start, and can be taken back', () => {
    const changing = (change: object) => ({ tonquil: { SbMappingConfig: change } });
    const topic: Topic = {
      switches: { Quick: changing({ statusCheckInterval: 1 }), Short: changing({ statusCheckTimeout: 2 }) },
    };
    const { store } = serve(topic);
    remote.setSwitch('Quick');
    remote.setSwitch('Short');
    // A second host on the same store stands for a new start of the app; the switches must come
    // back from the store.
    const { config } = installHost({ store, backend: new Backend(() => [topic]) });
    const own = TQDefaultConfig.config;
    // Both switches change the same nested object, so a merge of the top level alone would lose
    // the interval of 1 and keep just the timeout of 2.
    expect(config.tonquil).toEqual({
      ...own,
      SbMappingConfig: { ...own.SbMappingConfig, statusCheckInterval: 1, statusCheckTimeout: 2 },
    });
    remote.setSwitch('Quick', false);
    remote.setSwitch('Short', false);
    // With both switches off the family is still delivered, as an empty change over its built-in
    // value. Otherwise the changed one would stay in place.
    expect(config.tonquil).toEqual(own);
  });

  test('reach the app in a test, where a switch wins over what is always delivered', async () => {
    const isListed = (flag: boolean) => ({ trelvinCourseListing: { trelvinCourseListingFeatureFlag: flag } });
    await deliverSettings();
    expect(await TrelvinConfig.clazz.getInstance().getConfig()).toMatchObject(isListed(true));
    await deliverSettings("Courses in the host's own list");
    expect(await TrelvinConfig.clazz.getInstance().getConfig()).toMatchObject(isListed(false));
  });

  test("start from each family's own built-in value", () => {
    for (const [key, builtIn] of Object.entries(builtInFamilies)) {
      // The key stands on both sides so that a failure names the family.
      expect([key, builtIn()]).toEqual([key, familyProcessors[key]?.().family.builtIn]);
    }
  });
});

test('the seed holds together', () => {
  const world = new World();
  // Ids of different kinds share one list, so a phone number may not equal a store's name either.
  // A device's qrCodeId must also be missing from world.qrCodes.
  const ids = [
    ...world.people.flatMap(({ userId, phoneNumber }) => [userId, phoneNumber]),
    ...world.merchants.flatMap(({ merchantId, phoneNumber }) => [merchantId, phoneNumber]),
    ...world.stores.flatMap(({ storeId, name }) => [storeId, name]),
    ...world.qrCodes.map(({ qrCodeId }) => qrCodeId),
    ...world.devices.flatMap(({ serialNumber, qrCodeId }) => [serialNumber, qrCodeId]),
    ...world.sims.map(({ simNumber }) => simNumber),
    ...world.tasks.map(({ taskInstanceId }) => taskInstanceId),
  ];
  // Keeps the later copies: in a, b, a the last one has index 2 but is first found at 0. Two
  // missing values would count as a repeat as well.
  expect(ids.filter((id, index) => ids.indexOf(id) !== index)).toEqual([]);
  expect(world.stores.filter(({ sectorId }) => !sectorId)).toEqual([]);
  // Equal sets mean that each stage of the map has a merchant, and that no merchant is at a stage
  // the map lacks.
  expect(new Set(world.merchants.map(({ stage }) => stage))).toEqual(
    new Set(Object.keys(onboardingStages.MO_STAGES_MAP)),
  );
  for (const [name, storeId] of Object.entries(STORES)) {
    expect(world.qrCode(STICKERS[name as keyof typeof STORES]).storeId).toBe(storeId);
  }
  // In Backend, labels collects the codes of one heading at a time, so a label that stands under
  // two headings is noticed only by code, which searches them all.
  expect(() => [remote.labels(), remote.code('Unused sticker')]).not.toThrow();
});
