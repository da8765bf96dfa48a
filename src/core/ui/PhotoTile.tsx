import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { PHOTO_SIZE } from './PhotoRow';
import { Press } from './Press';

type Props = { label: string; 'aria-label'?: string; onPress: () => void };

/** The button that adds photos to a `PhotoRow`, as large as one of them. */
export function PhotoTile({ label, ...props }: Props) {
  return (
    <Press {...props} style={styles.tile}>
      <Icon name="camera-outline" size={24} color={colors.primary} />
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: borderRadius.xl,
  },
  label: { color: colors.primary, fontSize: fontSizes.sm, textAlign: 'center' },
});
