/*
 * Tests that an Event subscribes on construction and ends only its own subscription on unregister,
 * using emitted host events and a replaced host module.
 */
import { putModule } from '../../dev/host/installHost';
import { remote } from '../../dev/host/remoteControl';
import { PnInbox } from '../host/PnInbox';
import { Event } from './Event';

test('unregister ends this subscription alone', () => {
  const heard: unknown[] = [];
  const first = new Event(PnInbox, PnInbox.INBOX_EVENT, (payload) => heard.push(['first', payload]));
  const second = new Event(PnInbox, PnInbox.INBOX_EVENT, (payload) => heard.push(['second', payload]));
  // Both hear `true`; after the first has left, only the second hears `false`, and an event of
  // another name reaches neither.
  remote.emit(PnInbox.INBOX_EVENT, true);
  first.unregister();
  remote.emit(PnInbox.INBOX_EVENT, false);
  remote.emit('OTHER_EVENT', true);
  second.unregister();
  expect(heard).toEqual([
    ['first', true],
    ['second', true],
    ['second', false],
  ]);
});

test('a host module that counts its listeners is told of each', () => {
  const addListener = jest.fn();
  const removeListeners = jest.fn();
  putModule('PnInbox', { addListener, removeListeners });
  new Event(PnInbox, PnInbox.INBOX_EVENT, () => {}).unregister();
  expect(addListener).toHaveBeenCalledWith(PnInbox.INBOX_EVENT);
  // The argument is the number of listeners removed, here the one just added.
  expect(removeListeners).toHaveBeenCalledWith(1);
});
