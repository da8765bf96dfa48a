import { refreshBooking } from '@/core/api/refresh';
import { setProviderAvailability } from '@/core/store/providerAvailabilitySlice';
import type { EventHandlers } from './events';

export const serviceEvents: EventHandlers<'BOOKING_STATUS_UPDATE' | 'PROVIDER_AVAILABILITY_UPDATE'> = {
  BOOKING_STATUS_UPDATE({ bookingId }, { ownId }) {
    refreshBooking(bookingId, ownId);
  },

  PROVIDER_AVAILABILITY_UPDATE({ providerId, status }, { dispatch }) {
    if (providerId !== undefined && status !== undefined) {
      dispatch(setProviderAvailability({ providerId, status }));
    }
  },
};
