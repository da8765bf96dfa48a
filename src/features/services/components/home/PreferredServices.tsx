/*
 * Shows a titled grid of recommended services, with a link to the list of all services. The query
 * gives the cards, and four placeholders hold their place during the first load. The link waits
 * until there are cards.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { Repeat } from '@/core/ui/Repeat';
import { SectionTitle } from '@/core/ui/SectionTitle';
import { useServicesNavigation } from '@/core/utils/routes';
import { useGetPopularServicesQuery } from '../../servicesApi';
import { gridStyle, ServiceCardGrid, ServiceCardGridSkeleton } from '../cards/ServiceCardGrid';

/** What the backend recommends. */
export function PreferredServices() {
  const navigation = useServicesNavigation();
  const { data: services = [], isLoading } = useGetPopularServicesQuery();
  // The title goes together with the cards, so an empty answer or a failed request leaves no
  // heading above nothing. While loading, the list is empty as well, hence the first check.
  if (!isLoading && services.length === 0) return null;
  return (
    <>
      <View style={styles.head}>
        <SectionTitle title="Preferred Services" />
        {services.length > 0 && (
          <Press hitSlop={12} onPress={() => navigation.navigate('AllServices')}>
            <CustomText style={styles.all}>See All</CustomText>
          </Press>
        )}
      </View>
      <View style={[styles.grid, gridStyle]}>
        {isLoading && (
          <Repeat times={4}>
            <ServiceCardGridSkeleton />
          </Repeat>
        )}
        {services.map((service) => (
          <ServiceCardGrid key={service.id} service={service} />
        ))}
      </View>
    </>
  );
}

/**
 * `gridStyle` comes with the cards and is applied after `grid`, so it wins where both set the same
 * property.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  all: { color: colors.servicesPrimary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
