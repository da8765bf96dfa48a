/*
 * Lists one category's services page by page, under a header with its subcategories. The two come
 * from separate queries that start together, so either can arrive first. Pulling down refreshes
 * both.
 */
import { StyleSheet } from 'react-native';
import noServices from '@/assets/visuals/noServices.webp';
import { EmptyState } from '@/core/ui/EmptyState';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { SearchButton } from '@/core/ui/header/SearchButton';
import { PagedList } from '@/core/ui/PagedList';
import { PanelPage } from '@/core/ui/PanelPage';
import { useParams, useServicesNavigation } from '@/core/utils/routes';
import { ServiceCard, ServiceCardSkeleton } from './components/cards/ServiceCard';
import { Subcategories } from './components/categories/Subcategories';
import { useGetServicesQuery, useGetSubcategories } from './servicesApi';
import type { ServiceSummary } from './types';

/** All services of a category. */
export function CategoryDetails() {
  const navigation = useServicesNavigation();
  // The name comes with the navigation, so the title is there before any request has finished.
  const { id: categoryId, name } = useParams('CategoryDetails');
  const services = useGetServicesQuery({ categoryId, searchText: null });
  // Kept apart from the paged query, since the subcategories belong to the category and not to a
  // page of services. That is why the list gets its own onRefresh: refetching the services alone
  // would leave the header with old data. Promise.all makes the refresh last until the slower of
  // the two is done.
  const subcategories = useGetSubcategories(categoryId);
  return (
    <PanelPage
      header={
        <>
          <HomeHeader title={`${name} Category`} />
          <SearchButton
            label="Search services in this category"
            onPress={() => navigation.navigate('ServicesSearch')}
          />
        </>
      }
    >
      <PagedList
        query={services}
        header={<Subcategories query={subcategories} />}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderService}
        skeleton={<ServiceCardSkeleton />}
        empty={nothing}
        failed={nothing}
        errorText="Failed to load services"
        onRefresh={() => Promise.all([services.refetch(), subcategories.refetch()])}
        contentContainerStyle={styles.list}
      />
    </PanelPage>
  );
}

/**
 * Needs nothing from the screen, so it stays outside and keeps its identity between renders.
 */
const renderService = ({ item }: { item: ServiceSummary }) => <ServiceCard service={item} />;

const nothing = <EmptyState picture={noServices} title="No services available in this category yet." />;

const styles = StyleSheet.create({ list: { paddingHorizontal: 16 } });
