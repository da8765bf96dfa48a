import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/** Leads to the request of an e-invoice, among the rows of an order's information. */
export function InvoiceRow({ onPress }: { onPress: () => void }) {
  return (
    <Press hitSlop={6} onPress={onPress} style={styles.row}>
      <CustomText style={styles.label}>E-Invoice</CustomText>
      <View style={styles.request}>
        <CustomText style={styles.requestText}>Request Now</CustomText>
        <Icon name="chevron-right" size={20} color={colors.primary} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  request: { marginRight: -6, flexDirection: 'row', alignItems: 'center' },
  requestText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
