/*
 * Shows the services in a two-column grid that loads page by page, without narrowing them by
 * category, text or provider. The query object goes to the list whole, and the list picks between
 * skeletons, cards and the empty picture.
 */
import noServices from '@/assets/visuals/noServices.webp';
import { EmptyState } from '@/core/ui/EmptyState';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { SearchButton } from '@/core/ui/header/SearchButton';
import { PagedList } from '@/core/ui/PagedList';
import { PanelPage } from '@/core/ui/PanelPage';
import { useServicesNavigation } from '@/core/utils/routes';
import { gridStyle, ServiceCardGrid, ServiceCardGridSkeleton } from './components/cards/ServiceCardGrid';
import { useGetServicesQuery } from './servicesApi';
import type { ServiceSummary } from './types';

/**
 * Null in each field means no filter. Being a constant, it is the same object on each render.
 */
const everything = { categoryId: null, searchText: null, subCategoryId: null, providerId: null };

export function AllServices() {
  const navigation = useServicesNavigation();
  const services = useGetServicesQuery(everything);
  return (
    <PanelPage
      header={
        <>
          <HomeHeader title="All Services" />
          <SearchButton label="Search services" onPress={() => navigation.navigate('ServicesSearch')} />
        </>
      }
    >
      <PagedList
        query={services}
        numColumns={2}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderService}
        skeleton={<ServiceCardGridSkeleton />}
        firstSkeletons={4}
        empty={nothing}
        failed={nothing}
        errorText="Failed to load services"
        contentContainerStyle={[gridStyle, { paddingTop: 12 }]}
      />
    </PanelPage>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render and has no
 * reason to redraw its rows.
 */
const renderService = ({ item }: { item: ServiceSummary }) => <ServiceCardGrid service={item} />;

/**
 * Shown for an empty result and for a failed load alike.
 */
const nothing = <EmptyState picture={noServices} title="No services available at the moment." />;
