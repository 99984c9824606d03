/*
 * Draws the category forms as a scrolling list under a sheet header and hands the tapped form back
 * to its owner. It holds no state and does not close itself after a tap: onClose is wired to the
 * header alone, so hiding the sheet after a choice is up to the owner's onItemPress.
 */
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { RightArrow } from '../../RightArrow';
import { StoreDetailTexts } from '../../shared/StoreDetailTexts';
import type { CategoryForm } from '../storeRecords';

const Subtitle = styled(Body.M().Regular)`
  padding: 0 ${Spacing.S16}px ${Spacing.S8}px;
  color: ${Color.Text.medium};
`;

const RowItem = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S56}px;
  margin: 0 ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const RowTitle = styled(Body.L().Bold)`
  flex: 1;
`;

interface CategoryFormsBottomSheetProps {
  /**
   * formType is the React key of a row, so it has to differ between entries; two forms may share a
   * title.
   */
  itemsList: readonly CategoryForm[];
  onClose: () => void;
  onItemPress: (form: CategoryForm) => void;
}

export const CategoryFormsBottomSheet = ({
  itemsList,
  onClose,
  onItemPress,
}: CategoryFormsBottomSheetProps) => (
  <>
    <SheetHeader title={StoreDetailTexts.CATEGORY_FORMS_BS_TITLE} onClose={onClose} />
    <Subtitle>{StoreDetailTexts.CATEGORY_FORMS_BS_SUBTITLE}</Subtitle>
    <ScrollView>
      {itemsList.map((form) => (
        <RowItem key={form.formType} onPress={() => onItemPress(form)}>
          <RowTitle>{form.title}</RowTitle>
          <RightArrow />
        </RowItem>
      ))}
    </ScrollView>
  </>
);
