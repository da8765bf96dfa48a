import { refreshCartSummary } from '@/core/api/refresh';
import { post } from '@/core/api/requests';
import { usePrice } from '@/features/payments/usePrice';
import { toFoodPrice } from './foodBasket';
import type { FoodCostReply, FoodCostRequest, FoodCosts } from './types';

type Options = {
  request: FoodCostRequest;
  initialPrice: FoodCostReply;
  isPaused?: boolean;
};

/** The backend's price of an order. */
export const useFoodPrice = (options: Options) =>
  usePrice({ ...options, ask: askPrice, totalOf: ({ totalPayable }) => totalPayable, isQuiet: true });

async function askPrice(request: FoodCostRequest): Promise<FoodCostReply | null> {
  const { data } = await post<FoodCosts>('/orders/calculateAllPrices', request);
  refreshCartSummary(request.restaurantId);
  return data && toFoodPrice({ ...data, riderTip: request.riderTip });
}
