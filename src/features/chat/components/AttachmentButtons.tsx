import { StyleSheet, View } from 'react-native';
import { colors } from '@/core/config/theme';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { captureImage, chooseImages } from '@/core/utils/photos';

type Props = { onShareLocation: () => void; onPhoto: (address: string) => void };

/** Buttons to send a place or a photo. */
export function AttachmentButtons({ onShareLocation, onPhoto }: Props) {
  const pass = (photo: string | null | undefined) => photo && onPhoto(photo);
  return (
    <View style={styles.row}>
      <Attachment icon="map-marker-outline" label="Share location" onPress={onShareLocation} />
      <Attachment
        icon="camera-outline"
        label="Take a photo"
        onPress={async () => pass(await captureImage())}
      />
      <Attachment
        icon="image-outline"
        label="Choose a photo"
        onPress={async () => pass((await chooseImages(1))[0])}
      />
    </View>
  );
}

function Attachment({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <Press aria-label={label} hitSlop={8} onPress={onPress} style={styles.button}>
      <Icon name={icon} size={24} color={colors.muted} />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 4 },
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
