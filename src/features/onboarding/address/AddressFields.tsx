/*
 * Draws the address inputs and the three place pickers from the form provider's state, and keeps
 * no values of its own. Typing goes to the provider as a change and leaving a field as a check,
 * whose message comes back through the same state. The refs serve only to move the focus and to
 * scroll. Each pick narrows the lists below it, so the pickers stand in the order state, city,
 * locality.
 */
import type { RefObject } from 'react';
import { useEffect, useRef } from 'react';
import type { ScrollView, TextInput } from 'react-native';
import { InputForwardRef } from '../../../components/inputs/InputForwardRef';
import { DropDown } from '../../../components/pickers/DropDown';
import { AppConstants } from '../../../constants/AppConstants';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { useObservable } from '../../../utils/useObservable';
import { Form, FormRow, NOT_A_DIGIT } from '../formParts';
import type { AddressFormProvider, AddressTextField } from './AddressFormProvider';

const { ADDRESS_FIELDS } = AppConstants;

/** A focus that cannot be moved must not cost the agent the form. */
const moveFocus = (tag: string, move: () => void): void => {
  // Only errors thrown during the call itself are caught; they are logged under the tag, and the
  // typed text stays as it is.
  try {
    move();
  } catch (error) {
    void AppExceptionLogger.captureException(tag, error);
  }
};

interface PlacePickerProps {
  label: string;
  list: readonly string[];
  /**
   * Empty means nothing chosen: a label of Town would then show "Select Town..." in place of a
   * value.
   */
  value: string;
  onChoose: (value: string) => void;
}

const PlacePicker = ({ label, list, value, onChoose }: PlacePickerProps) => (
  <FormRow>
    <DropDown
      fieldName={label}
      routeName={`Select ${label}`}
      currentValue={value}
      currentItemValue={value || `Select ${label}...`}
      dropdownItemList={list}
      handleChange={(choice) => onChoose(choice)}
    />
  </FormRow>
);

interface AddressFieldsProps {
  provider: AddressFormProvider;
  hasStoreName: boolean;
}

export const AddressFields = ({ provider, hasStoreName }: AddressFieldsProps) => {
  const form = useObservable(provider.state);
  const scroller = useRef<ScrollView>(null);
  const building = useRef<TextInput>(null);
  const street = useRef<TextInput>(null);
  const pinCode = useRef<TextInput>(null);

  // What the lookup brings stands at the form's end.
  useEffect(() => {
    // Runs only when the flag changes, and scrolls only as a lookup starts, not when it ends.
    if (form.loadingPincode) scroller.current?.scrollToEnd();
  }, [form.loadingPincode]);

  // Builds the props that the text inputs share. Without next, as for the PIN code, submitting
  // moves no focus.
  const entry = (field: AddressTextField, next?: RefObject<TextInput | null>) => ({
    value: form[field],
    error: form.errors[field],
    handleChange: (text: string) => provider.change(field, text),
    // A field is checked on leaving it, so no message appears halfway through typing.
    onBlur: () => provider.check(field),
    onSubmit: () => moveFocus('SUBMIT_FOCUS_addAddress', () => next?.current?.focus()),
  });

  // Given after the spread of entry, so it replaces the plain handleChange for this field. A
  // complete code is checked at once and so looked up without waiting for the blur; a partial one
  // is only stored.
  const changePinCode = (text: string) => {
    // Has to come first: check reads the code from the state, not from this text.
    provider.change('pinCode', text);
    if (!AppConstants.PINCODE_REGEX.test(text)) return;
    provider.check('pinCode');
    // The blur can set off a second check of the same code, which starts no further lookup while
    // the first is loading.
    moveFocus('PINCODE_BLUR_addAddress', () => pinCode.current?.blur());
  };

  return (
    <Form ref={scroller}>
      {hasStoreName ? (
        <FormRow>
          <InputForwardRef
            {...entry('storeName', building)}
            fieldName={ADDRESS_FIELDS.SHOP_NAME}
            regex={AppConstants.NAME_REGEX_CHAR}
          />
        </FormRow>
      ) : null}
      <FormRow>
        <InputForwardRef
          {...entry('building', street)}
          ref={building}
          fieldName={ADDRESS_FIELDS.BUILDING}
          regex={AppConstants.ADDRESS_REGEX_CHAR}
        />
      </FormRow>
      <FormRow>
        <InputForwardRef
          {...entry('street', pinCode)}
          ref={street}
          fieldName={ADDRESS_FIELDS.STREET}
          regex={AppConstants.ADDRESS_REGEX_CHAR}
        />
      </FormRow>
      <FormRow>
        <InputForwardRef
          {...entry('pinCode')}
          ref={pinCode}
          fieldName={ADDRESS_FIELDS.PINCODE}
          type="numeric"
          keyType="done"
          regex={NOT_A_DIGIT}
          maxLength={AppConstants.PINCODE_MAX_LENGTH}
          editable={form.editPinCode}
          handleChange={changePinCode}
        />
      </FormRow>
      <PlacePicker
        label={ADDRESS_FIELDS.STATE}
        list={form.stateList}
        value={form.state}
        onChoose={provider.chooseState}
      />
      <PlacePicker
        label={ADDRESS_FIELDS.CITY}
        list={form.cityList}
        value={form.city}
        onChoose={provider.chooseCity}
      />
      <PlacePicker
        label={ADDRESS_FIELDS.LOCALITY}
        list={form.localityList}
        value={form.locality}
        onChoose={provider.chooseLocality}
      />
    </Form>
  );
};
