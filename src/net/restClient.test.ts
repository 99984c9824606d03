/*
 * Drives the request builder with a plugin that resolves to a given raw answer, so each case runs
 * from the builder to the finished response without a host. The middleware used here lets any
 * answer pass, which leaves the outcome to the answer itself and to the failure setting of the
 * client. The polling tests stand apart: they give PollingService mock functions and count the
 * calls, with fake timers where the pause between two requests matters.
 */
import { HttpRequestType } from './enumerations';
import { PollingService } from './PollingService';
import { RestClientBuilder } from './RestClientBuilder';
import type { MiddlewareInterface, NetworkResponseProcessor } from './types';

const passing: MiddlewareInterface = { middleware: async () => true };

/**
 * With `failureInCatch` true a failed answer rejects; with false it resolves, so that a test can
 * look at the fields of the failure.
 */
const clientOn = (answer: unknown, failureInCatch = true) =>
  new RestClientBuilder()
    .baseUrl('https://a')
    .plugin({ processRequest: async () => answer })
    .applyMiddleware(passing)
    .failureIncatch(failureInCatch);

/**
 * An omitted `failureInCatch` is passed on as undefined, so the default of `clientOn`, true,
 * applies.
 */
const request = (answer: unknown, failureInCatch?: boolean) =>
  clientOn(answer, failureInCatch).build().networkRequestBuilder().subUrl('b');

describe('building a request', () => {
  // Each row holds a function, since the error is thrown while building and has to be caught
  // inside `expect`.
  it.each<[string, () => unknown]>([
    ['Plugin cannot be null', () => new RestClientBuilder().build()],
    ['Base url can not be empty', () => request({}).baseUrl('').build()],
    ['Path can not hold', () => request({}).subUrl('apis/qrcodes/..?active=true').build()],
    ['Request Method can not be empty', () => request({}).genericRestMeta({ httpMethod: '' }).build()],
    [
      'Request body should be empty with GET/DELETE request',
      () => request({}).method(HttpRequestType.GET).bodyJSON({}).build(),
    ],
  ])('fails with "%s"', (message, build) => {
    expect(build).toThrow(message);
  });

  it('finds a method by the name that settings carry', () => {
    expect(HttpRequestType.parseEnum('PUT')).toBe(HttpRequestType.PUT);
    // A plain object lookup would find the inherited `constructor` here and return a function
    // instead of nothing.
    expect(HttpRequestType.parseEnum('constructor')).toBeUndefined();
  });
});

describe('the host answer', () => {
  // Rows name just the fields they are about. In the first, status 2 outweighs `isSuccessful:
  // false`; in the second, the text '[1]' comes back parsed as a list.
  it.each<[string, unknown, object]>([
    ['status 2 is a success', { status: 2, isSuccessful: false }, { isSuccessFul: true, status: 2 }],
    ['no status reads as 3', { isSuccessful: true, data: '[1]' }, { status: 3, data: [1], responseCode: 0 }],
    ['a body that is no JSON is none', { isSuccessful: true, data: '<html>' }, { data: null }],
    ['nothing at all is a failure', undefined, { isSuccessFul: false, status: 3, data: null }],
  ])('%s', async (_, raw, expected) => {
    // The last row is a failure, which would reject without the false.
    expect(await request(raw, false).build().async()).toMatchObject(expected);
  });

  it('fails the request when it tells of no success', async () => {
    await expect(request({ status: 400 }).build().async()).rejects.toMatchObject({ status: 400 });
  });
});

describe('a sync request', () => {
  it('needs a hook', async () => {
    // The missing hook shows when the request is sent, as a rejection; `build()` still succeeds.
    await expect(request({ status: 2 }).build().sync()).rejects.toThrow(
      'Sync request need hook to process callbacks',
    );
  });

  it('gives the response to the caller first, then to the hook', async () => {
    const seen: unknown[] = [];
    const keep: NetworkResponseProcessor = {
      processResponse: (record, response, extras) => {
        seen.push([record.subUrl, extras]);
        // The hook notes its own entry before it calls `onDone`, so that entry stands ahead of the
        // 5 from the post callback.
        response.onDone();
      },
    };
    const client = clientOn({ status: 2, data: '5' }).hookRegistry({ registerHook: () => ({ keep }) });
    const built = client.build().networkRequestBuilder().subUrl('b').requestHook('keep').extras({ x: 1 });
    await built
      .postCallback((data) => seen.push(data))
      .build()
      .sync();
    seen.push('caller');
    // The hook runs after `sync()` has resolved, so the test gives up one timer turn before it
    // compares the list.
    await new Promise((resolve) => setTimeout(resolve));
    expect(seen).toEqual(['caller', ['b', { x: 1 }], 5]);
  });
});

describe('polling', () => {
  it.each([1, 3])('asks at most %i times', async (count) => {
    // The answer stays 'PENDING', which leaves `maxRetry` as the one thing that ends the polling.
    // The limit includes the first request: 1 means one call, not one call and a retry.
    const api = jest.fn(async () => 'PENDING');
    const context = jest.fn();
    const polling = new PollingService().execute(api).pollIf((answer) => answer === 'PENDING');
    expect(await polling.contextualCallback(context).maxRetry(count).build()).toBe('PENDING');
    expect([api.mock.calls.length, context.mock.calls.length]).toEqual([count, count]);
  });

  it('goes on after a failure only when asked to', async () => {
    // The single rejection is used up by the first call, so each of the two runs needs a mock of
    // its own.
    const failing = () => jest.fn().mockRejectedValueOnce('down').mockResolvedValue('DONE');
    await expect(new PollingService().execute(failing()).maxRetry(5).build()).rejects.toBe('down');
    const api = failing();
    const retrying = new PollingService().execute(api).retryOnFailure(true).maxRetry(5);
    expect(await retrying.build()).toBe('DONE');
    expect(api).toHaveBeenCalledTimes(2);
  });

  it('without a limit goes on until the answer has changed, with a pause between two requests', async () => {
    jest.useFakeTimers();
    const api = jest.fn().mockResolvedValue('PENDING');
    const polling = new PollingService()
      .execute(api)
      .backOff(1000)
      .pollIf((answer) => answer === 'PENDING');
    const answer = polling.build();
    // Requests go out at 0, 1000 and 2000 ms; the fourth is due at 3000, one millisecond after
    // this point.
    await jest.advanceTimersByTimeAsync(2999);
    expect(api).toHaveBeenCalledTimes(3);
    api.mockResolvedValue('DONE');
    // This moves the clock to 4000 ms. The request at 3000 gets 'DONE', and the count of 4 shows
    // that none follows it.
    await jest.advanceTimersByTimeAsync(1001);
    expect(await answer).toBe('DONE');
    expect(api).toHaveBeenCalledTimes(4);
    jest.useRealTimers();
  });
});
