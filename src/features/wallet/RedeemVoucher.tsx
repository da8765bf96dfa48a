import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, Keyboard, StyleSheet, View } from 'react-native';
import { replyText } from '@/core/api/failureText';
import { Refusal } from '@/core/api/Refusal';
import { refreshWallet } from '@/core/api/refresh';
import { platformVariant } from '@/core/config/platformVariant';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useUserId } from '@/core/store/currentUser';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { CustomTextInput } from '@/core/ui/CustomTextInput';
import { disc } from '@/core/ui/disc';
import { Header } from '@/core/ui/Header';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { ringgit } from '@/core/utils/money';
import { useCloseScreen, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { showToast } from '@/core/utils/showToast';
import { stopTyping } from '@/core/utils/stopTyping';
import { useOneRun } from '@/core/utils/useOneRun';
import { endTopupSearches } from '@/features/payments/endTopupSearches';
import { redeemVoucher } from './topupApi';
import { WalletCard } from './WalletCard';

const LONGEST_CODE = 20;

const codeIn = (text: string) => text.replace(/[^a-z\d]/gi, '');

/** Adds the value of a voucher code to the wallet. */
export function RedeemVoucher() {
  const close = useCloseScreen();
  const userId = useUserId();
  const [code, setCode] = useState(useParams('RedeemVoucher').voucherCode ?? '');
  const [isRedeemed, setRedeemed] = useState(false);
  const { isRunning, run } = useOneRun();
  const voucherCode = code.trim().toUpperCase();
  const isValid = voucherCode.length >= 10 && voucherCode.length <= LONGEST_CODE;
  const isWrong = code !== '' && !isValid;

  const closeNow = useEffectEvent(close);
  useEffect(() => {
    if (!isRedeemed) return;
    const timer = setTimeout(() => closeNow(), 1500);
    return () => clearTimeout(timer);
  }, [isRedeemed]);

  async function redeem() {
    Keyboard.dismiss();
    try {
      const amount = await redeemVoucher({ userId, voucherCode });
      endTopupSearches(userId);
      refreshWallet(userId);
      const text = `${ringgit(amount)} has been added to your VuzezuZed wallet`;
      showToast('success', 'Success', text, 3000);
      setCode('');
      setRedeemed(true);
    } catch (failure) {
      if (failure instanceof Refusal) return showError(failure.message || REFUSED, { visibleFor: 3000 });
      // The answer may be lost although the code was redeemed.
      endTopupSearches(userId);
      refreshWallet(userId);
      showError(replyText(failure, NOT_KNOWN), { visibleFor: 6000 });
    }
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header
        heading="Redeem Voucher"
        showBackIcon
        onBackPress={close}
        RightComponent={
          <Press
            aria-label="Redeem"
            aria-busy={isRunning}
            disabled={!isValid || isRunning}
            hitSlop={12}
            onPress={() => run(redeem)}
          >
            {isRunning ? (
              <ActivityIndicator size="small" color={colors.primary} />
            ) : (
              <CustomText style={[styles.redeem, !isValid && styles.disabled]}>Redeem</CustomText>
            )}
          </Press>
        }
      />
      <ScreenScroll contentContainerStyle={styles.content}>
        <WalletCard />
        <View style={styles.intro}>
          <View style={styles.badge}>
            <Icon name="gift-outline" size={32} color={colors.primary} />
          </View>
          <CustomText role="heading" style={styles.title}>
            Enter Voucher Code
          </CustomText>
          <CustomText style={styles.text}>
            Enter your voucher code below to add funds to your VuzezuZed wallet. You can use these funds for
            food delivery, bill payments, and more.
          </CustomText>
        </View>
        <CustomTextInput
          aria-label="Voucher code"
          placeholder="Enter voucher code"
          value={code}
          onChangeText={(text) => setCode(stopTyping(codeIn(text), code, LONGEST_CODE))}
          autoCapitalize="characters"
          // Without a cursor, Android doesn't let anybody paste.
          caretHidden={platformVariant === 'ios'}
          cursorColor="transparent"
          returnKeyType="done"
          editable={!isRunning}
          error={isWrong && 'Voucher code must be between 10 and 20 characters'}
          textStyle={[styles.code, isWrong && { color: colors.danger }]}
        />
        <HowTo />
      </ScreenScroll>
    </Container>
  );
}

const NOT_KNOWN =
  "We don't know yet whether this voucher was redeemed. Please look at your balance before you try again.";
const REFUSED = 'Unable to redeem voucher. Please check the code and try again.';

const STEPS = [
  'Enter your voucher code in the field above',
  'Tap "Redeem Voucher" to add funds to your wallet',
  'Funds will be available immediately after redemption',
  'Each voucher code can only be used once',
];

function HowTo() {
  return (
    <View style={styles.card}>
      <CustomText role="heading" style={styles.cardTitle}>
        How to Redeem
      </CustomText>
      {STEPS.map((step) => (
        <CustomText key={step} style={styles.step}>
          • {step}
        </CustomText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  redeem: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  disabled: { color: colors.placeholder },
  content: { padding: 16, gap: 20 },
  intro: { alignItems: 'center', gap: 8 },
  badge: disc(64, colors.primaryLight),
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.xl },
  text: { color: colors.textMuted, fontSize: fontSizes.base, lineHeight: 20, textAlign: 'center' },
  code: { fontFamily: fonts.semiBold, letterSpacing: 2 },
  card: { gap: 8, padding: 16, backgroundColor: colors.white, borderRadius: borderRadius['2xl'] },
  cardTitle: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  step: { color: colors.muted, fontSize: fontSizes.sm, lineHeight: 18 },
});
