/*
 * Runs whole checkouts through the manager's builder, against server answers scripted with
 * `remote`. The cases look at the requests sent, at what the host's callbacks are told and at the
 * data kept between calls. They cover registration, refused and failed calls, a resumed order, the
 * long poll's timeout and the filling of url placeholders.
 */
import { remote } from '../../../../dev/host/remoteControl';
import { URL_CONFIG } from '../../../host/UrlConfig';
import { interpolateUrl } from '../../shared/services/interpolateUrl';
import { CollectionFrameworkManager } from './CollectionFrameworkManager';
import type { CheckoutApiConfig } from './checkoutHost';

/**
 * `:id` takes whatever stands in that segment, so the pattern fits `F1` as well as an encoded id.
 */
const STATUS_PATH = 'POST apis/cadra/v3/checkout/product/fulfilment/status/:id';
const POLL_PATH = 'POST apis/cadra/v1/checkout/referenceId/:id/poll/init';
const OPTIONS_PATH = 'POST apis/cadra/v3/checkout/product/payment/options';

/**
 * `config` is spread last, so a case can also take a default away, as `{ baseUrl: undefined }`
 * does.
 */
const builder = (config: Partial<CheckoutApiConfig> = {}) =>
  CollectionFrameworkManager.getCollectionFrameworkBuilder()
    .apiConfig({ tenant: 'ZUB_APP', baseUrl: URL_CONFIG.BASE_URL, ...config })
    .productType('sb')
    .entity({ entityId: 'M1' });

// The registry is one object for the whole module; without this, a checkout built in one case
// would still be found in the next.
beforeEach(() => CollectionFrameworkManager.clearInstances());

it('registers only a complete checkout, and the newest of a product type', () => {
  expect(() => builder().entity(undefined).build()).toThrow('apiConfig or productType or entity are not set');
  // `constructor` is a name that plain objects inherit, so this fails if tenants are looked up
  // without regard to own entries.
  expect(() => builder({ tenant: 'constructor' }).build()).toThrow('tenant');
  // Both failed builds must have stored nothing.
  expect(CollectionFrameworkManager.getInstance('sb')).toBeNull();
  builder().build();
  const second = builder().build();
  expect(CollectionFrameworkManager.getInstance('sb')).toBe(second);
});

// Each row is stopped at a later point: by the order check, by the lookup of the service, by the
// payload check and by the base url check. `REFUND` gets past the first because a service without
// listed prerequisites is free to run.
it.each([
  ['INITIATE_FULFILMENT', {}, {}, 'Invalid current service order: INITIATE_FULFILMENT!'],
  ['REFUND', {}, {}, 'Unsupported Service: REFUND'],
  ['CREATE_SERVICE', null, {}, 'Request Payload can not be null or undefined!'],
  ['CREATE_SERVICE', {}, { baseUrl: undefined }, 'Base url can not be empty'],
])('refuses %s without a request, and tells the host twice', async (service, payload, config, message) => {
  const [logEvent, listener] = [jest.fn(), jest.fn()];
  const checkout = builder(config).logEvent(logEvent).addErrorListener(listener).build();

  await expect(checkout.executeService(service, payload)).rejects.toThrow(message);
  // Twice means once through the error listener and once through the log.
  expect(listener).toHaveBeenCalledWith(new Error(message));
  expect(logEvent.mock.calls).toEqual([
    [
      'COLLECTION_FRAMEWORK_API_FAILURE',
      { service, productType: 'sb', collectionErrorCode: '', collectionErrorMsg: message },
    ],
  ]);
  expect(remote.requests()).toEqual([]);
});

it('rejects with the failed response, which unlocks nothing and signs nobody out', async () => {
  const logEvent = jest.fn();
  const checkout = builder().logEvent(logEvent).build();
  remote.fail(STATUS_PATH, 401, 'EXPIRED', 'Too late');

  await expect(
    checkout.executeService('FULFILMENT_STATUS', null, { fulfilmentId: 'F1' }),
  ).rejects.toMatchObject({ data: { code: 'EXPIRED' }, _data: { message: 'Too late' } });
  expect(logEvent.mock.lastCall[1]).toMatchObject({
    collectionErrorCode: 'EXPIRED',
    collectionErrorMsg: 'Too late',
  });
  // A 401 here must not start the host's logout.
  expect(remote.calls('Task.logoutTask')).toEqual([]);
  // A successful status call would have allowed the payment options. The failed one was not
  // recorded, so they are still refused.
  await expect(checkout.executeService('PAYMENT_OPTIONS', {})).rejects.toThrow(
    'Invalid current service order',
  );
});

it('resumes an order after a status call, on the ids of the payload', async () => {
  const uiHandler = { push: jest.fn(), replace: jest.fn(), pop: jest.fn() };
  const checkout = builder().uiHandler(uiHandler).build();
  // A body with `success` false is still an answer: the call resolves and counts as a prerequisite
  // met.
  remote.answer(STATUS_PATH, { success: false });
  // The id `other` is there to be ignored: the ids held afterwards must be those of the payload.
  remote.answer(OPTIONS_PATH, { serviceRequestId: 'other', supportedPaymentOptions: ['A'] });

  await expect(
    checkout.executeService('FULFILMENT_STATUS', { ignored: 1 }, { fulfilmentId: 'a/b?c' }),
  ).resolves.toEqual({ success: false });
  // `/` and `?` are encoded, so the id stays a single path segment and starts no query.
  expect(remote.lastRequest(STATUS_PATH)?.path).toMatch(/status\/a%2Fb%3Fc$/);
  expect(remote.lastRequest(STATUS_PATH)?.body).toEqual({});
  await checkout.executeService('PAYMENT_OPTIONS', { serviceRequestId: 'W1', fulfilmentReferenceId: 'F1' });

  // `toEqual` passes over keys that are undefined, such as `paymentOptions`, which this payload
  // did not carry.
  expect(checkout.getServiceData()).toEqual({ serviceRequestId: 'W1', fulfilmentReferenceId: 'F1' });
  expect(uiHandler.push.mock.calls).toEqual([
    ['collectionFramework_paymentOptions', { data: ['A'], productType: 'sb' }],
  ]);
});

// The first row sets only the path and keeps the default time, the second sets its own time, and
// the third shows that null counts as not set.
it.each([
  [{ subUrl: 'apis/cadra/v1/checkout/referenceId/{referenceId}/poll/init' }, 60000],
  [{ expiryTime: 300000 }, 300000],
  [{ expiryTime: null }, 60000],
])('with %j the long poll waits %i ms', async (POLL_INIT, mailboxPollTimeout) => {
  remote.answer(POLL_PATH, { status: 'SUCCESS' });
  // An empty list lifts the prerequisite, so the poll can be the first call of this checkout.
  const checkout = builder({ servicesConfig: { POLL_INIT } })
    .serviceOrderValidatingMapping({ POLL_INIT: [] })
    .build();
  await checkout.executeService('POLL_INIT', null, { referenceId: 'W1' });
  expect(remote.lastRequest(POLL_PATH)?.record).toMatchObject({
    isMailBoxRequest: true,
    isTokenRequired: true,
    mailboxPollTimeout,
  });
});

// 0 and the empty text count as values and are filled in. A null value, a name with a dot and the
// inherited `toString` leave their placeholders as they are.
it('fills the placeholders that have a value', () => {
  expect(interpolateUrl('{a}/{a}/{b}/{c}/{d.e}/{toString}', { a: 0, b: '', c: null, 'd.e': 1 })).toBe(
    '0/0//{c}/{d.e}/{toString}',
  );
});
