/*
 * Checks that a provider is made once: the factory returns a new object per call, so a second call
 * would also break the identity check.
 */
import { renderHook } from '@testing-library/react-native';
import { useDataProvider } from './useDataProvider';

test('the first render makes the provider that all renders get', () => {
  const factory = jest.fn(() => ({}));
  const { result, rerender } = renderHook(() => useDataProvider(factory));
  const first = result.current;
  rerender({});
  rerender({});
  expect(result.current).toBe(first);
  expect(factory).toHaveBeenCalledTimes(1);
});
