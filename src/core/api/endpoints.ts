import type { User } from '@/core/store/records';
import { amountIn } from '@/core/utils/money';
import { path } from '@/core/utils/path';
import { get, post, type RequestOptions } from './requests';

type Points = { userLat: number; userLng: number; restLat: number; restLng: number };

/**
 * Requests that several areas share. They return the whole reply, or only its `data` where nothing else is
 * needed.
 */
export const apiEndpoints = {
  details: {
    userDetails: (userId: number, options?: RequestOptions) => get<User>(path`/customer/${userId}`, options),
  },
  order: {
    checkIsPaymentVerified: async (paymentId: string) =>
      (await get<{ isVerified: boolean; orderId?: number }>(path`/orders/payment/status/${paymentId}`)).data,
  },
  distance: {
    /** Kilometres between any two points, despite its name. Null when the backend does not know them. */
    async getRestDistance(points: Points): Promise<number | null> {
      const { data } = await post<{ distance?: number | string | null }>(
        '/address/getDistanceFromRest',
        points,
      );
      return amountIn(data?.distance);
    },
  },
};
