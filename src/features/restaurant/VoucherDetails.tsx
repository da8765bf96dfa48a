import { StyleSheet } from 'react-native';
import { ActivityLoaderAnimation } from '@/core/ui/ActivityLoaderAnimation';
import { Container } from '@/core/ui/Container';
import { ErrorState } from '@/core/ui/ErrorState';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useParams } from '@/core/utils/routes';
import { VoucherItemHeader } from './components/vouchers/VoucherItemHeader';
import { VoucherTermCard } from './components/vouchers/VoucherTermCard';
import { useGetVoucherDetailsQuery } from './vouchersApi';

/**
 * The terms of a voucher that is valid in all restaurants. `VoucherDetailsModal` shows those of one
 * restaurant.
 */
export function VoucherDetails() {
  const { id } = useParams('VoucherDetails');
  const { data: voucher, isFetching, refetch } = useGetVoucherDetailsQuery(id);

  if (!voucher) {
    return (
      <Container>
        {isFetching ? (
          <ActivityLoaderAnimation />
        ) : (
          <ErrorState message="Failed to load voucher details" retryText="Tap to retry" onRetry={refetch} />
        )}
      </Container>
    );
  }

  const { profileUrl, expireDate, title } = voucher.discount;
  return (
    <Container includeTopSafeArea={false}>
      <VoucherItemHeader headerImage={profileUrl} discount={{ imageUrl: profileUrl, expireDate, title }} />
      <ScreenScroll contentContainerStyle={styles.terms}>
        {voucher.terms.map((term) => (
          <VoucherTermCard key={term.id} term={term} />
        ))}
      </ScreenScroll>
    </Container>
  );
}

const styles = StyleSheet.create({ terms: { padding: 16, gap: 12 } });
