/*
 * Holds the vehicles for parcels and whether the couriers are busy. Prices and placing read both
 * for a given customer.
 */
import type { ParcelVehicle } from '@/features/express/types';
import { Records } from '../../core/records';

/**
 * The base price is kept apart from the app's own type, because the list of vehicles is sent
 * without it.
 */
export type Vehicle = ParcelVehicle & { basePrice: number };

export const vehicles = new Records<Vehicle>('vehicles', [
  {
    id: 1,
    name: 'Motorbike',
    description: 'The quickest way through the traffic, for documents and small gifts.',
    sizeDetails: 'Small box',
    maxWeight: 5,
    iconURL: '/pictures/vehicles/motorbike.webp',
    isEnabled: 0,
    basePrice: 4,
  },
  {
    id: 2,
    name: 'Car',
    description: 'Room for groceries, cakes and everything that must stay dry.\n',
    sizeDetails: 'Medium box',
    maxWeight: 20,
    iconURL: '/pictures/vehicles/car.webp',
    isEnabled: 1,
    basePrice: 6,
  },
  {
    id: 3,
    name: 'Van',
    description: 'For a washing machine, a desk or many boxes at once.',
    sizeDetails: 'Large box',
    maxWeight: 100,
    iconURL: '/pictures/vehicles/van.webp',
    isEnabled: 1,
    basePrice: 12,
  },
]);

/**
 * The store has just this one record, which is read by its fixed id.
 */
const COURIERS_ID = 1;

/** Whether couriers are free, for everybody or for a single customer. */
const couriers = new Records<{ id: number; areBusy: number }>('couriers', [{ id: COURIERS_ID, areBusy: 0 }]);

export function areCouriersBusy(userId: number): boolean {
  // Reads the record as this customer sees it, so one customer can find the couriers busy while
  // others do not.
  return Boolean(couriers.get(COURIERS_ID, userId).areBusy);
}
