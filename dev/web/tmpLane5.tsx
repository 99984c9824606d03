/*
 * Puts the app's inputs, pickers and filter list on one scrolling page, filled with long, Hindi
 * and empty data that strains their layout. `Page` keeps the chosen values in local state and
 * hands them back to the components, so they can be operated as in a real form. `Gallery` wraps it
 * in the store, theme and safe area providers. The host has to be installed before the app's
 * modules are loaded.
 */
import { useState } from 'react';
import { AppRegistry, ScrollView, View } from 'react-native';
import { installBrowserHost } from '../host/installBrowserHost';

installBrowserHost();
/**
 * These are `require` calls because static imports are evaluated before the module's own code,
 * which would load the app's modules ahead of the host.
 */
const { SafeAreaProvider } = require('react-native-safe-area-context');
const { Provider } = require('react-redux');
const { ThemeProvider } = require('styled-components/native');
const { AppStore } = require('../../src/store/AppStore');
const { AppTheme } = require('../../src/uikit/AppTheme');
const { InputForwardRef } = require('../../src/components/inputs/InputForwardRef');
const { InputWithFloatingLabel } = require('../../src/components/inputs/InputWithFloatingLabel');
const { DropDown } = require('../../src/components/pickers/DropDown');
const { CustomDropDown } = require('../../src/components/pickers/CustomDropDown');
const { RadioButton } = require('../../src/components/pickers/RadioButton');
const { FilterList } = require('../../src/components/filter/FilterList');

/**
 * Index 3, shown as `State number 4`, gets the overlong name; the others stay short, so both can
 * be compared in one list.
 */
const states = Array.from({ length: 30 }, (_, i) => `State number ${i + 1}${i === 3 ? ' with a name that is far too long to fit on one line of a small phone' : ''}`);
/**
 * Multiples of 3 get the long text and odd indexes a colour, which yields all four combinations:
 * `o0` is long and plain, `o1` short and coloured, `o2` short and plain, `o3` long and coloured.
 */
const options = Array.from({ length: 20 }, (_, i) => ({ key: `o${i}`, displayText: i % 3 ? `Option ${i}` : 'An option with a long text that runs over at least two lines of the row', colourCode: i % 2 ? '#20A15C' : undefined }));
/**
 * Fourteen categories: one with multiple choice and all 20 options, one with single choice and
 * `o0` to `o3`, and twelve with no options, which make the category column long.
 */
const filters = [
  { key: 'a', displayText: 'Task Status', multipleSelect: true, options },
  { key: 'b', displayText: 'दुकान की श्रेणी और पता', multipleSelect: false, options: options.slice(0, 4) },
  ...Array.from({ length: 12 }, (_, i) => ({ key: `c${i}`, displayText: `Category ${i}`, options: [] })),
];

const Page = () => {
  const [text, setText] = useState('');
  const [phone, setPhone] = useState('98765');
  // While this is empty the drop-down gets `Select State...` as its shown item, but its current
  // value stays the empty string.
  const [state, setState] = useState('');
  const [choice, setChoice] = useState<any>();
  const [many, setMany] = useState<any>(['A']);
  // The filter list doesn't open itself: its open callback sets this to true and its close
  // callback to false.
  const [show, setShow] = useState(false);
  // The second category starts with `o1` applied, so a filter is already selected before anything
  // is pressed.
  const [applied, setApplied] = useState<any>({ b: 'o1' });
  return (
    <ScrollView contentContainerStyle={{ padding: 20, gap: 12 }}>
      <InputForwardRef fieldName="Shop name" title="As on the board" value={text} handleChange={setText} />
      <InputForwardRef fieldName="दुकान के मालिक का पूरा नाम जैसा पैन कार्ड पर लिखा है" value="" />
      <InputWithFloatingLabel label="Phone number" prefix="+91" value={phone} onChangeText={setPhone} image={{ uri: 'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg"><circle cx="12" cy="12" r="12"/></svg>' }} error errorMsg="This is not a phone number that we know, please look again at what you have typed" RightComponent={() => <RadioButton selected />} />
      <InputForwardRef fieldName="Account" value="1234" secureTextEntry canViewWhileEditing />
      <DropDown fieldName="State" routeName="Select State" currentValue={state} currentItemValue={state || 'Select State...'} dropdownItemList={states} handleChange={setState} />
      <CustomDropDown label="Choose SIM type" items={states.slice(0, 3).map((s) => ({ displayText: s, value: s }))} selectedValue={choice} handleSubmit={setChoice} />
      <CustomDropDown label="Many" multiSelect items={states.map((s) => ({ displayText: s, value: s }))} selectedValue={many} handleSubmit={setMany} submitButtonText="CONFIRM" />
      <View style={{ flexDirection: 'row' }}><RadioButton /><RadioButton selected /></View>
      <FilterList filters={filters} selectedFilters={applied} isCategoryMultiSelectEnabled showFilters={show} openFilterList={() => setShow(true)} onClose={() => setShow(false)} didSelectFilter={setApplied} clearAllSelectedFilters={() => {}} routeName="Filters" />
      <FilterList filters={[]} openFilterList={() => {}} disabled />
    </ScrollView>
  );
};

const Gallery = () => (
  <Provider store={AppStore}><ThemeProvider theme={AppTheme}><SafeAreaProvider><Page /></SafeAreaProvider></ThemeProvider></Provider>
);
AppRegistry.registerComponent('gallery', () => Gallery);
AppRegistry.runApplication('gallery', { rootTag: (globalThis as any).document.getElementById('root') });
