import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useTranslate } from '@/core/i18n/useTranslate';
import { ActivityModal } from '@/core/ui/ActivityModal';
import { Button } from '@/core/ui/Button';
import { Container } from '@/core/ui/Container';
import { FooterBar } from '@/core/ui/FooterBar';
import { Header } from '@/core/ui/Header';
import { ScreenScroll } from '@/core/ui/ScreenScroll';
import { amountText, readAmount } from '@/core/utils/money';
import { useAppNavigation } from '@/core/utils/routes';
import { AmountField } from './components/topup/AmountField';
import { Presets } from './components/topup/Presets';
import { topupFault } from './components/topup/topupRules';
import { useTopup } from './components/topup/useTopup';
import type { TopupPreset } from './topupApi';
import { WalletCard } from './WalletCard';

/** Adds money to the wallet. */
export function Topup() {
  const t = useTranslate();
  const navigation = useAppNavigation();

  const [text, setText] = useState('');
  const [preset, setPreset] = useState<TopupPreset | null>(null);
  const amount = readAmount(text);
  const { topUp, isPaying, canLeave } = useTopup(amount, setText);

  function type(typed: string) {
    setText(amountText(typed));
    setPreset(null);
  }

  function choose(chosen: TopupPreset) {
    Keyboard.dismiss();
    setPreset(chosen);
    setText(String(chosen.amount));
  }

  return (
    <Container enableKeyboardAvoiding>
      <Header heading={t('wallet.header')} showBackIcon onBackPress={navigation.goBack} />
      <ScreenScroll contentContainerStyle={styles.content}>
        <WalletCard />
        <AmountField text={text} fault={topupFault(amount)} onChangeText={type} />
        <Presets chosen={preset} onChoose={choose} />
      </ScreenScroll>
      <FooterBar>
        <Button
          label={t('topup.continue')}
          disabled={!amount || topupFault(amount) !== null}
          loading={isPaying}
          onPress={topUp}
        />
      </FooterBar>
      <ActivityModal isVisible={isPaying} canLeave={canLeave} />
    </Container>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 16, gap: 16 },
});
