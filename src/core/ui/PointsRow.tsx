import { StyleSheet, View } from 'react-native';
import coins from '@/assets/visuals/coins.png';
import { colors, fontSizes } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { useAppSelector } from '@/core/store/store';
import { CustomText } from './CustomText';
import { Picture } from './Picture';
import { Toggle } from './Toggle';

type Props = { label?: string; value: boolean; onChange: (usePoints: boolean) => void };

/** Switch to pay a part with reward points. */
export function PointsRow({ label, value, onChange }: Props) {
  const t = useTranslate();
  const points = useAppSelector(({ auth }) => auth.user?.rewardPoints) ?? 0;
  const text = label ?? t('confirmOrder.summary.points.label');
  return (
    <View style={styles.row}>
      <Picture source={coins} fit="contain" style={styles.icon} />
      <CustomText style={styles.label}>{text}</CustomText>
      <CustomText style={styles.points}>{points.toLocaleString('en-US')}</CustomText>
      <Toggle aria-label={text} value={value} onValueChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: { width: 22, height: 22 },
  label: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  points: { color: colors.textMuted, fontSize: fontSizes.base },
});
