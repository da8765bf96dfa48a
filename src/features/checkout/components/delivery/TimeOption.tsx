/*
 * Shows the checkout's time as one row and holds whether the picker is open. The row opens the
 * modal, the modal writes to the checkout, and the new value comes back through `useCheckout`, so
 * the two need no callback for the chosen time.
 */
import { useState } from 'react';
import clock from '@/assets/visuals/clock.png';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Picture } from '@/core/ui/Picture';
import { formatDate } from '@/core/utils/times';
import { isLater } from '../../foodBasket';
import type { OrderRestaurant } from '../../types';
import { useCheckout } from '../../useCheckout';
import { OptionRow } from './OptionRow';
import { ScheduledPickupTimeModal } from './ScheduledPickupTimeModal';

type Props = { label: string; pickerTitle: string; restaurantDetails: OrderRestaurant };

/** The chosen time. A press lets the customer change it. */
export function TimeOption({ label, pickerTitle, restaurantDetails: { id, isOpen } }: Props) {
  const t = useTranslate();
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const { scheduledDate, scheduledTime } = useCheckout();

  function chosenTime(): string {
    // A date and the slot 18:30 are joined by " at ". If the date formats to an empty text,
    // `filter` drops it and 18:30 stands alone.
    if (isLater(scheduledTime)) {
      return [formatDate(scheduledDate, 'dd MMM yy'), scheduledTime.timeSlot].filter(Boolean).join(' at ');
    }
    // Without a stored time, an open restaurant means now, and a closed one asks for a choice.
    return scheduledTime || isOpen === 1 ? t('pickupTime.now') : t('pickupTime.selectTime', 'Select Time');
  }

  return (
    <>
      <OptionRow
        icon={<Picture source={clock} fit="contain" style={{ width: 24, height: 24 }} />}
        label={label}
        value={chosenTime()}
        link={t('pickupTime.change')}
        onPress={() => setIsPickerOpen(true)}
      />
      <ScheduledPickupTimeModal
        isVisible={isPickerOpen}
        title={pickerTitle}
        restaurantId={id}
        isOpen={isOpen === 1}
        onClose={() => setIsPickerOpen(false)}
      />
    </>
  );
}
