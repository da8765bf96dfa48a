/*
 * Holds the queries of the services feature, each as a hook with its cache key, request and
 * conditions. Plain lists are unwrapped from their `records`, while long ones go through
 * `usePagedQuery` and load by page. The details of a service also write to the store: its
 * availability and favourite mark are copied there, where components such as the heart read them.
 * A favourite change that failed invalidates the details, and the reload brings the mark back in
 * line.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { get, post } from '@/core/api/requests';
import type { PagedRecords } from '@/core/api/types';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { setProviderAvailability } from '@/core/store/providerAvailabilitySlice';
import { hydrateServiceFromServer } from '@/core/store/serviceFavouritesSlice';
import { store } from '@/core/store/store';
import { path } from '@/core/utils/path';
import { isSearchable } from '@/core/utils/words';
import type {
  ProviderCertification,
  ProviderReview,
  ProviderService,
  ServiceCategory,
  ServiceDetailsResponse,
  ServiceGroup,
  ServiceProvider,
  ServiceSummary,
} from './types';

/**
 * In milliseconds: 300,000. Within this time a component that mounts gets the cached answer
 * without a new request.
 */
const FIVE_MINUTES = 5 * 60_000;

type Records<Item> = { records?: Item[] };

export function useGetServiceCategoriesQuery() {
  return useQuery({
    queryKey: cacheKeys.serviceCategories,
    // A query function must not return undefined, which TanStack Query treats as a failure, so an
    // answer without records becomes an empty list.
    queryFn: async () => {
      const url = '/service/provider/categories/getAll';
      return (await post<Records<ServiceCategory>>(url, { id: null, searchText: null })).data?.records ?? [];
    },
    staleTime: FIVE_MINUTES,
  });
}

export function useGetSubcategories(categoryId: number) {
  return useQuery({
    queryKey: cacheKeys.subcategories(categoryId),
    // Not run for the id 0, unlike the grouped services below, where 0 has a meaning.
    queryFn: async () => {
      const url = '/service/provider/subcategories/getAll';
      const { data } = await post<Records<ServiceCategory>>(url, { categoryId, searchText: null });
      return data?.records ?? [];
    },
    enabled: Boolean(categoryId),
  });
}

type ServiceFilters = {
  searchText?: string | null;
  categoryId?: number | null;
  subCategoryId?: number | null;
  providerId?: number | null;
};

export function useGetServicesQuery(filters: ServiceFilters) {
  const { providerId, categoryId, subCategoryId, searchText } = filters;
  // Each filter is part of the key. One added to `ServiceFilters` must be added here too, or lists
  // with different filters would share one cache entry. The common start of the key lets all of
  // them be invalidated at once.
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: [...cacheKeys.services, providerId, categoryId, subCategoryId, searchText],
      request: (page) =>
        post<PagedRecords<ServiceSummary>>(path`/service/provider/services/getAll/10/${page}`, filters),
      staleTime: FIVE_MINUTES,
    }),
  );
}

/** Without a text it lists all services. */
export function useGetServicesAlgoliaQuery(searchText: string) {
  // An empty text is let through on purpose, although a text that isn't empty must first pass
  // `isSearchable`. It is sent as undefined rather than as an empty `q`.
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.servicesAlgolia(searchText),
      request: (page) =>
        get<PagedRecords<ServiceSummary>>('/algolia-search/services', {
          params: { q: searchText || undefined, page, limit: 10 },
        }),
      staleTime: FIVE_MINUTES,
      enabled: searchText === '' || isSearchable(searchText),
    }),
  );
}

export function useGetPopularServicesQuery() {
  return useQuery({
    queryKey: cacheKeys.popularServices,
    queryFn: async () => {
      const { data } = await get<Records<ServiceSummary>>('/algolia-search/recommended/services');
      return data?.records ?? [];
    },
    staleTime: FIVE_MINUTES,
  });
}

/** The services of a category by sub-category, or with the id 0 the popular ones. */
export function useGetGroupedServicesByCategoryQuery(categoryId: number | undefined) {
  // Only undefined holds the query back. A check with `Boolean`, as in the other hooks, would also
  // block the 0 that asks for the popular services.
  return useQuery({
    queryKey: cacheKeys.groupedServicesByCategory(categoryId),
    queryFn: async () => {
      const url = path`/service/provider/services/getGroupedServicesByCategory/${categoryId ?? 0}`;
      return (await post<Record<string, ServiceGroup>>(url, {})).data ?? {};
    },
    staleTime: FIVE_MINUTES,
    enabled: categoryId !== undefined,
  });
}

export const serviceDetailsQuery = (serviceId: number) =>
  queryOptions({
    queryKey: cacheKeys.serviceDetails(serviceId),
    queryFn: async () => {
      // This must be read before the request starts, since `noteMarks` compares it with the state
      // after the answer.
      const before = availabilities();
      const { data } = await get<ServiceDetailsResponse>(
        path`/service/provider/services/getById/${serviceId}`,
      );
      if (data) noteMarks(data.service, before);
      return data;
    },
  });

/**
 * The shared options have no condition of their own, so the check for a usable id is added here.
 */
export const useServiceDetailsQuery = (serviceId: number) =>
  useQuery({ ...serviceDetailsQuery(serviceId), enabled: Boolean(serviceId) });

const availabilities = () => store.getState().providerAvailability.providers;

/**
 * Availability and favourites also change without a request, so the store holds their latest state. A message that
 * came while the record was loading is newer than the record.
 */
function noteMarks(
  { id, providerId, isAvailableForWork, isFavourite, favouriteId }: ProviderService,
  before: ReturnType<typeof availabilities>,
): void {
  // If the status was 1 before the request and a message made it 0 meanwhile, the two differ and
  // the 0 stays. For a provider not in the store yet both are undefined, so the record's status is
  // taken.
  if (availabilities()[providerId] === before[providerId]) {
    store.dispatch(setProviderAvailability({ providerId, status: isAvailableForWork }));
  }
  store.dispatch(hydrateServiceFromServer({ serviceId: id, isFavorite: isFavourite, favouriteId }));
}

/**
 * Reviews are kept by provider and service together, so two services of one provider don't share
 * an entry.
 */
export function useGetProviderReviewsQuery({ providerId, id: serviceId }: ProviderService) {
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.providerReviews(providerId, serviceId),
      request: (page) => {
        const url = path`/service/provider/reviews/getAll/10/${page}`;
        return post<PagedRecords<ProviderReview>>(url, { providerId, userId: null, serviceId });
      },
      enabled: Boolean(providerId),
    }),
  );
}

export function useGetProviderDetailsQuery(providerId: number) {
  return useQuery({
    queryKey: cacheKeys.providerDetails(providerId),
    queryFn: async () => (await get<ServiceProvider>(path`/service/provider/getDetails/${providerId}`)).data,
    staleTime: FIVE_MINUTES,
    enabled: Boolean(providerId),
  });
}

/** Only approved certificates. */
export function useGetProviderCertificationsQuery(providerId: number) {
  return useQuery({
    queryKey: cacheKeys.providerCertifications(providerId),
    queryFn: async () => {
      const url = '/service/provider/certifications/getAllByProviderId';
      // The status is filtered by the backend, and what it returns is shown as it comes.
      const { data } = await post<Records<ProviderCertification>>(url, { status: 'approved', providerId });
      return data?.records ?? [];
    },
    staleTime: FIVE_MINUTES,
    enabled: Boolean(providerId),
  });
}
