import { act } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { DateTimePickerModal } from './DateTimePickerModal';

/**
 * Months count from zero: at(12, 9) is 12 February 2022, 09:00 local time.
 */
const at = (day: number, hour: number) => new Date(2022, 1, day, hour);

const onConfirm = jest.fn();
const onCancel = jest.fn();

const picker = (props: object = {}) => (
  <DateTimePickerModal
    isVisible
    mode="datetime"
    value={at(12, 9)}
    minimumDate={at(10, 15)}
    maximumDate={at(20, 12)}
    onConfirm={onConfirm}
    onCancel={onCancel}
    {...props}
  />
);

/**
 * The async act lets the promise behind the dialog settle, so the next dialog or the callback is
 * there once this is awaited.
 */
const answer = (date: Date) => act(async () => remote.datePicker()?.pick(date));

beforeEach(() => jest.clearAllMocks());

test('asks for the day, then for the time, and keeps to the limits', async () => {
  renderWithTheme(picker());
  expect(remote.datePicker()).toMatchObject({ mode: 'date', earliest: at(10, 15), latest: at(20, 12) });
  await answer(at(10, 9));
  expect(remote.datePicker()).toMatchObject({ mode: 'time', value: at(10, 9) });
  await answer(at(10, 11));
  // 11:00 on the 10th lies before the minimum of 15:00 that day, so the answer is raised to 15:00.
  expect(onConfirm.mock.calls).toEqual([[at(10, 15)]]);
  expect(onCancel).not.toHaveBeenCalled();
});

test('answers the owner as it was last drawn', async () => {
  const later = jest.fn();
  const { rerender } = renderWithTheme(picker({ mode: 'date' }));
  rerender(picker({ mode: 'date', onConfirm: later }));
  await answer(at(11, 9));
  expect(later.mock.calls).toEqual([[at(11, 9)]]);
  expect(onConfirm).not.toHaveBeenCalled();
});

test('cancelling either dialog cancels', async () => {
  renderWithTheme(picker());
  await answer(at(11, 9));
  await act(async () => remote.datePicker()?.cancel());
  expect(onConfirm).not.toHaveBeenCalled();
  expect(onCancel).toHaveBeenCalledTimes(1);
});

test('starts within its limits and bears limits in the wrong order', () => {
  // The maximum, the 2nd, precedes the minimum, so both limits become the 10th at 15:00 and the
  // value is raised to it.
  renderWithTheme(picker({ value: at(1, 9), maximumDate: at(2, 9) }));
  expect(remote.datePicker()).toMatchObject({ value: at(10, 15), earliest: at(10, 15), latest: at(10, 15) });
});

test('goes with its owner, who then hears nothing', async () => {
  const { rerender } = renderWithTheme(picker());
  rerender(picker({ isVisible: false }));
  await act(async () => {});
  expect(remote.datePicker()).toBeUndefined();
  expect(onCancel).not.toHaveBeenCalled();
});
