/*
 * Draws the details step of onboarding an agent: role, qualification, name, mobile number and,
 * where the chosen role asks for them, a reporting manager and a payee manager. The whole form
 * lives in the provider's observable state; this component reads a snapshot of it and hands its
 * handlers to the controls, so nothing is kept here. Choices travel as list positions, which the
 * provider looks up in the same lists that are drawn.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { InputWithTopLabel } from '../../../../components/inputs/InputWithTopLabel';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { Loader } from '../../../../uikit/status/Loader';
import { H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { useObservable } from '../../../../utils/useObservable';
import { usePageSeen } from '../../usePageSeen';
import { AgentOnboardingLeadGenTexts } from '../AgentOnboardingLeadGenTexts';
import { Field } from '../controls/fieldStyles';
import { RadioButtons } from '../controls/RadioButtons';
import { NewAgentFrame } from '../NewAgentFrame';
import {
  AgentOnboardingLeadGenDataProvider,
  checkButtonDisabled,
} from './AgentOnboardingLeadGenDataProvider';
import { ManagerField } from './ManagerField';

const Texts = AgentOnboardingLeadGenTexts;

export const AgentOnboardingLeadGen = () => {
  const provider = useDataProvider((life) => new AgentOnboardingLeadGenDataProvider(life));
  const form = useObservable(provider.state);
  const { roles, qualifications, selectedRole, agentNameErrorMsg, agentNumberErrorMsg, searchLoader } = form;
  usePageSeen(AnalyticsEvents.AGENT_ONBOARDING_PAGE_SEEN);
  // Runs again only for another provider. Clearing comes before the loads and once more as
  // cleanup, so details, sectors and address from one onboarding do not leak into the next.
  useEffect(() => {
    // A push opens the form also above another half-done one.
    provider.removeCacheData();
    // Neither load is awaited, so the qualifications and the roles appear independently of each
    // other.
    void provider.getEducationQualificationList();
    void provider.fetchRoles();
    // Handed over uncalled, for React to run on unmount. This works because removeCacheData is an
    // arrow field and keeps its `this`.
    return provider.removeCacheData;
  }, [provider]);

  // With nothing chosen, findIndex gives -1, so no radio button is marked; with the second role
  // chosen it gives 1. The number stays disabled until a role is chosen, since the eligibility
  // request carries the role. Both manager fields share one searchLoader. Only the reporting
  // manager field needs onBackPress: its search overwrites the list of eligible managers, which
  // closing must restore, whereas the payee list holds nothing but search results.
  return (
    <NewAgentFrame
      title={Texts.ONBOARDING_HEADER}
      heading={Texts.AGENT_DETAILS_HEADING}
      subText={Texts.AGENT_DETAILS_SUBTEXT}
      onBack={provider.onBack}
      buttonText={Texts.PROCEED_SECTOR}
      isDisabled={checkButtonDisabled(form)}
      onProceed={provider.onProceed}
    >
      <Field>
        <H14PrimaryBoldText>{Texts.AGENT_ROLE_LABEL}</H14PrimaryBoldText>
        {form.rolesLoader ? (
          <Loader zeroPadding />
        ) : (
          <RadioButtons
            buttons={roles.map(({ displayName }) => displayName)}
            selectedIndex={roles.findIndex(({ agentType }) => agentType === selectedRole?.agentType)}
            onSelect={provider.onRoleSelect}
          />
        )}
      </Field>
      <Field>
        <H14PrimaryBoldText>{Texts.AGENT_SELECT_QUALIFICATION}</H14PrimaryBoldText>
        <RadioButtons
          buttons={qualifications.map(({ displayName }) => displayName)}
          selectedIndex={qualifications.findIndex(
            ({ qualification }) => qualification === form.selectedQualification?.qualification,
          )}
          onSelect={provider.onQualificationSelect}
        />
      </Field>
      <InputWithTopLabel
        title={Texts.AGENT_NAME_LABEL}
        placeholder={Texts.AGENT_NAME_PLACEHOLDER}
        bottomText={Texts.NAME_BOTTOM_TEXT}
        value={{ value: form.agentName, error: Boolean(agentNameErrorMsg), errorMsg: agentNameErrorMsg }}
        onChangeText={provider.onAgentNameChange}
        onBlur={provider.onAgentNameBlur}
      />
      <InputWithTopLabel
        title={Texts.AGENT_NUMBER_LABEL}
        placeholder={Texts.AGENT_NUMBER_PLACEHOLDER}
        bottomText={Texts.NUMBER_BOTTOM_TEXT}
        value={{
          value: form.agentNumber,
          error: Boolean(agentNumberErrorMsg),
          errorMsg: agentNumberErrorMsg,
          disabled: !selectedRole,
        }}
        keyboardType="numeric"
        regex={/\D/g}
        maxLength={AppConstants.PHONE_NUMBER_MAX_LENGTH}
        onChangeText={provider.onPhoneNumberChange}
        onBlur={provider.checkPhoneNumberRegex}
      />
      {selectedRole?.managerRequired ? (
        <ManagerField
          title={Texts.AGENT_MANAGER_LABEL}
          placeholder={Texts.AGENT_MANAGER_PLACEHOLDER}
          selectedValue={form.selectedManager?.name}
          dropdownListHeader={Texts.ELIGIBLE_MANAGERS}
          items={form.managers}
          searchLoader={searchLoader}
          onSearch={provider.searchManager}
          onSelect={provider.onManagerSelect}
          onBackPress={provider.onManagerListClose}
        />
      ) : null}
      {selectedRole?.payeeManagerRequired ? (
        <ManagerField
          title={Texts.AGENT_DBR_LABEL}
          placeholder={Texts.PAYEE_MANAGER_PLACEHOLDER}
          selectedValue={form.selectedPayeeManager?.name}
          defaultSearchField={form.selectedPayeeManager?.phoneNumber}
          items={form.payeeManagers}
          searchLoader={searchLoader}
          onSearch={provider.fetchPayeeManagers}
          onSelect={provider.onPayeeManagerSelect}
        />
      ) : null}
    </NewAgentFrame>
  );
};
