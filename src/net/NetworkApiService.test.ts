/*
 * Drives `NetworkApiService` against a simulated host, `remote`, which is told what to answer and
 * then asked what it received. The tests follow a request both ways: the record or the arguments
 * that reach the host, and the result that the caller gets back. They also watch two side effects
 * of a failure, the sign-out and the reported event. Throughout, a failed request resolves to a
 * result with an `error` instead of rejecting.
 */
import { remote } from '../../dev/host/remoteControl';
import { NetworkApiService } from './NetworkApiService';
import { registerLogout } from './NetworkMiddleware';

const body = { success: true, data: { id: 7 } };
const logout = jest.fn();

// Every test gets a fresh call count for `logout`, registered as the sign-out that the network
// code triggers. The answers set here are successes; a test that needs a failure overrides them in
// its own body.
beforeEach(() => {
  logout.mockReset();
  registerLogout(logout);
  remote.answer('apis/shop/:rest', body);
  remote.answer('apis/sarnet/v2/auth/login', body);
  remote.answer('apis/dp-ingestion-api/ingestion/v1/bulk', body);
});

/**
 * Only the payloads of the failure events, in a form that can be compared as a list.
 */
const failures = () => remote.events('API_FAILURE_ERROR').map(({ data }) => data);

it('hands the host the whole record in its fixed order', async () => {
  // The values after the headers show up in the record as no token, long poll, its timeout of
  // 120000 and encryption.
  await NetworkApiService.post('apis/shop/v1', { name: 'Asha' }, { 'x-a': '1' }, false, true, 120000, true);
  // Compared as text, not as an object, because the order of the fields matters to the host:
  // moving, adding or renaming a default in `createGenericRestData` fails here. The body carries
  // escaped quotes since it is JSON text inside JSON.
  expect(remote.calls('Api.processRequest')[0]?.[0]).toBe(
    '{"is_multipart":false,"filepath":null,"fileName":null,"multipartFormData":null,' +
      '"baseUrl":"https://api.zub.example","subUrl":"apis/shop/v1","httpMethod":"POST","headers":{"x-a":"1"},' +
      '"queryParams":{},"multiKeyQueryParams":{},"pathParams":{},"formParams":{},' +
      '"singleBodyMediaType":"application/json","bodyJSON":"{\\"name\\":\\"Asha\\"}","extraInfo":null,"priority":3,' +
      '"content-type":null,"connect-timeout":null,"read-timeout":null,"write-timeout":null,"retry-count":0,' +
      '"retry-strategy":"LINEAR_BACKOFF","isTokenRequired":false,"customPlaceholderAuthToken":null,' +
      '"isEncryptionRequired":true,"role":null,"retryPolicy":null,"isMailBoxRequest":true,"isPollMailBoxApi":false,' +
      '"isGroupMailBoxRequest":false,"isAutoDeleteMailbox":true,"shouldDisableChecksum":false,' +
      '"mailboxPollTimeout":120000,"shouldEnableResponseEncryption":false,"killSwitchContext":null,' +
      '"isExternalRequest":false,"shouldEnableRequestCompression":false,"isZorvaneMultipartRequest":false,' +
      '"fileUri":null,"extras":{}}',
  );
});

// Each row holds a name, the call and the fields it must set. Without a body, `post` sends "{}",
// while `get` and `delete` keep null, as the builder refuses a body for them.
it.each<[string, () => Promise<unknown>, object]>([
  [
    'get',
    () => NetworkApiService.get('apis/shop/v1', { page: 2 }),
    { httpMethod: 'GET', queryParams: { page: 2 }, bodyJSON: null, isTokenRequired: true },
  ],
  [
    'post with its defaults',
    () => NetworkApiService.post('apis/shop/v1'),
    { bodyJSON: '{}', isTokenRequired: true, isMailBoxRequest: false, mailboxPollTimeout: 90000 },
  ],
  [
    'put, whose fourth argument is the long-poll flag',
    () => NetworkApiService.put('apis/shop/v1', {}, {}, true),
    { httpMethod: 'PUT', isMailBoxRequest: true, isTokenRequired: true },
  ],
  ['patch', () => NetworkApiService.patch('apis/shop/v1', [1]), { httpMethod: 'PATCH', bodyJSON: '[1]' }],
  [
    'delete',
    () => NetworkApiService.delete('apis/shop/v1', { id: 1 }),
    { httpMethod: 'DELETE', queryParams: { id: 1 }, bodyJSON: null },
  ],
  [
    'upload without a file',
    () => NetworkApiService.upload('apis/shop/v1', {}, { kind: 'SHOP' }),
    {
      is_multipart: true,
      'content-type': 'multipart/form-data',
      filepath: null,
      multipartFormData: { kind: 'SHOP' },
      shouldDisableChecksum: true,
    },
  ],
])('%s sets its part of the record', async (_, call, fields) => {
  await call();
  // Looks only at the fields that the row lists; the full record is pinned by the test above.
  expect(remote.lastRequest('apis/shop/v1')?.record).toMatchObject(fields);
});

