import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { setLocation } from '@/core/store/authSlice';
import { checkoutOf, identityOf, setCheckoutDetails, startCheckout } from '@/core/store/checkoutSlice';
import { setLastLocation } from '@/core/store/lastLocationSlice';
import { store } from '@/core/store/store';
import { useDeleteAddress, useGetAddressesQuery, useUpdateAddress } from './addressesApi';

const place = { address: 'Jalan 1', lat: 3.1, lng: 101.6, contactName: '', contactPhone: '' };
const texts = { address: 'Jalan 1', contactName: 'Aina', contactPhone: '', noteToRider: '' };

const renderWithData = <Result,>(hook: () => Result) =>
  renderHook(hook, {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  });

test('an order goes to its address as it was corrected, and nothing to one that was deleted', async () => {
  const orders = [41, 42].map((id) => identityOf(id));
  for (const [addressId, order] of orders.entries()) {
    store.dispatch(startCheckout(order));
    store.dispatch(setCheckoutDetails({ order, userAddress: { ...place, addressId } }));
  }
  store.dispatch(setLocation({ ...place, tempLocation: place.address }));
  store.dispatch(setLastLocation(place));
  for (const method of ['post', 'delete'] as const) {
    jest.spyOn(api, method).mockResolvedValue({ data: { status: 'OK' } });
  }
  const { result } = renderWithData(
    () => [useUpdateAddress().mutateAsync, useDeleteAddress().mutateAsync] as const,
  );

  const [update, remove] = result.current;
  await act(() => update({ addressId: 1, ...texts, locationDetail: '', landMark: '' }));
  await act(() => remove({ ...place, addressId: 0 }));
  const chosen = orders.map((order) => checkoutOf(order, store.getState().checkout)?.userAddress);
  expect(chosen).toEqual([null, { ...place, ...texts, addressId: 1 }]);
  const { auth, lastLocation } = store.getState();
  expect([auth.tempLocation, lastLocation.lastLat]).toEqual(['Select Location', null]);
});

test('while the lists cannot reload, they show what was changed, and the place of an equal address stays', async () => {
  const saved = [1, 2].map((id) => ({ ...place, ...texts, id, locationDetail: 'Gate 1', landMark: '' }));
  const reply = { status: 'OK', data: { records: saved, total: 2, limit: 10, deliveryAddress: saved[0] } };
  const post = jest.spyOn(api, 'post').mockResolvedValueOnce({ data: reply });
  jest.spyOn(api, 'delete').mockResolvedValue({ data: { status: 'OK' } });
  store.dispatch(setLocation({ ...place, tempLocation: place.address }));
  const { result } = renderWithData(() => ({
    rows: useGetAddressesQuery({ userId: 7 }).records,
    update: useUpdateAddress().mutateAsync,
    remove: useDeleteAddress().mutateAsync,
  }));
  await waitFor(() => expect(result.current.rows).toHaveLength(2));

  post.mockImplementation(async (url) => {
    if (url.includes('updateAddress')) return { data: { status: 'OK' } };
    throw new Error('No connection');
  });
  await act(() => result.current.update({ addressId: 2, ...texts, locationDetail: 'Gate 2', landMark: '' }));
  expect(result.current.rows.map(({ locationDetail }) => locationDetail)).toEqual(['Gate 1', 'Gate 2']);
  await act(() => result.current.remove({ ...place, addressId: 1 }));
  expect(result.current.rows.map(({ id }) => id)).toEqual([2]);
  expect(store.getState().auth.tempLocation).toBe('Jalan 1');
});

test('of two addresses that are chosen quickly, the last one is sent last', async () => {
  let answer = (_: object) => {};
  const post = jest
    .spyOn(api, 'post')
    .mockReset()
    .mockReturnValueOnce(
      new Promise((resolve) => {
        answer = resolve;
      }),
    );
  post.mockResolvedValue({ data: { status: 'OK' } });
  const { result } = renderWithData(() => useUpdateAddress().mutate);
  const sent = () => post.mock.calls.flatMap(([url]) => url.match(/updateAddress.(\d)/)?.[1] ?? []);
  await act(async () => {
    for (const addressId of [1, 2]) result.current({ addressId, isSelected: true, userId: 7 });
  });
  expect(sent()).toEqual(['1']);
  await act(async () => answer({ data: { status: 'OK' } }));
  await waitFor(() => expect(sent()).toEqual(['1', '2']));
});
