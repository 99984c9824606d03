/*
 * Renders `Listing` with tasks built by `readTask` and checks what a user sees and what reaches
 * the caller or the host. Four things are covered: the arguments of `onSelect`, the texts on a
 * card for given fields, which cards are drawn again when a page arrives, and a phone call when
 * the host refuses a step. `task` supplies the least a card needs, and `show` waits until the
 * screen has settled.
 */
import { act } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { letTimePass, press, settle, tap } from '../../../../test/steps';
import { shows, withTaskScreens } from '../../../../test/tasks';
import { Observable } from '../../../utils/Observable';
import { useObservable } from '../../../utils/useObservable';
import { readTask } from '../shared/readTaskRecords';
import type { TaskInstance } from '../shared/taskRecords';
import type { ListingProps } from './Listing';
import { Listing } from './Listing';

withTaskScreens();

const task = (fields: object) =>
  readTask({ taskInstanceId: 'T1', entityMeta: { name: 'Chai Katta' }, ...fields });

const show = async (props: ListingProps) => {
  await renderScreen(<Listing islistPage {...props} />);
  await settle();
};

it('hands over the entity with the task’s request fields and place, once for a double tap', async () => {
  const onSelect = jest.fn();
  // Both sources carry a name: the request fields are spread after the entity's own, so 'Other'
  // replaces 'Chai Katta', and the place is added last.
  const chosen = task({ listingRequestMeta: { name: 'Other', zone: 'Z' }, location: { lat: 1, lon: 2 } });
  await show({ data: [chosen], onSelect });
  await press('Chai Katta');
  await letTimePass(70);
  await tap('Chai Katta');
  expect(onSelect.mock.calls).toEqual([[{ name: 'Other', zone: 'Z', location: { lat: 1, lon: 2 } }, chosen]]);
});

it.each<[object, (string | RegExp)[], (string | RegExp)[]]>([
  [
    { taskStatus: 'STARTED', resheduledAt: 1, badges: ['HIGH_PRIORITY', 'ODD'] },
    ['Started', /Expired/, 'High Priority'],
    ['View Comments'],
  ],
  [{ taskStatus: 'COMPLETED', resheduledAt: 1 }, [], [/Reminder/]],
  [{ leadIntent: 'NOT_INTERESTED' }, ['Not interested', 'View Comments', 'View History'], []],
  [
    { attributes: [{ value: 1.5, displayText: 'kms', unit: 'km', label: 'Far' }, null] },
    ['Far :', '1.5', 'km'],
    ['kms'],
  ],
])('the card of %j', async (fields, shown, hidden) => {
  await show({ data: [task(fields)] });
  // `filter` keeps the order, so equality demands that each shown text is there and that no hidden
  // one is.
  expect([...shown, ...hidden].filter(shows)).toEqual(shown);
});

const GrowingList = ({ data }: { data: Observable<TaskInstance[]> }) => (
  <Listing data={useObservable(data)} onSelect={() => {}} />
);

it('a new page draws none of the earlier cards again', async () => {
  const drawn = jest.fn(() => 'First');
  // `Tile` reads the description whenever it draws, so this getter counts the drawings of the
  // first card.
  const first = Object.defineProperty(task({ taskStatus: 'STARTED', resheduledAt: 1 }), 'description', {
    get: drawn,
  });
  const data = new Observable([first]);
  await renderScreen(<GrowingList data={data} />);
  await settle();
  drawn.mockClear();
  // `first` must stay the same object, since tiles compare their task by identity. Its reminder is
  // rebuilt, but counts as unchanged while its text is equal.
  await act(async () => data.set([first, task({ description: 'Second' })]));
  await letTimePass(500);
  expect(shows('Second')).toBe(true);
  expect(drawn).not.toHaveBeenCalled();
});

it.each([
  [undefined, ['tel:98765'], 1],
  ['getPhoneStatePermission', [], 0],
  ['register', [], 1],
])('a call to the holder with %s refused', async (refused, dialled, events) => {
  // In the `undefined` row nothing is refused, and the number is dialled.
  if (refused) remote.answerCall(`OutGoingCallListener.${refused}`, () => Promise.reject(new Error('No')));
  await show({
    showAttributesWithlabel: true,
    data: [task({ agentMeta: { name: 'Deepa', cta: { type: 'CALL', value: '98765' } } })],
  });
  await tap('CALL');
  expect(remote.openedUrls()).toEqual(dialled);
  expect(remote.events('SERVICEABLE_AGENT_CALL_CLICKED')).toHaveLength(events);
});
