import { StatusVariants } from '../../../uikit/status/StatusVariants';
import { getObjectValue, isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readNumber, readRecord, readShown, readText } from '../../../utils/read';
import { formatTime } from '../readFields';
import { TicketOrderConstants } from '../TicketOrderConstants';

type StatusVariant = keyof typeof StatusVariants;

const { Pending, Success, Neutral } = StatusVariants;

/** The pill of each state that an order or its delivery can be in. */
const ORDER_STATUS_MAPPING: Record<string, StatusVariant> = {
  CREATED: Pending,
  IN_PROGRESS: Pending,
  CONFIRMED: Success,
  CANCELLATION_REQUESTED: Neutral,
  FAILED: StatusVariants.Error,
  OUT_FOR_DELIVERY: Success,
  DELIVERY_FAILED: StatusVariants.Error,
};

/** They tell more than "in progress" does. */
const TELLING_DELIVERY_STATES = ['DELIVERY_FAILED', 'OUT_FOR_DELIVERY'];

export interface OrderCard {
  entityId: string;
  productType: string;
  productImageUrl: string;
  /** Masked, ready to show. */
  fulfillmentId: string;
  status: string;
  variant: StatusVariant;
  unitUpdatedAt: string;
}

/** A field's value with as much of its two ends as the field's rule lets show; nothing without a rule. */
export const getDisplayValue = (record: unknown, field: string, rules: unknown): string => {
  const value = readShown(record, field);
  const rule = ownEntry(rules, field);
  if (!value || !isRecord(rule)) return '';
  const prefixLength = Math.max(readNumber(rule, 'prefixLength'), 0);
  const suffixLength = Math.max(readNumber(rule, 'suffixLength'), 0);
  if (readFlag(rule, 'showFull') || prefixLength + suffixLength >= value.length) return value;
  return (
    value.slice(0, prefixLength) +
    readText(rule, 'separator', '***') +
    value.slice(value.length - suffixLength)
  );
};

/** `config` is the value of the "StoreOrderconfig" family. */
export const toOrderCard = (order: unknown, config: unknown): OrderCard => {
  const state = readText(order, 'fulfillmentStatus');
  const deliveryState = readText(order, 'currentDeliveryState');
  const productType = readText(order, 'productType');
  const namedState =
    state === 'IN_PROGRESS' && TELLING_DELIVERY_STATES.includes(deliveryState) ? deliveryState : state;
  const setting = (name: string, key: string) => String(ownEntry(readRecord(config, name), key) ?? '');
  return {
    entityId: readShown(order, 'entityId'),
    productType,
    productImageUrl: setting('StoreOrderProductImgMapping', productType),
    fulfillmentId: `Order #${getDisplayValue(order, 'fulfillmentId', getObjectValue(config, 'FieldDisplayConfig'))}`,
    status: setting('StoreOrderStatusMapping', namedState),
    // Unlike the text, the colour follows the delivery whatever the order's own state is.
    variant:
      ownEntry(ORDER_STATUS_MAPPING, deliveryState) ?? ownEntry(ORDER_STATUS_MAPPING, state) ?? Neutral,
    unitUpdatedAt: formatTime(
      getObjectValue(order, 'unitUpdatedAt'),
      TicketOrderConstants.DATE_FORMAT_Do_MMM_YYYY_TIME,
    ),
  };
};
