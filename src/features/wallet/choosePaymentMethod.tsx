import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { PaymentMethodList } from './PaymentMethodList';
import { useOfferedMethods } from './useOfferedMethods';

type Choice = { shouldDisplayCod?: boolean; onChoose: (code: string) => void };

/** Lets the customer choose a payment method in the bottom sheet. */
export function choosePaymentMethod(choice: Choice): void {
  BottomSheetUtils.show({
    header: <Title />,
    content: <OfferedMethods {...choice} />,
    snapPoints: ['75%', '90%'],
  });
}

function Title() {
  const t = useTranslate();
  return <SheetHeader title={t('common.paymentMethod')} />;
}

function OfferedMethods({ shouldDisplayCod = true, onChoose }: Choice) {
  const settings = useAppSelector(({ auth }) => auth.settings);
  const methods = useOfferedMethods(settings?.paymentMethods ?? [], { shouldDisplayCod });
  return <PaymentMethodList methods={methods} onChoose={onChoose} />;
}
