/*
 * Carries a UPI mandate from the choice of an app to its outcome. A confirmed choice launches the
 * app through the payment bridge, then a poll request waits for the result, and its status goes to
 * the host once the sheet has closed. A failure on the way closes the sheet as well, and opens the
 * status screen or an alert. `stage` keeps the steps in order and locks the choice once a payment
 * has begun.
 */
import { StatusCodes } from '../../../errors/StatusCodes';
import { isIOS } from '../../../host/platform';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { ownEntry } from '../../../utils/object';
import { readNumber } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import { LocaleCase, translate } from '../../shared/texts/translate';
import { CheckoutScreenProvider } from '../CheckoutScreenProvider';
import { GENERIC_ERROR_IMAGE } from '../LoadingErrorComponent';
import { PaymentBridgeHelper } from '../PaymentBridgeHelper';
import { SERVICES } from '../shared/checkoutConstants';
import type { UpiApp } from '../upiApps';
import { getIOSMandateIntent } from '../upiApps';

/** From here on, the host's own statuses included, nobody has said how the payment ended. */
const { INTERNAL_SERVER_ERROR } = StatusCodes.STATUS_CODE;

export interface UpiMandateProps {
  productType: string;
  upiApps: readonly UpiApp[];
  /** What is paid now to set the mandate up, in paise. */
  mandateAmount: number;
  mandateIntentUrl: string;
}

interface SheetState {
  selectedApp: UpiApp | undefined;
  /** It never goes back: each outcome closes the sheet. */
  stage: 'choosing' | 'launching' | 'verifying';
}

export class UpiMandateProviderImpl extends CheckoutScreenProvider {
  readonly state: ViewState<SheetState>;
  readonly isConfirmEnabled: boolean;

  constructor(
    life: ScreenLife,
    private readonly mandate: UpiMandateProps,
  ) {
    super(life, mandate.productType);
    // The first app is preselected. With an empty list nothing is selected, and `onConfirmPay`
    // then does nothing.
    this.state = new ViewState<SheetState>({ selectedApp: mandate.upiApps[0], stage: 'choosing' });
    this.isConfirmEnabled = mandate.mandateAmount > 0;
  }

  readonly onUpiAppSelect = (selectedApp: UpiApp): void => {
    // Once the launch has begun, the tiles must go on showing the app that was really opened.
    if (this.state.value.stage === 'choosing') this.state.update({ selectedApp });
  };

  readonly onConfirmPay = async (): Promise<void> => {
    const { selectedApp, stage } = this.state.value;
    // The stage changes before the first `await`, so a second quick press finds 'launching' and
    // stops here. That keeps one sheet from launching two payments.
    if (!selectedApp || stage !== 'choosing' || !this.life.isOpen) return;
    this.state.update({ stage: 'launching' });
    await this.pay(selectedApp).catch((failure: unknown) => this.handleError(failure));
  };

  private async pay(app: UpiApp): Promise<void> {
    const { mandateIntentUrl } = this.mandate;
    const mandateIntent = isIOS ? getIOSMandateIntent(mandateIntentUrl, app.packageName) : mandateIntentUrl;
    await PaymentBridgeHelper.onUpiPaymentClick({ ...app, mandateIntent });
    // The agent may have closed the sheet while the UPI app was open. Without this check the poll
    // would start for a sheet that is gone.
    if (!this.life.isOpen) return;
    this.state.update({ stage: 'verifying' });

    const { serviceRequestId, fulfilmentId } = this.framework.getServiceData();
    if (!serviceRequestId || !fulfilmentId)
      throw new Error('serviceRequestId or fulfilmentId can not be null!');
    const answer = await this.framework.executeService(SERVICES.POLL_INIT, undefined, {
      referenceId: serviceRequestId,
    });
    const status = ownEntry(answer, 'status');
    // The sheet closes first and the host hears the status after that, so a screen the host opens
    // in its callback isn't the one popped.
    this.closeThen(() =>
      this.uiHandler?.statusCallback?.({
        serviceRequestId,
        fulfilmentId,
        fulfilmentStatus: status,
        paymentStatus: status,
      }),
    );
  }

  /** A wait that ran out or broke off is no failed payment: the status screen asks once more. */
  private handleError(failure: unknown): void {
    const closeAlert = () => this.uiHandler?.pop();
    // A poll refused with 400 lies below the limit and opens the alert, while a status of 500 or
    // more opens the status screen. If the sheet was closed meanwhile, neither opens.
    this.closeThen(() =>
      readNumber(failure, 'status') >= INTERNAL_SERVER_ERROR
        ? this.uiHandler?.push(ROUTE_KEYS.fulfilmentStatus, { productType: this.productType })
        : this.uiHandler?.push(ROUTE_KEYS.alert, {
            imageUrl: GENERIC_ERROR_IMAGE,
            heading: translate('error.default.title'),
            buttonText: translate('button.got_it', LocaleCase.UPPER),
            onCloseClick: closeAlert,
            onButtonClick: closeAlert,
          }),
    );
  }
}
