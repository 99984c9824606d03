/*
 * Exercises the list of half-onboarded merchants against a simulated backend: paging, refreshing,
 * retrying a failed first page and resuming a merchant from its row. Assertions look at the
 * requests sent and at the store as well as the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, RefreshControl } from 'react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { FOS, merchantAt, openMerchantAt, startWithoutMerchant } from '../../../../test/onboarding';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { settle, tap } from '../../../../test/steps';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { readNumber } from '../../../utils/read';
import { currentMerchant } from '../storeReaders';
import { PendingOnboarding } from './PendingOnboarding';

const LISTING = `POST ${FOS}/merchant/listing`;

beforeEach(startWithoutMerchant);
afterEach(() => jest.useRealTimers());

const open = async () => {
  await renderScreen({ route: 'PendingOnboarding', screen: PendingOnboarding, beneath: ['ZubDashboard'] });
  await settle();
};

const list = () => screen.UNSAFE_getByType(FlatList);
const rows = () => AppStore.getState().merchantList.pendingMerchantList;

/**
 * Begins a momentum scroll before reporting the end, the order in which a real fling raises these
 * events.
 */
const scrollToEnd = async () => {
  fireEvent(list(), 'momentumScrollBegin');
  fireEvent(list(), 'endReached');
  await settle();
};

test('a refused page keeps the total and is asked for again; after the last one nothing is', async () => {
  await open();
  remote.fail(LISTING);
  await scrollToEnd();
  expect(screen.getByText('18 merchants')).toBeOnTheScreen();
  remote.restore(LISTING);
  await scrollToEnd();
  await scrollToEnd();
  // Opening asks for page 1, the refused scroll for page 2 and the next scroll for page 2 again.
  // With 15 + 3 = 18 rows the list is complete, so the third scroll asks for nothing.
  expect(remote.requests(LISTING).map(({ body }) => readNumber(body, 'pageNo'))).toEqual([1, 2, 2]);
  expect(rows()).toHaveLength(18);
});

test('a page that was out does not land in a refreshed list', async () => {
  await open();
  const secondPage = remote.hold(LISTING);
  await scrollToEnd();
  // Lets the refresh be answered while the second page stays held back.
  remote.restore(LISTING);
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  secondPage.answer();
  await settle();
  // Only the refreshed first page counts; the late page would have added its 3 rows.
  expect(rows()).toHaveLength(15);
});

test('a failed first page offers another try', async () => {
  remote.fail(LISTING);
  await open();
  // An answer without a list counts as an empty one, not as another failure.
  remote.answer(LISTING, { success: true, data: {} });
  await tap('RETRY AGAIN');
  expect(screen.getByText('No Merchants Available')).toBeOnTheScreen();
});

test('a row resumes its merchant with nothing of the last one, unless its request is in process', async () => {
  // Leaves a previous merchant and a running session behind, so that resuming has something to
  // clear.
  await openMerchantAt('QR_DOC_ADDED');
  new TimerDataProvider().startTimer();
  await open();
  await tap('READY TO SUBMIT');
  expect(remote.toasts()).toEqual(['Request is already in process']);

  await tap('BANK LINKED');
  // ReviewDetails appears once, so the row in process opened nothing.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PendingOnboarding', 'ReviewDetails']);
  expect(currentMerchant().merchantId).toBe(merchantAt('ACCOUNT_LINKED').merchantId);
  expect(currentMerchant().bankDetails).toEqual({});
  expect(AppStore.getState().currentMerchantQRDetails.qrCode).toEqual([]);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
});
