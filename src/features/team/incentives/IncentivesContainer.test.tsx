/*
 * Opens the incentives screen as an agent and checks it against prepared answers: a failure with a
 * retry, the steps between months, and a success without months.
 */
import { screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openAs } from '../../../../test/openAs';
import { tap } from '../../../../test/steps';
import { IncentiveTexts } from './IncentiveSummaryProviderImpl';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  // Pending fake timers are dropped before the real ones return, so none is left over for the next
  // test.
  jest.clearAllTimers();
  jest.useRealTimers();
});

const INCENTIVES = 'GET apis/sarnet/v1/user/incentive';
const arrows = () => screen.queryAllByLabelText(/ month$/).length;

it('a failure offers a retry; then the left arrow leads through the months', async () => {
  remote.fail(INCENTIVES, 400, 'X', 'Not yet');
  await openAs('Agent', 'AgentIncentives');
  expect(screen.getByText('Not yet')).toBeTruthy();
  remote.restore(INCENTIVES);
  await tap('RETRY');
  for (const text of ['₹1950', 'Incentive Breakup (INR)', 'Activity Count'])
    expect(screen.getByText(text)).toBeTruthy();

  const counts = [arrows()];
  for (const label of ['Earlier month', 'Earlier month', 'Later month']) {
    await tap(label);
    counts.push(arrows());
  }
  // There are three months. The first place has only the earlier arrow, the middle both, the last
  // only the later one, and the step back ends in the middle, whose total is expected next.
  expect(counts).toEqual([1, 2, 1, 2]);
  expect(screen.getByText('₹3150')).toBeTruthy();
  // Only the retry counts as a success, and toMatchObject compares the array's length too.
  expect(remote.events('FETCH_INCENTIVES_SUCESS')).toMatchObject([{ data: { incentiveListLength: 3 } }]);
});

it('an answer without months offers no retry', async () => {
  remote.answer(INCENTIVES, { success: true, data: {} });
  await openAs('Agent', 'AgentIncentives');
  expect(screen.getByText(IncentiveTexts.DEFAULT_ERROR)).toBeTruthy();
  expect(screen.queryByText('RETRY')).toBeNull();
});
