import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { ringgit } from '@/core/utils/money';
import type { WalletTransactionDetail } from '../../transactionsApi';

type Props = {
  lines: NonNullable<WalletTransactionDetail['menuData']>;
  /** They were removed from the order. */
  areRemoved?: boolean;
};

export function ItemLines({ lines, areRemoved = false }: Props) {
  return lines.map(({ id, quantity, menuName, commissionedPrice }) => (
    <View key={id} style={styles.line}>
      <CustomText style={[styles.quantity, areRemoved && styles.muted]}>{`${quantity}x`}</CustomText>
      <CustomText numberOfLines={2} style={[styles.name, areRemoved && styles.removed]}>
        {menuName}
      </CustomText>
      <CustomText style={[styles.price, areRemoved && styles.muted]}>{ringgit(commissionedPrice)}</CustomText>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12 },
  quantity: { minWidth: 24, color: colors.primary, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  name: { flex: 1, color: colors.textMain, fontSize: fontSizes.base },
  price: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
  muted: { color: colors.textMuted },
  removed: { color: colors.textMuted, textDecorationLine: 'line-through' },
});
