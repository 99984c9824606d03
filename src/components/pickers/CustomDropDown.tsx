/*
 * Shows a committed choice in a field and lets the user prepare another in a sheet. The owner
 * holds the committed value, while the sheet keeps a working selection of its own. A tap on a row
 * changes only that selection and reports the tapped value; the submit button hands the selection
 * to the owner and closes the sheet. The field changes when the owner passes the new value back
 * down. One flag in the field's state decides whether the sheet is visible.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { TestIds } from '../../constants/TestIds';
import { IconButton } from '../../uikit/buttons/IconButton';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { makeCommonThemeStyles } from '../../uikit/theme/makeCommonThemeStyles';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';
import { TestIdInjector } from '../../utils/TestIdInjector';
import { ModalWrapper } from '../modals/ModalWrapper';
import {
  type DropDownValue,
  isChosen,
  isEmptySelection,
  type Selection,
  toggled,
  useWorkingSelection,
} from './workingSelection';

/** Callers may give their items more fields for their own drawing. */
export interface DropDownItem {
  /**
   * Read by the default row alone. The field does not look it up: it prints the selected value
   * itself.
   */
  displayText?: string;
  /**
   * Serves as the React key of its row too, so it has to be unique within the list.
   */
  value: DropDownValue;
}

/**
 * Together with the multiple choice this forms a union told apart by `multiSelect`. Leaving the
 * flag out means a single choice, and a caller's `handleSubmit` is typed to match.
 */
interface SingleChoice<Value> {
  multiSelect?: false;
  /** The committed choice, or a display text of it. */
  selectedValue?: DropDownValue | null;
  /**
   * Gets undefined when the button is pressed before anything was chosen, so the owner has to
   * expect that.
   */
  handleSubmit?: (selection: Value | undefined) => void;
}

interface MultipleChoice<Value> {
  multiSelect: true;
  selectedValue?: readonly Value[] | null;
  handleSubmit?: (selection: Value[] | undefined) => void;
}

type SheetProps<Item extends DropDownItem> = {
  dropDownHeader?: string;
  items?: readonly Item[];
  /** Told of every tap on a row; the choice itself is made by the submit button. */
  onSelect?: (value: Item['value']) => void;
  /**
   * Fills the text part of a row and leaves the radio icon in place. It is ignored when
   * `renderItemRow` is given, which draws the icon's part as well.
   */
  renderItem?: (item: Item) => ReactNode;
  renderItemRow?: (item: Item, isSelected: boolean) => ReactNode;
  submitButtonText?: string;
  /** Shown after the rows. */
  additionalOptions?: ReactNode;
} & (SingleChoice<Item['value']> | MultipleChoice<Item['value']>);

export type CustomDropDownProps<Item extends DropDownItem> = SheetProps<Item> & {
  /**
   * Has three uses: the placeholder while nothing is chosen, the small caption above a value, and
   * the sheet's header unless `dropDownHeader` is set.
   */
  label?: string;
  /** Shown in the field in place of the value. */
  customSelectedValue?: ReactNode;
  /**
   * Applied after the field's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
  /** Takes the place of the sheet. */
  onDropClicked?: () => void;
};

/** The look of the field and its sheet, for sheets that are to look the same. */
export const makeStyles = (theme: DefaultTheme) => {
  const { main, text, background, separator } = theme.color;
  return StyleSheet.create({
    dropdownWrapper: {
      flexShrink: 1,
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: background.lite,
    },
    dropdownHeaderWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingLeft: 18,
      paddingRight: 8,
      paddingVertical: 8,
    },
    header: { flex: 1, fontFamily: 'Roboto-Bold', fontSize: 20, color: text.dark },
    item: {
      flexDirection: 'row',
      alignItems: 'center',
      padding: 18,
      borderBottomWidth: 1,
      borderBottomColor: separator.medium,
    },
    itemTextWrapper: { flex: 1, paddingRight: 8 },
    submitButton: {
      width: '100%',
      minHeight: 56,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: main.secondary,
    },
    submitButtonText: { fontFamily: 'Roboto-Bold', fontSize: 16, color: background.lite },
    dropdownInput: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: 48,
      paddingVertical: 4,
      borderBottomWidth: 1,
      borderBottomColor: main.medium,
    },
    label: { fontFamily: 'Roboto-Regular', fontSize: 12, lineHeight: 16, color: text.medium },
    value: { ...makeCommonThemeStyles(theme).defaultText, marginTop: 4 },
  });
};

