/*
 * Shows up to two vouchers side by side and opens the details of the one pressed. The selected
 * voucher is the only link between the cards and the modal: a press sets it, closing clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import type { Voucher } from '@/core/store/records';
import { RestaurantVoucherCard } from './RestaurantVoucherCard';
import { VoucherDetailsModal } from './VoucherDetailsModal';

/** Shows two of the restaurant's vouchers. */
export function RestaurantVouchers({ vouchers }: { vouchers: Voucher[] }) {
  // The function is passed, not called, so React runs it on the first render only and the colours
  // do not change on later ones.
  const [tints] = useState(pickTwoColors);
  const [selected, setSelected] = useState<Voucher | null>(null);

  if (!vouchers.length) return null;
  return (
    <View style={styles.row}>
      {vouchers.slice(0, 2).map((voucher, index) => (
        <RestaurantVoucherCard
          key={voucher.id}
          voucher={voucher}
          backgroundColor={tints[index]}
          onPress={() => setSelected(voucher)}
        />
      ))}
      <VoucherDetailsModal
        isVisible={selected !== null}
        voucher={selected}
        onClose={() => setSelected(null)}
      />
    </View>
  );
}

const { primary, primaryDark, success, warning, info, secondary, purple } = colors;
/**
 * Appended as a hex alpha (21 / 255, about 8%), so the colours must be six-digit hex strings.
 */
const PALE = '15';

/**
 * Sorting by a random key shuffles the list; taking two entries from it cannot pick the same entry
 * twice.
 */
function pickTwoColors(): string[] {
  return [primary, primaryDark, success, warning, info, secondary, purple]
    .map((colour) => ({ tint: colour + PALE, order: Math.random() }))
    .sort((one, other) => one.order - other.order)
    .slice(0, 2)
    .map(({ tint }) => tint);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 16, paddingHorizontal: 16 },
});
