/*
 * Turns an application for an operator's service into a booking and moves it along. `apply` checks
 * each answer against the service's fields, then adds the booking and leaves it to the other side.
 * The hooks set here take it from submitted through processing to completed, where the applicant
 * gets a wallet voucher.
 */
import { safeParse } from '@/core/utils/safeParse';
import type { ServiceField, ZavitoServiceApplication } from '@/features/operator-services/types';
import { awaitOtherSide } from '../../core/otherSide';
import { refuse } from '../../core/refusals';
import { type Booking, bookings, setOperator } from '../bookings/bookings';
import { isKept } from '../files';
import { addWalletVoucher } from '../wallet/topups';
import { type OperatorService, operatorServices } from './operatorServices';

/** What a completed application brings, in ringgit. */
const REWARD = 20;

setOperator({
  next({ status }) {
    if (status === 'submitted') return { status: 'processing' };
    return status === 'processing' ? { status: 'completed' } : undefined;
  },
  after({ id, userId, status, voucherCode }) {
    // The null check keeps it to one voucher per booking, even if a completed booking is changed
    // again.
    if (status === 'completed' && voucherCode === null)
      bookings.change(id, { voucherCode: addWalletVoucher(userId, REWARD) });
  },
});

export function apply(userId: number, { serviceId, formData }: ZavitoServiceApplication): void {
  const service = operatorServices.get(serviceId, userId);
  // The first bad answer throws and ends the loop, before any booking exists.
  for (const field of safeParse<ServiceField>(service.fields)) {
    const answer = formData.find(({ name }) => name === field.name)?.value;
    checkAnswer(field, answer);
  }
  awaitOtherSide(bookings, bookings.add(newApplication(userId, service)));
}

/** An application stands among the bookings, with the service in the provider's place. */
export function newApplication(userId: number, service: OperatorService): Omit<Booking, 'id'> {
  const now = new Date().toISOString();
  return {
    userId,
    isZavitoService: 1,
    status: 'submitted',
    voucherCode: null,
    dateAdded: now,
    bookingTime: now,
    providerServiceId: service.id,
    serviceName: service.name,
    providerId: 0,
    providerName: service.name,
    providerProfileImage: service.bannerUrl,
    companyName: service.companyName,
    avgProviderRating: 0,
    providerRatingCount: 0,
    orderPrice: 0,
    pointsUsedByOrder: 0,
    priceByRedeemedPoints: 0,
    totalPayable: 0,
    totalPrice: 0,
    paymentTypeName: '',
    isRated: 1,
  };
}

function checkAnswer({ label, type, validation }: ServiceField, answer: unknown): void {
  // 0 and false count as answers, while an empty list counts as missing because its text is empty.
  const isMissing = answer === undefined || answer === null || String(answer) === '';
  if (isMissing && validation?.required) refuse(`"${label}" is missing.`);
  // An optional file may be left out, but one that is given must have been uploaded before.
  const isFile = ['image', 'document', 'file'].includes(type?.toLowerCase() ?? '');
  if (isFile && !isMissing && !isKept(answer)) refuse(`The file for "${label}" has not arrived.`);
}
