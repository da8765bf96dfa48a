/*
 * Loads a service by its id and hands the result to the content below the header, with a skeleton
 * or an error text until then.
 */
import { HomeHeader } from '@/core/ui/HomeHeader';
import { Loaded } from '@/core/ui/Loaded';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams } from '@/core/utils/routes';
import { ServiceContent } from './components/details/ServiceContent';
import { ServiceDetailsSkeleton } from './ServiceDetailsSkeleton';
import { useServiceDetailsQuery } from './servicesApi';

/** A provider's service, where bookings begin. */
export function ServiceDetails() {
  const { id, name } = useParams('ServiceDetails');
  const query = useServiceDetailsQuery(id);
  // The title starts with the name from the navigation and changes to the loaded one. An empty
  // loaded name also falls back.
  return (
    <PanelPage header={<HomeHeader title={query.data?.service.name || name} />}>
      <Loaded
        query={query}
        skeleton={<ServiceDetailsSkeleton />}
        failed="This service could not be loaded. Please check your connection and try again."
      >
        {(page) => <ServiceContent page={page} />}
      </Loaded>
    </PanelPage>
  );
}
