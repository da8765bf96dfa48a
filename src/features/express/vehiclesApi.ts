/*
 * Fetches the vehicles a parcel can be sent with and caches them under one key, shared by all
 * users.
 */
import { useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get } from '@/core/api/requests';
import type { ParcelVehicle } from './types';

const fetchParcelVehicles = async () => (await get<ParcelVehicle[]>('/parcel/get/vehicles')).data;

export const useGetParcelVehiclesQuery = () =>
  useQuery({ queryKey: cacheKeys.parcelVehicles, queryFn: fetchParcelVehicles });
