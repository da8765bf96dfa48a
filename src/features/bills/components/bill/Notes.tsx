import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** What to know before a payment. */
export function Notes({ title, lines }: { title: string; lines: string[] }) {
  return (
    <View style={styles.box}>
      <CustomText style={styles.title}>{title}</CustomText>
      {lines.map((line) => (
        <CustomText key={line} style={styles.line}>
          {line}
        </CustomText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 14,
    gap: 6,
    borderWidth: 1,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.xl,
  },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  line: { color: colors.textMuted, fontSize: fontSizes.sm, lineHeight: 18 },
});
