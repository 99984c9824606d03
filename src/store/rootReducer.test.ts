/*
 * Drives a store through real dispatches and checks what the slices of the root reducer hold
 * afterwards. The first test sends each type of the action table to a fresh store and records
 * which slices took a new value; the later ones follow one slice or a few through loads, searches
 * and clears. Two matchers carry different meanings: `toBe` asks for the very same object, so it
 * proves that nothing was copied, while `toEqual` compares contents. State is read again after
 * each dispatch, because an object taken earlier stays as it was.
 */
import { ACTION_TYPE } from './ACTION_TYPE';
import { configureStore } from './AppStore';
import { openFetchingLocationModal } from './ModalActions';

type Store = ReturnType<typeof configureStore>;

const newStore = () => configureStore({});

/**
 * Flattens the table at any depth: `MODAL.ALL_MODAL.OPEN` is reached through two nested calls. A
 * leaf has to be a string, as `Object.values` throws on null or undefined.
 */
const textsOf = (table: object): string[] =>
  Object.values(table).flatMap((entry) => (typeof entry === 'string' ? entry : textsOf(entry)));

/** Slices whose value is another one after a dispatch. */
const changedBy = (store: Store, dispatch: () => void): string[] => {
  // Holding the old state by reference is enough as long as reducers return new objects; one that
  // altered its slice in place would go unnoticed here.
  const before = store.getState();
  dispatch();
  const after = new Map<string, unknown>(Object.entries(store.getState()));
  // Slices are compared by identity, so a new object with equal contents counts as a change. The
  // names come out in the order in which the root reducer combines them, and the expected arrays
  // below depend on that order.
  return Object.entries(before)
    .filter(([slice, value]) => after.get(slice) !== value)
    .map(([slice]) => slice);
};

test('every type of the table is answered by one slice, but for these', () => {
  // Fields that get a list with one empty entry in the shared payload, where the category fields
  // get a plain object.
  const lists = [
    'item',
    'bankList',
    'pendingMerchantList',
    'agentPendingMerchantList',
    'fseMerchants',
    'bankLinkList',
  ];
  const payload = {
    ...Object.fromEntries(lists.map((name) => [name, [{}]])),
    superCategory: {},
    category: {},
    subCategory: {},
    pageType: 'QR',
  };
  // One result for each type, in the order of the table.
  const answered = textsOf(ACTION_TYPE).map((type) => {
    // The start value must differ from the payload's 'QR': strings compare by value, so a store
    // that already held 'QR' would make the type that sets it look unanswered.
    const store = configureStore({ pageType: 'BRANDING' });
    // Any type with a payload that serves them all: only here.
    const slices = changedBy(store, () => store.dispatch({ ...payload, type } as never));
    // Without `as const` this would be an array of mixed elements, and the destructuring below
    // would lose which one is the type.
    return [type, slices] as const;
  });
  // Two entries of the table with the same text would make the set smaller than the list.
  expect(new Set(answered.map(([type]) => type)).size).toBe(answered.length);
  // A type that starts to change a second slice fails here until it is listed, at its place in the
  // table's order.
  expect(answered.filter(([, slices]) => slices.length > 1)).toEqual([
    ['CLEAR_DATA', ['merchantList', 'merchantsServiceList']],
    ['CLEAR_MERCHANT_DETAILS', ['imageList', 'currentMerchantDetails', 'merchantKyc']],
  ]);
  // A type added to the table without a reducer that answers it turns up in this list, and so does
  // one whose reducer gives back its old value for this payload.
  expect(answered.filter(([, slices]) => slices.length === 0).map(([type]) => type)).toEqual([
    'OPEN_SUPPORTED_BANKS',
    'CLOSE_SUPPORTED_BANKS',
    'INIT_TIMER',
    'INIT_VALUE',
    'CLEAR_TIMER',
    'START_TIMER',
    'UPDATE_TIMER',
    'START_SUCCESS_TIMER',
    'CLEAR_SUCCESS_TIMER',
    'LOAD_SEARCHED_MERCHANT_ID',
    'LOAD_SEARCHED_SERVICE_MERCHANT_ID',
    'SET_TAB_INDEX',
    'LOG_EVENT',
    'LOAD_CHECKIN_COUNT_DETAILS',
    'LOAD_SERVICE_STAT',
    'LOAD_QC_CATEGORY',
    'UPDATE_SOS_STATUS',
    'LOAD_APP_CONFIG',
    'GET_APP_CONFIG',
    'CLEAR_APP_CONFIG',
  ]);
});

