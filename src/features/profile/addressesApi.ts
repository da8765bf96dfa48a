import { useInfiniteQuery, useMutation } from '@tanstack/react-query';
import { useRef } from 'react';
import { cacheKeys } from '@/core/api/cacheKeys';
import { changeRecords } from '@/core/api/changeRecords';
import { queryClient } from '@/core/api/queryClient';
import { Refusal } from '@/core/api/Refusal';
import { del, post, type RequestOptions } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import type { PagedRecords } from '@/core/api/types';
import { type CachedList, pagedQueryOptions, recordsOf, usePagedQuery } from '@/core/api/usePagedQuery';
import { leaveLocation } from '@/core/store/authSlice';
import { clearUserAddress, correctUserAddress, type DeliveryAddress } from '@/core/store/checkoutSlice';
import { useUserId } from '@/core/store/currentUser';
import { GUEST_ID } from '@/core/store/records';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { isSamePlace } from '@/core/utils/points';
import { print } from '@/core/utils/print';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import type { SavedAddress } from './types';

type AddressSearch = { userId: number; search_text?: string };

/** The first page also has the current delivery address. */
type AddressPage = PagedRecords<SavedAddress> & { deliveryAddress?: SavedAddress | null };

const fetchAddresses = (
  { userId, search_text = '' }: AddressSearch,
  page: number,
  limit = 10,
  options?: RequestOptions,
) => post<AddressPage>(path`/address/getAddressByUserId/${limit}/${page}`, { userId, search_text }, options);

/**
 * Never stale, or rows would move under the finger: every change of an address reloads the lists, and so does the return
 * to the app.
 */
const addressesQuery = (search: AddressSearch) =>
  pagedQueryOptions({
    queryKey: [...cacheKeys.addresses, search.userId, search.search_text ?? ''],
    request: (page) => fetchAddresses(search, page),
    enabled: search.userId !== GUEST_ID,
    staleTime: Number.POSITIVE_INFINITY,
  });

export const useGetAddressesQuery = (search: AddressSearch) => usePagedQuery(addressesQuery(search));

/** The address that the customer last chose for deliveries. It comes with the list. */
export function useDeliveryAddress(search: AddressSearch): SavedAddress | null | undefined {
  const { data } = useInfiniteQuery({
    ...addressesQuery(search),
    // The shared type of lists does not have this field.
    select: ({ pages: [first] }) => (first.data as AddressPage | null)?.deliveryAddress,
  });
  return data;
}

/** The newest version of an address that is about to be edited: another phone may have changed it. Nothing for a new one. */
export function useNewestAddress(listed: SavedAddress | undefined) {
  const search = { userId: useUserId(), search_text: listed?.address };
  const { data } = useInfiniteQuery({
    ...addressesQuery(search),
    enabled: listed !== undefined,
    staleTime: 0,
    select: recordsOf<SavedAddress>,
  });
  return data?.find(({ id }) => id === listed?.id) ?? listed;
}

/** The same once more for an edited address that is about to be saved. It stays as given if that fails or takes long. */
export async function reloadAddress(saved: SavedAddress, userId: number): Promise<SavedAddress> {
  const search = { userId, search_text: saved.address };
  const reply = await fetchAddresses(search, 1, 10, { timeout: 5000 }).catch(() => null);
  return reply?.data?.records.find(({ id }) => id === saved.id) ?? saved;
}

const lists = { queryKey: cacheKeys.addresses };

/** Also reloads lists that are not shown, so that none opens with old addresses. */
const refreshAddresses = () => queryClient.invalidateQueries({ ...lists, refetchType: 'all' });

/**
 * Changes an address in the lists at once, because they may take long to reload: until then it could be deleted
 * again, or edited as it was before. With null it is removed.
 */
function changeLists(addressId: number, change: (address: SavedAddress) => SavedAddress | null): void {
  const changeOne = (address: SavedAddress) => (address.id === addressId ? change(address) : address);
  queryClient.setQueriesData<CachedList<SavedAddress>>(lists, (list) => {
    const pages = changeRecords(list, changeOne)?.pages.map((page) => {
      const data = page.data as AddressPage | null;
      if (!data?.deliveryAddress) return page;
      return { ...page, data: { ...data, deliveryAddress: changeOne(data.deliveryAddress) } };
    });
    return list && pages && { ...list, pages };
  });
}

