import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes } from '@/core/config/theme';
import { BottomModal } from '@/core/ui/BottomModal';
import { CustomText } from '@/core/ui/CustomText';
import { disc } from '@/core/ui/disc';
import { Icon, type IconName } from '@/core/ui/Icon';
import { Press } from '@/core/ui/Press';
import { captureImage, chooseImages } from '@/core/utils/photos';

type Props = { onPhoto: (address: string) => void; onSendLocation: () => void };

/** A button that opens the choice of what to send besides text. */
export function ProviderAttachments({ onPhoto, onSendLocation }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  const choose = (work: () => unknown) => () => {
    close();
    work();
  };
  const pass = (photo: string | null | undefined) => photo && onPhoto(photo);

  return (
    <>
      <Press aria-label="Share" hitSlop={4} onPress={() => setIsOpen(true)} style={styles.clip}>
        <Icon name="paperclip" size={24} color={colors.muted} />
      </Press>
      <BottomModal visible={isOpen} title="Share Content" onClose={close}>
        <View style={styles.choices}>
          <Choice
            icon="camera-outline"
            label="Camera"
            onPress={choose(async () => pass(await captureImage()))}
          />
          <Choice
            icon="image-outline"
            label="Gallery"
            onPress={choose(async () => pass((await chooseImages(1))[0]))}
          />
          <Choice icon="map-marker-outline" label="Location" onPress={choose(onSendLocation)} />
        </View>
      </BottomModal>
    </>
  );
}

function Choice({ icon, label, onPress }: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.choice}>
      <View style={styles.disc}>
        <Icon name={icon} size={26} color={colors.primary} />
      </View>
      <CustomText style={styles.label}>{label}</CustomText>
    </Press>
  );
}

const styles = StyleSheet.create({
  clip: { width: 32, height: 44, alignItems: 'center', justifyContent: 'center' },
  choices: { flexDirection: 'row', justifyContent: 'space-around', paddingBottom: 8 },
  choice: { alignItems: 'center', gap: 8, padding: 8 },
  disc: disc(56, colors.surface),
  label: { color: colors.textMain, fontSize: fontSizes.sm },
});
