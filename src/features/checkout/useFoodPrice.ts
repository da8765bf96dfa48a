import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
import { amountIn } from '@/core/utils/money';
import { usePrice } from '@/features/wallet/usePrice';
import type { FoodCostReply, FoodCostRequest } from './types';

type Options = {
  request: FoodCostRequest;
  initialPrice: FoodCostReply;
  isPaused?: boolean;
};

/** The backend's price of an order. */
export const useFoodPrice = (options: Options) =>
  usePrice({ ...options, ask: askPrice, totalOf: ({ totalPayable }) => totalPayable, isQuiet: true });

async function askPrice(request: FoodCostRequest): Promise<FoodCostReply | null> {
  const { data } = await post<Partial<FoodCostReply>>('/orders/calculateAllPrices', request);
  queryClient.invalidateQueries({ queryKey: cacheKeys.localOrderExist(request.restaurantId) });
  return data && toFoodPrice({ ...data, riderTip: request.riderTip });
}

/** Amounts may come as text. Charges and discounts that do not apply may be missing. */
export const toFoodPrice = (costs: { [Name in keyof FoodCostReply]?: number | string | null }) => ({
  totalMenuItem: amountIn(costs.totalMenuItem) ?? 0,
  deliveryCharges: amountIn(costs.deliveryCharges) ?? 0,
  riderTip: amountIn(costs.riderTip) ?? 0,
  minCartDiff: amountIn(costs.minCartDiff) ?? 0,
  cutleryPrice: amountIn(costs.cutleryPrice) ?? 0,
  voucherDiscountPrice: amountIn(costs.voucherDiscountPrice) ?? 0,
  maxDiscountPrice: amountIn(costs.maxDiscountPrice) ?? 0,
  priceByRedeemedPoints: amountIn(costs.priceByRedeemedPoints) ?? 0,
  totalPayable: amountIn(costs.totalPayable) ?? Number.NaN,
});
