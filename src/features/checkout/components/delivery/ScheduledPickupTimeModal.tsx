/*
 * Lets the customer pick a day and then a time in a bottom sheet. The days are fetched while the
 * sheet is visible, a press changes only the local `chosen`, and `confirm` writes date and slot to
 * the checkout before it closes the sheet. Until a date is chosen, the first slot of the first day
 * is derived on each render rather than stored.
 */
import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { ActivityIndicator, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import type { TimeSlot } from '@/core/store/records';
import { BottomModal } from '@/core/ui/BottomModal';
import { Button } from '@/core/ui/Button';
import { CustomText } from '@/core/ui/CustomText';
import { ErrorState } from '@/core/ui/ErrorState';
import { Press } from '@/core/ui/Press';
import { formatDate } from '@/core/utils/times';
import { NOW } from '../../foodBasket';
import { useCheckout } from '../../useCheckout';
import { type Day, scheduledDaysQuery } from './scheduledDays';

type Props = {
  isVisible: boolean;
  title: string;
  restaurantId: number;
  /** Adds "Now" to today's times. */
  isOpen: boolean;
  onClose: () => void;
};

/** Choice of a time for delivery or pickup. It counts once it is confirmed. */
export function ScheduledPickupTimeModal({ isVisible, title, restaurantId, isOpen, onClose }: Props) {
  const t = useTranslate();
  const { scheduledDate, scheduledTime, choose } = useCheckout();
  // `TimeOption` keeps this component mounted while the sheet is closed, so without `enabled` this
  // query would already run with the page.
  const { data, isFetching, isError, refetch } = useQuery({
    ...scheduledDaysQuery(restaurantId),
    enabled: isVisible,
  });
  // While the restaurant is open, slots of 12:00 and 12:30 for today become `NOW`, 12:00, 12:30.
  const days = (data ?? []).map((day) => (day.isToday && isOpen ? withNow(day) : day));
  const [chosen, setChosen] = useState({ date: scheduledDate, slot: scheduledTime });
  // Tests the date and not the slot: a pressed day without times stays selected with a null slot
  // instead of jumping back to the first day. With no days at all both are null, which disables
  // the button.
  const { date, slot } = chosen.date ? chosen : firstOf(days);
  // Undefined if the date is not among the loaded days. `slots` is then empty and no day is
  // marked.
  const day = days.find(({ key }) => key === date);
  const slots = day?.slots ?? [];
  const list = useRef<ScrollView>(null);

  function confirm() {
    // Date and slot belong together: `isTimeGone` looks for the slot only within the day that has
    // this key.
    choose({ scheduledDate: date, scheduledTime: slot });
    onClose();
  }

  return (
    <BottomModal visible={isVisible} title={title} hasCloseButton maxHeight={0.7} onClose={onClose}>
      {isFetching && <ActivityIndicator size="large" color={colors.primary} style={styles.waiting} />}
      {!isFetching && isError && (
        <View style={styles.waiting}>
          <ErrorState
            message={t('pickupTimeModal.error', 'Failed to load time slots')}
            retryText="Retry"
            onRetry={refetch}
          />
        </View>
      )}
      {!isFetching && !isError && (
        <>
          <View role="radiogroup" style={styles.days}>
            {days.slice(0, 3).map((one) => (
              <Choice
                key={one.key}
                label={one.isToday ? t('pickupTimeModal.today', 'Today') : formatDate(one.date, 'dd/MM/yy')}
                isChosen={one === day}
                onPress={() => setChosen(firstOf([one]))}
                isDay
              />
            ))}
          </View>
          <CustomText role="heading" style={styles.heading}>
            Select Time
          </CustomText>
          {date && !slots.length && (
            <CustomText style={styles.none}>No time slots available for this date</CustomText>
          )}
          <ScrollView key={date} ref={list} contentContainerStyle={styles.slots}>
            {slots.map((one) => {
              // Compared by its text, because the slot from the checkout need not be the same
              // object as the one just loaded.
              const isChosen = one.timeSlot === slot?.timeSlot;
              return (
                <Choice
                  key={one.timeSlot}
                  label={one.timeSlot}
                  isChosen={isChosen}
                  onPress={() => setChosen({ date, slot: one })}
                  // Each day opens at its chosen time.
                  onLayout={({ nativeEvent: { layout } }) => {
                    // The position is known only after layout. `key={date}` mounts a new list for
                    // another day, so its slots are laid out again and this runs again.
                    if (isChosen) list.current?.scrollTo({ y: layout.y, animated: false });
                  }}
                />
              );
            })}
          </ScrollView>
        </>
      )}
      <Button label={t('pickupTimeModal.confirm', 'Confirm')} disabled={!date || !slot} onPress={confirm} />
    </BottomModal>
  );
}

type ChoiceProps = {
  label: string;
  isChosen: boolean;
  isDay?: boolean;
  onPress: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * Serves days and times alike. The rest object passes `onPress` and the optional `onLayout` on to
 * `Press`.
 */
function Choice({ label, isChosen, isDay, ...events }: ChoiceProps) {
  return (
    <Press
      role="radio"
      aria-checked={isChosen}
      {...events}
      style={[styles.choice, isDay && styles.day, isChosen && styles.chosen]}
    >
      <CustomText style={[styles.label, isChosen && styles.chosenLabel]}>{label}</CustomText>
    </Press>
  );
}

/**
 * Copies the day, so the one in the query cache keeps its slots. With `NOW` in front, `firstOf`
 * preselects it.
 */
const withNow = (day: Day): Day => ({ ...day, slots: [{ timeSlot: NOW }, ...day.slots] });

/** The choice that is preselected. */
function firstOf([day]: Day[]): { date: string | null; slot: TimeSlot | null } {
  // An empty list gives null for both, a day without times gives its key and a null slot.
  return { date: day?.key ?? null, slot: day?.slots[0] ?? null };
}

/**
 * The border of `choice` has the colour of its background, so it is there but not seen. `chosen`
 * changes only colours, and nothing moves when it is applied.
 */
const styles = StyleSheet.create({
  waiting: { height: 220, justifyContent: 'center' },
  days: { flexDirection: 'row', gap: 8 },
  heading: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  none: { paddingVertical: 24, color: colors.textMuted, fontSize: fontSizes.base, textAlign: 'center' },
  slots: { gap: 8 },
  choice: {
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
    borderWidth: 1,
    borderColor: colors.card,
    borderRadius: borderRadius.lg,
  },
  day: { flex: 1 },
  chosen: { backgroundColor: colors.surface, borderColor: colors.primary },
  label: { color: colors.textMain, fontSize: fontSizes.base },
  chosenLabel: { color: colors.primaryDark, fontFamily: fonts.semiBold },
});
