/*
 * Shows a fixed recipient and address beside a marker icon, under a SectionCard heading. It takes
 * no props and reads no order, so its text is the same wherever it is rendered.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon } from '@/core/ui/Icon';
import { SectionCard } from './SectionCard';

/** Every order of the demonstration goes to the same invented person. */
export function DeliveryAddress() {
  return (
    <SectionCard title="Delivery Address">
      <View style={styles.row}>
        <View style={styles.ground}>
          <Icon name="map-marker-outline" size={20} color={colors.primary} />
        </View>
        <View style={styles.texts}>
          <CustomText style={styles.name}>Melati Contoh</CustomText>
          <CustomText style={styles.text}>+60 12-000 0000</CustomText>
          <CustomText style={styles.text}>21, Jalan Example</CustomText>
          <CustomText style={styles.text}>Taman Contoh, 50450 Kuala Lumpur</CustomText>
        </View>
      </View>
    </SectionCard>
  );
}

/**
 * `flex: 1` on `texts` gives the lines the width left beside the 40-point disc and the gap of 12,
 * so a long address line wraps there instead of running past the card's edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  ground: disc(40, colors.primaryLight),
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  text: { color: colors.textMuted, fontSize: fontSizes.sm },
});
