/*
 * Draws the entry fields for one step of capturing an identity document. The step's labels decide
 * which fields appear, and each edit goes to the caller through one callback as a key and a text.
 * The caller holds the values and passes them back, so a typed letter shows once it has made that
 * round. The date field alone can also work without a value from its caller.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import styled from 'styled-components/native';
import { InputForwardRef } from '../../../components/inputs/InputForwardRef';
import { DateTimePickerModal } from '../../../components/pickers/DateTimePickerModal';
import { AppServerTime } from '../../../context/AppServerTime';
import { dismissKeyboard } from '../../../host/keyboard';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { formatWith } from '../../../utils/date';
import type { CaptureStep } from './kycConstants';
import { ADULT_AGE, DOC_MIN_AGE, KYC_OPTIONS_TYPES, SELECTED_DOC_TYPE } from './kycConstants';

/**
 * All three are text, so that a single callback can carry a change to any of them.
 */
export interface DocumentValues {
  idNumber: string;
  idName: string;
  /** The chosen day's instant in milliseconds, as decimal text. */
  selectedDate: string;
}

export type OnDocumentChange = (key: keyof DocumentValues, value: string) => void;

interface FieldProps {
  selectedType: CaptureStep;
  onChangeText: OnDocumentChange;
}

/**
 * These reach only the ID number field. The capture of a PAN doesn't draw that field here, so
 * there they have no effect.
 */
export interface NumberFieldProps {
  error?: string;
  onFocus?: () => void;
  onBlur?: () => void;
}

const DateRow = styled(OpacityTouchable)`
  justify-content: center;
  min-height: ${Spacing.S56}px;
  border-bottom-width: 0.6px;
  border-bottom-color: ${Color.Main.disabled};
`;

const DateText = styled(Body.L().Regular)`
  color: ${Color.Text.medium};
`;

const Faded = styled.View`
  opacity: 0.6;
`;

export const RenderDocIDField = ({
  selectedType,
  onChangeText,
  ...field
}: FieldProps & NumberFieldProps & { value: string }) => (
  <InputForwardRef
    {...field}
    fieldName={SELECTED_DOC_TYPE[selectedType].ID_NUMBER}
    autoCapitalize="characters"
    autoCorrect={false}
    handleChange={(text) => onChangeText('idNumber', text)}
  />
);

export const RenderDocNameField = ({ selectedType, onChangeText, value }: FieldProps & { value: string }) => (
  <InputForwardRef
    fieldName={SELECTED_DOC_TYPE[selectedType].ENTER_NAME}
    value={value}
    autoCapitalize="characters"
    autoCorrect={false}
    handleChange={(text) => onChangeText('idName', text)}
  />
);

interface DateFieldProps extends FieldProps {
  /** Without it the field keeps the day that it shows itself. */
  value?: string;
  /**
   * In years. With 0, today itself can be picked.
   */
  minAge?: number;
  /** Counts the age by the server's clock, and has no earliest day. */
  isByServerClock?: boolean;
}

export const RenderDocDateField = ({
  selectedType,
  onChangeText,
  value,
  minAge = ADULT_AGE,
  isByServerClock,
}: DateFieldProps) => {
  // Written at each confirmation, but shown only while `value` is undefined. An empty `value`
  // still counts as given and brings the label back.
  const [ownValue, setOwnValue] = useState('');
  const [isOpen, setOpen] = useState(false);
  const shown = value ?? ownValue;
  // Empty text has to be caught before Number, which would make 0 of it and show a day in 1970.
  const chosen = shown ? new Date(Number(shown)) : undefined;
  // The latest birthday that is old enough: on 10 May 2024 a `minAge` of 18 gives 10 May 2006.
  // Given undefined, dayjs takes the phone's own clock.
  const latest = dayjs(isByServerClock ? AppServerTime.getAppDate() : undefined)
    .subtract(minAge, 'year')
    .toDate();

  const open = () => {
    dismissKeyboard();
    setOpen(true);
  };

  // Stores the picked moment as text, so midnight UTC on 1 January 2000 becomes "946684800000".
  // The caller hears of it only here, so a cancelled picker changes nothing.
  const confirm = (date: Date) => {
    const instant = String(date.getTime());
    setOwnValue(instant);
    onChangeText('selectedDate', instant);
    setOpen(false);
    dismissKeyboard();
  };

  // With no day chosen the picker starts at the latest one allowed. Months count from 0, so the
  // earliest day is 1 January 1900.
  return (
    <>
      <DateRow onPress={open}>
        <DateText>
          {chosen ? formatWith(chosen, 'DD-MM-YYYY') : SELECTED_DOC_TYPE[selectedType].SELECT_DOB}
        </DateText>
      </DateRow>
      <DateTimePickerModal
        isVisible={isOpen}
        mode="date"
        value={chosen ?? latest}
        minimumDate={isByServerClock ? undefined : new Date(1900, 0, 1)}
        maximumDate={latest}
        onConfirm={confirm}
        onCancel={() => setOpen(false)}
      />
    </>
  );
};

export const RenderFieldDisabled = ({ label, value }: { label: string; value: string }) => {
  const { theme } = useThemeInComp();
  return (
    <Faded>
      <InputForwardRef
        fieldName={label}
        value={value}
        editable
        underlineColor={theme.color.background.lite}
      />
    </Faded>
  );
};

export interface DocumentFieldsProps extends FieldProps, NumberFieldProps {
  values: DocumentValues;
}

/** The fields of one capture step; a PAN's number has its place on the screen itself. */
export const RenderDocumentFields = ({
  selectedType,
  onChangeText,
  values,
  ...numberField
}: DocumentFieldsProps) => {
  const field = { selectedType, onChangeText };
  const isPan = selectedType === KYC_OPTIONS_TYPES.CAPTURE_PAN;
  const labels = SELECTED_DOC_TYPE[selectedType];
  // The number's label decides for the whole group: UPDATE_PAN has a label for the date but none
  // for a number, so it gets no fields here.
  if (!labels.ID_NUMBER) return null;
  return (
    <>
      {isPan ? null : <RenderDocIDField {...field} {...numberField} value={values.idNumber} />}
      {labels.ENTER_NAME ? <RenderDocNameField {...field} value={values.idName} /> : null}
      {labels.SELECT_DOB ? (
        <RenderDocDateField {...field} value={values.selectedDate} minAge={isPan ? DOC_MIN_AGE : ADULT_AGE} />
      ) : null}
    </>
  );
};
