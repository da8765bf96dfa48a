import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import boxImage from '@/assets/visuals/boxImage.png';
import restPlaceholder from '@/assets/visuals/restPlaceholder.webp';
import { colors } from '@/core/config/theme';
import { type Translate, useTranslate } from '@/core/i18n/useTranslate';
import { openWebLink } from '@/core/platform/links';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { formatDate } from '@/core/utils/times';
import { capitalizeWords } from '@/core/utils/words';
import type { EinvoiceRecord } from '../../einvoiceApi';
import { CardContent, cardStyles } from '../lists/CardContent';
import { Pill, pillStyles } from '../lists/Pill';
import { invoiceTexts } from './invoiceTexts';

/** A requested e-invoice, with a link to the document once it is issued. */
export const InvoiceCard = memo(function InvoiceCard({ invoice }: { invoice: EinvoiceRecord }) {
  const t = useTranslate();
  const { status, invoiceUrl } = invoice;
  const { title, line, amount, items } = invoiceTexts(invoice);

  return (
    <View style={cardStyles.card}>
      <View style={cardStyles.content}>
        <CardContent
          heading={`Order #${invoice.orderId ?? ''}`}
          date={formatDate(invoice.dateAdded)}
          picture={<Tile kind={invoice.orderType} />}
          name={title}
          address={line}
          amount={amount}
          items={items}
          {...statusLine(status, t)}
        />
      </View>
      {status === 'uploaded' && invoiceUrl && (
        <View style={cardStyles.buttons}>
          <Pill
            label={t('profile.invoiceCard.buttons.view')}
            color={colors.white}
            onPress={() => openWebLink(invoiceUrl).catch(() => {})}
            style={pillStyles.filled}
          />
        </View>
      )}
    </View>
  );
});

function statusLine(status: EinvoiceRecord['status'], t: Translate) {
  if (status === 'uploaded') {
    return { status: t('profile.invoice.status.completed'), statusColor: colors.positive };
  }
  if (!status || status === 'pending') {
    return { status: t('profile.invoice.status.pending'), statusColor: colors.warning };
  }
  return { status: capitalizeWords(status), statusColor: colors.textMuted };
}

function Tile({ kind }: { kind: EinvoiceRecord['orderType'] }) {
  switch (kind) {
    case 'billing':
      return (
        <View style={[cardStyles.picture, styles.centred, styles.paper]}>
          <Icon name="file-document-outline" size={32} color={colors.primary} />
        </View>
      );
    case 'provider':
      return (
        <View style={[cardStyles.picture, styles.centred, styles.filled]}>
          <Icon name="briefcase-outline" size={32} color={colors.white} />
        </View>
      );
    case 'parcel':
      return <Picture source={boxImage} fit="contain" style={[cardStyles.picture, styles.paper]} />;
    default:
      return <Picture source={restPlaceholder} style={cardStyles.picture} />;
  }
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  paper: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.mutedBorder },
  filled: { backgroundColor: colors.primary },
});
