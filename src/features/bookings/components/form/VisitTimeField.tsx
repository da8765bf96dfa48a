/*
 * Shows the chosen time in a field that opens a date and time picker. One state value both opens
 * the picker and limits it: null means closed, a date means open with that date as the minimum.
 */
import { useState } from 'react';
import { colors } from '@/core/config/theme';
import { DateTimePicker } from '@/core/ui/DateTimePicker';
import { Icon } from '@/core/ui/Icon';
import { PickerField } from '@/core/ui/PickerField';
import { showError } from '@/core/utils/showError';
import { formatDate } from '@/core/utils/times';
import { TOO_EARLY } from '../../bookingRules';
import { getMinimumBookingTime, getProposedTime } from './getMinimumBookingTime';

type Props = { date: string | null; onChange: (date: string) => void };

/** When the provider should come. */
export function VisitTimeField({ date, onChange }: Props) {
  /** The earliest time when the picker was opened. */
  const [minimumDate, setMinimumDate] = useState<Date | null>(null);
  const close = () => setMinimumDate(null);

  // Checks against the clock at the moment of confirming. Opened at 10:20, the picker proposes
  // 11:30; confirmed at 10:35, the earliest time is 12:00, so 11:30 is refused. The picker then
  // stays open, because it is closed only after the check.
  function choose(time: Date) {
    // The picker may have been open for a while.
    if (time < getMinimumBookingTime()) return showError(TOO_EARLY);
    close();
    onChange(time.toISOString());
  }

  return (
    <>
      <PickerField
        label="Date And Time"
        value={date ? formatDate(new Date(date), 'EEE, dd MMM yyyy, hh:mm a') : ''}
        placeholder="Enter date and time"
        inputColor={colors.card}
        leftIcon={<Icon name="clock-outline" size={20} color={colors.primary} />}
        onPress={() => setMinimumDate(getProposedTime())}
      />
      <DateTimePicker
        visible={minimumDate !== null}
        title="Select date and time"
        mode="datetime"
        value={date ? new Date(date) : (minimumDate ?? new Date())}
        minimumDate={minimumDate ?? undefined}
        minuteStep={30}
        onConfirm={choose}
        onCancel={close}
      />
    </>
  );
}
