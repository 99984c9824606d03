import { AppConstants } from '../../../constants/AppConstants';
import { enableLocation } from '../../../device/locationActions';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { AppDispatch } from '../../../store/AppStore';
import { storedLocation } from '../../../store/locationActions';
import { openGPSModal } from '../../../store/ModalActions';
import { readNumber, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { matchesSetting } from '../matchesSetting';
import { getPincodeDetails, getReverseGeoCodeAddress } from '../shared/actions/addressActions';

export type AddressTextField = 'storeName' | 'building' | 'street' | 'pinCode';

export interface AddressFormState extends Record<AddressTextField | 'state' | 'city' | 'locality', string> {
  /** The form has no field for it: it only passes through. */
  country?: string;
  stateList: string[];
  cityList: string[];
  localityList: string[];
  errors: Partial<Record<AddressTextField, string>>;
  loadingPincode: boolean;
  /** True locks the PIN code, which a successful lookup does. */
  editPinCode: boolean;
}

const isPinCode = (text: string): boolean => AppConstants.PINCODE_REGEX.test(text);
const isAddressLine = (text: string): boolean => matchesSetting('ADDRESS_REGEX', text);

const RULES: Record<AddressTextField, { isValid(text: string): boolean; error: string }> = {
  storeName: {
    isValid: (text) => matchesSetting('DISPLAY_NAME_REGEX', text),
    error: 'Enter valid store display name',
  },
  building: { isValid: isAddressLine, error: 'Enter valid building name/number' },
  street: { isValid: isAddressLine, error: 'Enter valid street name' },
  pinCode: { isValid: isPinCode, error: AppConstants.INVALID_PINCODE },
};

/** The fields' messages play no part in it. */
export const isAddressComplete = (form: AddressFormState, needsStoreName: boolean): boolean =>
  [form.building, form.street, form.state, form.city, form.locality].every(Boolean) &&
  isPinCode(form.pinCode) &&
  (!needsStoreName || form.storeName !== '');

/** What the agent enters. The position that goes with it differs a little each time. */
export const isSameAddress = (one: unknown, other: unknown): boolean =>
  ['building', 'street', 'pinCode', 'state', 'city', 'locality'].every(
    (field) => readText(one, field) === readText(other, field),
  );

const formOf = (address: unknown): AddressFormState => ({
  storeName: '',
  building: readText(address, 'building'),
  street: readText(address, 'street'),
  pinCode: String(readNumber(address, 'pinCode') || readText(address, 'pinCode')),
  state: readText(address, 'state'),
  city: readText(address, 'city'),
  locality: readText(address, 'locality'),
  country: readText(address, 'country') || undefined,
  stateList: [],
  cityList: [],
  localityList: [],
  errors: {},
  loadingPincode: false,
  editPinCode: false,
});

const distinct = (places: readonly unknown[], field: string): string[] =>
  [...new Set(places.map((place) => readText(place, field)))].filter(Boolean);

/** A list of one needs no pick. */
const onlyOne = ([first = '', ...others]: readonly string[]): string => (others.length === 0 ? first : '');

/** The fields of an address, the position that goes with it, and the places that its PIN code offers. */
export class AddressFormProvider {
  readonly state: ViewState<AddressFormState>;
  private places: readonly unknown[] = [];
  private lookedUp = '';
  private isLocating = false;
  private readonly storedPinCode: string;
  private isPinCodeTyped: boolean;

  /** `isTyped`: the stored address is what the agent has entered here before. */
  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    storedAddress: unknown,
    isTyped = false,
  ) {
    this.state = new ViewState(formOf(storedAddress));
    this.storedPinCode = this.state.value.pinCode;
    this.isPinCodeTyped = isTyped && this.storedPinCode !== '';
  }

  /** Takes a position. Its PIN code takes the place of a stored one, but never of what the agent has typed. */
  locate(): void {
    this.isLocating = true;
    if (this.isPinCodeTyped) this.check('pinCode');
    void this.dispatch(
      enableLocation((_success, lat, long) => {
        this.isLocating = false;
        if (!lat || !long || !this.life.isOpen || this.isPinCodeTyped) return;
        void this.dispatch(
          getReverseGeoCodeAddress({ lat, long }, (_found, address) => {
            const pinCode = readText(address, 'pincode');
            if (!pinCode || !this.life.isOpen || this.isPinCodeTyped) return;
            this.state.update({ pinCode });
            this.check('pinCode');
          }),
        );
      }),
    );
  }

  change(field: AddressTextField, text: string): void {
    const isFirstOfName = field === 'storeName' && this.state.value.storeName === '';
    if (field === 'pinCode') this.isPinCodeTyped = true;
    this.state.update({ [field]: isFirstOfName ? text.trim() : text });
  }

  check(field: AddressTextField): void {
    const form = this.state.value;
    const isValid = RULES[field].isValid(form[field]);
    this.state.update({ errors: { ...form.errors, [field]: isValid ? '' : RULES[field].error } });
    if (field === 'pinCode' && isValid) void this.getPinCodeDetails(form.pinCode);
    this.askForMissingFix();
  }

  readonly chooseState = (state: string): void => {
    const cityList = distinct(this.placesWith('state', state), 'district');
    this.state.update({ state, cityList });
    this.chooseCity(onlyOne(cityList));
  };

  readonly chooseCity = (city: string): void => {
    const localityList = distinct(this.placesWith('district', city), 'locality');
    this.state.update({ city, localityList });
    this.chooseLocality(onlyOne(localityList));
  };

  readonly chooseLocality = (locality: string): void => {
    this.state.update({ locality });
    this.askForMissingFix();
  };

  /** The stored address stays as it is where its PIN code offers that. */
  private keepPlaces(): void {
    const { state, city, locality, stateList } = this.state.value;
    this.chooseState(stateList.includes(state) ? state : onlyOne(stateList));
    if (this.state.value.cityList.includes(city)) this.chooseCity(city);
    if (this.state.value.localityList.includes(locality)) this.chooseLocality(locality);
  }

  private placesWith(field: string, value: string): unknown[] {
    return value ? this.places.filter((place) => readText(place, field) === value) : [];
  }

  private async getPinCodeDetails(pinCode: string): Promise<void> {
    const { loadingPincode, editPinCode } = this.state.value;
    if (pinCode === this.lookedUp && (loadingPincode || editPinCode)) return;
    this.lookedUp = pinCode;
    const isNewest = this.life.newest('pinCode');
    this.state.update({ loadingPincode: true });
    await this.dispatch(
      getPincodeDetails(pinCode, (isFound, places = []) => {
        // The agent may have gone on typing: these places must not lock another code in.
        if (!isNewest() || this.state.value.pinCode !== pinCode) return;
        this.places = places;
        const stateList = distinct(places, 'state');
        this.state.update({ editPinCode: isFound, stateList });
        if (pinCode !== this.storedPinCode) this.chooseState(onlyOne(stateList));
        else if (isFound) this.keepPlaces();
      }),
    );
    if (isNewest()) this.state.update({ loadingPincode: false });
  }

  /** For a press that cannot go on without one: the notice says so at once, and goes as soon as there is a position. */
  readonly askForFix = (): void => {
    this.dispatch(openGPSModal());
    void this.dispatch(enableLocation());
  };

  private askForMissingFix(): void {
    const { lat, long } = this.dispatch(storedLocation);
    if (!lat && !long && !this.isLocating) void this.dispatch(enableLocation(undefined, true));
  }
}
