import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { setLocation } from '@/core/store/authSlice';
import { checkoutOf, identityOf, setCheckoutDetails, startCheckout } from '@/core/store/checkoutSlice';
import { setLastLocation } from '@/core/store/lastLocationSlice';
import { store } from '@/core/store/store';
import { useDeleteAddress, useUpdateAddress } from './addressesApi';

test('an order goes to its address as it was corrected, and nothing to one that was deleted', async () => {
  const place = { address: 'Jalan 1', lat: 3.1, lng: 101.6, contactName: '', contactPhone: '' };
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
  const { result } = renderHook(
    () => [useUpdateAddress().mutateAsync, useDeleteAddress().mutateAsync] as const,
    {
      wrapper: ({ children }) => (
        <Provider store={store}>
          <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
        </Provider>
      ),
    },
  );

  const [update, remove] = result.current;
  const texts = { address: 'Jalan 1', contactName: 'Aina', contactPhone: '', noteToRider: '' };
  await act(() => update({ addressId: 1, ...texts, locationDetail: '', landMark: '' }));
  await act(() => remove({ ...place, addressId: 0 }));
  const chosen = orders.map((order) => checkoutOf(order, store.getState().checkout)?.userAddress);
  expect(chosen).toEqual([null, { ...place, ...texts, addressId: 1 }]);
  const { auth, lastLocation } = store.getState();
  expect([auth.tempLocation, lastLocation.lastLat]).toEqual(['Select Location', null]);
});
