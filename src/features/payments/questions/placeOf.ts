import { translate } from '@/core/i18n/translate';
import { type PurchaseKind, rulesOf } from '../purchaseKinds';

/** Where the customer finds a purchase: "your bookings". */
export const placeOf = (kind: PurchaseKind) => translate(`payments.places.${rulesOf(kind).place}`);
