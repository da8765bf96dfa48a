import { isYes } from '@/core/utils/isYes';
import type { ServiceBooking } from './types';

export const TOO_EARLY = 'Please select a time at least one hour from now.';

export function canCancel({ status }: Pick<ServiceBooking, 'status'>): boolean {
  return status.toLowerCase() === 'pending';
}

/** Whether no provider will come. */
export function isOff({ status }: Pick<ServiceBooking, 'status'>): boolean {
  return status === 'rejected' || status === 'cancelled';
}

/** Whether the provider has called the visit off. Customers can only cancel it themselves before it has a PIN. */
export function isCalledOff(booking: Pick<ServiceBooking, 'status' | 'pin' | 'isZavitoService'>): boolean {
  const isVisit = booking.isZavitoService !== 1;
  return isVisit && isOff(booking) && (booking.status === 'rejected' || !!booking.pin);
}

export function canRate({ status, isRated }: Pick<ServiceBooking, 'status' | 'isRated'>): boolean {
  return status === 'completed' && isRated === 0;
}

export function canDispute({ status, canDispute }: Pick<ServiceBooking, 'status' | 'canDispute'>): boolean {
  return status === 'completed' && isYes(canDispute);
}

export function canRequestInvoice({
  canRequestEinvoice,
}: Pick<ServiceBooking, 'canRequestEinvoice'>): boolean {
  return isYes(canRequestEinvoice);
}
