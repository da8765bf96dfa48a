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

/** A day of `MonthCalendar`. Chosen days join into a band with a disc at each end; today has a ring. */
export function CalendarDay({
  day,
  ofOtherMonth,
  chosen,
  opensRange,
  closesRange,
  disabled,
  onPress,
}: Props) {
  const isToday = isSameDay(day, new Date());
  const isEnd = chosen && (opensRange || closesRange);
  return (
    <Press
      aria-label={formatDate(day, 'EEEE, MMMM d, yyyy')}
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
      <View style={[styles.disc, isToday && styles.today, isEnd && styles.end]}>
        <CustomText
          style={[
            styles.number,
            ofOtherMonth && styles.faint,
            chosen && styles.chosenNumber,
            isToday && styles.todayNumber,
            isEnd && styles.endNumber,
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
  today: { borderWidth: 1, borderColor: colors.primary },
  end: { backgroundColor: colors.primary },
  number: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.base },
  faint: { color: colors.placeholder },
  chosenNumber: { color: colors.textMain },
  todayNumber: { color: colors.primary },
  endNumber: { color: colors.white },
});
