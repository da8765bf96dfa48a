/*
 * Answers the calls for finding services and for looking at one service or provider. The two
 * searches share matches, and the lists share toSummary, which joins a service with its names, its
 * provider and its badges. Groups and details build replies of their own from the same stores.
 * Nothing is changed here: the calls only read what the user may see.
 */
import type {
  ServiceDetailsResponse,
  ServiceGroup,
  ServiceProvider,
  ServiceSummary,
} from '@/features/services/types';
import { call, paged } from '../../core/calls';
import './categories';
import { favouriteMark } from './favourites';
import { providers } from './providers';
import { reviewsOf } from './reviews';
import { namesOf, ratingOf, type Service, services } from './services';

type Search = {
  searchText?: string | null;
  categoryId?: number | null;
  subCategoryId?: number | null;
  providerId?: number | null;
};

call<Search>('POST /service/provider/services/getAll/:limit/:page', 'guest', ({ user, params, body }) => {
  // A filter that is null, missing or 0 lets everything through, and those that are set must all
  // fit.
  const found = services
    .all(user.id)
    .filter(
      (service) =>
        (!body.categoryId || service.categoryId === body.categoryId) &&
        (!body.subCategoryId || service.subCategoryId === body.subCategoryId) &&
        (!body.providerId || service.providerId === body.providerId) &&
        matches(service, body.searchText),
    );
  return paged(found, params, (service) => toSummary(service, user.id));
});

call('GET /algolia-search/services', 'guest', ({ user, query: { q, page, limit } }) => {
  // Looks for words in the same way as the search above, but without the filters.
  const found = services.all(user.id).filter((service) => matches(service, q));
  return paged(found, { page, limit }, (service) => toSummary(service, user.id));
});

/** The best of each category. */
const RECOMMENDED = [1, 31, 37, 50, 26, 41, 47, 54, 58, 44, 9, 63];

// Keeps the order of the list. Each id is looked up directly, so a service that is taken out of
// the catalogue must leave this list too.
call('GET /algolia-search/recommended/services', 'guest', ({ user }) => ({
  records: RECOMMENDED.map((id) => toSummary(services.get(id, user.id), user.id)),
}));

/** Category 0 stands for the popular services of all categories. */
call(
  'POST /service/provider/services/getGroupedServicesByCategory/:categoryId',
  'guest',
  ({ user, params }) => {
    const categoryId = Number(params.categoryId);
    const groups: Record<string, ServiceGroup> = {};
    for (const service of services.all(user.id)) {
      // Number turns the path's "0" into a falsy 0, which selects the fixed list in place of one
      // category.
      const isWanted = categoryId ? service.categoryId === categoryId : RECOMMENDED.includes(service.id);
      if (!isWanted) continue;
      const { categoryName, subCategoryName } = namesOf(service);
      // Category 4 gives the keys "41" and "42". A service without a subcategory falls under its
      // category's name, and so does every service when category 0 was asked for. Number-like keys
      // of an object come out in rising order, whatever order the services had.
      const key = categoryId && service.subCategoryId ? String(service.subCategoryId) : categoryName;
      // The first service of a key creates its group, later ones join it.
      groups[key] ??= { subCategoryName: categoryId ? subCategoryName : categoryName, services: [] };
      const { id, name, description, price, profileImage, subCategoryId } = service;
      groups[key].services.push({ id, name, description, price, profileImage, subCategoryId });
    }
    return groups;
  },
);

call('GET /service/provider/services/getById/:id', 'guest', ({ user, params }) => {
  const service = services.get(params.id, user.id);
  const { id, name, description, profileImage, providerId, plans, earlierWork, faqs } = service;
  const provider = providers.get(providerId, user.id);
  const reviews = reviewsOf(service, user.id);
  // Four and five stars count as positive: 18 of 20 reviews give 90 percent. Without reviews the
  // division is by 1, so the result is 0 and not NaN.
  const positive = reviews.filter(({ rating }) => rating > 3).length;
  // The rating is the stored figure, sent as text with two decimals, so 4.8 becomes "4.80". The
  // number of reviews is counted from those the user can see.
  return {
    service: {
      id,
      name,
      description,
      profileImage,
      providerId,
      providerName: provider.name,
      providerProfileImage: provider.profileImage,
      isAvailableForWork: provider.isAvailableForWork,
      serviceRating: service.rating.toFixed(2),
      serviceRatingCount: reviews.length,
      positiveReviewPercent: Math.round((100 * positive) / (reviews.length || 1)),
      completedOrderCount: String(provider.totalCompletedOrders),
      ongoingOrderCount: provider.ongoingOrders,
      ...badgesOf(service),
      ...favouriteMark(id, user.id),
    },
    pricePlans: plans,
    previousServiceImagesProof: earlierWork,
    faqs,
  } satisfies ServiceDetailsResponse;
});

call('GET /service/provider/getDetails/:providerId', 'guest', ({ user, params }) => {
  const provider = providers.get(params.providerId, user.id);
  // Takes the certificates out so that they don't go to the app with the profile.
  const { certificates, ...profile } = provider;
  return { ...profile, ...ratingOf(provider, user.id) } satisfies ServiceProvider;
});

/** Every word must be found somewhere. */
function matches(service: Service, searchText?: string | null): boolean {
  const { categoryName, subCategoryName } = namesOf(service);
  const provider = providers.get(service.providerId).name;
  // Name, category, subcategory and provider are searched, the description is not.
  const text = `${service.name} ${categoryName} ${subCategoryName} ${provider}`.toLowerCase();
  // "Sink  PLUMBING" becomes "sink" and "plumbing", and both are found in "Kitchen sink plumbing".
  // The order doesn't matter, and parts of words count. Blank text gives one empty word, which
  // every text contains, and missing text gives no words, so both find everything.
  const words = searchText?.toLowerCase().trim().split(/\s+/) ?? [];
  return words.every((word) => text.includes(word));
}

function toSummary(service: Service, userId: number): ServiceSummary {
  const { id, name, price, profileImage, rating, reviewCount, providerId } = service;
  const provider = providers.get(providerId, userId);
  return {
    id,
    name,
    price,
    profileImage,
    rating,
    reviewCount,
    ...namesOf(service),
    providerId,
    providerName: provider.name,
    providerImage: provider.profileImage,
    ...badgesOf(service),
  };
}

/**
 * Both badges belong to the provider, so all services of one provider show the same. They go out
 * as 1 or 0, not as booleans.
 */
function badgesOf({ providerId }: Service) {
  const { certificates, subscriptionCode } = providers.get(providerId);
  return {
    isServiceCertified: certificates.length > 0 ? 1 : 0,
    isPremiumProvider: subscriptionCode === 'premium' ? 1 : 0,
  };
}
