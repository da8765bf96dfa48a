import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { replyText } from '@/core/api/failureText';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useUserId } from '@/core/store/currentUser';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { choosePaymentMethod } from '@/features/payments/choosePaymentMethod';
import { type Pay, usePayment } from '@/features/payments/usePayment';
import { type BillPurchase, billSale, checkBalance } from '../../billsApi';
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
  extra?: Pick<BillingPaymentRequest, 'other_param' | 'data'>;
  /** In the money of the phone's country. It follows the exchange rate, so it doesn't tell one order from another. */
  convertedAmount?: number | null;
};

/** An order whose balance is asked for. */
type Asked = { press: number; order: BillOrder; pay: Pay<BillPurchase> };

const NOT_PROCESSED = 'Failed to process your request. Please try again.';

/**
 * Everything between the button of a purchase screen and the end of the payment: `begin` asks whether the order
 * can be sold and opens the review; its "Confirm" leads to the payment methods.
 */
export function useBillPurchase(seller: SellerName, product: ProductParams, order: BillOrder | null) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const userId = useUserId();
  const { info, convenienceFee } = product;
  const { label } = sellers[seller];
  const texts = textsOf(seller, t);
  const { isUnchanged, reload } = useNewestProduct(product);
  const presses = useRef(0);
  const [reviewed, setReviewed] = useState<Asked | null>(null);

  const { press, isPaying, canLeave } = usePayment({
    sale: billSale,
    labels: { applePay: label, bank: label },
    texts: {
      preparation: NOT_PROCESSED,
      payment: texts.notPaid,
      tempOrder: (failure) => replyText(failure, texts.notPaid),
      purchase: NOT_PROCESSED,
    },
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
      kind: 'bill',
      onChoose: (method) => pay(async () => toPayment(method, confirmed)),
    });
  }

  function toPayment(method: string, confirmed: BillOrder) {
    // Credit without a converted amount leaves the field out. All other purchases send null.
    const { price, phoneNumber, extra, convertedAmount } = { convertedAmount: null, ...confirmed };
    const amount = totalOf({ amount: price, convenienceFee });
    const body = {
      userId,
      amount,
      convenienceFee,
      providerCode: info.code,
      phoneNumber,
      convertedAmount,
      ...extra,
    };
    return {
      method,
      purchase: { seller, body },
      confirmPrice: async () => ((await isUnchanged(price)) ? amount : null),
    };
  }

  return {
    begin,
    isPaying,
    /** For `ReviewOrderModal`. */
    review: {
      visible: reviewed !== null,
      isPaying: isPaying && !canLeave,
      image: info.img_src,
      providerName: info.name,
      onClose: () => setReviewed(null),
      onConfirm: chooseMethod,
    },
  };
}
