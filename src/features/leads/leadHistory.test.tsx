/*
 * Checks the history of one lead, page by page, the sentences built from its changes, and the list
 * from which a store's histories are opened. Pages are held or failed on the simulated backend to
 * show which requests are made and which answers count. The sentence builder is called directly,
 * without a screen.
 */
import { act, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { remote } from '../../../dev/host/remoteControl';
import { closeErrorModal } from '../../../test/errorModal';
import { renderScreen } from '../../../test/renderScreen';
import { layOutShortList } from '../../../test/scrollList';
import { press, topRoute } from '../../../test/steps';
import { leadHistoryConfig } from '../../config/families/tasks/leadHistoryConfig';
import { LeadHistory } from './history/LeadHistory';
import { getHistoryInfo } from './history/LeadHistoryDataProviderImpl';
import { LeadHistoryListContainer } from './historyList/LeadHistoryListContainer';

const HISTORY = 'GET apis/holvern/v1/task/instance/:id/history';
const ACTIONS = 'GET apis/holvern/v1/user/console/actions/category/:type';

/**
 * historyCount is the total over all pages, so paging should end once three rows are loaded.
 */
const page = (...history: object[]) => ({ success: true, data: { history, historyCount: 3 } });
const comment = (finalValue: string) => ({ fieldName: 'COMMENT', changeType: 'ADDED', finalValue });
/**
 * Calls the list's handlers in the order a real scroll would: the drag starts before the end is
 * reached.
 */
const reachEnd = () =>
  act(async () => {
    const list = screen.UNSAFE_getByType(FlatList).props;
    list.onScrollBeginDrag();
    list.onEndReached();
  });

test('a failed page is asked for again, and its rows join the day that shows already', async () => {
  remote.answer(HISTORY, page({ key: 'Monday', data: [comment('one')] }));
  await renderScreen({ route: 'LeadHistory', screen: LeadHistory, params: { taskInstanceId: 'T/1' } });
  remote.fail(HISTORY);
  await reachEnd();
  await closeErrorModal();
  const held = remote.hold(HISTORY);
  // Asked for twice while the answer is held; the second must not send a request of its own.
  await reachEnd();
  await reachEnd();
  await act(async () =>
    held.answer(page({ key: 'Monday', data: [comment('two')] }, { key: 'Sunday', data: [comment('three')] })),
  );
  // One row from the first page and two from the second make 3, the full count, so this last
  // scroll sends nothing.
  await reachEnd();
  // Page 2 appears twice, for the failure and its retry. The id is the last path segment but one,
  // and its slash arrives encoded as %2F.
  expect(
    remote.requests(HISTORY).map(({ path, query }) => `${path.split('/').at(-2)} ${query.pageNo}`),
  ).toEqual(['T%2F1 1', 'T%2F1 2', 'T%2F1 2']);
  expect(screen.getAllByText(/day$/).map(({ props }) => props.children)).toEqual(['Monday', 'Sunday']);
});

test('a first page that leaves room brings the second', async () => {
  jest.useFakeTimers();
  const first = remote.hold(HISTORY);
  await renderScreen({ route: 'LeadHistory', screen: LeadHistory, params: { taskInstanceId: 'T1' } });
  // The rows are laid out before and after the first answer, as it is a list too short to scroll
  // that must fetch on its own.
  await layOutShortList(200);
  await act(async () => first.answer(page({ key: 'Monday', data: [comment('one')] })));
  await layOutShortList(300);
  jest.useRealTimers();
  expect(remote.requests(HISTORY).map(({ query }) => Number(query.pageNo))).toEqual([1, 2]);
});

// The rows cover values that could upset the text: $& has a special meaning in String.replace and
// must come out literally, as must a placeholder inside a value. A missing date leaves its place
// empty, and constructor, which every plain object inherits, must not pass for a configured field.
test.each([
  [
    'COMMENT',
    'MODIFIED',
    '$& <finalValue>',
    'b',
    'Comment changed from <b>`$& <finalValue>`<b> to <b>`b`<b>',
  ],
  ['WHEN', 'MODIFIED', String(new Date(2026, 0, 2).getTime()), undefined, '02/01 to '],
  ['constructor', 'ADDED', 'a', 'b', ''],
])('the sentence of a change of %s', (fieldName, changeType, initialValue, finalValue, text) => {
  const WHEN = { type: 'DATE', formatType: 'DD/MM', textMap: { MODIFIED: '<initialValue> to <finalValue>' } };
  const change = {
    fieldName,
    changeType,
    initialValue,
    finalValue,
    day: '',
    updatedAt: 0,
    updatedByName: '',
    updatedByRole: '',
  };
  expect(getHistoryInfo(change, { ...leadHistoryConfig, WHEN }).text).toBe(text);
});

describe("a store's kinds of leads", () => {
  const open = () =>
    renderScreen({
      route: 'LeadHistoryList',
      screen: LeadHistoryListContainer,
      params: { merchantId: 'M', storeId: 'S' },
    });

  test("only the chosen chip's answer counts", async () => {
    const slow = remote.hold(ACTIONS);
    await open();
    // Ends the hold for later requests only; the first category's request is still waiting.
    remote.restore(ACTIONS);
    await press('Lending');
    // The late answer belongs to the first category. Were it shown, the Lending row pressed next
    // would be missing.
    await act(async () => slow.answer({ success: true, data: [{ actionId: 'LEAD', description: 'Late' }] }));
    await press('Business loan leads');
    expect(topRoute()?.params).toEqual({
      fetchEntity: true,
      entityDetail: { actionId: 'LOAN_LEAD', category: 'LENDING', merchantId: 'M', storeId: 'S' },
    });
  });

  test('a failure is no empty list, and does not outlast its chip', async () => {
    remote.fail(ACTIONS, 500, 'DOWN', 'Later');
    await open();
    screen.getByText('Later');
    remote.restore(ACTIONS);
    await press('Insurance');
    // The next chip's empty list brings the text for no history, in place of the failure's
    // message.
    screen.getByText('Lead history not available');
  });
});
