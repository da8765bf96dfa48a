/*
 * Stacks a tinted ring, a white bubble with the photo and the tip; the picture's load event goes
 * straight to the caller as `onImageLoaded`.
 */
import { StyleSheet, View } from 'react-native';
import person from '@/assets/visuals/user.png';
import { colors } from '@/core/config/theme';
import { disc } from '@/core/ui/disc';
import { Picture } from '@/core/ui/Picture';
import { PinTip } from './PinTip';

export type RiderMarkerProps = {
  profileImage: string;
  /** Called when the marker is complete. */
  onImageLoaded: () => void;
};

/** The rider's photo as a marker. Android needs `RiderMarkerAndroidSvg`. */
export function RiderMarker({ profileImage, onImageLoaded }: RiderMarkerProps) {
  return (
    <View>
      <View style={styles.ring}>
        <View style={styles.bubble}>
          <Picture source={profileImage} fallback={person} onLoad={onImageLoaded} style={styles.picture} />
        </View>
      </View>
      <PinTip />
    </View>
  );
}

/**
 * The radii follow from the sizes: a bubble 44 wide needs 22, and its padding of 2 on both sides
 * leaves 40 for the picture, which needs 20. Change them together to keep the circles.
 */
const styles = StyleSheet.create({
  ring: disc(52, `${colors.primary}33`),
  bubble: {
    width: 44,
    height: 44,
    padding: 2,
    backgroundColor: colors.white,
    borderRadius: 22,
    boxShadow: `0 2px 6px ${colors.black}40`,
  },
  picture: { flex: 1, borderRadius: 20 },
});
