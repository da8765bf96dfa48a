import { useTranslate } from '@/core/i18n/useTranslate';
import type { PaymentMethodOption } from '@/core/store/records';
import { useAppSelector } from '@/core/store/store';
import { SheetHeader } from '@/core/ui/SheetHeader';
import { BottomSheetUtils } from '@/core/utils/bottomSheet';
import { PaymentMethodList } from './PaymentMethodList';
import { useOfferedMethods } from './useOfferedMethods';

type Choice = { shouldDisplayCod?: boolean; onChoose: (code: string) => void };

type Options = Choice & {
  title?: string;
  /** Without them, all that can be used here and now are offered. */
  methods?: PaymentMethodOption[];
};

/** Lets the customer choose a payment method in the bottom sheet. */
export function choosePaymentMethod({ title, methods, ...choice }: Options): void {
  BottomSheetUtils.show({
    header: <Title title={title} />,
    content: methods ? (
      <PaymentMethodList methods={methods} onChoose={choice.onChoose} />
    ) : (
      <OfferedMethods {...choice} />
    ),
    snapPoints: ['75%', '90%'],
  });
}

function Title({ title }: Pick<Options, 'title'>) {
  const t = useTranslate();
  return <SheetHeader title={title ?? t('common.paymentMethod')} />;
}

function OfferedMethods({ shouldDisplayCod = true, onChoose }: Choice) {
  const settings = useAppSelector(({ auth }) => auth.settings);
  const methods = useOfferedMethods(settings?.paymentMethods ?? [], { shouldDisplayCod });
  return <PaymentMethodList methods={methods} onChoose={onChoose} />;
}
