import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

type Row = { label: string; value: string; onPress?: () => void };

/** A part of the details: labels at the left, values at the right. */
export function DetailSection({ title, rows }: { title: string; rows: (Row | null)[] }) {
  return (
    <View style={styles.section}>
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
      {rows.map(
        (row) =>
          row && (
            <View key={row.label} style={styles.row}>
              <CustomText style={styles.label}>{row.label}</CustomText>
              {row.onPress ? (
                <Press hitSlop={10} onPress={row.onPress} style={styles.link}>
                  <CustomText style={styles.linkText}>{row.value}</CustomText>
                  <Icon name="chevron-right" size={16} color={colors.primary} />
                </Press>
              ) : (
                <CustomText style={styles.value}>{row.value}</CustomText>
              )}
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16, gap: 12, borderTopWidth: 1, borderColor: colors.line },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { color: colors.textMuted, fontSize: fontSizes.sm },
  value: { flexShrink: 1, color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  link: { flexDirection: 'row', alignItems: 'center' },
  linkText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
