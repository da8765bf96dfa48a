import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { DetailsCard } from './DetailsCard';

type Props = { title: string; rows: [label: string, value: string | undefined][] };

/** A card of labels and values. Rows without a value are left out, and so is a card without rows. */
export function InformationCard({ title, rows }: Props) {
  const known = rows.filter(([, value]) => value);
  if (known.length === 0) return null;
  return (
    <DetailsCard title={title}>
      {known.map(([label, value]) => (
        <View key={label} style={styles.row}>
          <CustomText style={styles.label}>{label}</CustomText>
          <CustomText style={styles.value}>{value}</CustomText>
        </View>
      ))}
    </DetailsCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 24 },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  value: {
    flexShrink: 1,
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes.base,
    textAlign: 'right',
  },
});
