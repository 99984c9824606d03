import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { CustomDropDown } from '../../../components/pickers/CustomDropDown';
import { KefImage } from '../../../uikit/images/KefImage';
import { FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
} from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { IMAGE_URL } from '../constants/deviceFlowImages';
import {
  CHOOSE_RENTAL_PLAN_LABEL,
  LIMITED_PERIOD_OFFER,
  SELECT_DAZEZADI_PLAN_HEADER,
  VALIDITY_TEXT,
} from '../constants/deviceFlowTexts';
import type { DevicePlan } from './DevicePlan';
import { rupeesOf } from './DevicePlan';

export type Tone = 'primary' | 'secondary';

/** A row of a sheet that is marked by its outline, not by a radio button. */
export const ChoiceBox = styled.View<{ $isMarked: boolean; $tone?: Tone }>`
  flex: 1;
  overflow: hidden;
  border-width: 1px;
  border-radius: 8px;
  border-color: ${({ $isMarked, $tone = 'primary', theme }) => ($isMarked ? theme.color.main[$tone] : theme.color.separator.medium)};
  background-color: ${({ $isMarked, $tone = 'primary', theme }) => ($isMarked ? theme.color.background[`${$tone}Tint`] : theme.color.background.lite)};
`;

const Ribbon = KefImage``;

const Column = styled.View<{ $isFirst?: boolean }>`
  flex: 1;
  align-items: center;
  justify-content: space-between;
  gap: 4px;
  margin: 12px 0;
  padding: 0 4px;
  border-left-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-left-color: ${Color.Separator.medium};
`;

const ColumnLabel = styled(H12GreyText)`
  text-align: center;
`;

const Amounts = styled(FlexRowAlignCenter)`
  flex-wrap: wrap;
  column-gap: 6px;
`;

const ListPrice = styled(H14GreyText)`
  text-decoration-line: line-through;
`;

const OfferTag = styled(H12PrimaryBoldText)`
  padding: 2px 8px;
  border-radius: 4px;
  color: ${Color.Text.tagGreen};
  background-color: ${Color.Tag.bgSuccess};
`;

const Chosen = styled.View`
  gap: 4px;
  margin-top: 4px;
`;

const SetupFee = ({ plan: { setupFee }, children }: { plan: DevicePlan; children?: ReactNode }) => (
  <Amounts>
    {setupFee.initialAmount === setupFee.finalAmount ? null : (
      <ListPrice>{rupeesOf(setupFee.initialAmount)}</ListPrice>
    )}
    <H14PrimaryBoldText>{rupeesOf(setupFee.finalAmount)}</H14PrimaryBoldText>
    {children}
  </Amounts>
);

export const renderSbPlanDropDownItem = (
  plan: DevicePlan,
  isMarked: boolean,
  hidesEmptyColumns = false,
  tone?: Tone,
): ReactNode => {
  const { value, setupFee, rentalFee, validity } = plan;
  const column = (label: string, text: string, isEmpty: boolean) =>
    isEmpty && hidesEmptyColumns ? null : (
      <Column>
        <ColumnLabel>{label}</ColumnLabel>
        <H14PrimaryBoldText>{text}</H14PrimaryBoldText>
      </Column>
    );
  return value ? (
    <ChoiceBox $isMarked={isMarked} $tone={tone}>
      <Ribbon source={{ uri: IMAGE_URL.LIMITED_OFFER }} width={115} height={12} />
      <FlexRow>
        <Column $isFirst>
          <ColumnLabel>{setupFee.label}</ColumnLabel>
          <SetupFee plan={plan} />
        </Column>
        {column(rentalFee.label, rupeesOf(rentalFee.amount), !rentalFee.amount)}
        {column(validity.label, validity.value || '-', !validity.value)}
      </FlexRow>
    </ChoiceBox>
  ) : null;
};

export interface PlanFieldProps {
  plans: readonly DevicePlan[];
  /** The chosen plan's id. */
  selected: string;
  /** Also told when the sheet is submitted with nothing marked. */
  onSubmit: (planId: string) => void;
  header?: string;
  /** The last line of the chosen plan; an empty one is left out. */
  validityLine?: (validity: string) => string;
  hidesEmptyColumns?: boolean;
  /** The colour of the marked row. */
  tone?: Tone;
}

/** The choice of a rental plan, with its fees. */
export const PlanField = ({
  plans,
  selected,
  onSubmit,
  header = SELECT_DAZEZADI_PLAN_HEADER,
  validityLine = (validity) => `${validity || '-'} ${VALIDITY_TEXT}`,
  hidesEmptyColumns,
  tone,
}: PlanFieldProps) => {
  const plan = plans.find(({ value }) => value && value === selected);
  const validity = plan && validityLine(plan.validity.value);
  return (
    <CustomDropDown
      label={CHOOSE_RENTAL_PLAN_LABEL}
      dropDownHeader={header}
      submitButtonText="SAVE PLAN"
      items={plans}
      selectedValue={selected}
      renderItemRow={(row, isMarked) => renderSbPlanDropDownItem(row, isMarked, hidesEmptyColumns, tone)}
      handleSubmit={(planId) => onSubmit(planId ?? '')}
      customSelectedValue={
        plan && (
          <Chosen>
            <SetupFee plan={plan}>
              <OfferTag>{LIMITED_PERIOD_OFFER}</OfferTag>
            </SetupFee>
            <H14PrimaryText>{plan.description}</H14PrimaryText>
            {validity ? <H12GreyText>{validity}</H12GreyText> : null}
          </Chosen>
        )
      }
    />
  );
};
