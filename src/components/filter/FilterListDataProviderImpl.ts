/*
 * Works out what a tap on a filter option does to the selection and hands the outcome to the view.
 * A tap enters through handleSelection, which settles what is kept from other categories, builds
 * the new selection and shows it; the multiple-choice path goes through handleMultiSelection,
 * which leaves removal to deleteKeyItem. The class stores no selection: callers pass in the
 * current one, and show sends back a new object and then asks for a redraw.
 */
import { type Drawing, IconRegistry } from '../../constants/IconRegistry';
import { ownEntry } from '../../utils/object';
import type { FilterGroup, FilterSelection } from './filterTypes';

export interface FilterListView {
  setSelectedFilters: (selection: FilterSelection) => void;
  /** Flips the flag that makes the option rows redraw. */
  setRefresh: (flip: (flag: boolean) => boolean) => void;
  setSelectedFilterCategory: (category: FilterGroup | undefined) => void;
}

const without = (selection: FilterSelection, key: string): FilterSelection =>
  Object.fromEntries(Object.entries(selection).filter(([other]) => other !== key));

/** The rules by which a tap on an option changes the selection. No selection is ever changed in place. */
export class FilterListDataProviderImpl {
  constructor(private readonly viewInterFace: FilterListView) {}

  /** The sheet begins with the applied selection, at the first category. */
  reset(filters: readonly FilterGroup[], appliedFilters: FilterSelection): void {
    this.show(appliedFilters);
    this.viewInterFace.setSelectedFilterCategory(filters[0]);
  }

  clear(): void {
    this.show({});
  }

  getCheckboxImage({
    option,
    selectedFilterCategory,
    selectedFilters,
  }: {
    option: string;
    selectedFilterCategory: FilterGroup;
    selectedFilters: FilterSelection;
  }): Drawing {
    const entry = ownEntry(selectedFilters, selectedFilterCategory.key);
    // An entry may be a list or a single key; a missing entry is undefined, equals no option and
    // so gives the unchecked box.
    const isChecked = Array.isArray(entry) ? entry.includes(option) : entry === option;
    return isChecked ? IconRegistry.CheckboxChecked : IconRegistry.CheckboxUnchecked;
  }

  /** Takes one element out of a category's list, and the category with its last one. */
  deleteKeyItem({
    selectedFilters,
    key,
    index,
  }: {
    selectedFilters: FilterSelection;
    key: string;
    index: number;
  }): FilterSelection {
    const entry = ownEntry(selectedFilters, key);
    if (!Array.isArray(entry)) {
      return selectedFilters;
    }
    // Dropping the key with its last element leaves no empty list behind, which handleSelection
    // would still count as an entry.
    return entry.length === 1
      ? without(selectedFilters, key)
      : { ...selectedFilters, [key]: entry.filter((_option, place) => place !== index) };
  }

  handleMultiSelection({
    filterOption,
    selectedFilterCategory: { key },
    selectedFilter,
  }: {
    filterOption: string;
    selectedFilterCategory: FilterGroup;
    selectedFilter: FilterSelection;
  }): FilterSelection {
    // Brings the three forms of an entry to one list: missing gives [], 'red' gives ['red'], and
    // ['red', 'blue'] stays as it is.
    const chosen = [ownEntry(selectedFilter, key) ?? []].flat();
    const index = chosen.indexOf(filterOption);
    // A new option goes to the end, which keeps the order of choosing. For a removal the list form
    // is put in first, because deleteKeyItem returns a selection unchanged when the entry is a
    // plain string.
    return index < 0
      ? { ...selectedFilter, [key]: [...chosen, filterOption] }
      : this.deleteKeyItem({ selectedFilters: { ...selectedFilter, [key]: chosen }, key, index });
  }

  handleSelection({
    filterOption,
    selectedFilterCategory,
    selectedFilters,
    isCategoryMultiSelectEnabled,
  }: {
    filterOption: string;
    selectedFilterCategory: FilterGroup;
    selectedFilters: FilterSelection;
    isCategoryMultiSelectEnabled: boolean;
  }): void {
    const { key, multipleSelect } = selectedFilterCategory;
    const entry = ownEntry(selectedFilters, key);
    // With multi-category selection off, a tap in a category without an entry starts from nothing:
    // { brand: 'x' } and a tap on 'red' in colour give { colour: 'red' }. A category that already
    // has an entry keeps the whole selection.
    const kept = isCategoryMultiSelectEnabled || entry !== undefined ? selectedFilters : {};
    if (multipleSelect) {
      this.show(this.handleMultiSelection({ filterOption, selectedFilterCategory, selectedFilter: kept }));
    } else {
      // Tapping the chosen option again removes its category; another option replaces it.
      this.show(entry === filterOption ? without(kept, key) : { ...kept, [key]: filterOption });
    }
  }

  private show(selection: FilterSelection): void {
    this.viewInterFace.setSelectedFilters(selection);
    this.viewInterFace.setRefresh((flag) => !flag);
  }
}
