/*
 * Shows the current user's bookings of one group as a paged list. The group selects what is
 * queried, fills the texts of the empty state and decides how a press on a card is handled.
 */
import { StyleSheet } from 'react-native';
import noBookings from '@/assets/visuals/noBookings.webp';
import { useUserId } from '@/core/store/currentUser';
import { EmptyState } from '@/core/ui/EmptyState';
import { PagedList } from '@/core/ui/PagedList';
import { useServicesNavigation } from '@/core/utils/routes';
import { useGetAllBookedServicesQuery } from '../../bookingsApi';
import type { BookingGroup, ServiceBooking } from '../../types';
import { BookingCard } from './BookingCard';
import { BookingCardSkeleton } from './BookingCardSkeleton';

export function BookingList({ group }: { group: BookingGroup }) {
  const navigation = useServicesNavigation();
  const query = useGetAllBookedServicesQuery({ user_id: useUserId(), bookingType: group });
  // Goes only to the cards of the 'pending' group, where it overrides BookingCard's own choice:
  // applications open the details there too. In other groups the card gets undefined and chooses
  // the screen itself.
  const openDetails = (item: ServiceBooking) => navigation.navigate('BookingDetails', { item });

  return (
    <PagedList
      query={query}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <BookingCard item={item} onPress={group === 'pending' ? openDetails : undefined} />
      )}
      skeleton={<BookingCardSkeleton />}
      firstSkeletons={5}
      empty={
        <EmptyState
          picture={noBookings}
          title={`No ${group} bookings`}
          text={`Your ${group} bookings will appear here.`}
        />
      }
      errorText="Failed to load bookings"
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingBottom: 16 } });
