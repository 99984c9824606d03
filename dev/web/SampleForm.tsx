/*
 * Keeps the value of each field in its own state and passes it back down with a setter, so the
 * fields show what this component holds. Pickers that open over the form have a separate open flag
 * beside their value. Nothing is sent anywhere: PROCEED just calls close, and it stays disabled
 * while the name is empty. The bottom padding of 76 keeps the last field clear of that button,
 * which lies over the lower edge.
 */
import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';
import { FilterList } from '../../src/components/filter/FilterList';
import type { FilterSelection } from '../../src/components/filter/filterTypes';
import { InputForwardRef } from '../../src/components/inputs/InputForwardRef';
import { OutlinedTextInput } from '../../src/components/inputs/OutlinedTextInput';
import { KefScrollView } from '../../src/components/lists/KefScrollView';
import { CustomDropDown } from '../../src/components/pickers/CustomDropDown';
import { DateTimePickerModal } from '../../src/components/pickers/DateTimePickerModal';
import { DropDown } from '../../src/components/pickers/DropDown';
import { RadioButton } from '../../src/components/pickers/RadioButton';
import { AppConstants } from '../../src/constants/AppConstants';
import { Button } from '../../src/uikit/buttons/Button';
import { Button as SubmitButton } from '../../src/uikit/buttons/FullWidthButton';

/**
 * Feeds both the drop-down and the State filter, where each name serves as key and displayText
 * alike.
 */
const STATES = ['Goa', 'Karnataka', 'Kerala'];
/**
 * The value goes into the languages state; displayText is the label beside it.
 */
const LANGUAGES = [
  { value: 'Hindi', displayText: 'हिन्दी' },
  { value: 'Marathi', displayText: 'मराठी' },
];
/**
 * The shop size sets multipleSelect and the state does not, so both kinds of category are on show.
 */
const FILTERS = [
  { key: 'state', displayText: 'State', options: STATES.map((key) => ({ key, displayText: key })) },
  {
    key: 'size',
    displayText: 'Size of the shop',
    multipleSelect: true,
    options: ['Small', 'Large'].map((key) => ({ key, displayText: key })),
  },
];

/** The fields and pickers that forms are made of. */
export const SampleForm = ({ close }: { close: () => void }) => {
  const [name, setName] = useState('');
  // The error is worked out on each render and skipped for an empty phone, so an untouched field
  // shows no message.
  const [phone, setPhone] = useState('');
  const [note, setNote] = useState('');
  // Empty means nothing chosen, and the drop-down then gets "Select State..." as its text.
  const [state, setState] = useState('');
  // handleSubmit defaults a missing argument to an empty list, so this stays an array.
  const [languages, setLanguages] = useState<string[]>([]);
  const [isOwner, setOwner] = useState(true);
  // Undefined until a day is confirmed; until then the button reads "Day of the visit".
  const [date, setDate] = useState<Date>();
  const [isDateAsked, setDateAsked] = useState(false);
  const [filters, setFilters] = useState<FilterSelection>({});
  const [isFilterOpen, setFilterOpen] = useState(false);
  // Lets submitting the shop name move the focus to the phone field. The optional call does
  // nothing while that field is not mounted.
  const phoneField = useRef<TextInput>(null);
  return (
    <View style={{ flex: 1 }}>
      <KefScrollView>
        <View style={{ padding: 20, paddingBottom: 76, gap: 20 }}>
          <InputForwardRef
            fieldName="Shop Name"
            title="As on the board"
            value={name}
            regex={AppConstants.NAME_REGEX_CHAR}
            handleChange={setName}
            onSubmit={() => phoneField.current?.focus()}
          />
          <InputForwardRef
            ref={phoneField}
            fieldName="Phone Number"
            type="numeric"
            keyType="done"
            maxLength={10}
            value={phone}
            error={phone && !AppConstants.MOBILE_REGEX.test(phone) ? 'Enter a valid phone number' : ''}
            regex={/\D/g}
            handleChange={setPhone}
          />
          <OutlinedTextInput label="Note" optional multiline value={note} onChangeText={setNote} />
          <DropDown
            fieldName="State"
            routeName="Select State"
            currentValue={state}
            currentItemValue={state || 'Select State...'}
            dropdownItemList={STATES}
            handleChange={setState}
          />
          <CustomDropDown
            label="Languages"
            multiSelect
            items={LANGUAGES}
            selectedValue={languages}
            handleSubmit={(chosen = []) => setLanguages(chosen)}
          />
          <RadioButton accessibilityLabel="Owner" selected={isOwner} onSelection={() => setOwner(!isOwner)} />
          <Button text={date?.toDateString() ?? 'Day of the visit'} onPress={() => setDateAsked(true)} />
          <DateTimePickerModal
            isVisible={isDateAsked}
            onConfirm={(day) => {
              // Confirming stores the day and then hides the picker; cancelling only hides it, so
              // an earlier date survives.
              setDate(day);
              setDateAsked(false);
            }}
            onCancel={() => setDateAsked(false)}
          />
          <FilterList
            routeName="Filters"
            filters={FILTERS}
            selectedFilters={filters}
            isCategoryMultiSelectEnabled
            showFilters={isFilterOpen}
            openFilterList={() => setFilterOpen(true)}
            onClose={() => setFilterOpen(false)}
            didSelectFilter={setFilters}
            clearAllSelectedFilters={() => setFilters({})}
          />
        </View>
      </KefScrollView>
      <SubmitButton submit={close} buttonDisabled={!name}>
        PROCEED
      </SubmitButton>
    </View>
  );
};
