import { refreshBooking } from '@/core/api/refresh';
import { setProviderAvailability } from '@/core/store/providerAvailabilitySlice';
import { tellOfVisit } from '../notifications/urgentNews';
import type { EventHandlers } from './events';

export const serviceEvents = {
  BOOKING_STATUS_UPDATE: {
    ids: ['bookingId'],
    handle({ bookingId }, { ownId }) {
      refreshBooking(bookingId, ownId);
      tellOfVisit(ownId, bookingId);
    },
  },

  PROVIDER_AVAILABILITY_UPDATE: {
    ids: ['providerId'],
    handle({ providerId, status }, { dispatch }) {
      if (providerId !== undefined && status !== undefined) {
        dispatch(setProviderAvailability({ providerId, status }));
      }
    },
  },
} satisfies Partial<EventHandlers>;
