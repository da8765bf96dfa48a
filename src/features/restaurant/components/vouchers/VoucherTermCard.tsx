import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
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
  card: { ...cardFrame, padding: 16, flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  text: { flex: 1, color: colors.textMain, fontSize: fontSizes.base, lineHeight: 20 },
});
