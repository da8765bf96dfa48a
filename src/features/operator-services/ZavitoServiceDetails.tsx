import { HomeHeader } from '@/core/ui/HomeHeader';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ServiceDetailsSkeleton } from '@/features/services/ServiceDetailsSkeleton';
import { ServiceContent } from './components/details/ServiceContent';
import { MissingService } from './components/MissingService';
import { useGetZavitoServiceDetailsByIdQuery } from './operatorServicesApi';

/** A service that the operator runs itself, where applications begin. */
export function ZavitoServiceDetails() {
  const { id, name } = useParams('ZavitoServiceDetails');
  const { data: service, isFetching, error, refetch } = useGetZavitoServiceDetailsByIdQuery(id);
  return (
    <PanelPage header={<HomeHeader screen="zavitoServiceDetails" title={service?.name || name} />}>
      {service && <ServiceContent service={service} />}
      {!service && isFetching && <ServiceDetailsSkeleton />}
      {!service && !isFetching && <MissingService failure={error} onRetry={refetch} />}
    </PanelPage>
  );
}
