import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from './CustomText';
import { Picture } from './Picture';
import { Toggle } from './Toggle';

type Props = { value: boolean; onChange: (usePoints: boolean) => void };

/** Switch to pay a part with reward points. */
export function PointsRow({ value, onChange }: Props) {
  const t = useTranslate();
  const points = useAppSelector(({ auth }) => auth.user?.rewardPoints) ?? 0;
  const label = t('confirmOrder.summary.points.label');
  return (
    <View style={styles.row}>
      <Picture source={coins} fit="contain" style={styles.icon} />
      <CustomText style={styles.label}>{label}</CustomText>
      <CustomText style={styles.points}>{points.toLocaleString('en-US')}</CustomText>
      <Toggle aria-label={label} value={value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 22, height: 22 },
  label: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  points: { color: colors.textMuted, fontSize: fontSizes.base },
});
