import type { Translate } from '@/core/i18n/useTranslate';
import type { RuvoTandleParcel } from '../../types';

/** What the customer should know or do now. */
export function noticeOf({ status, cancelReason }: RuvoTandleParcel, t: Translate): string | null {
  switch (status?.toLowerCase()) {
    case 'pending':
      return t('ruvoTandle.details.noticePending');
    case 'payment_pending':
      return t('ruvoTandle.details.noticePaymentPending');
    case 'cancelled':
    case 'rejected':
      return cancelReason || null;
    default:
      return null;
  }
}
