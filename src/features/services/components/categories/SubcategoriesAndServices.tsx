import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import noServices from '@/assets/visuals/noServices.webp';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { EmptyState } from '@/core/ui/EmptyState';
import { Pulse } from '@/core/ui/Pulse';
import { Repeat } from '@/core/ui/Repeat';
import { Skeleton } from '@/core/ui/Skeleton';
import { useGetGroupedServicesByCategoryQuery } from '../../servicesApi';
import type { ServiceGroup } from '../../types';
import { ServiceItem, ServiceItemSkeleton } from './ServiceItem';

type Row =
  | { type: 'title'; key: string; title: string }
  | { type: 'service'; key: string; service: ServiceGroup['services'][number]; isLast: boolean };

/** The services of a category, below the names of their sub-categories. */
export function SubcategoriesAndServices({ selectedCategoryId }: { selectedCategoryId: number | undefined }) {
  const { data: groups = {}, isLoading } = useGetGroupedServicesByCategoryQuery(selectedCategoryId);
  if (selectedCategoryId === undefined) {
    return (
      <EmptyState
        picture={noServices}
        title="No Services available"
        text="Please select a category from the left side to view available services."
      />
    );
  }
  if (isLoading) return <ServicesLoadingSkeleton />;

  const rows = rowsOf(groups);
  if (rows.length === 0) {
    return (
      <EmptyState
        picture={noServices}
        title="No Services Available"
        text="There are currently no services available for this category. Please check back later or try another category."
      />
    );
  }
  return (
    <FlashList
      // Another category starts at its top.
      key={selectedCategoryId}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ type }) => type}
      renderItem={renderRow}
    />
  );
}

function rowsOf(groups: Record<string, ServiceGroup>): Row[] {
  return Object.entries(groups).flatMap(([key, { subCategoryName, services }]): Row[] => [
    { type: 'title', key, title: subCategoryName || key },
    ...services.map((service, index) => ({
      type: 'service' as const,
      key: `${key}/${service.id}`,
      service,
      isLast: index === services.length - 1,
    })),
  ]);
}

const renderRow = ({ item }: { item: Row }) =>
  item.type === 'title' ? (
    <CustomText role="heading" style={styles.title}>
      {item.title.toUpperCase()}
    </CustomText>
  ) : (
    <ServiceItem service={item.service} isLast={item.isLast} />
  );

function ServicesLoadingSkeleton() {
  return (
    <Pulse>
      <Repeat times={3}>
        <View style={styles.band}>
          <Skeleton style={styles.titleBar} />
        </View>
        <ServiceItemSkeleton />
        <ServiceItemSkeleton />
        <ServiceItemSkeleton isLast />
      </Repeat>
    </Pulse>
  );
}

const styles = StyleSheet.create({
  title: {
    paddingVertical: 10,
    paddingHorizontal: 12,
    color: colors.primary,
    fontFamily: fonts.bold,
    fontSize: fontSizes.sm,
    textAlign: 'center',
    backgroundColor: colors.surface,
  },
  band: { padding: 10, alignItems: 'center', backgroundColor: colors.surface },
  titleBar: { width: '60%', height: 16 },
});
