import { StyleSheet, View } from 'react-native';
import walletCard from '@/assets/visuals/walletCard.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { formatCurrency } from '@/core/utils/money';
import { useGetWalletAmountQuery } from './walletApi';

/** The customer's balance, asked for anew wherever it is shown. Every other reply that brings one changes it too. */
export function WalletCard() {
  const t = useTranslate();
  const user = useAppSelector(({ auth }) => auth.user);
  useGetWalletAmountQuery(user?.id);
  return (
    <View style={styles.card}>
      <Picture source={walletCard} style={StyleSheet.absoluteFill} />
      <CustomText style={styles.label}>{t('wallet.card.balanceLabel')}</CustomText>
      <CustomText style={styles.balance}>RM {formatCurrency(user?.walletBalance)}</CustomText>
    </View>
  );
}

const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: (WIDTH * 8) / 21, alignSelf: 'center', padding: 20, gap: 2 },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.base },
  balance: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['4xl'] },
});