test('a type that no slice answers leaves the identical state', () => {
  // `combineReducers` hands back the old state object when each slice returned its own old value,
  // and the root reducer passes that on without a copy.
  const store = newStore();
  const before = store.getState();
  store.dispatch({ type: ACTION_TYPE.CLEAR_TIMER });
  expect(store.getState()).toBe(before);
});

describe('current merchant', () => {
  const merchant = { phoneNumber: '9876543210' };

  test('a refresh without stores keeps the loaded ones', () => {
    const store = newStore();
    store.dispatch({
      type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS,
      merchantDetails: {},
      storeDetails: ['store'],
      categoryValues: { category: 'Food' },
    });
    // Only the missing `storeDetails` falls back to the loaded value. The category is not kept: it
    // arrived as `categoryValues`, is held as `categoryDetails`, and becomes undefined when a
    // refresh leaves it out.
    store.dispatch({ type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS, merchantDetails: merchant });
    expect(store.getState().currentMerchantDetails).toMatchObject({
      merchantDetails: merchant,
      storeDetails: ['store'],
      categoryDetails: undefined,
    });
    // An empty list counts as given and replaces the loaded one; only an absent field keeps it.
    store.dispatch({
      type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS,
      merchantDetails: merchant,
      storeDetails: [],
    });
    expect(store.getState().currentMerchantDetails.storeDetails).toEqual([]);
  });

  test('stages and uploads add up until the merchant is cleared', () => {
    const store = newStore();
    const initial = store.getState().currentMerchantDetails;
    // Each pass adds a key to the stages, ending with BANK and ADDRESS both true. The same QR code
    // is appended twice, since duplicates are not dropped.
    for (const assistedReviewedStage of ['BANK', 'ADDRESS']) {
      store.dispatch({ type: ACTION_TYPE.UPDATE_REVIEWED_STAGE, assistedReviewedStage });
      store.dispatch({ type: ACTION_TYPE.LOAD_COMPETITION_QR, qrcode: 'same' });
    }
    // Merged over the existing flags: the three uploads not named here stay false.
    store.dispatch({ type: ACTION_TYPE.UPDATE_UPLOADED_STATES, uploadedStates: { QR_CODE: true } });
    // The match below does not look at this stage; it is covered by the comparison after the
    // clear.
    store.dispatch({ type: ACTION_TYPE.UPDATE_LOCAL_ONBOARDING_STAGE, localOnboardingStage: 'BANK' });
    expect(store.getState().currentMerchantDetails).toMatchObject({
      assistedReviewedStages: { BANK: true, ADDRESS: true },
      competitionQR: ['same', 'same'],
      uploadedStates: { QR_CODE: true, ID_PROOF: false, BRAND_IMAGE: false, BUSINESS_DOCUMENT: false },
    });
    store.dispatch({ type: ACTION_TYPE.CLEAR_MERCHANT_DETAILS });
    expect(store.getState().currentMerchantDetails).toEqual(initial);
  });
});

test('categories are ordered by character code, in a copy', () => {
  const store = newStore();
  const names = (list: unknown[]) => list.map((entry) => (entry as { value: string }).value);
  // By character code 'F' is 70, 'R' is 82 and 'a' is 97, so capitals come before the lower-case
  // word, unlike in a dictionary.
  const superCategory = ['Retail', 'Food', 'apparel'].map((value) => ({ value }));
  store.dispatch({ type: ACTION_TYPE.LOAD_SUPER_CATEGORY, superCategory: { superCategory } });
  expect(names(store.getState().categories.superCategory)).toEqual(['Food', 'Retail', 'apparel']);
  // The dispatched array keeps its order; sorting it in place would reorder the caller's data.
  expect(names(superCategory)).toEqual(['Retail', 'Food', 'apparel']);
});

