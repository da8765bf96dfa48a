import { useState } from 'react';
import { colors } from '@/core/config/theme';
import { DateTimePicker } from '@/core/ui/DateTimePicker';
import { Icon } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';
import { formatDate } from '@/core/utils/times';
import type { FieldProps } from './types';

const modes = {
  date: { pattern: 'EEE, dd MMM yyyy', hint: 'Select date' },
  datetime: { pattern: 'EEE, dd MMM yyyy, hh:mm a', hint: 'Select date and time' },
};

type Props = FieldProps<string> & { mode: keyof typeof modes };

/** Offers no past days. */
export function DateField({ field, mode, answer, error, onChange }: Props) {
  const { pattern, hint } = modes[mode];
  const [openedAt, setOpenedAt] = useState<Date | null>(null);
  const chosen = answer ? new Date(answer) : null;
  const close = () => setOpenedAt(null);

  function confirm(picked: Date) {
    onChange((mode === 'date' ? noonOf(picked) : picked).toISOString());
    close();
  }

  return (
    <>
      <PickerField
        label={field.label}
        value={formatDate(chosen, pattern)}
        placeholder={field.placeholder || hint}
        error={error}
        inputColor={colors.card}
        leftIcon={<Icon name="clock-outline" size={20} color={colors.primary} />}
        onPress={() => setOpenedAt(new Date())}
      />
      <DateTimePicker
        visible={openedAt !== null}
        mode={mode}
        title={field.label}
        value={chosen ?? openedAt ?? new Date()}
        minimumDate={openedAt ?? undefined}
        onConfirm={confirm}
        onCancel={close}
      />
    </>
  );
}

/** A day is sent as a moment in UTC, where it is still the same day at noon. */
function noonOf(day: Date): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate(), 12);
}
