import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import { OrderRows } from './OrderRows';

type Props = Parameters<typeof OrderRows>[0] & { total: number | undefined };

/** The charges of an order and their total. */
export function OrderCharges({ rows, total }: Props) {
  return (
    <View style={styles.charges}>
      <OrderRows rows={rows} />
      <CustomText style={styles.total}>{ringgit(total)}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  charges: {
    gap: 8,
    marginHorizontal: 16,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.mutedBorder,
  },
  total: {
    alignSelf: 'flex-end',
    color: colors.primary,
    fontFamily: fonts.bold,
    fontSize: fontSizes['3xl'],
  },
});
