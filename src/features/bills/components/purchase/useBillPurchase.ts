import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { failureText, replyText } from '@/core/api/failureText';
import { isNetworkError } from '@/core/api/isNetworkError';
import { refreshBills } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { useAppSelector } from '@/core/store/store';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { choosePaymentMethod } from '@/features/wallet/choosePaymentMethod';
import { type Pay, usePayment } from '@/features/wallet/usePayment';
import { billingAndTopupPayment, checkBalance, findPurchases, hasPurchaseFailed } from '../../billsApi';
import type { ProductParams } from '../../routes';
import { totalOf } from '../../totalOf';
import type { BillingPaymentRequest } from '../../types';
import { boughtText, type SellerName, sellers, textsOf } from './sellers';
import { useNewestProduct } from './useNewestProduct';

/** What the customer has put together on a purchase screen. */
type BillOrder = {
  /** Without the fee. */
  price: number;
  /** The phone, account or player that it is for, as the customer reads it. */
  receiver: string;
  phoneNumber: string | null;
  /** Fields that only some products have. */
  extra?: Pick<BillingPaymentRequest, 'other_param' | 'data' | 'convertedAmount'>;
};

/** `seller` is kept too, so that another screen can finish the purchase. */
type BillPurchase = { seller: SellerName; body: BillingPaymentRequest };

/** An order whose balance is asked for. */
type Asked = { press: number; order: BillOrder; pay: Pay<BillPurchase> };

const NOT_PROCESSED = 'Failed to process your request. Please try again.';
const NOT_CONFIRMED = 'Your purchase could not be confirmed. Please check your history before you try again.';

/**
 * Everything between the button of a purchase screen and the end of the payment: `begin` asks whether the order
 * can be sold and opens the review; its "Confirm" leads to the payment methods.
 */
export function useBillPurchase(seller: SellerName, product: ProductParams, order: BillOrder | null) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const methods = useAppSelector(({ auth }) => auth.settings?.paymentMethods) ?? [];
  const { info, convenienceFee } = product;
  const { label, closed } = sellers[seller];
  const texts = textsOf(seller, t);
  const { isUnchanged, reload } = useNewestProduct(product);
  const presses = useRef(0);
  const [reviewed, setReviewed] = useState<{ order: BillOrder; pay: Pay<BillPurchase> } | null>(null);

  const { press, isPaying } = usePayment({
    kind: 'bill',
    request: ({ body }: BillPurchase) => billingAndTopupPayment(body),
    search: {
      list: (purchase) => findPurchases(purchase.body, sellers[purchase.seller].types),
      hasEnded: hasPurchaseFailed,
    },
    labels: { applePay: label, bank: label },
    closedAtBank: closed,
    texts: {
      preparation: NOT_PROCESSED,
      payment: texts.notPaid,
      tempOrder: (failure) => replyText(failure, texts.notPaid),
      purchase: {
        refused: NOT_PROCESSED,
        failed: (failure) => (hasAnswer(failure) ? NOT_PROCESSED : NOT_CONFIRMED),
      },
    },
    tell: (failure, text) =>
      showError(failureText(failure, text), { visibleFor: text === NOT_CONFIRMED ? 5000 : undefined }),
    onBought: () => refreshBills(userId),
    onPressedBought: ({ seller: soldBy, body }) =>
      showToast('success', 'Success', boughtText(soldBy, body.paymentTypeId, t)),
    leave: () => navigation.reset({ index: 0, routes: [{ name: 'Main', params: { screen: 'Wallet' } }] }),
    reload,
  });

  function begin() {
    if (!order) return;
    const { price, receiver, phoneNumber, extra } = order;
    const subject = { id: [info.code, phoneNumber, extra, price], words: `${info.name} (${receiver})` };
    press(subject, (pay) => {
      presses.current += 1;
      const asked: Asked = { press: presses.current, order, pay };
      checkBalance().then(
        (balance) => review(asked, balance),
        () => review(asked, 'unknown'),
      );
    });
  }

  /** A late answer must not open the review of something that the customer has changed or left. */
  const review = useWhileShown((asked: Asked, balance: number | 'unknown') => {
    const isCurrent =
      asked.press === presses.current && JSON.stringify(asked.order) === JSON.stringify(order);
    if (!isCurrent || !navigation.isFocused()) return;
    if (balance === 'unknown') return showError(texts.failed);
    const total = totalOf({ amount: asked.order.price, convenienceFee });
    if (balance < total) return showError(texts.outOfStock, { visibleFor: 5000 });
    Keyboard.dismiss();
    setReviewed(asked);
  });

  function chooseMethod() {
    if (!reviewed) return;
    const { order: confirmed, pay } = reviewed;
    setReviewed(null);
    choosePaymentMethod({
      title: texts.methods,
      methods: methods.filter(({ code }) => code !== 'COD'),
      onChoose: (method) =>
        pay(async () => ((await isUnchanged(confirmed.price)) ? toPayment(method, confirmed) : null)),
    });
  }

  function toPayment(method: string, { price, phoneNumber, extra }: BillOrder) {
    const amount = totalOf({ amount: price, convenienceFee });
    const { other_param, data, convertedAmount } = { convertedAmount: null, ...extra };
    const body = {
      userId,
      amount,
      convenienceFee,
      providerCode: info.code,
      other_param,
      phoneNumber,
      data,
      convertedAmount,
    };
    return { method, amount, purchase: { seller, body } };
  }

  return {
    begin,
    isPaying,
    /** For `ReviewOrderModal`. */
    review: {
      visible: reviewed !== null,
      image: info.img_src,
      providerName: info.name,
      onClose: () => setReviewed(null),
      onConfirm: chooseMethod,
    },
  };
}

/** The page of a network in between is no answer either. */
const hasAnswer = (failure: unknown) => typeof failure === 'object' && !isNetworkError(failure);
