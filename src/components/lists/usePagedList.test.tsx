/*
 * Follows paging from the host's answers through `NetworkApiService`, `Pager` and `usePagedList`
 * to the rows on screen. Each answer or failure is set up before the step that sends the request.
 */
import { act, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { FlatList } from 'react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderScreen } from '../../../test/renderScreen';
import { press } from '../../../test/steps';
import { NetworkApiService } from '../../net/NetworkApiService';
import { ErrorComponent } from '../../uikit/status/ErrorComponent';
import { Body } from '../../uikit/text/textStyles';
import type { PageAnswer, PageRequest } from '../../utils/Pager';
import { Pager } from '../../utils/Pager';
import { readFlag, readList, readNumber } from '../../utils/read';
import { useDataProvider } from '../hooks/useDataProvider';
import { GenericList } from './GenericList';
import { usePagedList } from './usePagedList';

const Name = Body.L().Regular;

/**
 * An answer without the success flag becomes an error, with an empty text if no message came
 * along.
 */
const fetchShops = async ({ pageNo, pageSize }: PageRequest, city: string): Promise<PageAnswer<string>> => {
  const { data, error } = await NetworkApiService.post('apis/shops', { city, pageNo, pageSize });
  if (!readFlag(data, 'success')) return { error: error?.errorMsg ?? '' };
  return { items: readList(data, 'shops').map(String), total: readNumber(data, 'total') };
};

const Shops = ({ city }: { city: string }) => {
  // With two items to a page, a total of 3 makes two pages: Shop A and B, then Shop C.
  const pager = useDataProvider((life) => new Pager({ life, pageSize: 2, fetchPage: fetchShops }));
  // `void` drops the result of `load`, because React takes whatever an effect returns for its
  // cleanup function.
  useEffect(() => void pager.load(city), [pager, city]);
  return (
    <GenericList
      {...usePagedList(pager)}
      renderItem={({ item }) => <Name>{item}</Name>}
      ErrorComponent={<ErrorComponent buttonText="RETRY" onRetry={pager.retry} />}
    />
  );
};

test('a failed first page shows the error view; a failed later one keeps the rows', async () => {
  // Reads the handler anew at each call, since every render may bring another; the async `act`
  // lets the answer arrive.
  const reachEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
  remote.fail('POST apis/shops');
  await renderScreen(<Shops city="Pune" />);
  remote.answer('POST apis/shops', { success: true, shops: ['Shop A', 'Shop B'], total: 3 });
  await press('RETRY');
  remote.fail('POST apis/shops');
  await reachEnd();
  // The failure is there, but `showError` also needs an empty list, so both rows stay.
  expect(screen.getAllByText(/^Shop/)).toHaveLength(2);
  remote.answer('POST apis/shops', { success: true, shops: ['Shop C'], total: 3 });
  await reachEnd();
  // All 3 of 3 items are loaded by now, so this end asks for nothing.
  await reachEnd();
  expect(screen.getAllByText(/^Shop/)).toHaveLength(3);
  // The failed first page, its retry, the failed second page and its second attempt.
  expect(remote.requests('POST apis/shops')).toHaveLength(4);
});
