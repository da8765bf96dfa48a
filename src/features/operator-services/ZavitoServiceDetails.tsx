import { HomeHeader } from '@/core/ui/HomeHeader';
import { Loaded } from '@/core/ui/Loaded';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ServiceDetailsSkeleton } from '@/features/services/ServiceDetailsSkeleton';
import { OperatorServiceContent } from './components/details/OperatorServiceContent';
import { MissingService } from './components/MissingService';
import { useGetZavitoServiceDetailsByIdQuery } from './operatorServicesApi';

/** A service that the operator runs itself, where applications begin. */
export function ZavitoServiceDetails() {
  const { id, name } = useParams('ZavitoServiceDetails');
  const query = useGetZavitoServiceDetailsByIdQuery(id);
  return (
    <PanelPage header={<HomeHeader title={query.data?.name || name} />}>
      <Loaded
        query={query}
        skeleton={<ServiceDetailsSkeleton />}
        failed={<MissingService failure={query.error} onRetry={query.refetch} />}
      >
        {(service) => <OperatorServiceContent service={service} />}
      </Loaded>
    </PanelPage>
  );
}
