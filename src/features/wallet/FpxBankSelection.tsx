import { useState } from 'react';
import { Container } from '@/core/ui/Container';
import { Header } from '@/core/ui/Header';
import { ScreenFooter } from '@/core/ui/ScreenFooter';
import { SearchBar } from '@/core/ui/SearchBar';
import { useAppNavigation, useParams } from '@/core/utils/routes';
import { AmountCard } from './components/fpx/AmountCard';
import { BankList } from './components/fpx/BankList';
import { useGetFpxBanksQuery } from './fpxApi';

/** First step of a payment by online banking: choosing the bank. */
export function FpxBankSelection() {
  const payment = useParams('FpxBankSelection');
  const navigation = useAppNavigation();
  const { data: banks } = useGetFpxBanksQuery();
  const [searchText, setSearchText] = useState('');
  const [chosenId, setChosenId] = useState<string | null>(null);
  const chosen = banks?.find(({ id, offline }) => id === chosenId && !offline);

  return (
    <Container enableKeyboardAvoiding="android">
      <Header heading="Select Your Bank" showBackIcon onBackPress={navigation.goBack} />
      <AmountCard amount={payment.amount} />
      <SearchBar placeholder="Search your bank..." value={searchText} onChangeText={setSearchText} />
      <BankList searchText={searchText} chosenId={chosen?.id} onChoose={setChosenId} />
      <ScreenFooter
        primaryLabel={chosen ? `Pay with ${chosen.name}` : 'Select a Bank to Continue'}
        disabled={!chosen}
        onPrimaryPress={() => {
          if (chosen) navigation.navigate('FpxPaymentWebView', { ...payment, buyerBankId: chosen.id });
        }}
      />
    </Container>
  );
}
