import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { PHOTO_SIZE } from './PhotoRow';
import { Press } from './Press';

type Props = {
  label: string;
  /** Below the label. */
  hint?: string;
  'aria-label'?: string;
  size?: number;
  onPress: () => void;
};

/** The button that adds photos to a `PhotoRow`, as large as one of them. */
export function PhotoTile({ label, hint, size = PHOTO_SIZE, ...props }: Props) {
  return (
    <Press {...props} style={[styles.tile, { width: size, height: size }]}>
      <Icon name="camera-outline" size={24} color={colors.primary} />
      <CustomText style={styles.label}>{label}</CustomText>
      {hint && <CustomText style={styles.hint}>{hint}</CustomText>}
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: borderRadius.xl,
  },
  label: { color: colors.primary, fontSize: fontSizes.sm, textAlign: 'center' },
  hint: { color: colors.textMuted, fontSize: fontSizes.xs },
});
