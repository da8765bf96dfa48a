import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import { captureImage } from '@/core/utils/photos';

type Props = { photo: string | null; onChange: (photo: string | null) => void };

export function ProofPhoto({ photo, onChange }: Props) {
  async function take() {
    const taken = await captureImage({ usesStorage: true });
    if (taken) onChange(taken);
  }

  if (!photo) {
    return (
      <Press onPress={take} style={[styles.square, styles.button]}>
        <Icon name="image-outline" size={28} color={colors.primary} />
        <CustomText style={styles.label}>Take Photo</CustomText>
      </Press>
    );
  }
  return (
    <View style={styles.square}>
      <Picture source={photo} alt="Your photo" style={styles.photo} />
      <Press aria-label="Remove photo" hitSlop={8} onPress={() => onChange(null)} style={styles.remove}>
        <Icon name="close" size={14} color={colors.white} />
      </Press>
    </View>
  );
}

const SIZE = 110;

const styles = StyleSheet.create({
  square: { width: SIZE, height: SIZE },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
    borderRadius: borderRadius.xl,
  },
  label: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  photo: { width: SIZE, height: SIZE, borderRadius: borderRadius.xl },
  remove: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.black}99`,
    borderRadius: 12,
  },
});
