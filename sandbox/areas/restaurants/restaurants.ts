import { formatTime } from '@/core/utils/times';
import { distanceInKm, type Point, TOWN_CENTRE } from '../../core/places';
import { tell, tellEveryone } from '../../core/realtime';
import { type Item, Records } from '../../core/records';
import { town } from './town';

export type Restaurant = Item &
  Point & {
    name: string;
    /** Some of its dishes, shown in lists. */
    menuDescription: string;
    /** Picture on its page and cards. */
    profileUrl: string;
    /** Picture for small places. */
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
    /** When it opens again. Null means its usual time. */
    formattedOpeningTime: string | null;
    canSelfPickup: number;
    /** 1 while it offers self-pickup only. */
    rudStatusRestaurantClose: number;
  };

/** Same order as in the lists of nearby restaurants. */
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

/** A place without restaurants, to test empty lists. */
const NOWHERE: Point = { lat: 2, lng: 105 };

/** The restaurants are moved to wherever the user is, so that the demo works anywhere. */
export function restaurantsNear({ lat, lng }: Partial<Point>, userId: number): Restaurant[] {
  const isNowhere = lat && lng && distanceInKm({ lat: Number(lat), lng: Number(lng) }, NOWHERE) < 50;
  return isNowhere ? [] : restaurants.all(userId);
}

export function kmFromCentre(restaurant: Restaurant): number {
  return Number(distanceInKm(TOWN_CENTRE, restaurant).toFixed(2));
}

/** The fields about opening that all replies share. */
export function openState({ isOpen, closureType, formattedOpeningTime, opensAt }: Restaurant) {
  const openingTime = formattedOpeningTime ?? formatTime(opensAt);
  return {
    isOpen,
    closureType: isOpen ? null : closureType,
    openingTime,
    formattedOpeningTime: openingTime,
  };
}
