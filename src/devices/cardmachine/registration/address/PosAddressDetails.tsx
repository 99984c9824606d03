/*
 * Lets the agent pick the state, district, city and locality under which the vendor's directory
 * knows the store, below a card with its registered address. The provider holds the choices and
 * loads both addresses on opening; this screen renders its state and writes the picks back. City
 * and locality are searched on a separate page, with the provider's fetchers. Saving hands the
 * chosen place on to the charge slip through the route params.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { CustomDropDown } from '../../../../components/pickers/CustomDropDown';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { H16PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useObservable } from '../../../../utils/useObservable';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import type { PlanChoice } from '../saleChoices';
import { AutoComplete } from './AutoComplete';
import { PosAddressDetailsDataProvider } from './PosAddressDetailsDataProvider';
import { AddressCard, PosAddressEditWidget } from './PosAddressEditWidget';

const Cards = styled.ScrollView.attrs({ contentContainerStyle: { gap: 16, padding: 16 } })``;

const texts = { headerTitle: PosFlowConstants.ADDRESS_STEP_HEADER, buttonText: 'Save Location' };

/**
 * Value and shown text are the same, so what a dropdown submits is the directory's own name and
 * can be stored and sent back as it is.
 */
const rowsOf = (names: readonly string[]) => names.map((value) => ({ value, displayText: value }));

/** The store's address, and the same place as the vendor's directory names it. */
export const PosAddressDetails = ({ route: { params }, vendor = '' }: PlanChoice & ScreenProps) => {
  const provider = useDataProvider((life) => new PosAddressDetailsDataProvider(life, vendor));
  const { update } = provider.state;
  // The rest object becomes the `address` param of the next screen. A field added to the
  // provider's state lands there too, unless it is taken out here.
  const { storeAddress, stateList, isLoading, ...address } = useObservable(provider.state);
  const { pinCode, state, district, city, locality } = address;
  // Empty until a state is chosen, and for states without districts. The district field is then
  // hidden and not required: with no districts the button needs only PIN code, state, city and
  // locality, while with two districts and none picked it stays disabled. The field is keyed by
  // state, so another state's districts start with a fresh dropdown.
  const districts = stateList.find((entry) => entry.state === state)?.districts ?? [];
  useScreenTransition(provider.screenFields(params));
  // Runs the first load; the provider repeats the same load when the agent returns from editing
  // the address.
  useOnOpen(provider.fetchInitialData);
  return (
    <DeviceStep
      texts={texts}
      onPress={() => provider.open(ROUTERS.PosChargeSlip, 'buttonOnClick', { ...params, address })}
      isBusy={isLoading}
      isDisabled={![pinCode, state, city, locality, district || districts.length === 0].every(Boolean)}
    >
      <Cards>
        <PosAddressEditWidget address={storeAddress} onEdit={provider.editAddress} />
        <AddressCard>
          <H16PrimaryBoldText role="heading">Edit Location Details</H16PrimaryBoldText>
          <CustomDropDown
            label={PosFlowConstants.SELECT_STATE}
            submitButtonText={PosFlowConstants.DROPDOWN_DONE_BTN}
            items={rowsOf(stateList.map((entry) => entry.state))}
            selectedValue={state}
            handleSubmit={provider.chooseState}
          />
          {districts.length > 0 ? (
            <CustomDropDown
              key={state}
              label={PosFlowConstants.SELECT_DISTRICT}
              submitButtonText={PosFlowConstants.DROPDOWN_DONE_BTN}
              items={rowsOf(districts)}
              selectedValue={district}
              handleSubmit={(name = '') => update({ district: name })}
            />
          ) : null}
          <AutoComplete
            label={PosFlowConstants.SELECT_CITY}
            placeholder={PosFlowConstants.SEARCH_CITY}
            selectedValue={city}
            fetchData={provider.fetchCityData}
            onSelect={(name) => update({ city: name, locality: '' })}
          />
          <AutoComplete
            label={PosFlowConstants.SELECT_LOCALITY}
            placeholder={PosFlowConstants.SEARCH_LOCALITY}
            selectedValue={locality}
            fetchData={provider.fetchLocalityData}
            onSelect={(name) => update({ locality: name })}
          />
        </AddressCard>
      </Cards>
    </DeviceStep>
  );
};
