import { useIsFocused } from '@react-navigation/native';
import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { failureText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { refreshCarts } from '@/core/api/refresh';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppNavigation } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { textOfLines } from '@/features/restaurant/cartLines';
import type { OrderMenuLine } from '@/features/restaurant/types';
import { canBeOrdered } from './components/lines/stock';
import { tellOfDifference } from './tellOfDifference';
import type { FoodOrder } from './types';

type Cart = Pick<UseQueryResult<FoodOrder | null>, 'data' | 'error'>;

type Options = {
  /** The order that an earlier one was placed as. */
  placedAs?: number | null;
  /** What the page shows, if it does not show `cart`. */
  lines?: OrderMenuLine[] | null;
};

/**
 * For the page of a cart. Once it is placed, by a bank's late approval or on another phone, its order opens instead. Once
 * it is deleted, the page closes. Returns the id of the order.
 */
export function useCartEnd({ data: cart, error }: Cart, { placedAs = null, lines }: Options): number | null {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const placedId = !error && cart && cart.status !== 'local' ? cart.id : placedAs;
  const isOver = useIsFocused() && (placedId !== null || error instanceof Refusal);

  const shown = useRef<string>(null);
  const current = cart?.status === 'local' ? cart.menuData : lines;
  useEffect(() => {
    if (current) shown.current = textOfLines(current.filter(canBeOrdered));
  }, [current]);

  const leave = useEffectEvent(() => {
    if (placedId !== null) {
      if (cart && shown.current !== null) tellOfDifference(cart, shown.current);
      return navigation.replace('TrackOrder', { id: placedId });
    }
    if (!cart) {
      // It was opened from a list that does not know yet.
      showError(failureText(error, t('confirmOrder.loading.error')));
      refreshCarts();
    }
    navigation.goBack();
  });
  useEffect(() => {
    if (isOver) leave();
  }, [isOver]);
  return placedId;
}
