/*
 * Draws the screen on which the merchant picks a payment option. The provider, made with the
 * screen's life, holds the state; opening the screen hands it the raw `data`, and `useObservable`
 * brings its state back as loading, an error or the list. A tap on an option returns to the
 * provider, which moves on to the next screen.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { Page } from '../../../components/layout/Page';
import { useObservable } from '../../../utils/useObservable';
import { AttachAppBar } from '../../shared/kit/AttachAppBar';
import { translate } from '../../shared/texts/translate';
import { genericError, LoadingErrorComponent } from '../LoadingErrorComponent';
import { PaymentOptions } from './PaymentOptions';
import { PaymentOptionsProviderImpl } from './PaymentOptionsProviderImpl';

export interface PaymentOptionsProps {
  /** The options, as the server sent them. */
  data?: unknown;
  productType: string;
}

/** The ways in which the merchant can pay for the chosen plan. */
export const PaymentOptionsContainer = ({ data, productType }: PaymentOptionsProps) => {
  const provider = useDataProvider((life) => new PaymentOptionsProviderImpl(life, productType));
  const { componentState, items } = useObservable(provider.state);
  // `data` goes in unread: the provider checks its shape, so a missing or malformed value ends in
  // the error state.
  useOnOpen(() => provider.loadPaymentOptions(data));
  return (
    <AttachAppBar title={translate('payment.payment')} onBackPress={provider.onBackPress} hideHelp>
      <Page>
        <LoadingErrorComponent
          componentState={componentState}
          error={{ ...genericError(provider.onDismiss), extraMsg: translate('error.default.message') }}
        >
          <PaymentOptions paymentOptions={items} handleProceedToPayment={provider.onPaymentOptionSelected} />
        </LoadingErrorComponent>
      </Page>
    </AttachAppBar>
  );
};
