/*
 * Shows what was booked, when, where and with which notes, as a card of labelled rows. Below them
 * come a row that leads to the e-invoice and the completion PIN, each only when the booking
 * qualifies. All of it is read from the booking passed in; the card keeps no state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { Spoken } from '@/core/ui/Spoken';
import { useServicesNavigation } from '@/core/utils/routes';
import { formatDate } from '@/core/utils/times';
import { RequestNow } from '@/features/orders/RequestNow';
import { canRequestInvoice, isOff } from '../../bookingRules';
import type { ServiceBooking } from '../../types';
import { StatusPill } from '../StatusPill';
import { cardStyles } from './cardStyles';

export function BookingInformation({ booking }: { booking: ServiceBooking }) {
  const { id, status, serviceName, categoryName, subCategoryName, bookingTime, issueDetails, note } = booking;
  // The service's own name wins. Without it, the categories stand in: 'Plumbing' and 'Leaks' give
  // 'Plumbing - Leaks', and 'Plumbing' alone gives no dash, because filter drops empty parts
  // before the join. With none of the three the result is '' and the row is left out.
  const service = serviceName || [categoryName, subCategoryName].filter(Boolean).join(' - ');
  const navigation = useServicesNavigation();
  const requestInvoice = () =>
    navigation.navigate('Einvoice', { orderId: id, order: booking, orderType: 'provider' });

  // Rows without a value are left out, except the address, which then reads 'N/A'. The tests use
  // !! because a bare '' or 0 before && would itself be rendered, and React Native doesn't accept
  // text outside a text component.
  return (
    <View style={cardStyles.card}>
      <View style={cardStyles.row}>
        <CustomText role="heading" style={cardStyles.title}>
          Booking Information
        </CustomText>
        <Spoken text={status}>
          <StatusPill status={status} />
        </Spoken>
      </View>
      <InfoRow label="Booking ID" value={`#${id}`} />
      {!!service && <InfoRow label="Service" value={service} />}
      {!!bookingTime && (
        <InfoRow label="Date & Time" value={formatDate(bookingTime, 'dd MMM yyyy, h:mm a')} />
      )}
      <InfoRow label="Address" value={booking.address || 'N/A'} />
      {!!issueDetails && <InfoRow label="Issue Details" value={issueDetails} />}
      {!!note && <InfoRow label="Note to Technician" value={note} />}
      {canRequestInvoice(booking) && (
        <Press pressedOpacity={0.7} onPress={requestInvoice}>
          <InfoRow label="E-Invoice" value={<RequestNow />} />
        </Press>
      )}
      {!!booking.pin && !isOff(booking) && <Pin pin={booking.pin} />}
    </View>
  );
}

/**
 * A string is wrapped in the value's text style; anything else is rendered as it is, like the
 * RequestNow element. A number would end up outside a text component, so callers turn it into a
 * string first, as with the booking ID.
 */
function InfoRow({ label, value }: { label: string; value: ReactNode }) {
  return (
    <View style={styles.info}>
      <View style={styles.bullet} />
      <View style={styles.texts}>
        <CustomText style={styles.label}>{label}</CustomText>
        {typeof value === 'string' ? <CustomText style={styles.value}>{value}</CustomText> : value}
      </View>
    </View>
  );
}

/**
 * Expects a PIN that is set: the caller leaves the box out when there is none or when isOff holds
 * for the booking.
 */
function Pin({ pin }: { pin: string | number }) {
  return (
    <View style={styles.pinBox}>
      <CustomText style={styles.label}>Completion PIN</CustomText>
      <CustomText style={styles.pin}>{pin}</CustomText>
      <CustomText style={styles.pinHint}>
        Please provide this PIN to the service provider when they complete your order. This PIN is required to
        confirm the completion of the service.
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', gap: 12 },
  bullet: { width: 8, height: 8, marginTop: 5, backgroundColor: colors.primary, borderRadius: 4 },
  texts: { flex: 1, gap: 2 },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base, lineHeight: 20 },
  pinBox: {
    padding: 16,
    alignItems: 'center',
    gap: 6,
    backgroundColor: colors.surface,
    borderRadius: borderRadius.xl,
  },
  pin: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes['4xl'], letterSpacing: 8 },
  pinHint: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18, textAlign: 'center' },
});
