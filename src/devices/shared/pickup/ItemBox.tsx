import { Fragment } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H12PrimaryText,
  H14PrimaryText,
  H16PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import {
  LIST_OF_ITEM_PICKUP_SIM_NOTES,
  NOTE,
  SB_PICK_ITEM_NEEDS,
  SB_REVERSE_UNCHECKED_LIST_MSG,
} from '../constants/deviceFlowTexts';
import type { PickupItem } from './pickupItems';

const Frame = styled.View<{ $isError: boolean }>`
  padding: 12px 16px 0;
  border-radius: 8px;
  border-width: 1px;
  border-color: ${({ $isError, theme }) => ($isError ? theme.color.tag.error : theme.color.separator.medium)};
`;

const TitleRow = styled(FlexRowAlignCenter)`
  gap: 8px;
`;

const ErrorTitle = styled(H16PrimaryBoldText)`
  color: ${Color.Tag.error};
`;

const Row = styled(OpacityTouchable)<{ $hasRule: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: 56px;
  padding: 8px 0;
  border-top-width: ${({ $hasRule }) => ($hasRule ? 1 : 0)}px;
  border-top-color: ${Color.Separator.lite};
`;

const Required = styled(H12PrimaryText)`
  color: ${Color.Tag.error};
`;

const SimNote = styled.View`
  margin-bottom: 12px;
  padding-left: 8px;
  border-left-width: 3px;
  border-left-color: ${Color.Tag.alert};
`;

const NoteLead = styled(H12PrimaryBoldText)`
  color: ${Color.Tag.alert};
`;

export type CheckBoxes = 'green' | 'plain';

const CheckBox = ({ look, isTicked }: { look: CheckBoxes; isTicked: boolean }) => {
  const { main } = useThemeInComp().theme.color;
  return look === 'green' ? (
    <SvgIcon
      svg={isTicked ? IconRegistry.RectangularCheckedGreen : IconRegistry.RectangularUnchecked}
      width={18}
      height={18}
    />
  ) : (
    <SvgIcon
      svg={isTicked ? IconRegistry.CheckboxChecked : IconRegistry.CheckboxUnchecked}
      fill={isTicked ? main.primary : main.medium}
    />
  );
};

interface ItemBoxProps {
  title: string;
  rows: readonly PickupItem[];
  selection: readonly string[];
  onToggle: (itemType: string) => void;
  checkBoxes: CheckBoxes;
  showSimNote?: boolean;
  /** The box of what the merchant doesn't have. */
  isError?: boolean;
}

/** Rows of the checklist under a title; nothing without rows. */
export const ItemBox = ({
  title,
  rows,
  selection,
  onToggle,
  checkBoxes,
  showSimNote,
  isError = false,
}: ItemBoxProps) => {
  const { tag } = useThemeInComp().theme.color;
  if (rows.length === 0) return null;
  return (
    <Frame $isError={isError}>
      {isError ? (
        <>
          <TitleRow>
            <ErrorTitle role="heading">{title}</ErrorTitle>
            <SvgIcon svg={IconRegistry.ErrorDanger} width={16} height={16} fill={tag.error} />
          </TitleRow>
          <H12GreyText>{SB_REVERSE_UNCHECKED_LIST_MSG}</H12GreyText>
        </>
      ) : (
        <H16PrimaryBoldText role="heading">{title}</H16PrimaryBoldText>
      )}
      {rows.map(({ itemType, itemParent, isRequired }, index) => (
        <Fragment key={`${itemParent}/${itemType}`}>
          <Row
            $hasRule={index > 0}
            accessibilityRole="checkbox"
            aria-checked={selection.includes(itemType)}
            onPress={() => onToggle(itemType)}
          >
            <Flex1>
              <H14PrimaryText>{isRequired ? `${itemType}*` : itemType}</H14PrimaryText>
              {isRequired ? <Required>{SB_PICK_ITEM_NEEDS}</Required> : null}
            </Flex1>
            <CheckBox look={checkBoxes} isTicked={selection.includes(itemType)} />
          </Row>
          {showSimNote && index === 0 ? (
            <SimNote>
              <H12GreyText>
                <NoteLead>{NOTE}</NoteLead>
                {LIST_OF_ITEM_PICKUP_SIM_NOTES}
              </H12GreyText>
            </SimNote>
          ) : null}
        </Fragment>
      ))}
    </Frame>
  );
};
