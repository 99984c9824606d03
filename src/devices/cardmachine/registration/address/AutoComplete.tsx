/*
 * Draws a dropdown-like field whose press opens a search page instead of a list. The field holds
 * no choice itself: the search gets `fetchData` and `onSelect` through the route params, and the
 * parent hands the new value back as `selectedValue`.
 */
import { CustomDropDown } from '../../../../components/pickers/CustomDropDown';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';

interface AutoCompleteProps {
  label: string;
  placeholder: string;
  minCharacters?: number;
  selectedValue: string;
  onSelect: (value: string) => void;
  /**
   * Results come back through `deliver`, not as the return value.
   */
  fetchData: (text: string, deliver: (results: readonly string[]) => void) => unknown;
}

/** A field that looks like a dropdown and opens a search page. */
export const AutoComplete = ({ label, selectedValue, minCharacters = 3, ...search }: AutoCompleteProps) => {
  const life = useScreenLife();
  const openSearch = () =>
    life.isOnTop && NavigationHelper.push(ROUTERS.AutoCompleteSearchModal, { ...search, minCharacters });
  return <CustomDropDown label={label} selectedValue={selectedValue} onDropClicked={openSearch} />;
};
