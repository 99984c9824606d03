/*
 * A sheet with two day fields that edits a date range given as text. The text is parsed once into
 * `days`; tapping a field sets `asked`, which opens the one shared picker for that end of the
 * range. Confirming a day updates `days` and closes the picker, and the parent hears of the range
 * only when Apply writes it back to text.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { DateTimePickerModal } from '../../../../components/pickers/DateTimePickerModal';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { H12GreyText, H14GreyText, H16PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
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

/**
 * The label sits outside the touchable, so the touchable repeats it together with the day in its
 * `aria-label`; otherwise a screen reader would announce a date without saying which end it is.
 */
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
  /**
   * Used for reading `dateSelected`, for showing the days and for writing the result, so it must
   * be the format in which the parent stores its range.
   */
  dateFormatter: string;
  dateRange?: DateBounds;
  onApplyDateFilter: (range: string) => void;
}

/** Asks for a range of days. The picks are its own until they are applied. */
export const DateSelectorFilter = (props: DateSelectorFilterProps) => {
  const { dateFormatter, dateRange: { minDate, maxDate } = {} } = props;
  // The initializer runs on mount alone. A later change of `dateSelected` doesn't reset the days,
  // and picks that were not applied stay while the component is mounted.
  const [days, setDays] = useState(() => readDateRange(props.dateSelected, dateFormatter));
  // The end being picked. Undefined means that the picker is closed.
  const [asked, setAsked] = useState<'from' | 'to'>();
  const { from, to } = days;
  const close = () => props.setShowDatePickerModal(false);
  const now = dayjs(serverNow());
  // Each end limits the other, so the range can't be turned around. With a server date of 10 June,
  // no bounds from the service and 9 June at both ends, "from" may go from 10 April to 9 June and
  // "to" from 9 to 10 June. The picker widens these limits to whole days.
  const [earliest, latest] =
    asked === 'to' ? [from, maxDate || now] : [minDate || now.subtract(2, 'month'), to];

  const pick = (date: Date) => {
    const day = dayjs(date);
    // `asked` keeps its old value for the rest of this call, so the next statement still knows
    // which end was picked.
    setAsked(undefined);
    // The service's earliest day may lie after the last one chosen.
    setDays(asked === 'to' ? { from, to: day } : { from: day, to: day.isAfter(to) ? day : to });
  };
  const apply = () => {
    close();
    props.onApplyDateFilter(writeDateRange(from, to, dateFormatter));
  };

  // The picker needs a value even while it is closed, so it falls back to the "from" day when
  // nothing is asked.
  return (
    <ModalWrapper isVisible={props.showDatePickerModal} onClose={close}>
      <SheetPanel>
        <SheetHeader title="Select Date" onClose={close} />
        <Fields>
          <H12GreyText>Max duration: 2 months</H12GreyText>
          <DayField
            label="Select From Date"
            day={from.format(dateFormatter)}
            onPress={() => setAsked('from')}
          />
          <DayField label="Select To Date" day={to.format(dateFormatter)} onPress={() => setAsked('to')} />
        </Fields>
        <Button submit={apply}>{TaskConstants.APPLY}</Button>
        <DateTimePickerModal
          isVisible={asked !== undefined}
          value={days[asked ?? 'from'].toDate()}
          minimumDate={dayjs(earliest).startOf('day').toDate()}
          maximumDate={dayjs(latest).endOf('day').toDate()}
          onConfirm={pick}
          onCancel={() => setAsked(undefined)}
        />
      </SheetPanel>
    </ModalWrapper>
  );
};
