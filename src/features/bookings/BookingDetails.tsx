import { StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { HomeHeader } from '@/core/ui/HomeHeader';
import { Loaded } from '@/core/ui/Loaded';
import { PanelPage } from '@/core/ui/PanelPage';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useParams } from '@/core/utils/routes';
import { useGetBookingDetailsQuery } from './bookingsApi';
import { BillingCard } from './components/details/BillingCard';
import { BookingActions } from './components/details/BookingActions';
import { BookingDetailsSkeleton } from './components/details/BookingDetailsSkeleton';
import { BookingInformation } from './components/details/BookingInformation';
import { ProviderCard } from './components/details/ProviderCard';

/** A booking of a provider. Applications for services of the operator are shown by `DynamicServiceStatus`. */
export function BookingDetails() {
  const { item } = useParams('BookingDetails');
  const t = useTranslate();
  const query = useGetBookingDetailsQuery(item.id);

  return (
    <PanelPage header={<HomeHeader title="Booking Details" />}>
      <Loaded
        query={query}
        failed="Failed to load booking details."
        retryText={t('common.tapToRetry')}
        skeleton={<BookingDetailsSkeleton />}
        mustBeCurrent
      >
        {(booking) => (
          <>
            <ScreenScroll contentContainerStyle={styles.page}>
              <ProviderCard booking={booking} />
              <BookingInformation booking={booking} />
              <BillingCard booking={booking} />
            </ScreenScroll>
            <BookingActions booking={booking} />
          </>
        )}
      </Loaded>
    </PanelPage>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
