import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { queryClient } from '@/core/api/queryClient';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { ringgit } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { useBackPress } from '@/core/utils/useBackPress';
import { outcomeOf } from './bank/outcomeOf';
import { ReceiptRows } from './bank/ReceiptRows';
import { exitOf } from './bank/receipt';
import { SecuredByFpx } from './bank/SecuredByFpx';
import { StatusReveal } from './bank/StatusReveal';
import { useBankPurchase } from './bank/useBankPurchase';
import { useWayBack } from './bank/useWayBack';
import { PaymentNotice } from './PaymentNotice';

const titles = {
  approved: { text: 'Payment Successful', color: colors.darkGreen },
  pending: { text: 'Payment Pending', color: colors.textMain },
  refused: { text: 'Payment Failed', color: colors.danger },
};

const NOT_DECIDED =
  'Your bank has not confirmed it yet. If you approved it, your order will still be processed automatically.';

/** Last step of a payment by online banking: its result. The backend makes the order itself. */
export function FpxPaymentReceipt() {
  const { fpxResult, confirmParams, sellerOrderNo = '' } = useParams('FpxPaymentReceipt');
  const { orderType } = confirmParams;
  const navigation = useAppNavigation();
  const outcome = outcomeOf(fpxResult);
  const isPending = outcome === 'pending';
  const isRefused = outcome === 'refused';
  const { isBought, missing } = useBankPurchase(sellerOrderNo, isPending ? 'perhaps' : !isRefused);

  const tryAgain = useWayBack(orderType);
  const leave = () => navigation.reset(exitOf(orderType));
  useBackPress(isRefused ? null : leave);

  // The backend makes the order, but no reply tells the app: reload everything.
  useEffect(() => {
    if (!isRefused || isBought) queryClient.invalidateQueries();
  }, [isRefused, isBought]);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && !isPending) missing?.noteAsMissing();
  }, [isFocused, isPending, missing]);

  // An alert tells that the bank has confirmed it after all.
  const isOutdated = isFocused && isPending && isBought;
  const leaveOutdated = useEffectEvent(leave);
  useEffect(() => {
    if (isOutdated) leaveOutdated();
  }, [isOutdated]);

  return (
    <Container>
      <Header heading="Payment Receipt" />
      <ScreenScroll contentContainerStyle={styles.content}>
        <StatusReveal outcome={outcome}>
          <CustomText role="heading" style={[styles.status, { color: titles[outcome].color }]}>
            {titles[outcome].text}
          </CustomText>
          <CustomText style={styles.amount}>{ringgit(fpxResult.amount)}</CustomText>
          <CustomText style={styles.description}>
            {isPending ? NOT_DECIDED : fpxResult.transactionStatusDescription}
          </CustomText>
          {missing && !isPending && (
            <PaymentNotice role="alert" style={styles.missing}>
              {missing.missingText}
            </PaymentNotice>
          )}
          <ReceiptRows result={fpxResult} />
          <SecuredByFpx />
        </StatusReveal>
      </ScreenScroll>
      <ScreenFooter
        primaryLabel={isRefused ? 'Try Again' : 'View Orders'}
        primaryColor={isRefused ? colors.danger : colors.primary}
        onPrimaryPress={isRefused ? tryAgain : leave}
      />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  status: {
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
  missing: { marginTop: -8, marginBottom: 16 },
  description: { marginBottom: 24, color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
});
