/*
 * Takes an account number and an amount, and leads them through a check and a review to the
 * payment. Phone and utility bills share one component; the route name selects the texts, the
 * parameters and the kind of purchase. Account and amount are kept as typed text, and price,
 * faults and the pending order are derived from them on every render. `useBillCheck` looks up the
 * bill, while `useBillPurchase` starts the payment and supplies the state of the review dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CardInput } from '@/core/ui/CardInput';
import { Container } from '@/core/ui/Container';
import { CustomText } from '@/core/ui/CustomText';
import { digitKeyboard } from '@/core/ui/digitKeyboard';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { amountText, formatCurrency, readAmount } from '@/core/utils/money';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { stopTyping } from '@/core/utils/stopTyping';
import { BillDetailsPanel } from './components/bill/BillDetailsPanel';
import { type BillKind, billKinds } from './components/bill/billKinds';
import { CheckButton } from './components/bill/CheckButton';
import { Notes } from './components/bill/Notes';
import { useBillCheck } from './components/bill/useBillCheck';
import { CustomerPhone } from './components/purchase/CustomerPhone';
import { NextButton } from './components/purchase/NextButton';
import { NumberInput } from './components/purchase/NumberInput';
import {
  amountFault,
  isWrongNumber,
  proposedNumber,
  typedAmountFault,
  typedNumberFault,
} from './components/purchase/numberRules';
import { ProviderRow } from './components/purchase/ProviderRow';
import { ReviewOrderModal } from './components/purchase/ReviewOrderModal';
import { useBillPurchase } from './components/purchase/useBillPurchase';

/**
 * The name given here has to be the route under which the screen is opened, because `useParams`
 * reads the product by it.
 */
export const PhoneBillPayment = () => <BillPayment screen="PhoneBillOrder" />;

export const UtilityBillPayment = () => <BillPayment screen="UtilityBillOrder" />;

/** Looks up what is owed on an account, and pays any amount to it. */
function BillPayment({ screen }: { screen: BillKind }) {
  const t = useTranslate();
  const navigation = useAppNavigation();
  const product = useParams(screen);
  const { info, convenienceFee, providerName, userNumber } = product;
  const { min_length, max_length, min_amount, max_amount } = info.validator;
  const texts = billKinds[screen](t, info.validator);
  // Only the starting value: the customer can overwrite the proposed number, and later changes of
  // the parameter do not reach the field.
  const [account, setAccount] = useState(proposedNumber(userNumber));
  const [amount, setAmount] = useState('');
  // An amount read as 0 becomes `undefined`, so it counts as no price at all and the purchase
  // below gets `null` instead of an order.
  const price = readAmount(amount) || undefined;
  const { details, check, isChecking } = useBillCheck(info.code, account);
  // The account is sent both as the receiver and as the phone number, also for utility bills. The
  // number in the `CustomerPhone` field is not passed on from here.
  const { begin, isPaying, review } = useBillPurchase(
    screen,
    product,
    price ? { price, receiver: account, phoneNumber: account } : null,
  );
  // These two are for the lines under the fields, where a fault takes the place of the usual
  // limits. They are worked out anew with each keystroke, whereas the checks in `hasAccount` and
  // `goOn` run on a press.
  const wrongAccount = typedNumberFault(account, info.validator);
  const wrongAmount = typedAmountFault(amount, info.validator);

  /** Whether the account can exist. If not, the customer is told. */
  function hasAccount(): boolean {
    // Guards the lookup as well as the payment, so neither starts with a number that the
    // provider's rules exclude.
    if (!isWrongNumber(account, info.validator)) return true;
    showError(`Please enter a valid account/mobile number (${min_length}-${max_length} digits)`);
    return false;
  }

  // Checks the account first and stops at the first fault, so the customer sees one message at a
  // time. Looking up the bill is not required: `details` plays no part here.
  function goOn() {
    if (!hasAccount()) return;
    // `wrongAmount` counts only if `amountFault` finds nothing, so the message about the price
    // goes first.
    const fault = amountFault(price, info.validator) ?? wrongAmount;
    if (fault) return showError(fault);
    begin();
  }

  // The check button stays disabled below the minimum length: with a `min_length` of 10, nine
  // characters are too few. Enough characters can still form a wrong number, hence `hasAccount`
  // before `check`. The review shows the current account, amount and fee; the fee has a row of its
  // own and is not added to the amount.
  return (
    <Container enableKeyboardAvoiding>
      <Header heading={texts.title} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.content}>
        <ProviderRow picture={info.img_src} name={providerName} text={texts.subtitle} />
        <View style={styles.block}>
          <NumberInput
            label={texts.account}
            number={account}
            onChange={setAccount}
            validator={info.validator}
            corner={
              <CheckButton
                isBusy={isChecking}
                disabled={account.length < min_length}
                onPress={() => hasAccount() && check()}
              />
            }
          />
          <CustomText style={[styles.limits, wrongAccount !== null && styles.wrong]}>
            {wrongAccount ?? texts.length}
          </CustomText>
        </View>
        {details && <BillDetailsPanel details={details} account={account} accountLabel={texts.account} />}
        <View style={styles.block}>
          <CardInput
            label={texts.amount}
            placeholder="0"
            keyboardType={digitKeyboard}
            value={amount}
            onChangeText={(text) => setAmount(stopTyping(amountText(text), amount, 6))}
          />
          <CustomText style={[styles.limits, wrongAmount !== null && styles.wrong]}>
            {wrongAmount ?? `RM ${formatCurrency(min_amount)} - RM ${formatCurrency(max_amount)}`}
          </CustomText>
        </View>
        <CustomerPhone placeholder={texts.customerPhone} />
        <Notes title={providerName} lines={texts.notes} />
      </ScreenScroll>
      <NextButton isBusy={isPaying} onPress={goOn} />
      <ReviewOrderModal
        {...review}
        rows={[
          [texts.review.account, account],
          [texts.review.amount, `RM${formatCurrency(price)}`],
          [texts.review.fee, `RM${formatCurrency(convenienceFee)}`],
        ]}
      />
    </Container>
  );
}

/**
 * `wrong` comes after `limits` in the style arrays, so its colour wins over the muted one.
 */
const styles = StyleSheet.create({
  /** The end stays clear of the round button. */
  content: { padding: 16, paddingBottom: 104, gap: 14 },
  block: { gap: 6 },
  limits: { paddingHorizontal: 4, color: colors.textMuted, fontSize: fontSizes.sm },
  wrong: { color: colors.danger },
});
