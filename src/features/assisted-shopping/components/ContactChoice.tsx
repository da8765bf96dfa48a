/*
 * Offers the ways of contact as a row of chips of which one is marked. The parent owns the value:
 * a press reports the new one through `onChange`, and the mark moves when the parent passes it
 * back.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import type { ContactPreference } from '../types';

/**
 * The literal types from `as const` let each value be handed to `onChange` as a
 * `ContactPreference` and each icon be checked by name. The checkout has its own list with the
 * same entries, so a change here does not carry over.
 */
const CHOICES = [
  { value: 'whatsapp', label: 'WhatsApp', icon: 'whatsapp' },
  { value: 'call', label: 'Phone Call', icon: 'phone-outline' },
  { value: 'both', label: 'Both', icon: 'phone-message-outline' },
] as const;

type Props = { value: ContactPreference; onChange: (value: ContactPreference) => void };

export function ContactChoice({ value, onChange }: Props) {
  return (
    <View role="radiogroup" style={styles.row}>
      {CHOICES.map((choice) => {
        // Used for the look and for `aria-checked`, so what is seen and what is read out agree.
        // Pressing the marked chip reports the same value again and does not clear it.
        const isChosen = choice.value === value;
        return (
          <Press
            key={choice.value}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(choice.value)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Icon name={choice.icon} size={16} color={isChosen ? colors.white : colors.textMuted} />
            <CustomText style={[styles.text, isChosen && styles.chosenText]}>{choice.label}</CustomText>
          </Press>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    paddingHorizontal: 12,
    paddingVertical: 7,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderWidth: 1,
    borderColor: colors.line,
    borderRadius: borderRadius.full,
  },
  chosen: { backgroundColor: colors.primary, borderColor: colors.primary },
  text: { color: colors.textMuted, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  chosenText: { color: colors.white },
});
