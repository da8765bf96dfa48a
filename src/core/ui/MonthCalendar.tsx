import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { formatDate } from '@/core/utils/times';
import { CalendarDay } from './CalendarDay';
import { CalendarYears, YEARS_SHOWN } from './CalendarYears';
import { CustomText } from './CustomText';
import { type DayKind, getDayKind, getWeeks, isBetween, isSameDay } from './calendarDays';
import { Icon } from './Icon';
import { Press } from './Press';

const WEEKDAYS = ['Su', 'Mo', 'Tu', 'We', 'Th', 'Fr', 'Sa'];

type Props = {
  start: Date | null;
  end: Date | null;
  minimumDate?: Date;
  maximumDate?: Date;
  onDayPress: (day: Date, kind: DayKind) => void;
  /** Moves the chosen day to this month of another year. Returns the month to show: limits may hold the day back. */
  onYearPress?: (month: Date) => Date;
};

/** Shows one month. A press on its title lets the user choose the year. */
export function MonthCalendar({ start, end, minimumDate, maximumDate, onDayPress, onYearPress }: Props) {
  const [month, setMonth] = useState(start ?? new Date());
  const [choosingYear, setChoosingYear] = useState(false);
  const last = end ?? start;

  function turn(months: number) {
    setMonth(new Date(month.getFullYear(), month.getMonth() + months, 1));
  }

  function chooseYear(year: number) {
    const wanted = new Date(year, month.getMonth(), 1);
    setMonth(onYearPress?.(wanted) ?? wanted);
    setChoosingYear(false);
  }

  return (
    <View>
      <View style={styles.head}>
        <Press
          aria-label={choosingYear ? 'Earlier years' : 'Previous month'}
          onPress={() => turn(choosingYear ? -12 * YEARS_SHOWN : -1)}
          style={styles.turn}
        >
          <Icon name="chevron-left" size={24} color={colors.textMain} />
        </Press>
        <Press
          aria-expanded={choosingYear}
          hitSlop={8}
          onPress={() => setChoosingYear(!choosingYear)}
          style={styles.month}
        >
          <CustomText style={styles.monthName}>{formatDate(month, 'MMMM yyyy').toUpperCase()}</CustomText>
          <Icon name={choosingYear ? 'menu-up' : 'menu-down'} size={20} color={colors.textMuted} />
        </Press>
        <Press
          aria-label={choosingYear ? 'Later years' : 'Next month'}
          onPress={() => turn(choosingYear ? 12 * YEARS_SHOWN : 1)}
          style={styles.turn}
        >
          <Icon name="chevron-right" size={24} color={colors.textMain} />
        </Press>
      </View>
      <View style={styles.page}>
        {choosingYear ? (
          <CalendarYears year={month.getFullYear()} onChoose={chooseYear} />
        ) : (
          <>
            <View style={styles.week}>
              {WEEKDAYS.map((name) => (
                <CustomText key={name} style={styles.weekday}>
                  {name}
                </CustomText>
              ))}
            </View>
            {getWeeks(month).map((week) => (
              <View key={week[0].getTime()} style={styles.week}>
                {week.map((day) => (
                  <CalendarDay
                    key={day.getTime()}
                    day={day}
                    ofOtherMonth={day.getMonth() !== month.getMonth()}
                    chosen={!!start && isBetween(day, start, last)}
                    opensRange={isSameDay(day, start)}
                    closesRange={isSameDay(day, last)}
                    disabled={!isBetween(day, minimumDate, maximumDate)}
                    onPress={() => onDayPress(day, getDayKind(day, start, end))}
                  />
                ))}
              </View>
            ))}
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginBottom: 8, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  turn: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
    borderRadius: borderRadius.md,
  },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  monthName: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  // High enough for the longest month, so that the buttons do not move.
  page: { minHeight: 296 },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    lineHeight: 32,
    color: colors.textMain,
    fontFamily: fonts.medium,
    fontSize: fontSizes.sm,
    textAlign: 'center',
  },
});