/** A sheet that marks the choice first, and commits it and closes with a button. */
export const ModalDropdown = <Item extends DropDownItem>({
  isVisible,
  onClose: close,
  dropDownHeader,
  multiSelect = false,
  items = [],
  selectedValue,
  onSelect,
  renderItem,
  renderItemRow,
  handleSubmit,
  submitButtonText = 'Submit',
  additionalOptions,
}: SheetProps<Item> & { isVisible: boolean; onClose: () => void }) => {
  const { theme } = useThemeInComp();
  const styles = useMemo(() => makeStyles(theme), [theme]);
  // Holds what is marked but not yet committed. A different value from the owner replaces it,
  // while an equal list built anew leaves the taps alone; otherwise an owner that renders on
  // `onSelect` would undo each tap.
  const [selection, setSelection] = useWorkingSelection(selectedValue);

  const select = (value: DropDownValue) => {
    // In a multiple choice a tap adds the value or takes it out: with A chosen, B gives A and B,
    // and A after that leaves B. In a single choice a tap on the chosen row changes nothing.
    setSelection(multiSelect ? toggled(selection, value) : value);
    // The owner gets the tapped value, not the resulting selection, and can't tell from it whether
    // a multiple choice gained or lost that value.
    onSelect?.(value);
  };

  // Runs with an empty selection too, since the button is not disabled for it. The owner is called
  // before the sheet closes, so a handler that throws leaves it open.
  const submit = () => {
    // The selection is a list exactly when `multiSelect` is set, which the properties' type can't tell here.
    (handleSubmit as ((selection: Selection) => void) | undefined)?.(selection);
    close();
  };

  // The touchable around the row stays even when the caller draws the inside, so the press, the
  // role and the checked state need no work in `renderItemRow`.
  const renderRow = (item: Item) => {
    const isSelected = isChosen(selection, item.value);
    return (
      <OpacityTouchable
        key={item.value}
        accessibilityRole={multiSelect ? 'checkbox' : 'radio'}
        aria-checked={isSelected}
        style={styles.item}
        onPress={() => select(item.value)}
      >
        {renderItemRow ? (
          renderItemRow(item, isSelected)
        ) : (
          <>
            <View style={styles.itemTextWrapper}>
              {renderItem ? (
                renderItem(item)
              ) : (
                <Text style={makeCommonThemeStyles(theme).defaultText}>{item.displayText}</Text>
              )}
            </View>
            <SvgIcon
              svg={isSelected ? IconRegistry.RadioChecked : IconRegistry.Radio}
              fill={isSelected ? theme.color.main.primary : undefined}
              width={20}
              height={20}
            />
          </>
        )}
      </OpacityTouchable>
    );
  };

  // The wrapper and the close icon share `close`, which submits nothing. The list may shrink but
  // not grow: a short one takes just its own height, and a long one scrolls between the header and
  // the submit button.
  return (
    <ModalWrapper isVisible={isVisible} onClose={close}>
      <TestIdInjector testId={TestIds.MODAL_WRAPPER}>
        <View style={styles.dropdownWrapper}>
          <View style={styles.dropdownHeaderWrapper}>
            <Text style={styles.header} role="heading">
              {dropDownHeader}
            </Text>
            <IconButton
              label="Close"
              svg={IconRegistry.Close}
              color={theme.color.separator.medium}
              onPress={close}
            />
          </View>
          <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
            {items.map(renderRow)}
            {additionalOptions}
          </ScrollView>
          <OpacityTouchable style={styles.submitButton} onPress={submit}>
            <Text style={styles.submitButtonText}>{submitButtonText}</Text>
          </OpacityTouchable>
        </View>
      </TestIdInjector>
    </ModalWrapper>
  );
};

/** A field that shows the choice and opens its sheet. */
export const CustomDropDown = <Item extends DropDownItem>(props: CustomDropDownProps<Item>) => {
  // The label stands in only for an undefined header; an empty string is kept and gives an empty
  // heading. The result is passed after the spread properties below, so that it overrides the raw
  // one.
  const { label, dropDownHeader = label, selectedValue, customSelectedValue, style, onDropClicked } = props;
  const { theme } = useThemeInComp();
  const styles = useMemo(() => makeStyles(theme), [theme]);
  // Controls visibility only. The sheet component is rendered while closed as well, which is why
  // its working selection survives from one opening to the next.
  const [isVisible, setIsVisible] = useState(false);
  // Custom content shows even without a selected value. Otherwise the value is wrapped and
  // flattened, so that one choice and a list print the same way: "A" gives "A", and a list of B
  // and A gives "BA", with no separator.
  return (
    <TestIdInjector testId={TestIds.CUSTOM_DROP_DOWN}>
      <OpacityTouchable
        style={[styles.dropdownInput, style]}
        onPress={() => (onDropClicked ? onDropClicked() : setIsVisible(true))}
      >
        <View style={{ flex: 1 }}>
          {customSelectedValue || !isEmptySelection(selectedValue) ? (
            <>
              <Text style={styles.label}>{label}</Text>
              {customSelectedValue || <Text style={styles.value}>{[selectedValue].flat().join('')}</Text>}
            </>
          ) : (
            <Text style={[styles.value, { color: theme.color.main.medium }]}>{label}</Text>
          )}
        </View>
        <SvgIcon svg={IconRegistry.ArrowDown} width={30} height={30} fill={theme.color.separator.medium} />
      </OpacityTouchable>
      <ModalDropdown
        {...props}
        dropDownHeader={dropDownHeader}
        isVisible={isVisible}
        onClose={() => setIsVisible(false)}
      />
    </TestIdInjector>
  );
};
