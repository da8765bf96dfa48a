import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Press } from '@/core/ui/Press';
import { RequestNow } from './RequestNow';

/** Leads to the request of an e-invoice, among the rows of an order's information. */
export function InvoiceRow({ onPress }: { onPress: () => void }) {
  return (
    <Press hitSlop={6} onPress={onPress} style={styles.row}>
      <CustomText style={styles.label}>E-Invoice</CustomText>
      <View style={styles.request}>
        <RequestNow />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  label: { color: colors.textMuted, fontSize: fontSizes.base },
  /** The arrow has a margin of its own. */
  request: { marginRight: -6 },
});
