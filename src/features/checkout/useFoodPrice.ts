import { queryOptions, useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { failureText } from '@/core/api/failureText';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import { useTranslate } from '@/core/i18n/useTranslate';
import { showToast } from '@/core/utils/showToast';
import type { FoodCostReply, FoodCostRequest } from './types';

const foodPriceQuery = (request: FoodCostRequest) =>
  queryOptions({
    queryKey: cacheKeys.foodPrice(request),
    async queryFn() {
      const { data } = await post<FoodCostReply>('/orders/calculateAllPrices', request);
      queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(request.restaurantId) });
      return data;
    },
    gcTime: 0,
    retry: false,
  });

type Options = {
  /** All that decides the price. Another request asks for another price, and only its answer counts. */
  request: FoodCostRequest;
  /** Shown until the first answer. */
  before: FoodCostReply;
  /** Nothing is asked while the customer is still choosing, or when the order is placed. */
  isOnHold?: boolean;
};

/** The backend's price of an order in the making. Every amount on a screen comes from its one `price`. */
export function useFoodPrice({ request, before, isOnHold = false }: Options) {
  const t = useTranslate();
  const { data, isSuccess, isFetching, refetch } = useQuery({
    ...foodPriceQuery(request),
    enabled: !isOnHold,
  });
  const [last, setLast] = useState(before);
  if (data && data !== last) setLast(data);
  const price = data ?? last;
  const isPending = isOnHold || isFetching;
  const [isAgreeing, setIsAgreeing] = useState(false);

  /**
   * For the button that shows the total: gives the price that the customer has agreed to by pressing it. After a
   * failure it asks once more; null means that the customer has to look, and press, again.
   */
  async function agree(): Promise<FoodCostReply | null> {
    if (isPending) return null;
    if (isSuccess) return price;
    setIsAgreeing(true);
    const { data: newest, error } = await refetch();
    setIsAgreeing(false);
    if (error || !newest) {
      showToast('error', t('common.error'), failureText(error, 'Failed to calculate price'));
      return null;
    }
    return newest.totalPayable === price.totalPayable ? newest : null;
  }

  return { price, isPending, agree, isAgreeing, refresh: refetch };
}