function handleFailure(change: string, failure: Error): void {
  print(`An error occured while ${change} address.`, failure.message);
  // The answer may be lost although the address was changed.
  if (!(failure instanceof Refusal)) refreshAddresses();
}

type NewAddress = Omit<SavedAddress, 'id'>;

async function isSaved({ lat, lng, ...texts }: NewAddress, userId: number): Promise<boolean> {
  const { data } = await fetchAddresses({ userId, search_text: texts.address }, 1);
  const names = Object.keys(texts) as (keyof typeof texts)[];
  return Boolean(data?.records.some((saved) => names.every((name) => saved[name] === texts[name])));
}

export function useAddAddress() {
  const userId = useUserId();
  const isAnswerLost = useRef(false);
  return useMutation({
    async mutationFn(address: NewAddress) {
      const hasArrived = () => isSaved(address, userId);
      // Otherwise the next try would save it twice.
      if (isAnswerLost.current && (await hasArrived())) return;
      await sendOnce(post('/address/addNewAddress', address), hasArrived);
    },
    onSuccess: refreshAddresses,
    onError(failure) {
      isAnswerLost.current ||= !(failure instanceof Refusal);
      handleFailure('adding', failure);
    },
  });
}

type AddressUpdate = { addressId: number } & (
  | Omit<SavedAddress, 'id' | 'lat' | 'lng'>
  /** Makes it the delivery address. */
  | { isSelected: true; userId: number }
);

export function useUpdateAddress() {
  return useMutation({
    // The last one counts, also when two are sent quickly.
    scope: { id: 'addresses' },
    mutationFn: (update: AddressUpdate) => post(path`/address/updateAddress/${update.addressId}`, update),
    onSuccess(_, update) {
      if ('address' in update) {
        const { addressId, ...saved } = update;
        const { address, contactName, contactPhone, noteToRider } = saved;
        changeLists(addressId, (former) => ({ ...former, ...saved }));
        store.dispatch(correctUserAddress({ addressId, address, contactName, contactPhone, noteToRider }));
      }
      refreshAddresses();
    },
    onError: (failure) => handleFailure('updating', failure),
  });
}

async function isDeleted(addressId: number, userId: number): Promise<boolean> {
  const { data } = await fetchAddresses({ userId }, 1, 100);
  // It may stand on a later page.
  if (!data || data.total > data.records.length) return false;
  return data.records.every(({ id }) => id !== addressId);
}

type ChosenAddress = Pick<DeliveryAddress, 'addressId' | 'lat' | 'lng'>;

/** A deleted address must not stay chosen. */
function forgetAddress({ addressId, lat, lng }: ChosenAddress): void {
  changeLists(addressId, () => null);
  store.dispatch(clearUserAddress(addressId));
  const others = queryClient
    .getQueriesData<CachedList<SavedAddress>>(lists)
    .flatMap(([, list]) => (list ? recordsOf(list) : []));
  // The customer may have deleted a copy of the chosen one.
  if (!others.some((other) => isSamePlace(other, { lat, lng }))) store.dispatch(leaveLocation({ lat, lng }));
  refreshAddresses();
}

/** For an address that the backend may have refused because it was deleted on another phone. */
export async function forgetIfDeleted(address: ChosenAddress, userId: number): Promise<void> {
  if (await isDeleted(address.addressId, userId).catch(() => false)) forgetAddress(address);
}

/** Shows its result itself. */
export function useDeleteAddress() {
  const userId = useUserId();
  return useMutation({
    mutationFn: ({ addressId }: ChosenAddress) =>
      sendOnce(del(path`/address/deleteAddress/${addressId}`), () => isDeleted(addressId, userId)),
    onSuccess(_, address) {
      forgetAddress(address);
      showToast('success', 'Success', 'This address has been removed successfully.');
    },
    onError(failure) {
      handleFailure('deleting', failure);
      showError('Failed to delete this address.');
    },
  });
}
