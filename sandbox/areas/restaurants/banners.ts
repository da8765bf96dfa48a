/*
 * Serves the banners for food and for services through one route, where `entityType` chooses the
 * list. Service banners go out as stored, while food banners are joined with their restaurants, so
 * that they show whether the place is open.
 */
import type { Banner } from '@/features/food/types';
import { call } from '../../core/calls';
import type { Point } from '../../core/places';
import { type Item, Records } from '../../core/records';
import { openState, restaurantsNear } from './restaurants';

type FoodBanner = Item & { restaurantId: number; profileUrl: string };
type ServiceBanner = Item & { categoryId: number; name: string; profileUrl: string };

const foodBanners = new Records<FoodBanner>('banners', [
  { id: 1, restaurantId: 42, profileUrl: '/pictures/banners/food-feast.webp' },
  { id: 2, restaurantId: 49, profileUrl: '/pictures/banners/food-free-delivery.webp' },
  { id: 3, restaurantId: 64, profileUrl: '/pictures/banners/food-sweet-hours.webp' },
]);

/**
 * The ids go on after those of the food banners, so no id appears in both lists.
 */
const serviceBanners = new Records<ServiceBanner>('serviceBanners', [
  { id: 4, categoryId: 10, name: 'Repairs', profileUrl: '/pictures/banners/service-home.webp' },
  { id: 5, categoryId: 3, name: 'Cleaning', profileUrl: '/pictures/banners/service-cleaning.webp' },
]);

call<Partial<Point> & { entityType?: string }>(
  'POST /banners/getNearByBanners',
  'guest',
  ({ user, body }) => {
    if (body.entityType === 'service') return serviceBanners.all(user.id);
    // Without a position, `restaurantsNear` returns all restaurants.
    const near = new Map(restaurantsNear(body, user.id).map((restaurant) => [restaurant.id, restaurant]));
    // `flatMap` lets a banner drop out by returning an empty list when its restaurant is not
    // nearby.
    return foodBanners.all(user.id).flatMap((banner): Banner[] => {
      const restaurant = near.get(banner.restaurantId);
      if (!restaurant) return [];
      const { isOpen, openingTime } = openState(restaurant);
      // `profileUrl` stays the banner's own picture; the restaurant's goes into `imageUrl`.
      return [{ ...banner, imageUrl: restaurant.profileUrl, isOpen, openingTime }];
    });
  },
);
