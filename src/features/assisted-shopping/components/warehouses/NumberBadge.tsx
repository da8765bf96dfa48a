import { StyleSheet, View } from 'react-native';
import { colors, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';

/** The same number on the map and in the list. */
export function NumberBadge({ number, isChosen }: { number: number; isChosen: boolean }) {
  return (
    <View style={[styles.badge, isChosen && styles.chosen]}>
      <CustomText style={[styles.number, isChosen && styles.chosenNumber]}>{number}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { ...disc(30, colors.white), borderWidth: 2, borderColor: colors.primary },
  chosen: { backgroundColor: colors.primary },
  number: { color: colors.primary, fontFamily: fonts.bold, fontSize: 12 },
  chosenNumber: { color: colors.white },
});
