/*
 * Renders one vehicle as a row that acts as a radio button, with its picture, name, description
 * and what fits into it. The row keeps no state: its parent says whether it is chosen and decides
 * what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { ParcelVehicle } from '../../types';
import { vehicleText } from './vehicleText';

type Props = { vehicle: ParcelVehicle; isChosen: boolean; onPress: () => void };

export function VehicleRow({ vehicle, isChosen, onPress }: Props) {
  // `isEnabled` may be a number, a boolean or null, so only its truthiness counts: 1 or true lets
  // the row be pressed, while 0, false, null or a missing field disables and fades it.
  const { name, description, iconURL, isEnabled } = vehicle;
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      disabled={!isEnabled}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen, !isEnabled && styles.disabled]}
    >
      <Picture source={iconURL} fit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText style={styles.name}>{name.toUpperCase()}</CustomText>
        <CustomText style={styles.description}>{description.trim()}</CustomText>
        <CustomText style={styles.size}>{vehicleText(vehicle)}</CustomText>
      </View>
    </Press>
  );
}

/**
 * Later styles win in the row's style list, so `chosen` replaces the background and border colour
 * of `row`. `disabled` only sets the opacity, so a chosen row that is also disabled keeps its
 * highlight.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    backgroundColor: colors.white,
    borderWidth: 1.5,
    borderColor: colors.line,
    borderRadius: borderRadius['2xl'],
  },
  chosen: { backgroundColor: colors.surfaceLight, borderColor: colors.primary60 },
  disabled: { opacity: 0.3 },
  picture: { width: 64, height: 64 },
  texts: { flex: 1, gap: 2 },
  name: { color: colors.textMain, fontFamily: fonts.bold, fontSize: fontSizes.base },
  description: { color: colors.textMuted, fontSize: fontSizes.sm },
  size: { color: colors.primaryDark, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
