/*
 * Starts the order for the chosen option and passes the server's answer on to the payment handler,
 * as one step run by `RetryableStep`. `init` takes the ids that earlier calls left in the
 * framework's service data, sends the initiating call and then awaits the handler. A failure at
 * any of these points rejects the step.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readList, readText } from '../../../utils/read';
import { RetryableStep, RetryableStepProvider } from '../RetryableStep';
import { SERVICES } from '../shared/checkoutConstants';
import { PaymentOptionHandler } from './PaymentOptionHandler';

export interface SelectedPaymentOptionProps {
  productType: string;
  /** One of the options, as the server sent it. */
  selectedPaymentOption: unknown;
}

class SelectedPaymentOptionProviderImpl extends RetryableStepProvider {
  /**
   * Works on the same screen life as this step, so closing through the handler closes this screen.
   * The initializer runs after `super`, once `life` and `productType` are there.
   */
  private readonly handler = new PaymentOptionHandler(this.life, this.productType);

  constructor(
    life: ScreenLife,
    productType: string,
    private readonly option: unknown,
  ) {
    super(life, productType);
  }

  protected async init(): Promise<void> {
    const { framework, handler, option } = this;
    // An order resumed at the payment options may have no `vandrelReferenceId`, hence its default.
    // The other two ids are required, and are checked before anything is sent.
    const { serviceRequestId, fulfilmentReferenceId, vandrelReferenceId = '' } = framework.getServiceData();
    if (!serviceRequestId || !fulfilmentReferenceId)
      throw new Error('serviceRequestId or fulfilmentReferenceId can not be null!');
    const instrumentType = readText(option, 'instrumentType');
    const { redirectUrl, cancelRedirectUrl } = handler.getPaymentRedirectUrls(instrumentType);
    const { fulfilmentType, context, clientContext } = framework.getApiConfig();
    const answer = await framework.executeService(SERVICES.INITIATE_FULFILMENT, {
      serviceRequestId,
      fulfilmentReferenceId,
      vandrelReferenceId,
      entity: framework.getEntity(),
      instrumentType,
      paymentType: readList(option, 'supportedPaymentTypes')[0],
      fulfilmentType,
      redirectUrl,
      cancelRedirectUrl,
      context,
      clientContext,
    });
    // Awaited, so that an unusable answer fails the step just as a failed request does.
    await handler.handlePaymentOption(instrumentType, answer);
  }
}

/** Starts the order with the chosen option as it opens, and hands over to that way of paying. */
export const SelectedPaymentOptionContainer = ({
  productType,
  selectedPaymentOption,
}: SelectedPaymentOptionProps) => (
  <RetryableStep
    provider={useDataProvider(
      (life) => new SelectedPaymentOptionProviderImpl(life, productType, selectedPaymentOption),
    )}
  />
);
