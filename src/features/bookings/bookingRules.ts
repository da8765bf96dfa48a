import { isYes } from '@/core/utils/isYes';
import type { ServiceBooking } from './types';

export const TOO_EARLY = 'Please select a time at least one hour from now.';

export function canCancel({ status }: Pick<ServiceBooking, 'status'>): boolean {
  return status.toLowerCase() === 'pending';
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
