import { remote } from '../../dev/host/remoteControl';
import { PnInbox } from '../host/PnInbox';
import { Event } from './Event';

test('unregister ends this subscription alone', () => {
  const heard: unknown[] = [];
  const first = new Event(PnInbox, remote.INBOX_EVENT, (payload) => heard.push(['first', payload]));
  const second = new Event(PnInbox, remote.INBOX_EVENT, (payload) => heard.push(['second', payload]));
  remote.emit(remote.INBOX_EVENT, true);
  first.unregister();
  remote.emit(remote.INBOX_EVENT, false);
  remote.emit('OTHER_EVENT', true);
  second.unregister();
  expect(heard).toEqual([
    ['first', true],
    ['second', true],
    ['second', false],
  ]);
});
