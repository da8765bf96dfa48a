import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { ringgit } from '@/core/utils/money';

export function PointsCard({ onConvertPress }: { onConvertPress: () => void }) {
  const t = useTranslate();
  const points = useAppSelector(({ auth }) => auth.user?.rewardPoints ?? 0);
  const amount = useAppSelector(({ auth }) => auth.user?.rewardAmount);
  // A large amount goes to the next line as a whole.
  const worth = ringgit(amount).replace(' ', '\u00a0');
  return (
    <View style={styles.card}>
      <Picture source={coins} fit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText style={styles.label}>{t('rewards.pointsCard.label')}</CustomText>
        <CustomText style={styles.points}>
          {`${points} `}
          <CustomText style={styles.amount}>{`(${worth})`}</CustomText>
        </CustomText>
      </View>
      {points > 0 && (
        <Press hitSlop={8} onPress={onConvertPress} style={styles.convert}>
          <Icon name="swap-horizontal" size={18} color={colors.white} />
          <CustomText style={styles.convertText}>Convert</CustomText>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginTop: 12,
    marginBottom: 8,
    marginHorizontal: 16,
    padding: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: colors.primaryLight,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 48, height: 48 },
  texts: { flex: 1 },
  label: { color: colors.muted, fontSize: fontSizes.sm },
  points: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes['3xl'] },
  amount: { color: colors.muted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  convert: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    backgroundColor: colors.primary,
    borderRadius: 18,
  },
  convertText: { color: colors.white, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
});
