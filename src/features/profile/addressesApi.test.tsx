import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { checkoutOf, identityOf, setCheckoutDetails, startCheckout } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { useDeleteAddress } from './addressesApi';

test('an order does not go to an address that has been deleted', async () => {
  const place = { address: 'Jalan 1', lat: 3.1, lng: 101.6, contactName: '', contactPhone: '' };
  const orders = [41, 42].map((id) => identityOf(id));
  for (const [addressId, order] of orders.entries()) {
    store.dispatch(startCheckout(order));
    store.dispatch(setCheckoutDetails({ order, userAddress: { ...place, addressId } }));
  }
  jest.spyOn(api, 'delete').mockResolvedValue({ data: { status: 'OK' } });
  const { result } = renderHook(() => useDeleteAddress(), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  });

  await act(() => result.current.mutateAsync({ addressId: 0 }));
  const chosen = orders.map((order) => checkoutOf(order, store.getState().checkout)?.userAddress);
  expect(chosen).toEqual([null, expect.objectContaining({ addressId: 1 })]);
});
