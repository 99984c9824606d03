/*
 * Checks which body and error the three binders give their callback, and which codes make a
 * refusal count as no answer.
 */
import {
  DataSourceCallbackBind,
  dataSourceCallbackBindAlwaysData,
  dataSourceCallbackBindPlainResp,
  isUnanswered,
} from './resultHandlers';

const good = { success: true };
const refused = { success: false };
const error = { errorMsg: 'No', statusCode: 400, errorData: null, displayMode: 'TOAST' as const };

// The same refused body becomes `{}` when checked but passes with 'always', which turns away just
// null and undefined. A missing error turns into `{}` beside an accepted body.
it.each([
  ['checked', DataSourceCallbackBind, good, undefined, [good, {}]],
  ['checked', DataSourceCallbackBind, refused, error, [{}, error]],
  ['plain', dataSourceCallbackBindPlainResp, undefined, error, [undefined, error]],
  ['always', dataSourceCallbackBindAlwaysData, refused, undefined, [refused, {}]],
  ['always', dataSourceCallbackBindAlwaysData, null, error, [{}, error]],
])('%s: calls back with the body it accepts', async (_, bind, data, failure, expected) => {
  const callback = jest.fn();
  await bind(Promise.resolve({ data, error: failure }), callback);
  // Comparing the whole call list also proves that the callback ran once.
  expect(callback.mock.calls).toEqual([expected]);
});

it('turns a rejection into an empty body with its error', async () => {
  const callback = jest.fn();
  await DataSourceCallbackBind(Promise.reject({ error }), callback);
  expect(callback.mock.calls).toEqual([[{}, error]]);
});

// The body has content, so the codes alone decide: 3 with 503 counts because one code from 500 up
// is enough.
it.each([
  [{ status: 500, responseCode: 0 }, true],
  [{ status: 3, responseCode: 503 }, true],
  [{ status: 400, responseCode: 400 }, false],
])('a refusal that the host codes as %j is a failure of the service: %s', (codes, expected) => {
  expect(isUnanswered({ data: refused, ...codes })).toBe(expected);
});
