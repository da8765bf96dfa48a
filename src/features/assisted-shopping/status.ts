import type { Translate } from '@/core/i18n/useTranslate';

const RUVO_TANDLE_STATUS_LABEL_KEYS = {
  pending: 'ruvoTandle.status.orderPlaced',
  arrived: 'ruvoTandle.status.arrivedAtWarehouse',
  inspection: 'ruvoTandle.status.underInspection',
  payment_pending: 'ruvoTandle.status.paymentPending',
  payment_proceed: 'ruvoTandle.status.paymentProceed',
  stored: 'ruvoTandle.status.stored',
  cancelled: 'ruvoTandle.status.cancelled',
  delivered: 'ruvoTandle.status.delivered',
} as const;

type RuvoTandleStatus = keyof typeof RUVO_TANDLE_STATUS_LABEL_KEYS;

export const isKnownStatus = (status: string): status is RuvoTandleStatus =>
  Object.hasOwn(RUVO_TANDLE_STATUS_LABEL_KEYS, status);

/** As the backend sends it. */
type Status = string | null | undefined;

/** A status that the app does not know shows as it came. */
export function getRuvoTandleStatusLabel(status: Status, t: Translate): string {
  if (!status) return '—';
  return isKnownStatus(status) ? t(RUVO_TANDLE_STATUS_LABEL_KEYS[status]) : status;
}

const isOneOf = (status: Status, statuses: string[]) => statuses.includes(status?.toLowerCase() ?? '');

/** Whether the fee has been paid, or will be at the counter. */
export const isPaid = (status: Status) => isOneOf(status, ['payment_proceed', 'stored', 'delivered']);

/** Whether the customer can pay now. */
export const isPaymentPending = (status: Status) => isOneOf(status, ['payment_pending']);

/** Whether the staff has turned the parcel down. */
export const isTurnedDown = (status: Status) => isOneOf(status, ['cancelled', 'rejected']);

/** Before it has been weighed, an order has no price. */
export const hasPrice = (status: Status) => !isOneOf(status, ['pending', 'arrived']);

/** From the inspection on there is something to pay. */
export const showsPayment = (status: Status) =>
  isOneOf(status, ['inspection', 'payment_pending']) || isPaid(status);
