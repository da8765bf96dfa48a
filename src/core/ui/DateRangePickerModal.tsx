import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors } from '@/core/config/theme';
import { formatDate } from '@/core/utils/times';
import { BottomModal } from './BottomModal';
import type { DayKind } from './calendarDays';
import { MonthCalendar } from './MonthCalendar';
import { SheetActions } from './SheetActions';

type Props = {
  visible: boolean;
  onClose: () => void;
  initialStartDate?: Date | null;
  initialEndDate?: Date | null;
  /** Only today and later days can be chosen. */
  limitMinimum?: boolean;
  onDateChange: (start: Date, end: Date) => void;
};

/** Remembers the tapped days while it is closed. Only complete ranges are reported. */
export function DateRangePickerModal({
  visible,
  onClose,
  initialStartDate = null,
  initialEndDate = null,
  limitMinimum = false,
  onDateChange,
}: Props) {
  const [start, setStart] = useState(initialStartDate);
  const [end, setEnd] = useState(initialEndDate);

  function setDay(day: Date, kind: DayKind) {
    if (kind === 'START_DATE') setStart(day);
    setEnd(kind === 'START_DATE' ? null : day);
  }

  function select() {
    if (!start || !end) return;
    onDateChange(start, end);
    onClose();
  }

  return (
    <BottomModal
      visible={visible}
      title={start && end ? `${formatDate(start, DAY)} - ${formatDate(end, DAY)}` : 'Select Date Range'}
      onClose={onClose}
      maxHeight={0.8}
    >
      <ScrollView style={styles.calendar}>
        <MonthCalendar
          start={start}
          end={end}
          minimumDate={limitMinimum ? new Date() : undefined}
          onDayPress={setDay}
        />
      </ScrollView>
      <SheetActions
        actions={[
          { label: 'CANCEL', color: colors.textMuted, onPress: onClose },
          { label: 'SELECT', color: colors.primary, disabled: !start || !end, onPress: select },
        ]}
      />
    </BottomModal>
  );
}

const DAY = 'MMM dd, yyyy';

const styles = StyleSheet.create({
  calendar: { flexGrow: 0, flexShrink: 1 },
});
