/*
 * Opens a bottom sheet that lists payment methods for an offer under a translated header, and
 * hands the caller's `onChoose` on to that list.
 */
import { useTranslate } from '@/core/i18n/useTranslate';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { PaymentMethodList } from './methods/PaymentMethodList';
import type { Offer } from './purchaseKinds';

type Options = Offer & { title?: string; onChoose: (code: string) => void };

/** Lets the customer choose a payment method in the bottom sheet. */
export function choosePaymentMethod({ title, onChoose, ...offer }: Options): void {
  BottomSheetUtils.show({
    header: <Title title={title} />,
    content: <PaymentMethodList offer={offer} onChoose={onChoose} />,
    snapPoints: ['75%', '90%'],
  });
}

/**
 * A component of its own, because `useTranslate` is a hook and `choosePaymentMethod` is a plain
 * function.
 */
function Title({ title }: Pick<Options, 'title'>) {
  const t = useTranslate();
  return <SheetHeader title={title ?? t('common.paymentMethod')} />;
}
