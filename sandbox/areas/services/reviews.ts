import type { ProviderReview } from '@/features/services/types';
import { call, paged } from '../../core/calls';
import { type Item, Records } from '../../core/records';
import { type Service, services } from './services';

/** Written in the app. Only its author sees it. */
type OwnReview = Item & ProviderReview & { userId: number; serviceId: number };

const ownReviews = new Records<OwnReview>('serviceReviews');

const remarks: Record<number, string[]> = {
  5: [
    'Came on time, worked cleanly and explained everything. I have already booked again.',
    'Fast and friendly. My mother now wants the number too.',
    'Found the problem in five minutes. The last company needed two visits.',
    '',
    'Took off the shoes at the door, and left the place tidier than before.',
  ],
  4: ['Good work. The parking took a while, so it started a little late.', 'Very happy, fair price.', ''],
  2: ['Came two hours late, and the same thing broke again a week later.'],
};

/** One in eleven is bad; the others keep the service's rating right. */
function sampleReviews({ rating: average, reviewCount }: Service): ProviderReview[] {
  let stars = 0;
  return Array.from({ length: reviewCount }, (_, index) => {
    const missing = Math.round(average * (index + 1) - stars);
    const rating = index % 11 === 7 ? 2 : Math.min(5, Math.max(4, missing));
    stars += rating;
    const texts = remarks[rating];
    return { id: index + 1, rating, review: texts[index % texts.length] };
  });
}

/** Newest first. */
export function reviewsOf(service: Service, userId: number): ProviderReview[] {
  const own = ownReviews.all(userId).filter(({ serviceId }) => serviceId === service.id);
  const others = sampleReviews({ ...service, reviewCount: service.reviewCount - own.length });
  return [...own.reverse().map(({ id, rating, review }) => ({ id, rating, review })), ...others];
}

/** Adds a customer's review, which changes the figures of the service for that customer. */
export function addReview(serviceId: number, userId: number, review: Omit<ProviderReview, 'id'>): void {
  const { rating, reviewCount } = services.get(serviceId, userId);
  ownReviews.add({ ...review, serviceId, userId });
  const stars = rating * reviewCount + review.rating;
  services.change(serviceId, { rating: stars / (reviewCount + 1), reviewCount: reviewCount + 1 }, userId);
}

call<{ serviceId: number }>(
  'POST /service/provider/reviews/getAll/:limit/:page',
  'guest',
  ({ user, params, body }) => paged(reviewsOf(services.get(body.serviceId, user.id), user.id), params),
);
