/*
 * Draws a rounded button in one of several looks, with an optional icon before the label. A look
 * is one table entry that holds the text colour and the ground colours together, and the component
 * splits them between the content and the frame.
 */
import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';

/**
 * The keys become the allowed values of `look`, so a new entry here is at once accepted as a prop.
 */
const LOOKS = {
  filled: { color: colors.white, backgroundColor: colors.primary, borderColor: colors.primary },
  outlined: { color: colors.primary, backgroundColor: colors.white, borderColor: colors.primary },
  danger: { color: colors.danger, backgroundColor: colors.white, borderColor: colors.danger },
  grey: { color: colors.textMuted, backgroundColor: colors.surface, borderColor: colors.surface },
} as const;

type Props = { look: keyof typeof LOOKS; label: string; icon?: IconName; onPress?: () => void };

/** Shares its row equally with the others. Some of the demonstration's buttons do nothing yet. */
export function PillButton({ look, label, icon, onPress }: Props) {
  // `color` goes to the icon and label; what remains, background and border colour, is style for
  // the frame.
  const { color, ...ground } = LOOKS[look];
  return (
    <Press onPress={onPress} style={[styles.button, ground]}>
      {icon && <Icon name={icon} size={14} color={color} />}
      <CustomText style={[styles.label, { color }]}>{label}</CustomText>
    </Press>
  );
}

/**
 * All looks have a border of 1, in the ground's own colour where none should show, so they keep
 * equal dimensions side by side.
 */
const styles = StyleSheet.create({
  button: {
    flex: 1,
    minHeight: 40,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderWidth: 1,
    borderRadius: borderRadius.full,
  },
  label: { fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
