import type { ReactNode } from 'react';
import { useRef, useState } from 'react';
import type { KeyboardTypeOptions, StyleProp, ViewStyle } from 'react-native';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { filteredEntry } from '../../../../components/inputs/filteredEntry';
import { SearchEntry } from '../../../../components/inputs/SearchEntry';
import { Page } from '../../../../components/layout/Page';
import { ScreenModal } from '../../../../components/modals/ScreenModal';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';

const SearchRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const ListHeader = styled(H14PrimaryBoldText)`
  padding: ${Spacing.S16}px ${Spacing.S16}px ${Spacing.S8}px;
`;

const Row = styled(OpacityTouchable)`
  justify-content: center;
  min-height: ${Spacing.S48}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;

export interface SelectionListProps<Item> {
  /** The list filters nothing: its owner changes these. */
  items?: readonly Item[];
  renderListItem: (row: { item: Item; index: number }) => ReactNode;
  onSelect: (index: number) => void;
  onSearchTextChange?: (text: string) => void;
  /** Editing has ended. */
  onSearch?: (text: string) => void;
  defaultSearchField?: string;
  searchPlaceHolder?: string;
  /** What is cut out of the search text, before its length is limited. */
  searchRegex?: RegExp;
  searchMaxLength?: number;
  searchKeyboardType?: KeyboardTypeOptions;
  searchLoader?: boolean;
  dropdownListHeader?: string;
  style?: StyleProp<ViewStyle>;
}

/** A searchable list over the whole screen. */
export const SelectionListModal = <Item,>({
  items = [],
  renderListItem,
  onSelect,
  onClose,
  onSearchTextChange,
  onSearch,
  defaultSearchField = '',
  searchPlaceHolder,
  searchRegex,
  searchMaxLength,
  searchKeyboardType,
  searchLoader = false,
  dropdownListHeader,
  style,
}: SelectionListProps<Item> & { onClose: () => void }) => {
  const { theme } = useThemeInComp();
  const [text, setText] = useState(defaultSearchField);
  // The submit key also takes the focus away, and so does leaving the list: neither is a further search.
  const isBlurSpent = useRef(false);

  const onChangeText = (typed: string) => {
    isBlurSpent.current = false;
    setText(typed);
    onSearchTextChange?.(typed);
  };
  const search = () => {
    isBlurSpent.current = true;
    onSearch?.(text);
  };
  const spendBlur = () => {
    isBlurSpent.current = true;
  };
  const close = () => {
    spendBlur();
    onClose();
  };

  return (
    <ScreenModal animationType="fade" onRequestClose={close}>
      <Page style={style}>
        <SearchRow>
          <OpacityTouchable aria-label="Back" onPressIn={spendBlur} onPress={close}>
            <SvgIcon
              svg={IconRegistry.ArrowBack}
              fill={theme.color.icon.dark}
              width={theme.n20}
              height={theme.n20}
            />
          </OpacityTouchable>
          <SearchEntry
            aria-label={searchPlaceHolder || 'Search'}
            placeholder={searchPlaceHolder}
            keyboardType={searchKeyboardType}
            {...filteredEntry(searchRegex, { value: text, maxLength: searchMaxLength, onChangeText })}
            onSubmitEditing={search}
            onBlur={() => isBlurSpent.current || search()}
          />
        </SearchRow>
        {searchLoader ? (
          <Loader />
        ) : (
          <FlatList
            data={items}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={
              dropdownListHeader ? <ListHeader role="heading">{dropdownListHeader}</ListHeader> : undefined
            }
            keyExtractor={(_item, index) => String(index)}
            renderItem={({ item, index }) => (
              <Row
                onPressIn={spendBlur}
                onPress={() => {
                  spendBlur();
                  onSelect(index);
                }}
              >
                {renderListItem({ item, index })}
              </Row>
            )}
          />
        )}
      </Page>
    </ScreenModal>
  );
};
