import { StyleSheet, View } from 'react-native';
import walletCard from '@/assets/visuals/walletCard.webp';
import { colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { formatCurrency } from '@/core/utils/money';

/** The customer's balance. Every reply that brings a new one changes it at once. */
export function WalletCard() {
  const t = useTranslate();
  const balance = useAppSelector(({ auth }) => auth.user?.walletBalance);
  return (
    <View style={styles.card}>
      <Picture source={walletCard} style={StyleSheet.absoluteFill} />
      <CustomText style={styles.label}>{t('wallet.card.balanceLabel')}</CustomText>
      <CustomText style={styles.balance}>RM {formatCurrency(balance)}</CustomText>
    </View>
  );
}

const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  card: { width: WIDTH, height: (WIDTH * 8) / 21, alignSelf: 'center', padding: 20, gap: 2 },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.base },
  balance: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['4xl'] },
});
