import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ReceiptViewer } from '@/features/orders/ReceiptViewer';
import type { ParcelOrder } from '@/features/orders/types';

type Props = {
  parcel: ParcelOrder;
  /** Missing when no e-invoice can be requested. */
  onInvoice?: () => void;
};

/** The papers of a delivered parcel. */
export function ReceiptCard({ parcel, onInvoice }: Props) {
  const t = useTranslate();
  const [isReceiptOpen, setIsReceiptOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Paper
        icon="receipt-text-outline"
        title={t('parcel.details.downloadReceipt')}
        text={t('parcel.details.receiptDescription')}
        onPress={() => setIsReceiptOpen(true)}
      />
      {onInvoice && (
        <>
          <View style={styles.divider} />
          <Paper
            icon="file-document-outline"
            title="E Invoice"
            text="View electronic invoice"
            isNew
            onPress={onInvoice}
          />
        </>
      )}
      <ReceiptViewer
        visible={isReceiptOpen}
        onClose={() => setIsReceiptOpen(false)}
        orderData={{ order: { parcel } }}
        title="Parcel Receipt"
      />
    </View>
  );
}

type PaperProps = { icon: IconName; title: string; text: string; isNew?: boolean; onPress: () => void };

function Paper({ icon, title, text, isNew, onPress }: PaperProps) {
  return (
    <Press onPress={onPress} style={styles.paper}>
      <View style={styles.head}>
        <Icon name={icon} size={20} color={colors.primary} />
        <CustomText numberOfLines={1} style={styles.title}>
          {title}
        </CustomText>
        {isNew && <CustomText style={styles.new}>NEW</CustomText>}
      </View>
      <CustomText style={styles.text}>{text}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    gap: 12,
    backgroundColor: colors.surfaceLight,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  divider: { width: 1, backgroundColor: colors.line },
  paper: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: {
    flexShrink: 1,
    color: colors.textMain,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.base,
  },
  new: {
    paddingHorizontal: 4,
    overflow: 'hidden',
    backgroundColor: colors.danger,
    borderRadius: borderRadius.md,
    color: colors.white,
    fontFamily: fonts.bold,
    fontSize: 9,
  },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
