import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import type { LabelledField } from '../../../../components/inputs/InputWithTopLabel';
import { InputWithTopLabel } from '../../../../components/inputs/InputWithTopLabel';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { H14PrimaryBoldText, H16PrimaryText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { useObservable } from '../../../../utils/useObservable';
import { usePageSeen } from '../../usePageSeen';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';
import { Field, FieldBox, FieldText } from '../controls/fieldStyles';
import { SearchSelectionList } from '../controls/SearchSelectionList';
import { NewAgentFrame } from '../NewAgentFrame';
import {
  ADDRESS_LINES,
  AgentOnboardingAddressDataProvider,
  checkButtonDisabled,
} from './AgentOnboardingAddressDataProvider';

const Texts = AgentOnboardingLeadGenTexts;

const LINE_LABELS = {
  building: Texts.ADDRESS_1_LABEL,
  street: Texts.ADDRESS_2_LABEL,
  landmark: Texts.LANDMARK_LABEL,
};

const LockedBox = styled(FieldBox)`
  background-color: ${Color.Background.mediumLite};
`;

const LockedField = ({ label, value }: { label: string; value: string }) => (
  <Field>
    <H14PrimaryBoldText>{label}</H14PrimaryBoldText>
    <LockedBox>
      <FieldText>{value}</FieldText>
    </LockedBox>
  </Field>
);

const fieldState = (value: string, errorMsg: string): LabelledField => ({
  value,
  errorMsg,
  error: errorMsg !== '',
});

export const AgentOnboardingAddress = () => {
  const provider = useDataProvider((life) => new AgentOnboardingAddressDataProvider(life));
  const form = useObservable(provider.state);
  usePageSeen(AnalyticsEvents.ADDRESS_CAPTURE_PAGE_SEEN);
  useEffect(() => provider.populateDataOnLoad(), [provider]);
  return (
    <NewAgentFrame
      title={Texts.ADDRESS_HEADER}
      heading={Texts.AGENT_ADDRESS_HEADING}
      subText={Texts.AGENT_ADDRESS_SUBTEXT}
      onBack={provider.onBack}
      buttonText={Texts.SUBMIT_ADDRESS}
      isDisabled={checkButtonDisabled(form)}
      isBusy={form.loader}
      onProceed={provider.onSubmit}
    >
      {ADDRESS_LINES.map((line) => (
        <InputWithTopLabel
          key={line}
          title={LINE_LABELS[line]}
          placeholder={Texts.ADDRESS_PLACEHOLDER}
          value={fieldState(form[line], form[`${line}ErrorMsg`])}
          onChangeText={(text) => provider.onLineChange(line, text)}
          onBlur={() => provider.checkLine(line)}
        />
      ))}
      <InputWithTopLabel
        title={Texts.PINCODE_LABEL}
        placeholder={Texts.PINCODE_PLACEHOLDER}
        value={fieldState(form.pinCode, form.pinCodeErrorMsg)}
        keyboardType="numeric"
        regex={/\D/g}
        maxLength={AppConstants.PINCODE_MAX_LENGTH}
        onChangeText={provider.onPincodeChange}
        onBlur={provider.checkPincodeRegex}
      />
      <SearchSelectionList
        title={Texts.LOCALITY_LABEL}
        placeholder={Texts.LOCALITY_PLACEHOLDER}
        selectedValue={form.locality}
        dropdownRightIcon={IconRegistry.ArrowDown}
        disabled={form.localityList.length === 0}
        items={form.localityList}
        renderListItem={({ item }) => <H16PrimaryText>{item}</H16PrimaryText>}
        onSearchTextChange={provider.filterLocalities}
        onBackPress={provider.filterLocalities}
        onSelect={provider.onLocalitySelect}
      />
      <LockedField label={Texts.CITY_LABEL} value={form.city} />
      <LockedField label={Texts.STATE_LABEL} value={form.state} />
    </NewAgentFrame>
  );
};
