import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { queryClient } from '@/core/api/queryClient';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { onBackPress } from '@/core/platform/back';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { ReceiptRows } from './bank/ReceiptRows';
import { exitOf } from './bank/receipt';
import { SecuredByFpx } from './bank/SecuredByFpx';
import { StatusReveal } from './bank/StatusReveal';
import { useBankPurchase } from './bank/useBankPurchase';

/** Last step of a payment by online banking: its result. The backend makes the order itself. */
export function FpxPaymentReceipt() {
  const { fpxResult, confirmParams, sellerOrderNo = '' } = useParams('FpxPaymentReceipt');
  const navigation = useAppNavigation();
  const isPaid = fpxResult.transactionStatus === 'Successful';
  const { isBought, isMissing } = useBankPurchase(sellerOrderNo, isPaid);

  const leave = () => navigation.reset(exitOf(isPaid ? confirmParams.orderType : 'none'));

  const leaveByBack = useEffectEvent(() => {
    leave();
    return true;
  });

  useEffect(() => (isPaid ? onBackPress(() => leaveByBack()) : undefined), [isPaid]);

  // The backend makes the order, but no reply tells the app: reload everything.
  useEffect(() => {
    if (isPaid || isBought) queryClient.invalidateQueries();
  }, [isPaid, isBought]);

  return (
    <Container>
      <Header heading="Payment Receipt" />
      <ScreenScroll contentContainerStyle={styles.content}>
        <StatusReveal isPaid={isPaid}>
          <CustomText role="heading" style={[styles.status, !isPaid && { color: colors.danger }]}>
            {isPaid ? 'Payment Successful' : 'Payment Failed'}
          </CustomText>
          <CustomText style={styles.amount}>{ringgit(fpxResult.amount)}</CustomText>
          <CustomText style={styles.description}>{fpxResult.transactionStatusDescription}</CustomText>
          {isMissing && (
            <CustomText role="alert" style={styles.missing}>
              Your payment has arrived, but your order could not be confirmed. Please check your orders and
              your wallet.
            </CustomText>
          )}
          <ReceiptRows result={fpxResult} />
          <SecuredByFpx />
        </StatusReveal>
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={isPaid ? 'View Orders' : 'Try Again'}
        primaryColor={isPaid ? colors.primary : colors.danger}
        onPrimaryPress={leave}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  status: {
    color: colors.darkGreen,
    fontFamily: fonts.bold,
    fontSize: fontSizes['2xl'],
    textAlign: 'center',
  },
  amount: {
    marginTop: 8,
    color: colors.textMain,
    fontFamily: fonts.bold,
    fontSize: fontSizes['4xl'],
    textAlign: 'center',
  },
  missing: {
    marginTop: -8,
    marginBottom: 16,
    padding: 12,
    color: colors.textMain,
    fontSize: fontSizes.sm,
    lineHeight: 20,
    textAlign: 'center',
    backgroundColor: colors.infoBanner,
    borderRadius: borderRadius.lg,
  },
  description: { marginBottom: 24, color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
