import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { translate } from '@/core/i18n/translate';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { SearchBar } from '@/core/ui/SearchBar';
import { useKeyboardTop } from '@/core/ui/useKeyboardTop';
import { useAppNavigation, useParams, useWhenInFront } from '@/core/utils/routes';
import { showError } from '@/core/utils/showError';
import { useOneRun } from '@/core/utils/useOneRun';
import { AmountCard } from './bank/AmountCard';
import { BankList } from './bank/BankList';
import { bankPurchases } from './bank/bankPurchases';
import { useGetFpxBanksQuery } from './bank/fpxApi';
import { exitOf } from './bank/receipt';
import { useBankPurchase } from './bank/useBankPurchase';
import { useWayBack } from './bank/useWayBack';

/** First step of a payment by online banking: choosing the bank. */
export function FpxBankSelection() {
  const payment = useParams('FpxBankSelection');
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  const { data: banks } = useGetFpxBanksQuery();
  const [searchText, setSearchText] = useState('');
  const isTyping = useKeyboardTop() !== null;
  const [chosenId, setChosenId] = useState<string | null>(null);
  const chosen = banks?.find(({ id, offline }) => id === chosenId && !offline);

  // Who comes back from a bank may have approved the payment there, or still do so in the bank's app.
  const [hasBeenAtBank, setHasBeenAtBank] = useState(false);
  const isBack = useIsFocused() && hasBeenAtBank;
  const { isBought } = useBankPurchase(payment.sellerOrderNo, isBack && 'perhaps');
  const leave = useEffectEvent(() => {
    const close = () => navigation.reset(exitOf(payment.confirmParams.orderType));
    // Nobody should pay at another bank now. But what else the customer has opened meanwhile stays.
    const isAtBank = navigation.getState().routes.at(-1)?.name === 'FpxPaymentWebView';
    if (isAtBank) close();
    else whenInFront(close);
  });
  useEffect(() => {
    if (isBought) leave();
  }, [isBought]);

  const { run } = useOneRun();
  const goBack = useWayBack(payment.confirmParams.orderType);
  async function goToBank() {
    if (!chosen) return;
    const purchase = bankPurchases.get(payment.sellerOrderNo);
    if (purchase?.isOutdated()) {
      showError(translate('payments.checkAgain'), { visibleFor: 4000 });
      return goBack();
    }
    await purchase?.send();
    if (!navigation.isFocused()) return;
    setHasBeenAtBank(true);
    navigation.navigate('FpxPaymentWebView', { ...payment, buyerBankId: chosen.id });
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading="Select Your Bank" showBackIcon onBackPress={navigation.goBack} />
      {/* On small phones, it would leave no room for the banks that are found. */}
      {!isTyping && <AmountCard amount={payment.amount} />}
      <SearchBar placeholder="Search your bank..." value={searchText} onChangeText={setSearchText} />
      <BankList searchText={searchText} chosenId={chosen?.id} onChoose={setChosenId} />
      <ScreenFooter
        primaryLabel={chosen ? `Pay with ${chosen.name}` : 'Select a Bank to Continue'}
        disabled={!chosen}
        onPrimaryPress={() => run(goToBank)}
      />
    </Container>
  );
}
