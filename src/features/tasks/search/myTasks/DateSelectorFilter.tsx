import dayjs from 'dayjs';
import { useState } from 'react';
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { askForDate } from '../../../../components/pickers/askForDate';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H12GreyText, H14GreyText, H16PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import type { DateValue } from '../../../../utils/date';
import { TightRow } from '../../cards/cardStyles';
import { readDateRange, writeDateRange } from '../../data/taskFilters';
import { serverNow } from '../../data/taskReminders';
import { TaskConstants } from '../../shared/TaskConstants';
import type { DateBounds } from './AssignedTaskDataProvider';

/** The button is fixed to the lower edge, over this padding. */
const Fields = styled.View`
  gap: ${Spacing.S12}px;
  padding: 0 ${Spacing.S16}px 80px;
`;

const Field = styled(DebouncedTouchable)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Main.medium};
  border-radius: ${Spacing.S4}px;
`;

const DayField = ({ label, day, onPress }: { label: string; day: string; onPress: () => void }) => (
  <>
    <TightRow>
      <SvgIcon svg={IconRegistry.Calender} width={16} height={16} />
      <H14GreyText>{label}</H14GreyText>
    </TightRow>
    <Field aria-label={`${label}: ${day}`} onPress={onPress}>
      <H16PrimaryText>{day}</H16PrimaryText>
    </Field>
  </>
);

interface DateSelectorFilterProps {
  showDatePickerModal: boolean;
  setShowDatePickerModal: (isShown: boolean) => void;
  dateSelected: string;
  dateFormatter: string;
  dateRange?: DateBounds;
  onApplyDateFilter: (range: string) => void;
}

/** Asks for a range of days. The picks are its own until they are applied. */
export const DateSelectorFilter = (props: DateSelectorFilterProps) => {
  const { dateFormatter, dateRange: { minDate, maxDate } = {} } = props;
  const [days, setDays] = useState(() => readDateRange(props.dateSelected, dateFormatter));
  const { from, to } = days;
  const close = () => props.setShowDatePickerModal(false);
  const now = dayjs(serverNow());

  const pick = async (end: 'from' | 'to', earliest: DateValue, latest: DateValue) => {
    const day = await askForDate({
      mode: 'date',
      value: days[end].toDate(),
      minimumDate: dayjs(earliest).startOf('day').toDate(),
      maximumDate: dayjs(latest).endOf('day').toDate(),
    });
    if (day) setDays((picked) => ({ ...picked, [end]: dayjs(day) }));
  };
  const apply = () => {
    close();
    props.onApplyDateFilter(writeDateRange(from, to, dateFormatter));
  };

  return (
    <ModalWrapper isVisible={props.showDatePickerModal} onClose={close}>
      <SheetPanel>
        <SheetHeader title="Select Date" onClose={close} />
        <Fields>
          <H12GreyText>Max duration: 2 months</H12GreyText>
          <DayField
            label="Select From Date"
            day={from.format(dateFormatter)}
            onPress={() => void pick('from', minDate || now.subtract(2, 'month'), to)}
          />
          <DayField
            label="Select To Date"
            day={to.format(dateFormatter)}
            onPress={() => void pick('to', from, maxDate || now)}
          />
        </Fields>
        <Button submit={apply}>{TaskConstants.APPLY}</Button>
      </SheetPanel>
    </ModalWrapper>
  );
};
