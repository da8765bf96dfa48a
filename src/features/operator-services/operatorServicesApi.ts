import { queryOptions, useMutation, useQuery } from '@tanstack/react-query';
import { cacheKeys } from '@/core/api/cacheKeys';
import { needData } from '@/core/api/needData';
import { queryClient } from '@/core/api/queryClient';
import { get, post } from '@/core/api/requests';
import { sendOnce } from '@/core/api/sendOnce';
import { pagedQueryOptions, usePagedQuery } from '@/core/api/usePagedQuery';
import { useUserId } from '@/core/store/currentUser';
import { path } from '@/core/utils/path';
import { print } from '@/core/utils/print';
import { fetchBookedServices } from '@/features/bookings/bookingsApi';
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

/** After a lost answer, the bookings tell whether the application has arrived: it must not be sent twice. */
async function applyZavitoService(application: ZavitoServiceApplication, userId: number): Promise<void> {
  const { serviceId, formData } = application;
  print(`Applying for service ${serviceId} with ${formData.length} answers`);
  const before = await findApplications(serviceId, userId).catch(() => null);
  await sendOnce(post('/service/provider/zavitoServices/apply', application), async () => {
    const after = await findApplications(serviceId, userId);
    return before !== null && after.some((id) => !before.includes(id));
  });
}

async function findApplications(serviceId: number, userId: number): Promise<number[]> {
  const { data } = await fetchBookedServices({ user_id: userId, bookingType: 'ongoing' }, 1);
  return needData(data)
    .records.filter((booking) => booking.isZavitoService === 1 && booking.providerServiceId === serviceId)
    .map(({ id }) => id);
}

/** Callers show the result. */
export function useApplyZavitoServiceMutation() {
  const userId = useUserId();
  return useMutation({
    mutationFn: (application: ZavitoServiceApplication) => applyZavitoService(application, userId),
    // After a failure too: the application may have arrived although the reply got lost.
    onSettled: () => queryClient.invalidateQueries({ queryKey: cacheKeys.bookedServices(userId, 'ongoing') }),
  });
}