test('banks are found by name or prefix in any letter case', () => {
  const store = newStore();
  // 'HDF' matches the first and third by prefix and the second by name. The last has neither a
  // name nor a prefix, and must be passed over without an error.
  const bankList = [
    { name: 'First', ifscPrefix: 'HDFC' },
    { name: 'Old hDf bank', ifscPrefix: 'OLDB' },
    { name: 'Second', ifscPrefix: 'HDFC' },
    { ifscPrefix: null },
  ];
  store.dispatch({ type: ACTION_TYPE.UPDATE_BANK_LIST, bankList });
  store.dispatch({ type: ACTION_TYPE.UPDATE_SEARCH_BANK_LIST, name: 'HDF' });
  expect(store.getState().bankList.bankSearchList).toEqual(bankList.slice(0, 3));
  // Two banks share the prefix HDFC, and the later one in the list gives the map its name.
  expect(store.getState().bankList.bankIfscMap).toMatchObject({ HDFC: 'Second', OLDB: 'Old hDf bank' });
  // An empty search brings back the loaded list itself, not a filtered copy.
  store.dispatch({ type: ACTION_TYPE.UPDATE_SEARCH_BANK_LIST, name: '' });
  expect(store.getState().bankList.bankSearchList).toBe(bankList);
});

test('merchants are found by a part of their phone number', () => {
  const store = newStore();
  // '98' occurs in the first number only; the entry without a number does not match and does not
  // throw.
  const merchantList = [{ phoneNumber: '9811111111' }, { phoneNumber: '7777777777' }, {}];
  store.dispatch({ type: ACTION_TYPE.LOAD_MERCHANT_LIST, merchantList });
  store.dispatch({ type: ACTION_TYPE.UPDATE_MERCHANT_SEARCH_LIST, phoneNumber: '98' });
  expect(store.getState().merchantList.searchMerchantList).toEqual([merchantList[0]]);
  // A search without a number restores the whole list, like an empty name does for banks.
  store.dispatch({ type: ACTION_TYPE.UPDATE_MERCHANT_SEARCH_LIST });
  expect(store.getState().merchantList.searchMerchantList).toBe(merchantList);
});

test('some lists grow page by page, others hold one page; an empty page has no total', () => {
  const store = newStore();
  // Two pages with the same total: lists that grow end as a, b, c, while those that hold one page
  // end as c alone.
  for (const page of [['a', 'b'], ['c']]) {
    store.dispatch({ type: ACTION_TYPE.LOAD_PENDING_MERCHANT_LIST, pendingMerchantList: page, total: 3 });
    store.dispatch({
      type: ACTION_TYPE.LOAD_AGENT_PENDING_MERCHANT_LIST,
      agentPendingMerchantList: page,
      total: 3,
    });
    store.dispatch({ type: ACTION_TYPE.LOAD_FSE_MERCHANTS, fseMerchants: page, total: 3 });
    store.dispatch({ type: ACTION_TYPE.LOAD_MERCHANTS_SERVICE_LIST, merchantsServiceList: page, total: 3 });
    store.dispatch({ type: ACTION_TYPE.LOAD_SECTOR_MERCHANTS, merchantsList: page, total: 3 });
  }
  const state = store.getState();
  expect(state.merchantList).toMatchObject({
    pendingMerchantList: ['a', 'b', 'c'],
    totalPendingMerchant: 3,
    agentPendingMerchantList: ['a', 'b', 'c'],
    totalAgentPendingMerchant: 3,
  });
  expect(state.fseDetails).toMatchObject({ fseMerchants: ['a', 'b', 'c'], total: 3 });
  // The total still counts all pages, so it may exceed the length of the page held.
  expect(state.merchantsServiceList).toEqual({ merchantsServiceList: ['c'], total: 3 });
  expect(state.sectorReport).toMatchObject({ merchantsList: ['c'], total: 3 });

  // The total of 40 is discarded for an empty page, and a missing list in the next dispatch is
  // treated as empty, turning 12 into 0.
  store.dispatch({ type: ACTION_TYPE.LOAD_MERCHANTS_SERVICE_LIST, merchantsServiceList: [], total: 40 });
  store.dispatch({ type: ACTION_TYPE.LOAD_SECTOR_MERCHANTS, total: 12 });
  expect(store.getState().merchantsServiceList).toEqual({ merchantsServiceList: [], total: 0 });
  expect(store.getState().sectorReport).toMatchObject({ merchantsList: [], total: 0 });
});

