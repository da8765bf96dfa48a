import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, fonts } from '@/core/config/theme';
import { formatDate } from '@/core/utils/times';
import { CustomText } from './CustomText';
import { isSameDay } from './calendarDays';
import { disc } from './disc';
import { Press } from './Press';

type Props = {
  day: Date;
  ofOtherMonth: boolean;
  chosen: boolean;
  opensRange: boolean;
  closesRange: boolean;
  disabled: boolean;
  onPress: () => void;
};

/** A day of `MonthCalendar`. Chosen days join into a band; today has a disc. */
export function CalendarDay({
  day,
  ofOtherMonth,
  chosen,
  opensRange,
  closesRange,
  disabled,
  onPress,
}: Props) {
  const today = isSameDay(day, new Date());
  return (
    <Press
      aria-label={formatDate(day, 'MMMM d, yyyy')}
      aria-selected={chosen}
      disabled={disabled}
      onPress={onPress}
      style={[
        styles.day,
        chosen && styles.chosen,
        opensRange && styles.first,
        closesRange && styles.last,
        disabled && styles.disabled,
      ]}
    >
      <View style={[styles.disc, today && styles.today]}>
        <CustomText
          style={[
            styles.number,
            ofOtherMonth && styles.faint,
            chosen && styles.chosenNumber,
            today && styles.todayNumber,
          ]}
        >
          {day.getDate()}
        </CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  day: { flex: 1, height: 40, marginVertical: 2, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: `${colors.primary}15` },
  first: { borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
  last: { borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  disabled: { opacity: 0.5 },
  disc: disc(32),
  today: { backgroundColor: colors.primary },
  number: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  faint: { color: colors.placeholder },
  chosenNumber: { color: colors.textMain },
  todayNumber: { color: colors.white },
});
