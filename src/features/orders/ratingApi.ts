import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { refreshOrder } from '@/core/api/refresh';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { uploadFiles } from '@/core/api/uploadFiles';
import { useUserId } from '@/core/store/currentUser';
import { path } from '@/core/utils/path';
import { fetchOrderDetails } from '@/features/checkout/orderDetailsApi';
import type { OrderType } from '@/features/checkout/types';

export type RatingTag = {
  id: number;
  name: string;
  category: 'positive' | 'negative';
  /** Address of a small picture. */
  icon: string;
};

export type RatingMenuItem = { id: number; menuName: string; imgURL: string };

/** Rider, restaurant and dishes to rate, and the tags to choose from. */
export type OrderRatingInfo = {
  info: {
    orderType: OrderType;
    riderName: string;
    riderProfileUrl: string;
    restaurantName: string;
    restaurantProfileUrl: string;
    menuItems: RatingMenuItem[];
  };
  tags: { rider: RatingTag[]; restaurant: RatingTag[]; menu_item: RatingTag[] };
};

type Rating = { rating: number; review: string; orderId: number; ratingStatus: 'rated' };

export type RiderRatingRequest = Rating & { selectedRiderTagsIdz: number[] };

export type RestaurantRatingRequest = Rating & {
  selectedRestTagsIdz: number[];
  menuSelectedTags: { menuId: number; tagIdz: number[] }[];
  /** Addresses of the uploaded photos. */
  restaurantRatingImages: string[];
};

const orderForRatingQuery = (orderId: number) =>
  queryOptions({
    queryKey: cacheKeys.orderForRating(orderId),
    queryFn: async () =>
      (await get<OrderRatingInfo>(path`/orders/details/getOrderForRatingById/${orderId}`)).data,
  });

export const useGetOrderForRatingQuery = (orderId: number) => useQuery(orderForRatingQuery(orderId));

const addRiderRating = (rating: RiderRatingRequest) => post('/rider/rating/add/', rating);

const addRestaurantRating = (rating: RestaurantRatingRequest) =>
  sendOnce(post('/restaurant/rating/add/', rating), async () =>
    Boolean((await fetchOrderDetails(rating.orderId))?.isRated),
  );

/** Tells the backend not to ask for a rating of this order again. */
const cancelRating = (order: { orderId: number }) => post('/restaurant/order/updateCancelStatus', order);

export const useAddRiderRating = () => useRatingMutation(addRiderRating);
export const useAddRestaurantRating = () => useRatingMutation(addRestaurantRating);
export const useCancelRating = () => useRatingMutation(cancelRating);

function useRatingMutation<Request extends { orderId: number }>(
  send: (request: Request) => Promise<unknown>,
) {
  const userId = useUserId();
  return useMutation({
    mutationFn: send,
    // Also after a failure: the rating may have arrived although its answer got lost.
    onSettled: (_reply, _failure, { orderId }) => refreshOrder(orderId, userId),
  });
}

/** Uploads photos and returns their addresses. */
export async function uploadRatingImages(orderId: number, imageUris: string[]): Promise<string[]> {
  const photos = imageUris.map((uri) => ({ uri, name: 'image.jpg', type: 'image/jpeg' }));
  const { data } = await uploadFiles(path`/files/upload/image/rating/images/${orderId}`, 'images', photos);
  return data?.files?.map(({ filePath }) => filePath) ?? [];
}
