import { setLocation } from '@/core/store/authSlice';
import { setLastLocation } from '@/core/store/lastLocationSlice';
import { store } from '@/core/store/store';

type Place = { lat?: number | null; lng?: number | null; address?: string | null };

export const GUEST_PLACE: Place = { lat: 7.096635140592902, lng: 110.67279409759195 };

/** The delivery place at the start of a session. The user can pick another one later. */
export function setDeliveryPlace({ lat = null, lng = null, address }: Place): void {
  const text = address || 'Unknown Location';
  store.dispatch(setLocation({ lat, lng, tempLocation: text }));
  store.dispatch(setLastLocation({ lat, lng, address: text }));
}
