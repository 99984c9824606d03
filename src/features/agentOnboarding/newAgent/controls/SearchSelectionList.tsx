import { useState } from 'react';
import type { SvgDrawing } from '../../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { Field, FieldBox, FieldText } from './fieldStyles';
import type { SelectionListProps } from './SelectionListModal';
import { SelectionListModal } from './SelectionListModal';

interface SearchSelectionListProps<Item> extends SelectionListProps<Item> {
  title: string;
  placeholder: string;
  selectedValue?: string;
  dropdownRightIcon?: SvgDrawing;
  disabled?: boolean;
  /** The list was closed without a choice. */
  onBackPress?: () => void;
}

/** A field whose value is chosen from a searchable list. */
export const SearchSelectionList = <Item,>({
  title,
  placeholder,
  selectedValue,
  dropdownRightIcon,
  disabled = false,
  onBackPress,
  onSelect,
  style,
  ...list
}: SearchSelectionListProps<Item>) => {
  const { theme } = useThemeInComp();
  const [isOpen, setOpen] = useState(false);
  return (
    <Field style={style}>
      <H14PrimaryBoldText>{title}</H14PrimaryBoldText>
      <OpacityTouchable disabled={disabled} onPress={() => setOpen(true)}>
        <FieldBox>
          <FieldText $isPlaceholder={!selectedValue}>{selectedValue || placeholder}</FieldText>
          <SvgIcon svg={dropdownRightIcon} fill={theme.color.icon.medium} />
        </FieldBox>
      </OpacityTouchable>
      {isOpen ? (
        <SelectionListModal
          {...list}
          onSelect={(index) => {
            setOpen(false);
            onSelect(index);
          }}
          onClose={() => {
            onBackPress?.();
            setOpen(false);
          }}
        />
      ) : null}
    </Field>
  );
};
