import { useTranslate } from '@/core/i18n/useTranslate';
import { OrangeBand } from './OrangeBand';

/** Shown instead of `OrderBar` while the restaurant does not deliver. */
export function SelfPickupOnlyNote() {
  const t = useTranslate();
  return (
    <OrangeBand
      title={t('restaurantStatus.selfPickup.title')}
      message={t('restaurantStatus.selfPickup.message')}
    />
  );
}
