/*
 * Makes one status request for the order whose ids the framework object holds, then reports the
 * outcome through the host's optional status callback. The container only builds the provider and
 * hands it to RetryableStep.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ownEntry } from '../../../utils/object';
import { RetryableStep, RetryableStepProvider } from '../RetryableStep';
import { mapFulfilmentStatusToStatus, SERVICES } from '../shared/checkoutConstants';

class FulfilementStatusProviderImpl extends RetryableStepProvider {
  protected async init(): Promise<void> {
    const { fulfilmentId, serviceRequestId } = this.framework.getServiceData();
    // Both ids must be in the service data by now; otherwise init rejects before any request.
    if (!fulfilmentId || !serviceRequestId)
      throw new Error('fulfilmentId or serviceRequestId can not be null!');
    const answer = await this.framework.executeService(SERVICES.FULFILMENT_STATUS, undefined, {
      fulfilmentId,
    });
    // A state of 'CREATED' reaches the host as PENDING, whereas the payment status goes on
    // unmapped.
    this.closeThen(() =>
      this.uiHandler?.statusCallback?.({
        serviceRequestId,
        fulfilmentId,
        fulfilmentStatus: mapFulfilmentStatusToStatus(ownEntry(answer, 'fulfilmentStatus')),
        paymentStatus: ownEntry(answer, 'paymentStatus'),
      }),
    );
  }
}

/** Asks once how the order stands after the wait for its payment has run out, and tells the host. */
export const FulfilmentStatusContainer = ({ productType }: { productType: string }) => (
  <RetryableStep provider={useDataProvider((life) => new FulfilementStatusProviderImpl(life, productType))} />
);
