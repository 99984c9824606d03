import { remote } from '../../dev/host/remoteControl';
import { apiPath, withQuery } from './apiPath';
import { NetworkApiService } from './NetworkApiService';

const SHOPS = 'apis/shop/v1';

it.each([
  ['M-12_a.b', 'M-12_a.b'],
  ['shop@bank', 'shop@bank'],
  [-12.5, '-12.5'],
  ['../other?all=1&x#y', '..%2Fother%3Fall%3D1%26x%23y'],
  ['apis/other', 'apis%2Fother'],
  ['%40 +', '%2540%20%2B'],
  ['न😀', '%E0%A4%A8%F0%9F%98%80'],
  ['cut\uD83D', 'cut%EF%BF%BD'],
])('keeps the value %j within its step and its query field', (value, sent) => {
  expect(apiPath`${SHOPS}/${value}/assign?q=${value}`).toBe(`${SHOPS}/${sent}/assign?q=${sent}`);
  expect(withQuery(SHOPS, { q: value })).toBe(`${SHOPS}?q=${sent}`);
});

it('trusts a first value only when it is a service prefix that opens the path', () => {
  expect(apiPath`${apiPath`${SHOPS}/${'a b@c'}`}/stores`).toBe('apis/shop/v1/a%20b@c/stores');
  expect(apiPath`${'a/b'}/assign`).toBe('a%2Fb/assign');
  expect(apiPath`${'apis/a?b'}/assign`).toBe('apis%2Fa%3Fb/assign');
  expect(apiPath`/${'apis/a'}`).toBe('/apis%2Fa');
});

it('leaves out only the absent fields of a query, and goes on with one that has begun', () => {
  expect(withQuery('a?b=1', { page: 0, all: false, text: '', from: null, to: undefined })).toBe(
    'a?b=1&page=0&all=false&text=',
  );
  expect(withQuery('a', { to: undefined })).toBe('a');
});

it.each(['.', '..'])('sends nothing for the id %j', async (id) => {
  const result = await NetworkApiService.get(apiPath`${SHOPS}/${id}/stores`);
  expect(result.error).toBeDefined();
  expect(remote.requests()).toEqual([]);
});
