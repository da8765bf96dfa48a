import { useState } from 'react';
import { StyleSheet } from 'react-native';
import noServices from '@/assets/visuals/noServices.webp';
import { CategorySelectionDialog } from '@/core/ui/CategorySelectionDialog';
import { EmptyState } from '@/core/ui/EmptyState';
import { FilterChip, FilterChips, SortChip } from '@/core/ui/FilterChips';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { LoadError } from '@/core/ui/LoadError';
import { PagedList } from '@/core/ui/PagedList';
import { PanelPage } from '@/core/ui/PanelPage';
import { useServicesNavigation } from '@/core/utils/routes';
import { ZavitoServiceCard, ZavitoServiceCardSkeleton } from './components/list/ZavitoServiceCard';
import {
  type ServiceSearch,
  useGetZavitoServiceCompaniesQuery,
  useGetZavitoServicesQuery,
} from './operatorServicesApi';

/** The services that the operator runs itself, to be sorted and narrowed to one company. */
export function ZavitoServices() {
  const navigation = useServicesNavigation();
  const [isSorting, setIsSorting] = useState(false);
  const [sort, setSort] = useState<SortOption>(sortOptions[0]);
  const [companyName, setCompanyName] = useState<string>();
  const { data: companies = [] } = useGetZavitoServiceCompaniesQuery();
  const query = useGetZavitoServicesQuery({ companyName, sortBy: sort.apiValue });
  const isFiltered = Boolean(sort.apiValue || companyName);

  return (
    <PanelPage header={<HomeHeader title="Zavito Services" />}>
      <PagedList
        query={query}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ZavitoServiceCard
            service={item}
            onPress={() => navigation.navigate('ZavitoServiceDetails', { id: item.id, name: item.name })}
          />
        )}
        header={
          <FilterChips>
            <SortChip sortName={sort.apiValue && sort.name} onPress={() => setIsSorting(true)} />
            {companies.map((name) => (
              <FilterChip
                key={name}
                label={name}
                isActive={name === companyName}
                onPress={() => setCompanyName(name === companyName ? undefined : name)}
              />
            ))}
          </FilterChips>
        }
        skeleton={<ZavitoServiceCardSkeleton />}
        empty={
          <EmptyState
            picture={noServices}
            title="No services available at the moment."
            text={isFiltered ? 'Try adjusting your filters to see more results.' : undefined}
          />
        }
        failed={<LoadError message={FAILED} onRetry={query.refetch} />}
        errorText={FAILED}
        contentContainerStyle={styles.list}
      />
      <CategorySelectionDialog
        visible={isSorting}
        title="Sort by"
        categories={sortOptions}
        selectedCategory={sort.name}
        onCategorySelected={setSort}
        onClose={() => setIsSorting(false)}
      />
    </PanelPage>
  );
}

const FAILED = 'Failed to load services. Please try again.';

type SortOption = { id: string; name: string; apiValue?: ServiceSearch['sortBy'] };

const sortOptions: SortOption[] = [
  { id: 'default', name: 'Default' },
  { id: 'nameAsc', name: 'Name (A-Z)', apiValue: 'name_asc' },
  { id: 'nameDesc', name: 'Name (Z-A)', apiValue: 'name_desc' },
  { id: 'newest', name: 'Newest first', apiValue: 'newest' },
];

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
