/*
 * Lets an agent set, change or delete one reminder. The sheet has two faces: a saved reminder with
 * "DELETE" and "CHANGE", and a field that opens the date picker, with a button to save.
 * `pickedValue` is shared by both and stays local until it is saved, so a pick alone tells the
 * caller nothing. Incoming times go through `toDate` first, which brings their mixed forms down to
 * a date or undefined.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { DateTimePickerModal } from '../../../../components/pickers/DateTimePickerModal';
import { SheetBackdrop } from '../../../../components/sheets/SheetBackdrop';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { AppConstants } from '../../../../constants/AppConstants';
import { AppServerTime } from '../../../../context/AppServerTime';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { Body, Heading } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { formatWith } from '../../../../utils/date';
import { readText } from '../../../../utils/read';
import { asHandler } from '../../shared/asHandler';

/** Epoch milliseconds, also as text, or a date; nothing and 0 stand for none. */
type Instant = number | string | Date | null | undefined;

interface ReminderModalProps {
  /**
   * Goes into the title; without it the title ends after the fixed text.
   */
  shopName?: string | null;
  /** The reminder that is set already. */
  selectedValue?: Instant;
  /** The server's time: the earliest that can be picked, and what "today" means. */
  serverTime?: Instant;
  /** The latest that can be picked. */
  dueDate?: Instant;
  /**
   * Gets epoch milliseconds, whatever form `selectedValue` had. Like `onDelete`, it is called
   * while the sheet is still open.
   */
  onSave?: (instant: number) => void;
  onDelete?: () => void;
  /** The agent left by the cross; called after the step back. */
  onClose?: () => void;
}

const TEXTS = {
  PICK: 'Select Date & Time',
  EXAMPLE: 'Eg: 10 Feb 2022',
  SET: 'SET REMINDER',
  DELETE: 'DELETE',
  CHANGE: 'CHANGE',
};

/** The two buttons are fixed to the lower edge, over this padding. */
const Saved = styled.View`
  align-items: center;
  padding: ${Spacing.S16}px ${Spacing.S16}px 80px;
`;

const SavedDate = styled(Heading.H3().Bold)`
  margin-top: ${Spacing.S8}px;
  text-align: center;
`;

const Picking = styled.View`
  padding: ${Spacing.S8}px ${Spacing.S16}px ${Spacing.S24}px;
`;

const Caption = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

/**
 * A minimum rather than a fixed height, so that the field can grow with enlarged text.
 */
const Field = styled(OpacityTouchable)`
  min-height: 48px;
  justify-content: center;
  margin: ${Spacing.S8}px 0;
  padding: ${Spacing.S8}px ${Spacing.S12}px;
  border-width: 1px;
  border-color: ${Color.Main.medium};
  border-radius: ${Spacing.S4}px;
`;

const { Regular: PickedDate } = Body.L();

/**
 * Built on the picked date's style, so the field's text changes in colour alone once a date is
 * there.
 */
const Example = styled(PickedDate)`
  color: ${Color.Text.medium};
`;

/**
 * Text is turned into a number first, because `new Date('1644494400000')` is an invalid date,
 * while the number gives 10 February 2022. Null, undefined and '' all end as 0, and text that is
 * no number ends as NaN; neither is above 0, so the result is undefined. The same test rules out
 * times before 1970.
 */
const toDate = (instant: Instant): Date | undefined => {
  const date = new Date(typeof instant === 'string' ? Number(instant) : (instant ?? 0));
  return date.getTime() > 0 ? date : undefined;
};

const fullDate = (date: Date) => formatWith(date, AppConstants.REMINDER_FULL_DATE_FORMAT);

/**
 * Two instants count as the same day when they read alike in the check format. With the server on
 * the 10th, a reminder for that day reads "today 05:30 PM"; with the server on the 11th, the full
 * date is shown.
 */
const savedDate = (date: Date, now: Date) => {
  const dayOf = (instant: Date) => formatWith(instant, AppConstants.REMINDER_TODAY_DATE_CHECK_FORMAT);
  return dayOf(date) === dayOf(now)
    ? `${AppConstants.TODAY_TEXT} ${formatWith(date, AppConstants.REMINDER_TODAY_FORMAT)}`
    : fullDate(date);
};

/** Sets, changes or deletes the reminder of a shop's task or lead. */
export const ReminderModal = (props: ReminderModalProps) => {
  const { selectedValue, onSave, onDelete, onClose } = props;
  // Read on the first render only: a `selectedValue` that changes later doesn't overwrite what the
  // agent has picked.
  const [pickedValue, setPickedValue] = useState(() => toDate(selectedValue));
  // Decides which face shows, and starts true when there is a reminder. "CHANGE" turns it off but
  // keeps `pickedValue`, so saving straight away hands the old time back. Nothing turns it on
  // again, as saving leaves the screen.
  const [isSaved, setIsSaved] = useState(pickedValue !== undefined);
  const [pickerVisible, setPickerVisible] = useState(false);
  // Undefined when the caller gives none: the picker then gets no earliest date, and "today" is
  // judged by `AppServerTime`.
  const serverTime = toDate(props.serverTime);

  const save = () => {
    // The button is disabled without a date too; the check here also lets `getTime` be called on a
    // value that may be undefined.
    if (pickedValue) {
      asHandler(onSave)(pickedValue.getTime());
      NavigationHelper.goBack();
    }
  };

  return (
    <SheetBackdrop>
      <SheetPanel>
        <SheetHeader
          title={`${AppConstants.SET_REMINDER_TEXT}${readText(props, 'shopName')}`}
          onClose={() => {
            // The reverse of saving and deleting: the step back comes first, so `onClose` runs
            // with the sheet already gone from the routes.
            NavigationHelper.goBack();
            asHandler(onClose)();
          }}
        />
        {isSaved && pickedValue ? (
          <>
            <Saved>
              <Caption>{AppConstants.SET_REMINDER_TEXT}</Caption>
              <SavedDate>{savedDate(pickedValue, serverTime ?? AppServerTime.getAppDate())}</SavedDate>
            </Saved>
            <FooterButton
              leftButtonTitle={TEXTS.DELETE}
              leftButtonPress={() => {
                // Told first, so the caller's handler runs with this sheet still among the open
                // routes.
                asHandler(onDelete)();
                NavigationHelper.goBack();
              }}
              rightButtonTitle={TEXTS.CHANGE}
              rightButtonPress={() => setIsSaved(false)}
            />
          </>
        ) : (
          <>
            <Picking>
              <Caption>{TEXTS.PICK}</Caption>
              <Field onPress={() => setPickerVisible(true)}>
                {pickedValue ? (
                  <PickedDate>{fullDate(pickedValue)}</PickedDate>
                ) : (
                  <Example>{TEXTS.EXAMPLE}</Example>
                )}
              </Field>
              <Caption>{AppConstants.REMINDER_MODAL_SUB_TEXT}</Caption>
            </Picking>
            <FullWidthFooterButton buttonTitle={TEXTS.SET} disabled={!pickedValue} buttonPress={save} />
          </>
        )}
      </SheetPanel>
      <DateTimePickerModal
        isVisible={pickerVisible}
        mode="datetime"
        value={pickedValue ?? AppServerTime.getAppDate()}
        minimumDate={serverTime}
        maximumDate={toDate(props.dueDate)}
        onConfirm={(date) => {
          // Kept in the sheet until "SET REMINDER" is pressed. Cancelling the picker skips this
          // and leaves the earlier value in place.
          setPickedValue(date);
          setPickerVisible(false);
        }}
        onCancel={() => setPickerVisible(false)}
      />
    </SheetBackdrop>
  );
};
