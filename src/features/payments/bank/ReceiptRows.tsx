/*
 * Lists the details of a bank payment as labelled rows in a card. The rows are first gathered as
 * pairs and then drawn by one loop, so another detail needs only another pair.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { ValueRow } from '@/core/ui/ValueRow';
import { formatFpxDate } from './receipt';
import type { FpxResult } from './types';

export function ReceiptRows({ result }: { result: FpxResult }) {
  // A dash replaces empty text as well as a missing value, hence || and not ??: a result read from
  // the return address has '' for a transaction id that the bank did not send. The labels also
  // serve as React keys, so no two may be the same.
  const rows = [
    ['Transaction ID', result.fpxTransactionId || '—'],
    ['Order No.', result.sellerOrderNo || '—'],
    ['Bank', result.buyerBankId || '—'],
    ['Date', formatFpxDate(result.transactionDate)],
    ['Response Code', result.responseCode || '—'],
  ];
  return (
    <View style={styles.card}>
      <CustomText style={styles.title}>TRANSACTION DETAILS</CustomText>
      {rows.map(([label, value], index) => (
        <View key={label} style={[styles.row, index > 0 && styles.parted]}>
          <ValueRow label={label} value={value} />
        </View>
      ))}
    </View>
  );
}

/**
 * The bottom padding is only 4 because the last row brings 12 of its own, which together match the
 * 16 at the top.
 */
const styles = StyleSheet.create({
  card: { ...cardFrame, paddingTop: 16, paddingHorizontal: 16, paddingBottom: 4 },
  title: {
    marginBottom: 4,
    color: colors.muted,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    letterSpacing: 0.5,
  },
  row: { paddingVertical: 12 },
  parted: { borderTopWidth: 1, borderColor: colors.softGray },
});
