import { ConfigFamily } from '../../../config/core/ConfigFamily';
import { AppConstants } from '../../../constants/AppConstants';
import type { AddressFormConfig, AddressPart } from '../../../packages/address/shared/addressHost';
import { isEmptyArray, ownEntry } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { readConfig } from '../followConfig';

const ADDRESS_CONFIG_KEY = 'address_parent';

/** " -#" is a range from the blank to "#": a hyphen is refused. */
const addressCheckRegex = '^([a-zA-Z0-9/, -#]{6,})$';
const pincodeCheckRegex = '^[1-9]\\d{5}$';

const part = (
  key: string,
  label: string,
  errorMsg = 'Minimum 8 characters are required and special characters are not allowed',
  regexCheck = addressCheckRegex,
): AddressPart => ({
  key: [key],
  prefilled: false,
  regexCheck,
  errorMsg,
  label,
  placeholder: '',
  multiline: false,
  autoFocus: false,
});

const BUILDING = 'Store Number/Building Name';
const LANDMARK = 'Landmark';

export const AddressConfigDefault = {
  /** By workflow type. */
  address_correction_config: {
    ZUB_APP: {
      addressParts: [
        part('building', BUILDING, 'Enter valid building name/number'),
        part('landmark', LANDMARK),
        part('street', 'Locality', 'Enter valid street name'),
        part('pinCode', 'Pincode', 'Enter a valid pincode', pincodeCheckRegex),
        part('city', 'City'),
        part('state', 'State'),
      ],
      footerNote: '',
      buttonTitle: 'PROCEED',
      title: 'Edit Address',
      infoCardText: 'Some details have been pre-populated using your address collected during onboarding',
      errorTitle: 'Something went wrong',
      errorMessage: 'Uh-oh! There seems to be an issue. Please try again soon',
      errorImage: AppConstants.ERROR_IMAGE_URL,
      editableKey: [BUILDING, LANDMARK],
      mapCheckKey: 'city',
    },
  },
};

/** The address form's settings. They are kept like a family's, but no sync delivers them. */
export class AddressConfig extends ConfigFamily {
  static readonly clazz = new SingletonWrapper(
    () => new AddressConfig(ADDRESS_CONFIG_KEY, AddressConfigDefault.address_correction_config),
  );

  /** A stored value that has no form for the workflow gives way to the built-in one. */
  async getAddressConfig(workflowType: string): Promise<AddressFormConfig> {
    const stored = ownEntry(await readConfig(this), workflowType);
    // Only the app itself writes under this key.
    return isEmptyArray(readList(stored, 'addressParts'))
      ? AddressConfigDefault.address_correction_config.ZUB_APP
      : (stored as AddressFormConfig);
  }
}
