import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { api } from '@/core/api/client';
import { queryClient } from '@/core/api/queryClient';
import { setUserAddress } from '@/core/store/checkoutSlice';
import { store } from '@/core/store/store';
import { useDeleteAddress } from './addressesApi';

test('an order does not go to an address that has been deleted', async () => {
  const contact = { contactName: '', contactPhone: '' };
  store.dispatch(setUserAddress({ addressId: 5, address: 'Jalan 1', lat: 3.1, lng: 101.6, ...contact }));
  jest.spyOn(api, 'delete').mockResolvedValue({ data: { status: 'OK' } });
  const { result } = renderHook(() => useDeleteAddress(), {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });

  await act(() => result.current.mutateAsync({ addressId: 4 }));
  expect(store.getState().checkout.userAddress?.addressId).toBe(5);
  await act(() => result.current.mutateAsync({ addressId: 5 }));
  expect(store.getState().checkout.userAddress).toBeNull();
});
