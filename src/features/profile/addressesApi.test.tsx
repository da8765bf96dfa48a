import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { Provider } from 'react-redux';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { setCheckoutDetails, startCheckout } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { useDeleteAddress } from './addressesApi';

test('an order does not go to an address that has been deleted', async () => {
  const place = { address: 'Jalan 1', lat: 3.1, lng: 101.6, contactName: '', contactPhone: '' };
  for (const [orderId, addressId] of [
    [41, 4],
    [42, 5],
  ]) {
    store.dispatch(startCheckout(orderId));
    store.dispatch(setCheckoutDetails({ orderId, userAddress: { ...place, addressId } }));
  }
  jest.spyOn(api, 'delete').mockResolvedValue({ data: { status: 'OK' } });
  const { result } = renderHook(() => useDeleteAddress(), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
      </Provider>
    ),
  });

  await act(() => result.current.mutateAsync({ addressId: 4 }));
  const { checkout } = store.getState();
  expect([checkout[41]?.userAddress, checkout[42]?.userAddress?.addressId]).toEqual([null, 5]);
});
