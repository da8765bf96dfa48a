import { useQuery } from '@tanstack/react-query';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { HeaderLink } from '@/core/ui/header/HeaderLink';
import { Loaded } from '@/core/ui/Loaded';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import type { ParcelOrder } from '@/features/orders/types';
import { ParcelDetails } from './components/details/ParcelDetails';
import { useCancelParcel } from './components/details/useCancelParcel';
import { ParcelLoader } from './components/ParcelLoader';
import { parcelDetailsQuery } from './parcelOrdersApi';

/** All about one parcel, in every status. */
export function OnDemandParcelOrderDetails() {
  const { id } = useParams('OnDemandParcelDetails');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const query = useQuery(parcelDetailsQuery(id));
  const { cancel, isCancelling } = useCancelParcel(id);
  const parcel = query.isError ? undefined : query.data?.parcel;

  return (
    <Container>
      <Header
        heading={t('parcel.details.title')}
        showBackIcon
        onBackPress={navigation.goBack}
        RightComponent={
          parcel &&
          canBeCancelled(parcel) && (
            <HeaderLink label="Cancel Order" onPress={() => cancel(parcel.trackingNumber)} />
          )
        }
      />
      <Loaded
        query={query}
        failed={t('parcel.details.loadFailed')}
        retryText={t('shared.retry')}
        skeleton={<ParcelLoader />}
        mustBeCurrent
      >
        {(details) => <ParcelDetails details={details} />}
      </Loaded>
      <ActivityModal isVisible={isCancelling} isParcel />
    </Container>
  );
}

function canBeCancelled(parcel: ParcelOrder): boolean {
  if (parcel.orderStatus === 'cancelled' || parcel.orderStatus === 'delivered') return false;
  // The flag may come as text.
  return Number(parcel.showCancelButton) === 1;
}
