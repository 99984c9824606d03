/*
 * Shows a filter button and a sheet with categories on the left and the chosen category's options
 * on the right. The caller owns the open state and the applied selection; the sheet holds a
 * working copy, which the provider changes through the state setters it is given. Opening resets
 * that copy, taps on options change it, and "APPLY" hands it to the caller. Closing in another way
 * reports no selection.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../uikit/buttons/Button';
import { IconButton } from '../../uikit/buttons/IconButton';
import { Flex1, Flex1Row } from '../../uikit/layout/FlexLayouts';
import { Heading } from '../../uikit/text/textStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { ownEntry } from '../../utils/object';
import { useDataProvider } from '../hooks/useDataProvider';
import { GenericList } from '../lists/GenericList';
import { ModalWrapper } from '../modals/ModalWrapper';
import { SheetPanel } from '../sheets/SheetPanel';
import { FilterCategory } from './FilterCategory';
import { FilterHeader } from './FilterHeader';
import { FilterListDataProviderImpl } from './FilterListDataProviderImpl';
import type { FilterGroup, FilterSelection } from './filterTypes';
import { RenderFilterOption } from './RenderFilterOption';

export interface FilterListProps {
  /**
   * An empty list counts as not loaded: the sheet stays hidden, whatever the open state says.
   */
  filters?: readonly FilterGroup[];
  /** The selection that is applied now. */
  selectedFilters?: FilterSelection;
  /** Choices in several categories at once; else a choice drops those of the other categories. */
  isCategoryMultiSelectEnabled?: boolean;
  /**
   * The sheet never opens or closes itself; it calls the two callbacks below and waits for this
   * value to change.
   */
  showFilters?: boolean;
  openFilterList: () => void;
  onClose: () => void;
  /**
   * Gets the whole selection, not the difference, and is called on "APPLY" even if nothing was
   * changed.
   */
  didSelectFilter: (selection: FilterSelection) => void;
  /**
   * Called as soon as "CLEAR" is pressed, without waiting for "APPLY".
   */
  clearAllSelectedFilters: () => void;
  /** Loads the configuration when the button finds none. */
  providefilterOptions?: () => void;
  routeName?: string;
  disabled?: boolean;
  /** Draws the button in place of the default one. */
  renderFilterButton?: (open: () => void) => ReactNode;
}

/** Asks for its full height; on a small screen the two columns give way. */
const Panel = styled(SheetPanel)`
  height: 582px;
`;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: ${({ theme }) => theme.n60}px;
  padding-left: ${Spacing.S16}px;
`;

const Title = styled(Heading.H2().Bold)`
  flex: 1;
  font-size: ${({ theme }) => theme.n22}px;
`;

/**
 * On a sheet 400 px wide this column takes 140 px, and the options get the rest.
 */
const Categories = styled.View`
  width: 35%;
  background-color: ${Color.Background.mediumLite};
`;

const Footer = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  gap: ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const FooterAction = ({
  text,
  isMain = false,
  onPress,
}: {
  text: string;
  isMain?: boolean;
  onPress: () => void;
}) => {
  const { theme } = useThemeInComp();
  return (
    <Button
      type={isMain ? ButtonTypes.primary : ButtonTypes.link}
      text={text}
      textStyle={{ fontSize: theme.n16 }}
      height={theme.n48}
      style={{ flex: 1 }}
      onPress={onPress}
    />
  );
};

/** The filter button of a listing and its sheet, which edits a copy of the selection until "APPLY". */
export const FilterList = ({
  filters = [],
  selectedFilters = {},
  isCategoryMultiSelectEnabled = false,
  showFilters = false,
  openFilterList,
  onClose,
  didSelectFilter,
  clearAllSelectedFilters,
  providefilterOptions,
  routeName = '',
  disabled = false,
  renderFilterButton,
}: FilterListProps) => {
  const { theme } = useThemeInComp();
  // The prop counts only on the first render. Later changes reach this copy through the reset in
  // open, so a caller that sets showFilters by itself would show the copy as it was last left.
  const [selection, setSelectedFilters] = useState(selectedFilters);
  // Undefined while there are no filters; the right column then stays empty until a category is
  // tapped.
  const [selectedFilterCategory, setSelectedFilterCategory] = useState(filters[0]);
  // Goes to the option list as extraData, since a choice leaves the list's data array the same.
  const [refresh, setRefresh] = useState(false);
  const provider = useDataProvider(
    () => new FilterListDataProviderImpl({ setSelectedFilters, setRefresh, setSelectedFilterCategory }),
  );

  // Opening is reported even when there are no filters yet, so the sheet can appear by itself once
  // they arrive. The reset drops choices left from an earlier opening that were not applied.
  const open = () => {
    if (filters.length === 0) {
      providefilterOptions?.();
    }
    openFilterList();
    provider.reset(filters, selectedFilters);
  };

  // Empties the copy and tells the caller, but does not close. A following "APPLY" therefore sends
  // an empty selection.
  const clear = () => {
    provider.clear();
    clearAllSelectedFilters();
  };

  // The selection goes first, so the caller has the new filters by the time it is told to close.
  const apply = () => {
    didSelectFilter(selection);
    onClose();
  };

  // The configuration may have been loaded again since the category was selected.
  const category = filters.find(({ key }) => key === selectedFilterCategory?.key);
  return (
    <>
      {renderFilterButton ? (
        renderFilterButton(open)
      ) : (
        <FilterHeader onFilterButtonClick={open} disabled={disabled} />
      )}
      <ModalWrapper isVisible={showFilters && filters.length > 0} onClose={onClose}>
        <Panel>
          <Header>
            <Title role="heading">{routeName}</Title>
            <IconButton
              label="Close"
              svg={IconRegistry.CloseBlack}
              size={20}
              color={theme.color.text.dark}
              onPress={onClose}
            />
          </Header>
          <Flex1Row>
            <Categories>
              <ScrollView>
                {filters.map((group) => {
                  // An entry is one key or an array of keys, and the count below flattens both:
                  // "p" gives 1, ["x", "z"] gives 2, and a missing entry gives 0, which hides the
                  // badge.
                  const applied = ownEntry(selection, group.key);
                  // Comparing objects for isSelected works because category was looked up in this
                  // same array; the stored one may come from an earlier load.
                  return (
                    <FilterCategory
                      key={group.key}
                      filterObj={group}
                      isSelected={group === category}
                      appliedFilters={applied}
                      appliedFiltersCount={[applied ?? []].flat().length}
                      onPress={() => setSelectedFilterCategory(group)}
                    />
                  );
                })}
              </ScrollView>
            </Categories>
            <Flex1>
              {category ? (
                <GenericList
                  // Each category's options start at the top.
                  key={category.key}
                  data={category.options}
                  extraData={refresh}
                  renderItem={({ item }) => (
                    <RenderFilterOption
                      filterOption={item}
                      source={provider.getCheckboxImage({
                        option: item.key,
                        selectedFilterCategory: category,
                        selectedFilters: selection,
                      })}
                      onPress={() =>
                        provider.handleSelection({
                          filterOption: item.key,
                          selectedFilterCategory: category,
                          selectedFilters: selection,
                          isCategoryMultiSelectEnabled,
                        })
                      }
                    />
                  )}
                />
              ) : null}
            </Flex1>
          </Flex1Row>
          <Footer>
            <FooterAction text={AppConstants.CLEAR_TEXT} onPress={clear} />
            <FooterAction text={AppConstants.APPLY_TEXT} isMain onPress={apply} />
          </Footer>
        </Panel>
      </ModalWrapper>
    </>
  );
};
