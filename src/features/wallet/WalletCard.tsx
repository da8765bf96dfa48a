import { StyleSheet, View } from 'react-native';
import walletCard from '@/assets/visuals/walletCard.webp';
import { borderRadius, colors, fontSizes, fonts, SCREEN_WIDTH } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { Spoken } from '@/core/ui/Spoken';
import { ringgit } from '@/core/utils/money';
import { useGetWalletAmountQuery } from './walletApi';

type Props = {
  /** Also shows the reward points, if any, with a button to convert them. */
  onConvertPress?: () => void;
};

/** Shows the balance and reloads it. The figure comes from the store, which other replies update too. */
export function WalletCard({ onConvertPress }: Props) {
  const t = useTranslate();
  const user = useAppSelector(({ auth }) => auth.user);
  const points = user?.rewardPoints ?? 0;
  const balanceLabel = t('wallet.card.balanceLabel');
  const balance = ringgit(user?.walletBalance);
  useGetWalletAmountQuery(user?.id);
  return (
    <View style={styles.card}>
      <Picture source={walletCard} style={StyleSheet.absoluteFill} />
      <Spoken text={`${balanceLabel} ${balance}`}>
        <CustomText style={styles.label}>{balanceLabel}</CustomText>
        <CustomText style={styles.balance}>{balance}</CustomText>
      </Spoken>
      {onConvertPress && points > 0 && (
        <View style={styles.rewards}>
          <View>
            <CustomText style={styles.pointsLabel}>{t('rewards.pointsCard.label')}</CustomText>
            <CustomText style={styles.points}>{`${points.toLocaleString('en-US')} pts`}</CustomText>
          </View>
          <Press hitSlop={8} onPress={onConvertPress} style={styles.convert}>
            <CustomText style={styles.convertText}>Convert</CustomText>
            <Icon name="arrow-right" size={14} color={colors.primary} />
          </Press>
        </View>
      )}
    </View>
  );
}

const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  card: {
    width: WIDTH,
    height: (WIDTH * 8) / 21,
    alignSelf: 'center',
    justifyContent: 'space-between',
    paddingVertical: 14,
    paddingHorizontal: 20,
  },
  label: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.base },
  balance: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes['4xl'] },
  rewards: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  pointsLabel: { color: colors.white, fontSize: fontSizes.xs },
  points: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  convert: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    borderRadius: borderRadius.full,
  },
  convertText: { color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
});
