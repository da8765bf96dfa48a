/*
 * Draws a number in a small circle and swaps the colours when it is chosen. The caller passes
 * both, so matching badges depend on the same number being given.
 */
import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';

/** The same number on the map and in the list. */
export function NumberBadge({ number, isChosen }: { number: number; isChosen: boolean }) {
  return (
    <View style={[styles.badge, isChosen && styles.chosen]}>
      <CustomText style={[styles.number, isChosen && styles.chosenNumber]}>{number}</CustomText>
    </View>
  );
}

/**
 * The radius is half of the width and height, 15 of 30, which makes the circle. Change them
 * together.
 */
const styles = StyleSheet.create({
  badge: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderWidth: 2,
    borderColor: colors.primary,
    borderRadius: 15,
  },
  chosen: { backgroundColor: colors.primary },
  number: { color: colors.primary, fontFamily: fonts.bold, fontSize: 12 },
  chosenNumber: { color: colors.white },
});
