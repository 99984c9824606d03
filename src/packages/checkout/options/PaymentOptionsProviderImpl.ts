/*
 * Turns the server's raw options into list items with texts, icon and colour, and leads from the
 * chosen one to the next screen. `loadPaymentOptions` goes one of three ways: no usable option
 * gives the error state, a single one is selected without a tap, and several are shown. Both kinds
 * of choice end in `onPaymentOptionSelected`, which replaces this screen.
 */
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { AppTheme } from '../../../uikit/theme/AppTheme';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { CollectionFrameworkIcons } from '../../shared/CollectionFrameworkIcons';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import { CheckoutScreenProvider } from '../CheckoutScreenProvider';
import type { ComponentState } from '../LoadingErrorComponent';
import { UIState } from '../LoadingErrorComponent';
import { PAYMENT_OPTIONS } from '../shared/checkoutConstants';

interface PaymentOptionLook {
  /** Translation keys. */
  title: string;
  description: string;
  icon: SvgDrawing;
  iconColor: string;
}

export interface PaymentOptionItem extends PaymentOptionLook {
  /** The instrument type. */
  id: string;
  /**
   * A shallow copy of the server's record, kept whole because the next screen reads fields the
   * list does not use, such as `supportedPaymentTypes`.
   */
  data: UnknownRecord;
}

const BRAND_COLOUR = AppTheme.color.main.primary;

/**
 * `texts` is the stem of both keys: `settlement` gives `payment.payment_options.settlement_title`
 * and `payment.payment_options.settlement_description`.
 */
const look = (texts: string, icon: SvgDrawing, iconColor = BRAND_COLOUR): PaymentOptionLook => ({
  title: `payment.payment_options.${texts}_title`,
  description: `payment.payment_options.${texts}_description`,
  icon,
  iconColor,
});

const PAYMENT_OPTIONS_UI_INFO: Readonly<Record<string, PaymentOptionLook>> = {
  [PAYMENT_OPTIONS.B2B_PG_DIRECT]: look('pay_now', CollectionFrameworkIcons.Zorvane),
  [PAYMENT_OPTIONS.B2B_PG_SDK]: look('pay_now', CollectionFrameworkIcons.Zorvane),
  [PAYMENT_OPTIONS.MANDATE]: look('upi_auto_pay', CollectionFrameworkIcons.AutoPay),
  [PAYMENT_OPTIONS.SETTLEMENT]: look('settlement', CollectionFrameworkIcons.BankIcon, '#0073D8'),
};

/** An option that the package has no words for is left out. */
const readItems = (data: unknown): PaymentOptionItem[] =>
  (Array.isArray(data) ? data : []).filter(isRecord).flatMap((option) => {
    const id = readText(option, 'instrumentType');
    const known = ownEntry(PAYMENT_OPTIONS_UI_INFO, id);
    // `flatMap` drops the empty array, so unknown options vanish and the others keep the server's
    // order.
    return known ? { id, ...known, data: { ...option } } : [];
  });

export class PaymentOptionsProviderImpl extends CheckoutScreenProvider {
  readonly state = new ViewState<{ componentState: ComponentState; items: PaymentOptionItem[] }>({
    componentState: UIState.LOADING,
    items: [],
  });

  readonly onBackPress = this.onDismiss;

  /** A single option needs no choosing. */
  loadPaymentOptions(data: unknown): void {
    const items = readItems(data);
    const [first] = items;
    if (!first) this.state.update({ componentState: UIState.ERROR });
    else if (items.length === 1) this.life.whenOnTop(() => this.onPaymentOptionSelected(first));
    else this.state.update({ componentState: UIState.SUCCESS, items });
  }

  readonly onPaymentOptionSelected = ({ data }: PaymentOptionItem): void => {
    // A tap that comes when another screen is already on top is dropped, since `replace` could
    // then hit the wrong screen.
    if (!this.life.isOnTop) return;
    this.uiHandler?.replace(ROUTE_KEYS.selectedPaymentOption, {
      productType: this.productType,
      selectedPaymentOption: data,
    });
  };
}
