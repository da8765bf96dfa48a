import { useTranslate } from '@/core/i18n/useTranslate';
import { FooterBar, FooterButton } from '@/core/ui/FooterBar';
import type { FoodOrder } from '@/features/checkout/types';

type Props = { order: FoodOrder; onRate: () => void; onOrderAgain: () => void };

export function OrderFooter({ order: { isRated, status }, onRate, onOrderAgain }: Props) {
  const t = useTranslate();
  return (
    <FooterBar>
      {!isRated && status !== 'cancelled' && (
        <FooterButton label={t('foodOrderDetails.rating')} isOutlined onPress={onRate} />
      )}
      <FooterButton label={t('foodOrderDetails.reOrder')} onPress={onOrderAgain} />
    </FooterBar>
  );
}
