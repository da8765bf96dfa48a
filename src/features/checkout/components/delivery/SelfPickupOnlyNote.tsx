import { useTranslate } from '@/core/i18n/useTranslate';
import { OrangeBand } from './OrangeBand';

/** Stands in for the choice while the restaurant delivers nothing. */
export function SelfPickupOnlyNote() {
  const t = useTranslate();
  return (
    <OrangeBand
      title={t('restaurantStatus.selfPickup.title')}
      message={t('restaurantStatus.selfPickup.message')}
    />
  );
}
