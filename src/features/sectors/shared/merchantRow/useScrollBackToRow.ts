import { useRef } from 'react';
import type { FlatList } from 'react-native';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import { MERCHANT_ROW_LENGTH } from './MerchantCard';

/** Brings the row that was opened last to the top when the agent comes back to the list. */
export const useScrollBackToRow = <Item>() => {
  const ref = useRef<FlatList<Item>>(null);
  const selectedIndex = useRef(0);
  useFocusedEffectWrapper(() => {
    const index = selectedIndex.current;
    const list = ref.current;
    if (index > 0 && index < (list?.props.data?.length ?? 0)) list?.scrollToIndex({ index, animated: true });
  });
  return {
    remember: (index: number) => {
      selectedIndex.current = index;
    },
    /** For `GenericList`. Rows grow with large type, so their usual length serves only until they are measured. */
    listProps: {
      ref,
      onScrollToIndexFailed: ({ index }: { index: number }) =>
        ref.current?.scrollToOffset({ offset: index * MERCHANT_ROW_LENGTH, animated: true }),
    },
  };
};
