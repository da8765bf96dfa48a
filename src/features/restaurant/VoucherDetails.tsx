import { StyleSheet } from 'react-native';
import { Container } from '@/core/ui/Container';
import { Loaded } from '@/core/ui/Loaded';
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
  const query = useGetVoucherDetailsQuery(id);

  return (
    // The picture of the voucher lies behind the status bar.
    <Container includeTopSafeArea={!query.data}>
      <Loaded query={query} failed="Failed to load voucher details" retryText="Tap to retry">
        {({ discount: { profileUrl, expireDate, title }, terms }) => (
          <>
            <VoucherItemHeader
              headerImage={profileUrl}
              discount={{ imageUrl: profileUrl, expireDate, title }}
            />
            <ScreenScroll contentContainerStyle={styles.terms}>
              {terms.map((term) => (
                <VoucherTermCard key={term.id} term={term} />
              ))}
            </ScreenScroll>
          </>
        )}
      </Loaded>
    </Container>
  );
}

const styles = StyleSheet.create({ terms: { padding: 16, gap: 12 } });
