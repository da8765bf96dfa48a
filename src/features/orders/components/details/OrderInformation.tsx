import noteSign from '@/assets/visuals/note.png';
import { useTranslate } from '@/core/i18n/useTranslate';
import { OrderSection } from '@/core/ui/OrderSection';
import { ValueRow } from '@/core/ui/ValueRow';
import { formatDate } from '@/core/utils/times';
import type { FoodOrder } from '@/features/checkout/types';
import { InvoiceRow } from '../../InvoiceRow';

type Props = { order: FoodOrder; onInvoice?: () => void };

export function OrderInformation({ order, onInvoice }: Props) {
  const t = useTranslate();
  const { id, dateAdded, cutleryPrice, note } = order;
  return (
    <OrderSection sign={noteSign} title={t('foodOrderDetails.orderDetails')}>
      <ValueRow label={t('foodOrderDetails.orderId')} value={String(id)} />
      <ValueRow label={t('foodOrderDetails.orderTime')} value={formatDate(dateAdded, 'hh:mm a')} />
      {cutleryPrice > 0 && <ValueRow label={t('foodOrderDetails.cutlery')} value="Cutlery Provided" />}
      {onInvoice && <InvoiceRow onPress={onInvoice} />}
      {!!note && <ValueRow label={t('foodOrderDetails.note')} value={note} />}
    </OrderSection>
  );
}
