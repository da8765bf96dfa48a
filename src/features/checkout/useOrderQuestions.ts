import { useTranslate } from '@/core/i18n/useTranslate';
import type { TimeSlot } from '@/core/store/records';
import { useDialog } from '@/core/ui/DialogProvider';
import { useAppNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { isLater } from './foodBasket';

/** Questions to the customer before an order is placed. */
export function useOrderQuestions() {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { showConfirmationDialog } = useDialog();

  const askToVerifyPhone = () =>
    showConfirmationDialog({
      title: t('confirmOrder.alerts.verification.title'),
      message: t('confirmOrder.alerts.verification.message'),
      confirmText: t('confirmOrder.alerts.verification.confirmText'),
      onConfirm: () => navigation.navigate('EditProfile'),
    });

  /** No question for a delivery as soon as possible. */
  function askToConfirm(isSelfPickup: boolean, slot: TimeSlot | null, goOn: () => void) {
    const pickupKind = isLater(slot) ? 'selfPickupScheduled' : 'selfPickup';
    if (!isSelfPickup && !isLater(slot)) return goOn();
    const kind = isSelfPickup ? pickupKind : 'scheduledDelivery';
    const scheduledTime = formatDate(slot?.slotISODate, 'MMM dd, yyyy hh:mm a');
    showConfirmationDialog({
      title: t(`confirmOrder.alerts.${kind}.title`),
      message: t(`confirmOrder.alerts.${kind}.message`, { scheduledTime }),
      confirmText: t(`confirmOrder.alerts.${kind}.confirmText`),
      cancelText: t(`confirmOrder.alerts.${kind}.cancelText`),
      onConfirm: goOn,
    });
  }

  return { askToVerifyPhone, askToConfirm };
}
