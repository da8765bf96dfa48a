import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Shared, useShared } from '@/core/platform/Shared';
import { formatDate } from '@/core/utils/times';
import { useOneRun } from '@/core/utils/useOneRun';
import { useWhileShown } from '@/core/utils/useWhileShown';
import { BottomModal } from './BottomModal';
import { MonthCalendar } from './MonthCalendar';
import { SheetActions } from './SheetActions';
import { TIME_ROW_HEIGHT, TimeColumn, type Wheel } from './TimeColumn';
import { fitTime, isOpen, type TimeLimits } from './timeLimits';

type PickerProps = TimeLimits & {
  title?: string;
  mode: 'date' | 'datetime';
  value: Date;
  confirmText?: string;
  cancelText?: string;
  onConfirm: (value: Date) => void;
  onCancel: () => void;
};

/** Stays open until the owner hides it, so that users can correct a time that is refused. */
export function DateTimePicker({ visible, ...props }: PickerProps & { visible: boolean }) {
  return visible && <Picker {...props} />;
}

/** Each opening starts from `value`. What is picked stays while another screen covers the sheet. */
function Picker({
  title = 'Select date',
  mode,
  value,
  confirmText = 'Confirm',
  cancelText = 'Cancel',
  onConfirm,
  onCancel,
  ...limits
}: PickerProps) {
  // Shared, because two wheels that come to rest together both change it before the next drawing.
  const [time] = useState(() => new Shared(fitTime(value, limits)));
  const picked = useShared(time);
  const hour = picked.getHours();
  const hourWheel = useRef<Wheel>(null);
  const minuteWheel = useRef<Wheel>(null);
  const { run } = useOneRun();
  const finish = useWhileShown(onConfirm);

  function at(hours: number, minutes: number, day = picked): Date {
    return new Date(day.getFullYear(), day.getMonth(), day.getDate(), hours, minutes);
  }

  const pick = (wished: Date) => time.set(fitTime(wished, limits));

  async function confirm() {
    await Promise.all([hourWheel.current?.settle(), minuteWheel.current?.settle()]);
    finish(time.get());
  }

  function moveTo(month: Date): Date {
    const lastDay = new Date(month.getFullYear(), month.getMonth() + 1, 0).getDate();
    const day = new Date(month.getFullYear(), month.getMonth(), Math.min(picked.getDate(), lastDay));
    pick(at(hour, picked.getMinutes(), day));
    return time.get();
  }

  return (
    <BottomModal visible title={title} onClose={onCancel} dim="66">
      <ScrollView style={styles.calendar}>
        <MonthCalendar
          start={picked}
          end={null}
          minimumDate={limits.minimumDate}
          maximumDate={limits.maximumDate}
          onDayPress={(day) => pick(at(hour, picked.getMinutes(), day))}
          onYearPress={moveTo}
        />
      </ScrollView>
      {mode === 'datetime' && (
        <View style={styles.time}>
          <TimeColumn
            ref={hourWheel}
            label="Hour"
            chosen={hour}
            options={countBy(1, 24).map((hours) => ({
              value: hours,
              text: formatDate(at(hours, 0), 'hh a'),
              disabled: !isOpen(at(hours, 0), 'hour', limits),
            }))}
            onChoose={(hours) => pick(at(hours, time.get().getMinutes()))}
          />
          <TimeColumn
            ref={minuteWheel}
            label="Minute"
            chosen={picked.getMinutes()}
            options={countBy(limits.minuteStep ?? 1, 60).map((minutes) => ({
              value: minutes,
              text: formatDate(at(hour, minutes), 'mm'),
              disabled: !isOpen(at(hour, minutes), 'minute', limits),
            }))}
            onChoose={(minutes) => pick(at(time.get().getHours(), minutes))}
          />
        </View>
      )}
      <SheetActions
        actions={[
          { label: cancelText, color: colors.textMuted, onPress: onCancel },
          { label: confirmText, color: colors.primary, onPress: () => run(confirm) },
        ]}
      />
    </BottomModal>
  );
}

function countBy(step: number, end: number): number[] {
  return Array.from({ length: Math.ceil(end / step) }, (_, index) => index * step);
}

const styles = StyleSheet.create({
  calendar: { flexGrow: 0, flexShrink: 1 },
  // On a small screen, the hours give way before the last week of a month does.
  time: { minHeight: 2 * TIME_ROW_HEIGHT, flexShrink: 100, flexDirection: 'row', gap: 16 },
});
