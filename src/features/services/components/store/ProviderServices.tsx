/*
 * Lists the services of a provider under a title, with placeholders while loading and a message
 * when there are none. The query runs in the parent, which passes its whole result in, so this
 * component starts no request.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/core/ui/EmptyState';
import { Repeat } from '@/core/ui/Repeat';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { useGetServicesQuery } from '../../servicesApi';
import { ServiceCard, ServiceCardSkeleton } from '../cards/ServiceCard';

/** The first ten services of a provider. */
export function ProviderServices({ services }: { services: ReturnType<typeof useGetServicesQuery> }) {
  // The number in the title counts the records held here. Without any it is dropped, so loading
  // doesn't show "Services (0)".
  const { records, isLoading } = services;
  return (
    <View style={styles.section}>
      <SectionTitle title={records.length > 0 ? `Services (${records.length})` : 'Services'} />
      {records.map((service) => (
        <ServiceCard key={service.id} service={service} />
      ))}
      {isLoading && (
        <Repeat times={3}>
          <ServiceCardSkeleton />
        </Repeat>
      )}
      {!isLoading && records.length === 0 && (
        <EmptyState
          picture="briefcase-outline"
          title="No services yet"
          text="This provider has not added any services."
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingHorizontal: 24, paddingBottom: 24 } });
