import { useIsFocused } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { queryClient } from '@/core/api/queryClient';
import { colors, fontSizes } from '@/core/config/theme';
import { isWebLink } from '@/core/platform/isWebLink';
import type { WebPageHandle } from '@/core/platform/types';
import { WebPage } from '@/core/platform/WebPage';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { useDialog } from '@/core/ui/DialogProvider';
import { Header } from '@/core/ui/Header';
import { useAppNavigation, useOpenInsteadOf, useParams } from '@/core/utils/routes';
import { useBackPress } from '@/core/utils/useBackPress';
import { bankFormPage } from './bank/bankFormPage';
import { bankPurchases } from './bank/bankPurchases';
import { initiateFpxPayment } from './bank/fpxApi';
import { isReturnAddress, READ_PAGE_SCRIPT, resultInAddress, resultInPage } from './bank/fpxReturn';
import { outcomeOf } from './bank/outcomeOf';
import { PaymentProblem } from './bank/PaymentProblem';
import { SecuredByFpx } from './bank/SecuredByFpx';
import type { FpxResult } from './bank/types';

const MAY_BE_PAID =
  'Your payment may have already been submitted to the bank. If you approved it, your order will still be processed automatically.';

const NOT_STARTED = 'Payment Initiation Failed';

/** Second step of a payment by online banking: the customer approves it on the bank's own pages. */
export function FpxPaymentWebView() {
  const { callbackRoute, ...payment } = useParams('FpxPaymentWebView');
  const navigation = useAppNavigation();
  const openInsteadOf = useOpenInsteadOf();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const { showConfirmationDialog, hideDialog } = useDialog();
  const page = useRef<WebPageHandle>(null);
  const hasReachedBank = useRef(false);
  const hasResult = useRef(false);
  const [result, setResult] = useState<FpxResult | null>(null);
  const [problem, setProblem] = useState<{ title: string; message: string } | null>(null);

  const { mutate: initiate, data: form } = useMutation({
    mutationFn: initiateFpxPayment,
    onError: ({ message }) =>
      setProblem({ title: NOT_STARTED, message: message || 'Something went wrong. Please try again.' }),
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit is one payment
  useEffect(() => initiate(payment), []);

  // The bank may answer while another screen is on top.
  const { confirmParams, sellerOrderNo } = payment;
  useEffect(() => {
    if (!result || !isFocused) return;
    openInsteadOf(['FpxBankSelection', 'FpxPaymentWebView'], callbackRoute, {
      fpxResult: result,
      confirmParams,
      sellerOrderNo,
    });
  }, [result, isFocused, openInsteadOf, callbackRoute, confirmParams, sellerOrderNo]);

  // The backend may have made the order although the bank has not answered here: reload everything.
  const leaveBank = useEffectEvent(() => {
    if (hasReachedBank.current && !hasResult.current) queryClient.invalidateQueries();
  });
  useEffect(() => () => leaveBank(), []);

  /** The bank may report the result more than once. */
  function take(found: FpxResult | null): boolean {
    if (!found) return false;
    if (hasResult.current) return true;
    hasResult.current = true;
    bankPurchases.get(sellerOrderNo)?.note(outcomeOf(found));
    setResult(found);
    // The question whether to leave the bank.
    hideDialog();
    return true;
  }

  function noteBank(address: string) {
    if (isWebLink(address)) hasReachedBank.current = true;
  }

  function mayLoad(address: string): boolean {
    noteBank(address);
    if (hasResult.current) return false;
    return !(isReturnAddress(address) && take(resultInAddress(address, payment)));
  }

  function goBack() {
    if (!hasReachedBank.current || hasResult.current) return navigation.goBack();
    showConfirmationDialog({
      title: 'Payment In Progress',
      message: `${MAY_BE_PAID}\n\nAre you sure you want to go back?`,
      confirmText: 'Go Back',
      cancelText: 'Stay',
      onConfirm: navigation.goBack,
    });
  }
  useBackPress(goBack);

  function notePageFailure() {
    setProblem(
      hasReachedBank.current
        ? { title: 'Payment Interrupted', message: MAY_BE_PAID }
        : { title: NOT_STARTED, message: 'Failed to load payment page.' },
    );
  }

  return (
    <Container enableKeyboardAvoiding="android">
      <Header heading="FPX Payment" showBackIcon onBackPress={goBack} />
      {problem ? (
        <PaymentProblem {...problem} onBackPress={navigation.goBack} />
      ) : (
        <>
          <SecuredByFpx />
          <View style={[styles.page, { paddingBottom: bottom }]}>
            {form ? (
              <WebPage
                ref={page}
                html={bankFormPage(form)}
                loadsOnce
                shouldLoad={mayLoad}
                onLoadStart={noteBank}
                onLoadEnd={(address) => {
                  if (isReturnAddress(address) && !hasResult.current) page.current?.run(READ_PAGE_SCRIPT);
                }}
                onMessage={(text, address) => {
                  if (isReturnAddress(address)) take(resultInPage(text, address, payment));
                }}
                onError={notePageFailure}
              />
            ) : (
              <View style={styles.waiting}>
                <ActivityIndicator size="large" color={colors.primary} />
                <CustomText style={styles.text}>Connecting to your bank...</CustomText>
              </View>
            )}
          </View>
        </>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  text: { color: colors.muted, fontSize: fontSizes.base },
});
