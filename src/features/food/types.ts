import type { Voucher } from '@/core/store/records';

export type RestaurantSummary = {
  id: number;
  name: string;
  profileUrl: string | null;
  /** The restaurant's type. */
  categoryName: string;
  categoryIcon: string;
  /** Ready to show. */
  distance: string;
  distance_km: number;
  /** 0 is free delivery. */
  deliveryCharges: number;
  /** Minutes. */
  deliveryTime: number | null;
  /** 0 when there are no ratings. */
  avgRating: number;
  deliveredOrdersCount: number;
  /** JSON text of a list of `RestaurantDiscount`. */
  discounts: string;
  isOpen: number;
  isTemporarilyClosed: number;
  /**
   * Only meaningful while `isOpen` is 0: "busy_now", "close_until_reopen", or anything else outside its
   * hours.
   */
  closureType: string | null;
  openingTime: string | null;
  /** Ready to show. */
  formattedOpeningTime: string | null;
  isNew: number;
  /** Some replies have 1 or 0. */
  isHomeChef: boolean | number;
  /** Whether it is this user's favourite, and the favourite's id, needed to remove it. */
  isFavorite: number;
  fvrtId: number | null;
};

export type RestaurantDiscount = { id: number; type: Voucher['type']; title: string };

/** A food banner opens a restaurant, a service banner a category of services. */
export type Banner = {
  id?: number | null;
  bannerId?: number | null;
  name?: string | null;
  profileUrl?: string | null;
  imageUrl?: string | null;
  image?: string | null;
  restaurantId?: number | null;
  isOpen?: number | null;
  openingTime?: string | null;
  categoryId?: number | null;
};

export type FoodTag = { id: number; name: string; icon: string };

type SearchHit = {
  id: number;
  name: string;
  /** Ready to show. */
  menuOptions: string;
  avgRating: number;
  totalRating: number;
  /** Ready to show. */
  distance: string;
  profileUrl: string | null;
};

export type RestaurantHit = SearchHit & { address: string; openingTime: string | null; isOpen: number };

export type MenuHit = SearchHit & {
  soldCount: number;
  /** JSON text of a list of the dish's tags. */
  ratingTags: string;
  minMenuCommissionPrice: number;
};

export type FoodSearchResults = { restaurants: RestaurantHit[]; menus: MenuHit[] };
