import emptyBag from '@/assets/visuals/emptyBag.png';
import { useTranslate } from '@/core/i18n/useTranslate';
import { EmptyState } from '@/core/ui/EmptyState';

export function EmptyCart() {
  const t = useTranslate();
  return (
    <EmptyState
      picture={emptyBag}
      pictureStyle={{ width: 200, height: 200 }}
      title={t('noOrders.cart.heading')}
      text={t('noOrders.cart.subtitle')}
    />
  );
}
