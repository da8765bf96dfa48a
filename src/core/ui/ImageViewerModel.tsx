import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/core/config/theme';
import { disc } from './disc';
import { Header } from './Header';
import { Icon } from './Icon';
import { Overlay } from './Overlay';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = { isVisible: boolean; onClose: () => void; imageUri: string | number | null };

/** Shows one picture in full screen. */
export function ImageViewerModel({ isVisible, onClose, imageUri }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <Overlay visible={isVisible} label="Picture" onRequestClose={onClose}>
      <View style={styles.window}>
        <Picture source={imageUri} fit="contain" priority="high" style={StyleSheet.absoluteFill} />
        <View style={[styles.bar, { paddingTop: top }]}>
          <Header
            RightComponent={
              <Press aria-label="Close" hitSlop={8} onPress={onClose} style={styles.close}>
                <Icon name="close" size={22} color={colors.white} />
              </Press>
            }
          />
        </View>
      </View>
    </Overlay>
  );
}

const CLOSE = 36;

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: `${colors.black}E6` },
  bar: { paddingBottom: 8, backgroundColor: `${colors.black}66` },
  close: disc(CLOSE, `${colors.black}66`),
});
