import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { cardFrame } from '@/core/ui/cardFrame';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

export function VoucherLink({ onPress }: { onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.card}>
      <View style={styles.disc}>
        <Icon name="gift-outline" size={22} color={colors.primary} />
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.title}>Redeem Voucher</CustomText>
        <CustomText style={styles.text}>Add funds using a voucher code</CustomText>
      </View>
      <Icon name="chevron-right" size={20} color={colors.textMuted} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: {
    ...cardFrame,
    marginHorizontal: 16,
    padding: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
  },
  disc: disc(44, colors.surface),
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
