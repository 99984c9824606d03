/*
 * Shows the address form with its submit button and leaves the decisions to a provider made for
 * this screen. The provider's own state tells whether a submit is under way, the form's state
 * whether the address is complete, so both are observed here. A press may do no more than send a
 * passcode; the verification then reports back to the provider, which saves without a second
 * press.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { GPSError } from '../../../components/modals/GPSError';
import { AppConstants } from '../../../constants/AppConstants';
import { useIsTimerRunning } from '../../../session/useIsTimerRunning';
import { useAppDispatch, useAppSelector, useIsRequestRunning } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { useObservable } from '../../../utils/useObservable';
import { useAskedPhone } from '../../merchantPasscode/shared/askedPasscode';
import { OTPVerification } from '../../merchantPasscode/shared/OTPVerification';
import type { AddAddressParams } from './AddAddressProvider';
import { AddAddressProvider } from './AddAddressProvider';
import { AddressFields } from './AddressFields';
import { isAddressComplete } from './AddressFormProvider';
/** The address of a shop, entered at the shop itself. */
export const AddAddressDetails = (params: AddAddressParams) => {
  const dispatch = useAppDispatch();
  const provider = useDataProvider((life) => new AddAddressProvider(life, dispatch, params));
  const { isSubmitting } = useObservable(provider.state);
  const form = useObservable(provider.form.state);
  const editFlow = useAppSelector(({ currentMerchantDetails }) => currentMerchantDetails.editFlow);
  // While the passcode question is open, a running request keeps the button loading only in the
  // edit flow; a submit or a PIN code lookup does so regardless.
  const isPasscodeOpen = useAskedPhone(provider.life) !== undefined;
  const isRequestRunning = useIsRequestRunning();
  // Handed to needsPasscode so that the button's label is worked out from the observed session,
  // not from a separate look at the timer.
  const hasSession = useIsTimerRunning();
  // mount returns nothing, so the effect has no cleanup; the provider ties its own to the screen's
  // life.
  useEffect(() => provider.mount(), [provider]);
  useOnTopBackHandler(provider.goBack);

  const hasStoreName = Boolean(params.addStoreFlow);
  const proceedText = params.isAssistedReview ? AppConstants.BUTTON_REVIEW : AppConstants.BUTTON_PROCEED;
  return (
    <Page>
      <RootAppBar title="Add Address" hideClose onBackPress={provider.goBack} />
      <AddressFields provider={provider.form} hasStoreName={hasStoreName} />
      <Button
        loading={isSubmitting || form.loadingPincode || (isRequestRunning && (editFlow || !isPasscodeOpen))}
        buttonDisabled={!isAddressComplete(form, hasStoreName)}
        submit={provider.submit}
      >
        {provider.needsPasscode(hasSession) ? AppConstants.BUTTON_SUBMIT_REQUEST_OTP : proceedText}
      </Button>
      <OTPVerification
        life={provider.life}
        profileType={AppConstants.ACQUIRER}
        onSuccess={provider.onPasscodeVerified}
      />
      <GPSError />
    </Page>
  );
};
