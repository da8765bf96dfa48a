import { HomeHeader } from '@/core/ui/HomeHeader';
import { LoadError } from '@/core/ui/LoadError';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ServiceContent } from './components/details/ServiceContent';
import { ServiceDetailsSkeleton } from './ServiceDetailsSkeleton';
import { useServiceDetailsQuery } from './servicesApi';

/** A provider's service, where bookings begin. */
export function ServiceDetails() {
  const { id, name } = useParams('ServiceDetails');
  const { data: page, isFetching, refetch } = useServiceDetailsQuery(id);
  return (
    <PanelPage header={<HomeHeader screen="serviceDetails" title={page?.service.name || name} />}>
      {page && <ServiceContent page={page} />}
      {!page && isFetching && <ServiceDetailsSkeleton />}
      {!page && !isFetching && (
        <LoadError
          title="Something Went Wrong"
          message="This service could not be loaded. Please check your connection and try again."
          onRetry={refetch}
        />
      )}
    </PanelPage>
  );
}
