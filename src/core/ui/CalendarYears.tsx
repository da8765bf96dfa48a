import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Press } from './Press';

export const YEARS_SHOWN = 12;

type Props = { year: number; onChoose: (year: number) => void };

/** A choice of twelve years, the given one among them. */
export function CalendarYears({ year, onChoose }: Props) {
  const first = year - (year % YEARS_SHOWN);
  return (
    <View style={styles.grid}>
      {Array.from({ length: YEARS_SHOWN }, (_, index) => first + index).map((shown) => (
        <Press
          key={shown}
          aria-selected={shown === year}
          onPress={() => onChoose(shown)}
          style={[styles.year, shown === year && styles.chosen]}
        >
          <CustomText style={styles.number}>{shown}</CustomText>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'space-around' },
  year: { width: '33.33%', height: 48, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: `${colors.primary}15`, borderRadius: borderRadius.full },
  number: { color: colors.textMain, fontFamily: fonts.medium, fontSize: fontSizes.base },
});
