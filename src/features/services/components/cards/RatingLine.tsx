import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { amountIn } from '@/core/utils/money';
import type { ServiceSummary } from '../../types';

export function RatingLine({ service: { rating, reviewCount } }: { service: ServiceSummary }) {
  const stars = amountIn(rating);
  return (
    <View style={styles.line}>
      <Icon name="star" size={14} color={colors.servicesPrimary} />
      {stars !== null && <CustomText style={styles.rating}>{stars.toFixed(1)}</CustomText>}
      <CustomText style={styles.count}>{`(${reviewCount ?? ''} reviews)`}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  rating: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.sm },
  count: { color: colors.textMuted, fontSize: fontSizes.xs },
});
