import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { ringgit } from '@/core/utils/money';
import { CustomText } from './CustomText';
import { Spoken } from './Spoken';

type Props = { label: string; note: string; total: number };

/** What the customer pays, below the single charges. */
export function TotalRow({ label, note, total }: Props) {
  const sum = ringgit(total);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <CustomText style={styles.label}>{label}</CustomText>
        <CustomText style={styles.note}>{note}</CustomText>
      </View>
      <Spoken text={sum}>
        <CustomText style={styles.total}>{sum}</CustomText>
      </Spoken>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingTop: 14,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderColor: colors.mutedBorder,
  },
  texts: { flex: 1, gap: 2 },
  label: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.lg },
  note: { color: colors.textMuted, fontSize: fontSizes.sm },
  total: { color: colors.primary, fontFamily: fonts.bold, fontSize: fontSizes['2xl'] },
});