test('a list that grew page by page starts over after its clear', () => {
  const store = newStore();
  const lists = () => {
    const { merchantList, fseDetails } = store.getState();
    return [merchantList.pendingMerchantList, merchantList.agentPendingMerchantList, fseDetails.fseMerchants];
  };
  const load = () => {
    store.dispatch({ type: ACTION_TYPE.LOAD_PENDING_MERCHANT_LIST, pendingMerchantList: ['a'], total: 1 });
    store.dispatch({
      type: ACTION_TYPE.LOAD_AGENT_PENDING_MERCHANT_LIST,
      agentPendingMerchantList: ['a'],
      total: 1,
    });
    store.dispatch({ type: ACTION_TYPE.LOAD_FSE_MERCHANTS, fseMerchants: ['a'], total: 1 });
  };
  load();
  store.dispatch({ type: ACTION_TYPE.CLEAR_PENDING_MERCHANT_LIST });
  store.dispatch({ type: ACTION_TYPE.CLEAR_AGENT_PENDING_MERCHANT_LIST });
  store.dispatch({ type: ACTION_TYPE.CLEAR_FSE_MERCHANTS });
  // Loading the same page again shows whether the clear worked: a list that survived it would now
  // be ['a', 'a'].
  load();
  expect(lists()).toEqual([['a'], ['a'], ['a']]);
});

test('a loaded store lies in the slice itself; a clear leaves what only loads brought', () => {
  const store = newStore();
  // The fields of the payload are spread over the slice, so `city` lands beside `storeDetails`
  // instead of inside it.
  store.dispatch({
    type: ACTION_TYPE.LOAD_STORE_DETAILS,
    storeDetails: { storeDetails: { id: 1 }, storeAttributes: ['x'], city: 'Pune' },
  });
  store.dispatch({ type: ACTION_TYPE.LOAD_STORE_QRS_DETAILS, qrDetails: ['qr'] });
  expect(store.getState().storeDetails).toMatchObject({ storeDetails: { id: 1 }, storeAttributes: ['x'] });
  store.dispatch({ type: ACTION_TYPE.CLEAR_STORE_DETAILS });
  // Fields with a start value return to it. `city` and `qrDetails` have none, so they outlast the
  // clear until another load replaces them.
  expect(store.getState().storeDetails).toEqual({
    tickets: {},
    parentScreen: 'ZubDashboard',
    selectedStoreIndex: undefined,
    merchantList: [],
    storeDetails: {},
    storeAttributes: [],
    source: {},
    city: 'Pune',
    qrDetails: ['qr'],
  });
});

test('report filters change field by field', () => {
  const store = newStore();
  store.dispatch({ type: ACTION_TYPE.LOAD_FSE_SELECTED_DURATION_FILTER, durationFilter: 'WEEK' });
  // Setting the report type must leave the duration chosen just before untouched.
  store.dispatch({ type: ACTION_TYPE.LOAD_FSE_SELECTED_REPORT_TYPE_FILTER, reportTypeFilter: 'DONE' });
  expect(store.getState().fseDetails.filter).toEqual({ duration: 'WEEK', reportType: 'DONE' });
  store.dispatch({ type: ACTION_TYPE.CLEAR_FSE_SELECTED_FILTERS });
  expect(store.getState().fseDetails.filter).toEqual({ duration: 'TODAY', reportType: 'PENDING' });
});

test('opening or closing all modals leaves out two flags each its own way', () => {
  const { MODAL } = ACTION_TYPE;
  const store = newStore();
  const flags = () => {
    const { openOTP, openFetchingLocationText, openDropdown } = store.getState().modal;
    return [openOTP, openFetchingLocationText, openDropdown];
  };
  store.dispatch({ type: MODAL.ALL_MODAL.OPEN });
  // Opening all sets `openOTP` but leaves the fetching text false and the dropdown without a
  // value.
  expect(flags()).toEqual([true, false, undefined]);
  store.dispatch({ type: MODAL.DROPDOWN_MODAL.OPEN });
  store.dispatch(openFetchingLocationModal(true));
  // Closing all does the reverse for one of the two: the fetching text ends false, while the
  // dropdown stays open.
  store.dispatch({ type: MODAL.ALL_MODAL.CLOSE });
  expect(flags()).toEqual([false, false, true]);
});
