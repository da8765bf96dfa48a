import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { type CardSize, cardTexts, StatusCard } from './StatusCard';

/** Shown while the rider is on the way to the restaurant. */
export function AcceptedStatusCard({ title, ...size }: CardSize & { title: string }) {
  return (
    <StatusCard {...size}>
      <View style={cardTexts.column}>
        <CustomText style={cardTexts.label}>RIDER ASSIGNED</CustomText>
        <CustomText numberOfLines={1} style={cardTexts.headline}>
          {title}
        </CustomText>
        <CustomText style={cardTexts.message}>Your rider is picking up your order</CustomText>
      </View>
      <View style={styles.badge}>
        <Icon name="motorbike" size={32} color={colors.primary} />
      </View>
    </StatusCard>
  );
}

const styles = StyleSheet.create({
  badge: disc(60, colors.surfaceDark),
});
