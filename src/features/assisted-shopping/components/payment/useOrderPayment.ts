import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { handleApiError } from '@/core/api/handleApiError';
import { refreshOngoingShoppingOrders } from '@/core/api/refresh';
import { storeFiles } from '@/core/api/uploadFiles';
import { translate } from '@/core/i18n/translate';
import { useTranslate } from '@/core/i18n/useTranslate';
import { resetHelpStore } from '@/core/store/helpStoreSlice';
import { useAppDispatch } from '@/core/store/store';
import { useSnackbar } from '@/core/ui/SnackbarProvider';
import { alertEmitter } from '@/core/utils/emitters';
import { amountIn, ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { joinSentences } from '@/core/utils/words';
import { usePayment } from '@/features/payments/usePayment';
import { fetchRuvoTandleOrders } from '../../ordersApi';
import { type PricedOrder, shoppingSale } from '../../paymentApi';
import { isPaid, isPaymentPending } from '../../status';
import type { RuvoTandleParcel } from '../../types';
import { addons } from './addons';
import { findGap, type PaymentChoices, sumOf, toPaymentUpdate } from './paymentChoices';

const QR_NOT_KEPT = 'Failed to upload QR image';
const BUNDLE_CHANGED = 'An order in your bundle is no longer under way. Please check the total.';

type Options = {
  choices: PaymentChoices;
  cityId: number;
  /** Code of the payment method. */
  method: string | undefined;
  price: PricedOrder;
  confirmPrice: () => Promise<PricedOrder | null>;
  refresh: () => void;
};

type Payment = Pick<RuvoTandleParcel, 'paymentTypeName' | 'totalPrice'>;

/** Pays for an order with the chosen add-ons, and closes the page once the order can't be paid any more. */
export function useOrderPayment({ choices, cityId, method, price, confirmPrice, refresh }: Options) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { showSnackbar } = useSnackbar();
  const { parcelId } = useParams('RuvoTandleHelpStorePayment');

  /** Until the payment has ended, with all its questions. */
  const { isRunning, run } = useOneRun();
  const canBePaid = isPaymentPending(price.order.status);

  function showCompletion(orderId: number, { paymentTypeName, totalPrice }: Payment) {
    const isDue = paymentTypeName === 'cod';
    const completion = {
      name: 'OrderCompletion',
      params: {
        orderId,
        orderType: 'ruvotandle',
        title: isDue ? undefined : t('ruvoTandle.orderCompletion.titlePaymentSuccess'),
        message: isDue
          ? t('ruvoTandle.orderCompletion.messagePayAtCounter', { amount: ringgit(totalPrice) })
          : t('ruvoTandle.orderCompletion.messagePaymentSuccess'),
      },
    } as const;
    navigation.reset({ index: 1, routes: [{ name: 'Main' }, completion] });
    dispatch(resetHelpStore());
  }

  const notPaid = t('ruvoTandle.checkout.paymentOrOrderFailed');
  const { press, endBought, isPaying, canLeave } = usePayment({
    sale: shoppingSale,
    labels: { applePay: 'Ruvo Tandle Order', bank: 'Ruvo Tandle Payment' },
    closedAtBank: ['RuvoTandleHelpStorePayment'],
    texts: {
      preparation: { refused: QR_NOT_KEPT, failed: notPaid },
      payment: notPaid,
      intent: 'Failed to initialize payment',
      tempOrder: 'Failed to create temp order',
      purchase: t('ruvoTandle.checkout.failedToPlaceOrder'),
      purchaseTitle: t('ruvoTandle.checkout.error'),
    },
    tell: handleApiError,
    leave({ orderId, body }, id = orderId) {
      // Add-ons that were chosen too late are not in the order.
      const totalPrice = canBePaid ? sumOf(price) : price.order.totalPrice;
      showCompletion(id, { ...body, totalPrice });
    },
    reload() {
      refresh();
      refreshOngoingShoppingOrders();
    },
  });

  const remind = (text: string) => showSnackbar({ children: text, duration: 3000 });

  const subject = {
    id: parcelId,
    words: t('payments.words.parcel', { number: price.order.trackingId ?? '' }).trim(),
    isUnique: true,
    details: choices,
    method,
  };

  const isClosed = useIsFocused() && !isRunning && !isPaying && !canBePaid;
  // The payment may have arrived although its answer got lost.
  const leaveClosedOrder = useEffectEvent(() =>
    run(() =>
      endBought(subject, () => {
        tellLateAddons(price, subject.words);
        navigation.goBack();
      }),
    ),
  );
  useEffect(() => {
    if (isClosed) leaveClosedOrder();
  }, [isClosed]);

  const payOrder = () =>
    run(() =>
      press(subject, (pay) => {
        if (!method) return remind(t('ruvoTandle.checkout.selectPaymentMethod'));
        const gap = parcelId ? findGap(choices, t) : t('ruvoTandle.checkout.completeRequiredFields');
        return gap ? remind(gap) : pay(() => prepare(method));
      }),
    );

  async function prepare(method: string) {
    if (!(await areOngoing(choices.bundleItemIds))) {
      // Orders that were collected or cancelled drop out of the choice.
      refreshOngoingShoppingOrders();
      showError(BUNDLE_CHANGED, { visibleFor: 4000 });
      return null;
    }
    const returnDefectiveQRUrl = await storeReturnCode();
    const body = toPaymentUpdate(choices, cityId, returnDefectiveQRUrl);
    return { method, purchase: { orderId: parcelId, body }, confirmPrice: confirmOrder };
  }

  async function confirmOrder(): Promise<number | null> {
    const confirmed = await confirmPrice();
    return confirmed && isPaymentPending(confirmed.order.status) ? sumOf(confirmed) : null;
  }

  /** With a new address for each press, the same payment would look like another one. */
  const stored = useRef<{ picture: string; address: string }>(null);
  async function storeReturnCode(): Promise<string | null> {
    const { addons, returnCode: picture } = choices;
    if (!addons.cartHelpReturnDefectiveItemCourierEnabled || !picture) return null;
    if (stored.current?.picture !== picture) {
      const [address] = await storeFiles(0, [picture], QR_NOT_KEPT);
      stored.current = { picture, address };
    }
    return stored.current.address;
  }

  return { payOrder, isPaying, canLeave };
}

/** For an order that was paid on another phone: says so if it lacks a service that was added here. */
function tellLateAddons({ order, ...prices }: PricedOrder, words: string): void {
  const isLate = addons.some(({ price }) => prices[price] && !amountIn(order[price]));
  if (!isLate || !isPaid(order.status)) return;
  const news = order.paymentTypeName === 'cod' ? 'order' : 'payment';
  const paid = translate(`payments.bought.${news}`, { words, amount: ringgit(order.totalPrice) });
  const message = joinSentences(paid, translate('payments.bought.changedSince'));
  alertEmitter.emit('showAlert', { type: 'info', title: 'ZAVITO', message });
}

async function areOngoing(ids: number[]): Promise<boolean> {
  if (ids.length === 0) return true;
  const { data } = await fetchRuvoTandleOrders('on-going', 1, 50);
  return ids.every((id) => data?.records.some((order) => order.id === id));
}
