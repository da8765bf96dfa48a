/*
 * Shows a picture, or an icon with a label as long as there is none. The whole box can be pressed
 * in both states, and the caller handles the choosing and passes the new `uri`.
 */
import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

type Props = { uri: string | null; label: string; icon: IconName; onPress: () => void };

/** A place for one picture. Choosing again replaces it. */
export function PictureBox({ uri, label, icon, onPress }: Props) {
  // The label is given to the button itself, because its visible text is gone once a picture is
  // shown.
  return (
    <Press aria-label={label} onPress={onPress} style={styles.box}>
      {uri ? (
        <Picture source={uri} style={StyleSheet.absoluteFill} />
      ) : (
        <>
          <Icon name={icon} size={26} color={colors.textMuted} />
          <CustomText style={styles.label}>{label}</CustomText>
        </>
      )}
    </Press>
  );
}

/**
 * The picture fills the box absolutely, past the padding, and `overflow` clips it to the rounded
 * corners. The fixed height keeps the layout steady when it appears.
 */
const styles = StyleSheet.create({
  box: {
    height: 100,
    padding: 6,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    overflow: 'hidden',
    backgroundColor: colors.card,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.border,
    borderRadius: borderRadius.xl,
  },
  label: { color: colors.textMuted, fontSize: fontSizes.xs, textAlign: 'center' },
});
