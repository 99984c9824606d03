/*
 * Entry screen of the address correction flow. It turns loosely typed props into a typed request,
 * starts the provider on mount and again when a prop changes, and shows a loader until the
 * provider reports an error or another screen takes over. RETRY runs the same start again, and
 * both ways back go through one callback.
 */
import { useCallback, useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { ButtonTypes } from '../../../uikit/buttons/Button';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Loader } from '../../../uikit/status/Loader';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { useObservable } from '../../../utils/useObservable';
import { readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import { AddressCorrectionProviderImpl, AddressCorrectionTexts } from './AddressCorrectionProviderImpl';

/**
 * The values are unknown because a link can bring any type; each is checked or converted before
 * the provider gets it.
 */
interface AddressCorrectionProps {
  workflowType?: unknown;
  merchantId?: unknown;
  storeId?: unknown;
  /** From the server's eligibility answer, like the reason. */
  addressUpdateAllowed?: unknown;
  ineligibilityReason?: unknown;
  addressUpdateSuccessCallback?: unknown;
  /** Leaves the flow. */
  errorScreenFooterCallback?: unknown;
}

/** A link brings no functions: the flow then just steps back. */
const orStepBack = (callback: unknown) => (): void => {
  // Anything that is not a function counts as absent, and the callback gets no arguments.
  if (typeof callback === 'function') callback();
  else NavigationHelper.goBack();
};

export const AddressCorrectionContainer = ({
  workflowType,
  merchantId,
  storeId,
  addressUpdateAllowed,
  ineligibilityReason,
  addressUpdateSuccessCallback,
  errorScreenFooterCallback,
}: AddressCorrectionProps) => {
  const provider = useDataProvider((life) => new AddressCorrectionProviderImpl(life));
  const error = useObservable(provider.error);
  // The function changes only with the provider or a prop. Were it new on each render, setting an
  // error would start the flow again through the effect below. Only the boolean true allows the
  // update; the text "true" does not.
  const init = useCallback(
    () =>
      void provider.init({
        ...readStoreIds({ merchantId, storeId }),
        workflowType: typeof workflowType === 'string' ? workflowType : '',
        addressUpdateAllowed: addressUpdateAllowed === true,
        ineligibilityReason: typeof ineligibilityReason === 'string' ? ineligibilityReason : undefined,
        callBacks: {
          addressUpdateSuccessCallback: orStepBack(addressUpdateSuccessCallback),
          errorScreenFooterCallback: orStepBack(errorScreenFooterCallback),
        },
      }),
    [
      provider,
      workflowType,
      merchantId,
      storeId,
      addressUpdateAllowed,
      ineligibilityReason,
      addressUpdateSuccessCallback,
      errorScreenFooterCallback,
    ],
  );
  // The void in init makes it return nothing, so React gets no promise where it expects a cleanup
  // function.
  useEffect(init, [init]);
  const leave = orStepBack(errorScreenFooterCallback);
  useOnTopBackHandler(leave);

  return (
    <Page>
      <RootAppBar title={AddressCorrectionTexts.EDIT_ADDRESS} hideClose onBackPress={leave} />
      {error ? (
        <ErrorComponent
          errorText={error.heading}
          extraMsg={error.message}
          buttonText={error.showRetry ? AddressCorrectionTexts.RETRY : null}
          buttonType={ButtonTypes.primary}
          buttonWidth={ScaledSizes.n100}
          onRetry={init}
        />
      ) : (
        <Loader />
      )}
    </Page>
  );
};