it('resolves a success to the response, readable under both names', async () => {
  const result = await NetworkApiService.get('apis/shop/v1');
  expect(result).toMatchObject({
    isSuccessFul: true,
    _isSuccessFul: true,
    data: body,
    _data: body,
    status: 200,
  });
  expect(result.error).toBeUndefined();
  // A success must not post a failure event.
  expect(failures()).toEqual([]);
});

it('downloads to a file of its own name and tells its local path', async () => {
  const result = await NetworkApiService.download('/apis/shop/picture', 'D1');
  // A download goes through its own host call with positional arguments, not through the JSON
  // record, so their order is part of what is checked.
  expect(remote.calls('Api.download')[0]).toEqual([
    'https://api.zub.example/apis/shop/picture',
    {},
    'GET',
    null,
    'DownloadFile-D1.jpg',
    true,
  ]);
  expect(result.data).toEqual({ url: expect.any(String) });

  await NetworkApiService.download('/apis/shop/picture', 'a=/../b');
  // Each slash of the id becomes an underscore, so "a=/../b" gives "a=_.._b" and cannot add
  // folders to the file name. The equals sign and the dots stay.
  expect(remote.calls('Api.download')[1]).toContain('DownloadFile-a=_.._b.jpg');
});

// The path ends in ".." as a step, for which `build` throws. The caller still gets an ordinary
// failure to read, and the empty request list shows that the host was not asked.
it('resolves to a failure and asks nothing when an id would lead to another path', async () => {
  const result = await NetworkApiService.get('apis/shop/v1/..');
  expect(result.error?.errorMsg).toBeTruthy();
  expect(remote.requests()).toEqual([]);
});

it('reports a failed answer without the secrets of its body', async () => {
  remote.fail('apis/shop/v1', 400, 'NO_SHOP', 'Not there');
  // Fields to be left out sit both at the top and inside a record within a list, so the removal
  // has to go down through both. Only `phone` is expected to remain, under `keep`.
  const secrets = {
    otp: '123',
    accountNumber: '5010',
    merchantPanNumber: 'ABCDE1234F',
    merchantPanName: 'Asha',
    clientContext: '{"device":1}',
    appKestrumContext: '{"device":1}',
    keep: [{ token: 't', phone: '98', idNumber: '77', idName: 'Asha', dateOfBirth: { year: 1990 } }],
  };
  const result = await NetworkApiService.post('apis/shop/v1', secrets);
  expect(result).toMatchObject({
    _isSuccessFul: false,
    status: 400,
    data: { code: 'NO_SHOP' },
    error: { statusCode: 400, errorData: { code: 'NO_SHOP' }, displayMode: 'TOAST' },
  });
  // The list has one entry, so a second report of the same failure would fail the test. The
  // payload is encoded twice: the filtered body is JSON text, and that text is encoded once more.
  expect(failures()).toEqual([
    expect.objectContaining({
      errorCode: 'NO_SHOP',
      serverMessage: 'Not there',
      errorMessage: result.error?.errorMsg,
      statusCode: 400,
      url: 'https://api.zub.example/apis/shop/v1',
      serviceName: 'shop',
      method: 'POST',
      requestPayload: JSON.stringify('{"keep":[{"phone":"98"}]}'),
    }),
  ]);
  expect(logout).not.toHaveBeenCalled();
});

// `data` is an empty object, so callers can read fields of it without a check, while `errorData`
// stays null to show that nothing was sent. The payload 'null' is the encoded missing body of a
// GET.
it('has an empty body and no error data when the server sent none', async () => {
  remote.failEmpty('apis/shop/v1', 500);
  const result = await NetworkApiService.get('apis/shop/v1');
  expect(result).toMatchObject({ data: {}, error: { statusCode: 500, errorData: null } });
  expect(failures()).toEqual([expect.objectContaining({ statusCode: 500, requestPayload: 'null' })]);
});

// The numbers are the expected sign-outs and failure events. A 401 on an ordinary path signs out
// without an event, on the login path it is reported without a sign-out, and on the bulk ingestion
// path it does neither.
it.each([
  ['apis/shop/v1', 1, 0],
  ['apis/sarnet/v2/auth/login', 0, 1],
  ['apis/dp-ingestion-api/ingestion/v1/bulk', 0, 0],
])('a 401 on %s signs out %i times and posts %i events', async (path, logouts, events) => {
  remote.failEmpty(path, 401);
  const result = await NetworkApiService.post(path);
  expect(result.error?.statusCode).toBe(401);
  expect(logout).toHaveBeenCalledTimes(logouts);
  expect(failures()).toHaveLength(events);
});

it('resolves when the host itself fails, and then neither signs out nor reports', async () => {
  remote.answerCall('Api.processRequest', async () => {
    // The thrown error carries status 401 on purpose: a failure of the host call itself must not
    // be taken for the server's refusal, which would sign the agent out.
    throw Object.assign(new Error('bridge'), { status: 401 });
  });
  const result = await NetworkApiService.get('apis/shop/v1');
  // The pattern asks for at least one character, so the caller has a message to show even here.
  expect(result).toMatchObject({ data: {}, error: { errorMsg: expect.stringMatching(/./) } });
  expect(logout).not.toHaveBeenCalled();
  expect(failures()).toEqual([]);
});
