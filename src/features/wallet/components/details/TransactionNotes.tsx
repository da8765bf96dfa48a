import { StyleSheet } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { type Translate, useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { capitalizeSentences } from '@/core/utils/words';
import type { WalletTransactionDetail } from '../../transactionsApi';
import { isCancelled } from './breakdown';
import { DetailsCard } from './DetailsCard';

/** A message from the operator, and the reason for a refund. */
export function TransactionNotes({ details }: { details: WalletTransactionDetail }) {
  const t = useTranslate();
  const message = capitalizeSentences(details.adminMessage?.trim());
  const refundNote = refundNoteOf(details, t);
  return (
    <>
      {message ? (
        <DetailsCard>
          <CustomText style={styles.message}>{message}</CustomText>
        </DetailsCard>
      ) : null}
      {refundNote && (
        <DetailsCard style={styles.refund}>
          <CustomText style={styles.refundText}>{refundNote}</CustomText>
        </DetailsCard>
      )}
    </>
  );
}

function refundNoteOf(details: WalletTransactionDetail, t: Translate): string | undefined {
  if (details.isMenuRefund === 1) return t('transactionDetails.refundNote');
  if (!isCancelled(details)) return undefined;
  return details.orderType === 'provider'
    ? t('transactionDetails.bookingCancelRefundNote')
    : t('transactionDetails.cancelledOrderRefundNote');
}

const styles = StyleSheet.create({
  message: { color: colors.muted, fontSize: fontSizes.base, lineHeight: 19 },
  refund: { backgroundColor: colors.surface, borderLeftWidth: 4, borderLeftColor: colors.primaryDark },
  refundText: {
    color: colors.primaryDark,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    lineHeight: 19,
  },
});
