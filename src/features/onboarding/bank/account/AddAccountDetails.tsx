/*
 * Draws the form for a merchant's bank account and ties its fields to the provider, which holds
 * the state and sends the requests. Typing writes into that state, and the observable brings the
 * new state back to redraw the page. The mismatch and IFSC errors are worked out when their field
 * loses focus and cleared when it gains focus again, while the proceed button follows a separate
 * check of the whole form. The current merchant in the store decides the wording and the kind of
 * footer.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { InputForwardRef } from '../../../../components/inputs/InputForwardRef';
import { Page } from '../../../../components/layout/Page';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { DropDown } from '../../../../components/pickers/DropDown';
import { AppConstants } from '../../../../constants/AppConstants';
import { useAppDispatch } from '../../../../store/storeHooks';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { FooterButton } from '../../../../uikit/buttons/FooterButton';
import { Button } from '../../../../uikit/buttons/FullWidthButton';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { Form, FormHeading, FormNote, FormRow } from '../../formParts';
import { useCurrentMerchant } from '../../storeReaders';
import type { AddAccountParams } from './AddAccountProvider';
import { AddAccountProvider, isAccountComplete, isP2PMOFlow } from './AddAccountProvider';

const { ACCOUNT_TYPES, VALIDATING_BANK_ACCOUNT } = AppConstants;

/** Typed twice and never pasted, so that a wrong digit shows. */
const ACCOUNT_ENTRY = { type: 'numeric', maxLength: 25, contextMenuHidden: true } as const;

/** The account into which a merchant is settled; the service verifies it before the KYC step. */
export const AddAccountDetails = (params: AddAccountParams) => {
  const dispatch = useAppDispatch();
  // The provider holds what was typed and the guard against adding an account twice, so both last
  // just as long as it does.
  const provider = useDataProvider((life) => new AddAccountProvider(life, dispatch, params));
  const form = useObservable(provider.state);
  // `bankDetails` only fills the `title` of the number and IFSC inputs, not their values: the form
  // starts empty even for a merchant who has an account.
  const { onboardingStage, merchantDetails, bankDetails } = useCurrentMerchant();
  // The system's back press takes the same path as both buttons of the bar, so the keyboard, the
  // target and the reload are handled alike.
  useOnTopBackHandler(provider.goBack);

  // Taken off the state object, so it has to work without its `this`. Each handler passes just the
  // fields that it changes.
  const { update } = provider.state;
  // The provider applies the same test when it picks the migration step, so the wording agrees
  // with what is sent. A P2P merchant at `ACCOUNT_LINKED` gets the footer with the skip button; at
  // `ACTIVE` the footer stays but the skip title is left out.
  const isP2P = isP2PMOFlow(onboardingStage, readText(merchantDetails, 'merchantType'));
  // Looks at the values and not at the error texts, so the button comes on as soon as the last
  // field fits, even before that field loses focus.
  const isComplete = isAccountComplete(form);
  return (
    <Page>
      <RootAppBar
        title={AppConstants.ACCOUNT_DETAILS_HEADER}
        onBackPress={provider.goBack}
        onClosePress={provider.goBack}
      />
      <Form>
        <FormHeading>{AppConstants.BANK_DETAILS_HEADER}</FormHeading>
        <FormNote>{isP2P ? AppConstants.BANK_DETAILS_DESC_P2P : AppConstants.BANK_DETAILS_DESC}</FormNote>
        <FormRow>
          <InputForwardRef
            {...ACCOUNT_ENTRY}
            fieldName="Bank Account Number"
            title={readText(bankDetails, 'accountNo')}
            secureTextEntry
            value={form.accountNumber}
            handleChange={(accountNumber) => update({ accountNumber })}
          />
        </FormRow>
        <FormRow>
          <InputForwardRef
            {...ACCOUNT_ENTRY}
            fieldName="Confirm Bank Account Number"
            value={form.accountNumberCopy}
            error={form.accountError}
            handleChange={(accountNumberCopy) => update({ accountNumberCopy })}
            onFocus={() => update({ accountError: '' })}
            onBlur={provider.checkAccountNumbers}
          />
        </FormRow>
        <FormRow>
          <InputForwardRef
            fieldName="IFSC Code"
            title={readText(bankDetails, 'ifsc')}
            autoCapitalize="characters"
            maxLength={11}
            value={form.ifsc}
            error={form.ifscError}
            handleChange={provider.handleifscChange}
            onFocus={() => update({ ifscError: '' })}
            onBlur={provider.checkIfsc}
          />
          {form.branchName ? <FormNote>{form.branchName}</FormNote> : null}
        </FormRow>
        <FormRow>
          <DropDown
            fieldName="Account Type"
            routeName="Select Account Type"
            currentValue={form.accountType?.displayText}
            currentItemValue={form.accountType?.displayText ?? 'Select Account Type...'}
            dropdownItemList={ACCOUNT_TYPES.map(({ displayText }) => displayText)}
            handleChange={(_text, _field, index) => update({ accountType: ACCOUNT_TYPES[index] })}
          />
        </FormRow>
      </Form>
      {isP2P ? (
        <FooterButton
          hasRoundedCorners={false}
          leftButtonTitle={provider.isMerchantActive ? undefined : AppConstants.SKIP_TEXT}
          leftButtonPress={provider.skipDetails}
          rightButtonTitle={AppConstants.BUTTON_PROCEED}
          rightButtonPress={provider.submitBankDetails}
          rightButtonDisabled={!isComplete}
        />
      ) : (
        <Button buttonDisabled={!isComplete} submit={provider.submitBankDetails}>
          {AppConstants.BUTTON_PROCEED}
        </Button>
      )}
      {form.validatingBankDetails ? (
        <WaitingModal header={VALIDATING_BANK_ACCOUNT.HEADER} text={VALIDATING_BANK_ACCOUNT.TEXT} />
      ) : null}
    </Page>
  );
};
