import { useState } from 'react';
import { StyleSheet } from 'react-native';
import locationAddress from '@/assets/visuals/locationAddress.png';
import noteSign from '@/assets/visuals/note.png';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { FooterBar, FooterButton } from '@/core/ui/FooterBar';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { OrderSection } from '@/core/ui/OrderSection';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { Timeline } from '@/core/ui/Timeline';
import { ValueRow } from '@/core/ui/ValueRow';
import { isYes } from '@/core/utils/isYes';
import { useAppNavigation } from '@/core/utils/routes';
import { parcelTimelineLabels } from '@/core/utils/statusLabels';
import { formatDate } from '@/core/utils/times';
import { capitalizeWords } from '@/core/utils/words';
import { DeliveredBy } from '@/features/orders/DeliveredBy';
import { InvoiceRow } from '@/features/orders/InvoiceRow';
import { rateCourier } from '@/features/orders/rateCourier';
import { OrderCharges } from '@/features/tracking/OrderCharges';
import type { ParcelDetailsResponse } from '../../types';
import { PackageLine } from '../PackageLine';
import { chargesOf } from './charges';
import { ReceiptCard } from './ReceiptCard';

export function ParcelDetails({ details: { parcel, timeLogs } }: { details: ParcelDetailsResponse }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const [isProofOpen, setIsProofOpen] = useState(false);
  const { orderId, canRequestEinvoice, riderName, deliveryInstructions, deliveryProofUrl } = parcel;
  const isDelivered = parcel.orderStatus === 'delivered';

  const requestInvoice = isYes(canRequestEinvoice)
    ? () => navigation.navigate('Einvoice', { orderId, order: { parcel }, orderType: 'parcel' })
    : undefined;

  return (
    <>
      <Timeline
        steps={(timeLogs ?? []).map(({ id, status, time }) => ({
          id,
          time,
          label: parcelTimelineLabels[status] ?? status,
        }))}
      />
      <ScreenScroll showsVerticalScrollIndicator={false} style={styles.page}>
        {isDelivered && <ReceiptCard parcel={parcel} onInvoice={requestInvoice} />}
        <OrderSection sign={locationAddress} title={t('parcel.details.deliveryTo')}>
          <CustomText style={styles.text}>{parcel.recipientAddress}</CustomText>
          {!!riderName && <DeliveredBy name={riderName} photo={parcel.riderProfile} />}
        </OrderSection>
        <OrderSection sign="package-variant-closed" title={t('parcel.details.serviceName')}>
          <PackageLine text={capitalizeWords(parcel.packageType)} amount={parcel.basePrice} />
        </OrderSection>
        <OrderCharges
          rows={chargesOf(parcel, t)}
          total={parcel.totalPrice}
          totalLabel={t('parcel.details.totalAmount')}
        />
        <OrderSection sign={noteSign} title={t('parcel.details.orderDetailsTitle')}>
          <ValueRow label={t('parcel.details.orderId')} value={parcel.trackingNumber} />
          <ValueRow
            label={t('parcel.details.orderTime')}
            value={formatDate(parcel.dateAdded, 'dd MMMM yyyy, hh:mm a')}
          />
          {!!deliveryInstructions && (
            <>
              <CustomText style={styles.label}>{t('parcel.details.instructions')}</CustomText>
              <CustomText style={styles.text}>{deliveryInstructions}</CustomText>
            </>
          )}
          {requestInvoice && <InvoiceRow onPress={requestInvoice} />}
        </OrderSection>
        {!!deliveryProofUrl && (
          <Press onPress={() => setIsProofOpen(true)} style={styles.proof}>
            <CustomText style={styles.link}>{t('parcel.details.viewProof')}</CustomText>
          </Press>
        )}
      </ScreenScroll>
      {isDelivered && !parcel.isRated && (
        <FooterBar>
          <FooterButton label={t('shared.rating')} onPress={() => rateCourier(parcel)} />
        </FooterBar>
      )}
      <ImageViewerModel
        isVisible={isProofOpen}
        onClose={() => setIsProofOpen(false)}
        imageUri={deliveryProofUrl}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  text: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 20 },
  proof: { alignSelf: 'center', padding: 16 },
  link: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
