/*
 * Types into the field through fired events and checks what the surrounding form is told and how
 * label, placeholder, masking and native props answer. Form plays the screen: it keeps the text,
 * so a second change starts from the result of the first. The helpers look elements up anew at
 * each call and so show the state after the latest event.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { AppTheme } from '../../uikit/theme/AppTheme';
import { TestPropsInjector } from '../TestPropsInjector';
import { InputForwardRef } from './InputForwardRef';
import { InputWithFloatingLabel } from './InputWithFloatingLabel';

type Props = ComponentProps<typeof InputForwardRef>;

const entry = () => screen.getByLabelText('Phone');

const labelTop = () => StyleSheet.flatten(screen.getByText('Phone').props.style).top;
/**
 * These repeat the offsets in InputWithFloatingLabel for platforms other than iOS, so both places
 * must change together.
 */
const [AT_REST, FLOATING] = [15, -10];

const Form = ({ value: first = '', handleChange, ...props }: Props) => {
  const [value, setValue] = useState(first);
  return (
    <InputForwardRef
      fieldName="Phone"
      value={value}
      handleChange={(text, name) => {
        // Without this the entry would go back to its first text, and the next change would be
        // compared with a stale value.
        setValue(text);
        handleChange?.(text, name);
      }}
      {...props}
    />
  );
};

// The second pattern has no global flag, so a plain replace would stop at the hyphen in '1-2a3'
// and leave the letter. Both must give '123'.
test.each([/\D/g, /\D/])('the pattern %s cuts out every match before the form sees the text', (regex) => {
  const handleChange = jest.fn();
  renderWithTheme(<Form regex={regex} handleChange={handleChange} />);
  fireEvent.changeText(entry(), '1-2a3');
  fireEvent.changeText(entry(), '1234 ');
  expect(handleChange.mock.calls).toEqual([
    ['123', 'Phone'],
    ['1234', 'Phone'],
  ]);
  expect(entry()).toHaveDisplayValue('1234');
});

// Each row holds the text before, the text typed or pasted, and the texts the form receives.
// '098765 43210' has eleven digits and loses its leading 0; '919876543210' loses 91, but
// '9198765432' has just ten digits and keeps it. '987654321012' has no such prefix and is cut
// after ten. A digit put into the middle of a full number, as in '98765143210', is refused.
test.each([
  ['', '98765 43210', ['9876543210']],
  ['', '+91 98765-43210', ['9876543210']],
  ['', '919876543210', ['9876543210']],
  ['', '098765 43210', ['9876543210']],
  ['9123456789', '098765 43210', ['9876543210']],
  ['9123456789', '91 98765 43210', ['9876543210']],
  ['', '9198765432', ['9198765432']],
  ['', '987654321012', ['9876543210']],
  ['9876543210', '91234 56789', ['9123456789']],
  ['9876543210', '987654321', ['987654321']],
  ['9876543210', '98765143210', []],
  ['9876543210', '9876543210a', []],
])('ten digits at most: %j changed to %j gives the form %j', (value, typed, expected) => {
  const handleChange = jest.fn();
  renderWithTheme(<Form regex={/\D/g} maxLength={10} value={value} handleChange={handleChange} />);
  // The platform cuts at the entry's own limit before anybody sees the text.
  fireEvent.changeText(entry(), typed.slice(0, entry().props.maxLength));
  // An empty list means handleChange was not called at all, as when the cut text equals the one
  // already held.
  expect(handleChange.mock.calls.map(([text]) => text)).toEqual(expected);
});

test('a form can lead from field to field', () => {
  const ref = createRef<TextInput>();
  // One flat list records the order of the callbacks as well as their arguments: blur passes the
  // field name, the other two the id.
  const told: unknown[] = [];
  renderWithTheme(
    <Form
      id="3"
      ref={ref}
      onFocus={(id) => told.push('focus', id)}
      onSubmit={(id) => told.push('submit', id)}
      onBlur={(name) => told.push('blur', name)}
    />,
  );
  expect(typeof ref.current?.focus).toBe('function');
  fireEvent(entry(), 'focus', { nativeEvent: {} });
  fireEvent(entry(), 'submitEditing', { nativeEvent: {} });
  fireEvent(entry(), 'blur', { nativeEvent: {} });
  expect(told).toEqual(['focus', '3', 'submit', '3', 'blur', 'Phone']);
});

