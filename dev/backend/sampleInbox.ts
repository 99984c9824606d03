/*
 * Builds three inbox messages whose times are counted back from `now`, so they look recent
 * whenever the backend starts. The texts are fixed; the ids of the first message come from the
 * sample merchants.
 */
import type { InboxMessage } from '../host/HostState';
import { MERCHANTS, STORES } from './world/sampleMerchants';

const HOUR = 3_600_000;

const message = (
  id: number,
  showAt: number,
  seen: boolean,
  title: string,
  subTitle: string,
  nav: InboxMessage['template']['nav'],
): InboxMessage => ({
  id,
  groupingKey: `group-${id}`,
  seen,
  showAt,
  template: { nav, templateParams: { value: { title, subTitle } } },
});

/**
 * Turns an object into a list of entries: `{ url: 'x' }` becomes `{ data: [{ key: 'url', value:
 * 'x' }] }`.
 */
const pairs = (values: Record<string, unknown>): object => ({
  data: Object.entries(values).map(([key, value]) => ({ key, value })),
});

export function sampleInbox(now: number): InboxMessage[] {
  // Newest first: 15 minutes, 3 hours and 30 hours old, with only the oldest seen.
  return [
    message(1, now - HOUR / 4, false, 'New task near you', 'Lakshmi Provision Store wants a speaker.', {
      key: 'store',
      params: {
        redirection_data: pairs({
          merchantId: MERCHANTS.lakshmi,
          storeId: STORES.lakshmi,
        }),
      },
    }),
    message(2, now - 3 * HOUR, false, 'Training', 'See how to place a QR code in two minutes.', {
      key: 'pwweb',
      params: {
        redirection_data: pairs({ url: 'https://www.zorvane.example/zub/training', title: 'Training' }),
      },
    }),
    message(3, now - 30 * HOUR, true, 'Well done', 'You reached your points for this week.', {
      key: 'dashboard',
    }),
  ];
}
