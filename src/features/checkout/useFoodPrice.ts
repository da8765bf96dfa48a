import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { post } from '@/core/api/requests';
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

/** Charges and discounts that do not apply may be missing. */
export const toFoodPrice = (costs: { [Name in keyof FoodCostReply]?: FoodCostReply[Name] | null }) => ({
  totalMenuItem: costs.totalMenuItem ?? 0,
  deliveryCharges: costs.deliveryCharges ?? 0,
  riderTip: costs.riderTip ?? 0,
  minCartDiff: costs.minCartDiff ?? 0,
  cutleryPrice: costs.cutleryPrice ?? 0,
  voucherDiscountPrice: costs.voucherDiscountPrice ?? 0,
  maxDiscountPrice: costs.maxDiscountPrice ?? 0,
  priceByRedeemedPoints: costs.priceByRedeemedPoints ?? 0,
  totalPayable: costs.totalPayable ?? Number.NaN,
});