// The field's editable is inverted on its way down, so true locks the entry. When both are given,
// type wins over keyboardType.
test.each<[Props, object]>([
  [{}, { editable: true, returnKeyType: 'next' }],
  [
    { editable: false, keyType: 'done' },
    { editable: true, returnKeyType: 'done' },
  ],
  [{ editable: true }, { editable: false }],
  [{ type: 'numeric', keyboardType: 'number-pad' }, { keyboardType: 'numeric' }],
  [
    { keyboardType: 'number-pad', maxLength: 10 },
    { keyboardType: 'number-pad', maxLength: 10 },
  ],
])('%j reaches the entry as %j', (props, expected) => {
  renderWithTheme(<Form {...props} />);
  expect(entry().props).toMatchObject(expected);
});

test.each([
  ['E-mail', 'E-mail (Optional)'],
  ['E-Mail', 'E-Mail'],
])('the field %s is labelled %s', (fieldName, label) => {
  renderWithTheme(<InputForwardRef fieldName={fieldName} />);
  expect(screen.getByText(label)).toBeOnTheScreen();
});

test('the label makes way for the text and sinks only when an empty field is left', () => {
  renderWithTheme(<Form title="10 digits" />);
  expect(labelTop()).toBe(AT_REST);
  expect(screen.queryByPlaceholderText('10 digits')).toBeNull();

  fireEvent(entry(), 'focus');
  expect(labelTop()).toBe(FLOATING);
  expect(screen.getByPlaceholderText('10 digits')).toBeOnTheScreen();
  fireEvent.changeText(entry(), '9');
  fireEvent(entry(), 'blur');
  expect(labelTop()).toBe(FLOATING);

  fireEvent(entry(), 'focus');
  fireEvent.changeText(entry(), '');
  // Clearing the text is not enough, as the label sinks in the blur handler.
  expect(labelTop()).toBe(FLOATING);
  fireEvent(entry(), 'blur');
  expect(labelTop()).toBe(AT_REST);
});

test('on iOS the label floats at an offset of its own', () => {
  const system = jest.replaceProperty(jest.requireActual('../../host/platform'), 'isIOS', true);
  renderWithTheme(<Form value="98" />);
  // Restoring before the check keeps a failed expectation from leaving iOS switched on for the
  // tests below.
  system.restore();
  expect(labelTop()).toBe(30);
});

// Form reads its value only once, so the field is rendered bare to let a later value come from
// outside.
test('a text that the form sets later raises the label', () => {
  const { rerender } = renderWithTheme(<InputForwardRef fieldName="Phone" />);
  rerender(<InputForwardRef fieldName="Phone" value="98" />);
  expect(labelTop()).toBe(FLOATING);
});

test('an error shows in the label and under the field', () => {
  renderWithTheme(<Form error="Not a phone number" />);
  expect(labelTop()).toBe(FLOATING);
  expect(screen.getByText('Phone')).toHaveStyle({ color: AppTheme.color.tag.error });
  expect(screen.getByText('Not a phone number')).toBeOnTheScreen();
});

test.each([
  [true, false],
  [false, true],
])(
  'a masked text that can be viewed while editing: %s; then it is masked with the focus: %s',
  (canView, masked) => {
    renderWithTheme(<Form secureTextEntry canViewWhileEditing={canView} value="1234" />);
    expect(entry().props.secureTextEntry).toBe(true);
    fireEvent(entry(), 'focus');
    expect(entry().props.secureTextEntry).toBe(masked);
    fireEvent(entry(), 'blur');
    expect(entry().props.secureTextEntry).toBe(true);
  },
);

// The injected props come after the entry's accessibility label, so the test name takes its place.
test('test tools find the elements by their names', () => {
  renderWithTheme(
    <InputWithFloatingLabel label="Phone" prefix="+91" tpi={TestPropsInjector.getInstance('login')} />,
  );
  expect(screen.getByLabelText('login_TextInput').props.value).toBe('');
  expect(screen.getByLabelText('login_PrefixText')).toHaveTextContent('+91');
});
