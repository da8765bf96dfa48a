import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { queryClient } from '@/core/api/queryClient';
import { get, post } from '@/core/api/requests';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { useUserId } from '@/core/store/currentUser';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { transformToDynamicFormConfig } from './components/form/formConfig';
import type { ZavitoService, ZavitoServiceApplication } from './types';

const FIVE_MINUTES = 5 * 60_000;

export type ServiceSearch = { companyName?: string; sortBy?: 'name_asc' | 'name_desc' | 'newest' };

/** All services come at once, as a single page. */
export function useGetZavitoServicesQuery(search: ServiceSearch) {
  return usePagedQuery(
    pagedQueryOptions({
      queryKey: cacheKeys.zavitoServices(search),
      async request() {
        const reply = await post<ZavitoService[]>('/service/provider/zavitoServices/getAll', search);
        const records = reply.data ?? [];
        return { ...reply, data: { records, limit: records.length, total: records.length } };
      },
      staleTime: FIVE_MINUTES,
    }),
  );
}

/** The names of the companies that provide the services. */
export function useGetZavitoServiceCompaniesQuery() {
  return useQuery({
    queryKey: cacheKeys.zavitoServiceCompanies,
    async queryFn() {
      const { data } = await get<string[]>('/service/provider/zavitoServices/companies/name');
      // Services without a company add an empty name.
      return (data ?? []).filter(Boolean);
    },
    staleTime: 2 * FIVE_MINUTES,
  });
}

const serviceQuery = (serviceId: number) =>
  queryOptions({
    queryKey: cacheKeys.zavitoServiceDetails(serviceId),
    queryFn: async () =>
      (await get<ZavitoService>(path`/service/provider/zavitoServices/getById/${serviceId}`)).data,
    enabled: serviceId > 0,
    staleTime: FIVE_MINUTES,
  });

export const useGetZavitoServiceDetailsByIdQuery = (serviceId: number) => useQuery(serviceQuery(serviceId));

/** Only the application form of a service. */
export const useGetZavitoServiceDetailsQuery = (serviceId: number) =>
  useQuery({
    ...serviceQuery(serviceId),
    select: (service) => service && transformToDynamicFormConfig(service),
  });

function applyZavitoService(application: ZavitoServiceApplication) {
  const { serviceId, formData } = application;
  print(`Applying for service ${serviceId} with ${formData.length} answers`);
  return post('/service/provider/zavitoServices/apply', application);
}

/** Callers show the result. */
export function useApplyZavitoServiceMutation() {
  const userId = useUserId();
  return useMutation({
    mutationFn: applyZavitoService,
    // After a failure too: the application may have arrived although the reply got lost.
    onSettled: () => queryClient.invalidateQueries({ queryKey: cacheKeys.bookedServices(userId, 'ongoing') }),
  });
}
