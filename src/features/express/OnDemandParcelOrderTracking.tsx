import { StackActions } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { Container } from '@/core/ui/Container';
import { CourierCard } from '@/core/ui/CourierCard';
import { Header } from '@/core/ui/Header';
import { Loaded } from '@/core/ui/Loaded';
import { OrderSection } from '@/core/ui/OrderSection';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { capitalizeWords } from '@/core/utils/words';
import { useOrderEnd } from '@/features/chat/useOrderEnd';
import { parcelEnds } from '@/features/orders/parcelEnds';
import { PackageLine } from './components/PackageLine';
import { ParcelLoader } from './components/ParcelLoader';
import { ParcelMap } from './components/tracking/ParcelMap';
import { parcelTrackingQuery } from './parcelOrdersApi';
import type { ParcelTracking } from './types';

/** Who carries a parcel, and where. The courier's position is the one of the last visit. */
export function OnDemandParcelOrderTracking() {
  const { id: trackingNumber } = useParams('LiveTracking');
  const t = useTranslate();
  const navigation = useAppNavigation();
  const query = useQuery(parcelTrackingQuery(trackingNumber));

  return (
    <Container>
      <Header heading={t('express.tracking.heading')} showBackIcon onBackPress={navigation.goBack} />
      <Loaded
        query={query}
        failed={t('parcel.details.loadFailed')}
        retryText={t('shared.retry')}
        skeleton={<ParcelLoader />}
      >
        {(parcel) => <Parcel parcel={parcel} trackingNumber={trackingNumber} />}
      </Loaded>
    </Container>
  );
}

function Parcel({ parcel, trackingNumber }: { parcel: ParcelTracking; trackingNumber: string }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const { id: parcelId, orderId } = parcel;

  /** Even when the chat or another screen has been opened above. */
  function openDetailsInstead() {
    const details = StackActions.replace('OnDemandParcelDetails', { id: parcelId });
    navigation.dispatch({ ...details, target: navigation.getState().key });
  }

  useOrderEnd({ orderId, parcelId, isParcel: true }, openDetailsInstead, parcelEnds);

  return (
    <ScreenScroll style={styles.page}>
      <View style={styles.courier}>
        <CourierCard
          name={parcel.riderName}
          photo={parcel.riderProfile}
          details={[t('express.tracking.vehicleType'), parcel.riderVehicle]}
          phoneNumber={parcel.riderPhone}
          unreadCount={parcel.pendingChatReadCount}
          onChat={() =>
            navigation.navigate('OrderChat', { orderId, parcelId, isParcel: true, trackingNumber })
          }
        />
      </View>
      <ParcelMap parcel={parcel} />
      <OrderSection sign="package-variant-closed" title={t('express.tracking.serviceName')}>
        <PackageLine text={capitalizeWords(parcel.packageType)} amount={parcel.totalPrice} />
      </OrderSection>
    </ScreenScroll>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  courier: { padding: 16 },
});
