/*
 * Pins who hears an `Observable` and when: on subscribing, on every set, and when callbacks are
 * removed in the middle of a round.
 */
import { Observable } from './Observable';

test('a subscriber hears the value it brings, then every set, equal ones too, until it is removed', async () => {
  const observable = new Observable('start');
  const heard: string[] = [];
  const callback = (value: string) => heard.push(value);
  observable.subscribe(callback, 'stored', true);
  observable.set('new');
  observable.set('new');
  await observable.unsubscribe(callback);
  observable.set('late');
  expect(heard).toEqual(['stored', 'new', 'new']);
});

test('a callback may remove itself or another during the round', () => {
  const observable = new Observable(0);
  const heard: string[] = [];
  const second = () => heard.push('second');
  const first = () => {
    heard.push('first');
    // `unsubscribe` deletes at once, before its promise settles, so `set` finds `second` gone when
    // it gets there: 'first' is heard in one round, 'third' in both.
    void observable.unsubscribe(first);
    void observable.unsubscribe(second);
  };
  observable.subscribe(first);
  observable.subscribe(second);
  observable.subscribe(() => heard.push('third'));
  observable.set(1);
  observable.set(2);
  expect(heard).toEqual(['first', 'third', 'third']);
});
