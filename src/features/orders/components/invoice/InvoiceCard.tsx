import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { openWebLink } from '@/core/platform/links';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';
import { formatDate } from '@/core/utils/times';
import type { EinvoiceRecord } from '../../einvoiceApi';
import { invoiceTexts } from './invoiceTexts';

/** A requested e-invoice, with a link to the document once it is issued. */
export const InvoiceCard = memo(function InvoiceCard({ invoice }: { invoice: EinvoiceRecord }) {
  const t = useTranslate();
  const { status, invoiceUrl } = invoice;
  const isIssued = status === 'uploaded';
  const { title, line, amount, items } = invoiceTexts(invoice);

  return (
    <View style={styles.card}>
      <View style={styles.between}>
        <CustomText style={styles.soft}>Order #{invoice.orderId}</CustomText>
        <CustomText style={styles.soft}>{formatDate(invoice.dateAdded)}</CustomText>
      </View>
      <View style={styles.main}>
        <Tile kind={invoice.orderType} />
        <View style={styles.texts}>
          <CustomText numberOfLines={2} style={styles.name}>
            {title}
          </CustomText>
          <CustomText numberOfLines={1} style={styles.soft}>
            {line}
          </CustomText>
          <CustomText style={styles.name}>
            {ringgit(amount)} <CustomText style={styles.soft}>{items}</CustomText>
          </CustomText>
        </View>
      </View>
      <View style={[styles.between, styles.footer]}>
        <CustomText style={[styles.status, { color: isIssued ? colors.positive : colors.warning }]}>
          {t(`profile.invoice.status.${isIssued ? 'completed' : 'pending'}`)}
        </CustomText>
        {isIssued && invoiceUrl && (
          <Press hitSlop={10} onPress={() => openWebLink(invoiceUrl).catch(() => {})} style={styles.view}>
            <CustomText style={styles.viewText}>{t('profile.invoiceCard.buttons.view')}</CustomText>
          </Press>
        )}
      </View>
    </View>
  );
});

function Tile({ kind }: { kind: EinvoiceRecord['orderType'] }) {
  switch (kind) {
    case 'billing':
      return (
        <View style={[styles.tile, styles.paper]}>
          <Icon name="file-document-outline" size={32} color={colors.primary} />
        </View>
      );
    case 'provider':
      return (
        <View style={[styles.tile, styles.filled]}>
          <Icon name="briefcase-outline" size={32} color={colors.white} />
        </View>
      );
    case 'parcel':
      return <Picture source={boxImage} fit="contain" style={[styles.tile, styles.paper]} />;
    default:
      return <Picture source={restPlaceholder} style={styles.tile} />;
  }
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    gap: 12,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  between: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  soft: { color: colors.textMuted, fontFamily: fonts.regular, fontSize: fontSizes.sm },
  main: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tile: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.lg,
  },
  paper: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.mutedBorder },
  filled: { backgroundColor: colors.primary },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  footer: { minHeight: 36, paddingTop: 12, borderTopWidth: 1, borderColor: colors.mutedBorder },
  status: { fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  view: {
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.primary,
    borderRadius: borderRadius.full,
  },
  viewText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.xs * 1.1 },
});
