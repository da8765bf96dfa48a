import type { Announcement, RestaurantType, TimeSlot, User, UserSettings } from '@/core/store/records';
import { path } from '@/core/utils/path';
import { api, requestToken } from './client';
import { get, post, type RequestOptions } from './requests';
import type { PagedRecords } from './types';

export type LoginResult = { id: number; 'auth-token': string };
type UpdateCheck = { result: { showUpdatePopup: boolean; whatsNew: string | null } };
export type LocalOrderSummary = { id: number; itemsCount: number; totalPayable: number };
export type ScheduleDay = {
  dateLabel?: string;
  isToday?: number;
  timeSlots?: TimeSlot[] | null;
};
type Points = { userLat: number; userLng: number; restLat: number; restLng: number };

/**
 * Requests that several areas share. They return the whole reply, or only its `data` where nothing else is
 * needed.
 */
export const apiEndpoints = {
  auth: {
    login: (email: string, password: string) => post<LoginResult>('/customer/login', { email, password }),
    checkPhoneAvailibilty: (phone: string) =>
      get<{ userExist: boolean }>(path`/customer/checkavailablilitybyphone/${phone}`),
    async refreshToken(id: number, email: string): Promise<string> {
      const { token } = await requestToken(id, email);
      if (!token) throw new Error('Failed to get token');
      return token;
    },
  },
  details: {
    userDetails: (userId: number, options?: RequestOptions) => get<User>(path`/customer/${userId}`, options),
    userSettings: (userId: number, options?: RequestOptions) =>
      post<UserSettings>('/settings/userSettings', { userId }, options),
    checkUpdate: async (userId: number) => {
      const reply = await post<UpdateCheck>('/settings/app/showUpdatePage', { userId }, { anyStatus: true });
      return reply.data?.result;
    },
    notifications: () => get<Announcement[]>('/settings/announcement/notifications'),
  },
  order: {
    /** The customer's cart at this restaurant. Without data there is none, whatever `status` says. */
    checkLocalOrderExist: async (restaurantId: number) => {
      const url = path`/orders/checkLocalOrdeExist/${restaurantId}`;
      return (await get<LocalOrderSummary>(url, { anyStatus: true })).data;
    },
    checkIsPaymentVerified: async (paymentId: string) =>
      (await get<{ isVerified: boolean; orderId?: number }>(path`/orders/payment/status/${paymentId}`)).data,
    /** `showCancelButton` is 1 while the user may still cancel. */
    checkOrderStatus: async (orderId: number) =>
      (await get<{ showCancelButton: number }>(path`/orders/getOrderByOrderId/${orderId}`)).data,
  },
  distance: {
    /** Kilometres between any two points, despite its name. */
    getRestDistance: async (points: Points) =>
      (await post<{ distance: number }>('/address/getDistanceFromRest', points)).data,
  },
  restaurant: {
    getRestaurantTypes: () => get<PagedRecords<RestaurantType>>('/restType/getAllRestType/20/1'),
    getScheduledTimeIntervals: (restaurantId: number) =>
      get<ScheduleDay[]>(path`/restaurant/scheduled/time/intervals/${restaurantId}`),
  },
  payment: {
    checkIsPaymentVerified: async (intentId: string) => {
      const url = path`/payments/stripe/verifyPayment/${intentId}`;
      return (await api.get<{ status: string; verified: boolean }>(url)).data;
    },
  },
};
