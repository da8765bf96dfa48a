import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Dialog } from './Dialog';
import { Icon, type IconName } from './Icon';
import { Press } from './Press';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** Must ask for the permission, then open the camera or gallery. */
  onCameraPress: () => void;
  onGalleryPress: () => void;
  title?: string;
};

export function ImageSelectionDialog({
  visible,
  onClose,
  onCameraPress,
  onGalleryPress,
  title = 'Select Image Source',
}: Props) {
  function choose(open: () => void) {
    open();
    onClose();
  }

  return (
    <Dialog
      visible={visible}
      title={title}
      onDismiss={onClose}
      actions={[{ label: 'Cancel', color: colors.textMuted, onPress: onClose }]}
    >
      <View>
        <Option
          icon="camera-iris"
          title="Capture Photo"
          description="Take a new photo with camera"
          onPress={() => choose(onCameraPress)}
        />
        <Option
          icon="image-multiple-outline"
          title="Choose from Gallery"
          description="Select from your photo gallery"
          onPress={() => choose(onGalleryPress)}
        />
      </View>
    </Dialog>
  );
}

type OptionProps = { icon: IconName; title: string; description: string; onPress: () => void };

function Option({ icon, title, description, onPress }: OptionProps) {
  return (
    <Press onPress={onPress} style={styles.option}>
      <View style={styles.tile}>
        <Icon name={icon} size={24} color={colors.primary} />
      </View>
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.description}>{description}</CustomText>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 10 },
  tile: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.primary}15`,
    borderRadius: borderRadius.xl,
  },
  texts: { flex: 1 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.base },
  description: { color: colors.textMuted, fontSize: fontSizes.sm },
});
