import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import type { VoucherDetailsData } from '../../types';

export function VoucherTermCard({ term }: { term: VoucherDetailsData['terms'][number] }) {
  return (
    <View style={styles.card}>
      <Icon name="check" size={20} color={colors.primaryDark} />
      <CustomText style={styles.text}>{term.termText}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    backgroundColor: colors.white,
    borderWidth: 1,
    borderColor: colors.itemTagBorder,
    borderRadius: borderRadius.xl,
  },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.base, lineHeight: 20 },
});
