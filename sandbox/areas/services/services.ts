import type { PricePlan, ServiceDetailsResponse, ServiceFaq } from '@/features/services/types';
import { type Item, Records } from '../../core/records';
import { catalogue } from './catalogue';
import { categories, subcategories } from './categories';
import type { Provider } from './providers';

export type Service = Item & {
  name: string;
  description: string;
  profileImage: string;
  categoryId: number;
  subCategoryId: number | null;
  providerId: number;
  /** For bookings without a plan. */
  price: number;
  plans: PricePlan[];
  rating: number;
  reviewCount: number;
  earlierWork: NonNullable<ServiceDetailsResponse['previousServiceImagesProof']>;
  faqs: ServiceFaq[];
};

const faqs: ServiceFaq[] = [
  {
    id: 1,
    question: 'Do I have to buy anything myself?',
    answer: 'No. We bring what is needed, and show you the price of parts before we use them.',
  },
  {
    id: 2,
    question: 'What if it takes longer?',
    answer: 'You pay what you have booked. If more is needed, we ask you first.',
  },
  {
    id: 3,
    question: 'Can I choose another day later?',
    answer: 'Yes, write to us in the chat up to three hours before the visit.',
  },
];

/** Plan 2 of service 31 has the id 312. */
export const services = new Records<Service>(
  'services',
  catalogue.flatMap(({ categoryId, subCategoryId, plans, services }) =>
    services.map(
      (
        [id, name, price, picture, providerId, rating, reviewCount, description, ownPlans = plans],
        place,
      ) => ({
        id,
        name,
        description,
        profileImage: picturePath(picture),
        categoryId,
        subCategoryId,
        providerId,
        price,
        plans: ownPlans.map(([name, factor, description], index) => ({
          id: id * 10 + index + 1,
          name,
          price: Math.round(price * factor),
          description,
        })),
        rating,
        reviewCount,
        earlierWork: services
          .filter((_, other) => other !== place)
          .slice(0, 3)
          .map(([id, , , picture]) => ({ id, imageURL: picturePath(picture) })),
        faqs,
      }),
    ),
  ),
);

function picturePath(name: string): string {
  return `/pictures/services/${name}.webp`;
}

/** What lists, bookings and chats show beside a service. */
export function namesOf({ categoryId, subCategoryId }: Service) {
  const categoryName = categories.get(categoryId).name;
  return { categoryName, subCategoryName: subCategoryId ? subcategories.get(subCategoryId).name : '' };
}

export function servicesOf(providerId: number, userId: number): Service[] {
  return services.all(userId).filter((service) => service.providerId === providerId);
}

/** The average of all services, by their number of reviews. */
export function ratingOf({ id }: Provider, userId: number) {
  const offered = servicesOf(id, userId);
  const totalRatingCount = offered.reduce((sum, { reviewCount }) => sum + reviewCount, 0);
  const stars = offered.reduce((sum, { rating, reviewCount }) => sum + rating * reviewCount, 0);
  return { providerRating: totalRatingCount && stars / totalRatingCount, totalRatingCount };
}
