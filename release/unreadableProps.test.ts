/*
 * Passes prop objects to `unreadableProps` and compares the texts it returns, in order, with the
 * expected ones. The last row holds values that must yield nothing: `text: '4px'` passes because
 * no pattern knows that name.
 */
import { unreadableProps } from './unreadableProps';

test.each([
  [{ gap: '4px 16px' }, ['gap: "4px 16px"']],
  [{ marginTop: '1rem', maxWidth: 'undefinedpx' }, ['marginTop: "1rem"', 'maxWidth: "undefinedpx"']],
  [{ fontSize: '14', opacity: '50%' }, ['fontSize: "14"', 'opacity: "50%"']],
  [{ borderTopLeftRadius: '8px' }, ['borderTopLeftRadius: "8px"']],
  [{ transform: [{ rotate: '45deg' }, { translateY: '2em' }] }, ['translateY: "2em"']],
  [{ width: '50%', marginLeft: 'auto', gap: 4, borderRadius: '50%', fontWeight: '700', text: '4px' }, []],
])('of %j a native view cannot read %j', (props, unreadable) => {
  expect(unreadableProps(props)).toEqual(unreadable);
});
