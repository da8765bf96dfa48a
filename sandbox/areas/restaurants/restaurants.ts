import { formatTime } from '@/core/utils/times';
import { distanceInKm, type Point, TOWN_CENTRE } from '../../core/places';
import { tell, tellEveryone } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
import { town } from './town';

export type Restaurant = Item &
  Point & {
    name: string;
    /** A few of its dishes, for lists. */
    menuDescription: string;
    /** The scene of its page and cards. */
    profileUrl: string;
    /** The sign for small places. */
    signUrl: string;
    typeId: number;
    tagIds: number[];
    address: string;
    opensAt: string;
    closesAt: string;
    /** Ringgit. */
    deliveryCharges: number;
    minimumOrder: number;
    cutleryPrice: number;
    /** Minutes. */
    deliveryTime: number;
    avgRating: number;
    deliveredOrdersCount: number;
    isNew: number;
    isHomeChef: boolean;
    isOpen: number;
    isTemporarilyClosed: number;
    /** Why it is closed: "busy_now", "close_until_reopen", or null outside its hours. */
    closureType: string | null;
    /** When it opens again; null is at its usual time. */
    formattedOpeningTime: string | null;
    canSelfPickup: number;
    /** 1 while it delivers nothing. */
    rudStatusRestaurantClose: number;
  };

/** In the order of the nearby lists. */
export const restaurants = new Records<Restaurant>('restaurants', town);

restaurants.otherSide = {
  after({ id, isOpen }, before, userId) {
    if (isOpen === before.isOpen) return;
    const event = {
      event_name: 'RESTAURANT_UPDATE',
      type: 'RESTAURANT_STATUS',
      rest_id: id,
      value: isOpen,
    };
    if (userId) tell(userId, event);
    else tellEveryone(event);
  },
};

/** An island without restaurants. */
const NOWHERE: Point = { lat: 2, lng: 105 };

/** Everywhere else the town comes along, so that the demo works wherever one is. */
export function restaurantsNear({ lat, lng }: Partial<Point>, userId: number): Restaurant[] {
  const isNowhere = lat && lng && distanceInKm({ lat: Number(lat), lng: Number(lng) }, NOWHERE) < 50;
  return isNowhere ? [] : restaurants.all(userId);
}

export function kmFromCentre(restaurant: Restaurant): number {
  return Number(distanceInKm(TOWN_CENTRE, restaurant).toFixed(2));
}

/** Whether it takes orders, and since when or why not, as all replies say it. */
export function openState({ isOpen, closureType, formattedOpeningTime, opensAt }: Restaurant) {
  const openingTime = formattedOpeningTime ?? formatTime(opensAt);
  return {
    isOpen,
    closureType: isOpen ? null : closureType,
    openingTime,
    formattedOpeningTime: openingTime,
  };
}
