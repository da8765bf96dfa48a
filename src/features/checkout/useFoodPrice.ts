import { queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ringgit } from '@/core/utils/money';
import { showToast } from '@/core/utils/showToast';
import type { FoodCostReply, FoodCostRequest } from './types';

const foodPriceQuery = (request: FoodCostRequest) =>
  queryOptions({
    queryKey: cacheKeys.foodPrice(request),
    async queryFn() {
      const { data } = await post<Omit<FoodCostReply, 'riderTip'>>('/orders/calculateAllPrices', request);
      queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(request.restaurantId) });
      return data && { ...data, riderTip: request.riderTip };
    },
    gcTime: 0,
    retry: false,
  });

type Options = {
  /**
   * Everything that decides the price. Each new request asks for a new price, and late answers to old ones
   * are ignored.
   */
  request: FoodCostRequest;
  /** Shown until the first answer. */
  initialPrice: FoodCostReply;
  /** No price is asked for while the customer is still choosing, or once the order is placed. */
  isPaused?: boolean;
};

/** The backend's price of an order. All amounts on a screen come from its `price`. */
export function useFoodPrice({ request, initialPrice, isPaused = false }: Options) {
  const t = useTranslate();
  const { data, isSuccess, isFetching, refetch } = useQuery({
    ...foodPriceQuery(request),
    enabled: !isPaused,
  });
  const [last, setLast] = useState(initialPrice);
  if (data && data !== last) setLast(data);
  const price = data ?? last;
  const [isConfirming, setIsConfirming] = useState(false);

  /**
   * For the button that shows the total: asks once more, and resolves with the price that the customer has
   * just confirmed. Null means that it has changed or is unknown, and the customer must press again.
   */
  async function confirmPrice(): Promise<FoodCostReply | null> {
    setIsConfirming(true);
    const { data: newest, error } = await refetch();
    setIsConfirming(false);
    if (error || !newest) {
      showToast('error', t('common.error'), failureText(error, 'Failed to calculate price'));
      return null;
    }
    if (newest.totalPayable === price.totalPayable) return newest;
    showToast('error', t('common.error'), `The total has changed to ${ringgit(newest.totalPayable)}.`, 4000);
    return null;
  }

  return {
    price,
    isPending: isPaused || isFetching,
    /** Whether the last request was answered. */
    isKnown: isSuccess && data !== null,
    confirmPrice,
    isConfirming,
    refresh: refetch,
  };
}
