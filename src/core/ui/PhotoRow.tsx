import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { disc } from './disc';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Press } from './Press';
import { ignoreTapsForAMoment } from './WindowTop';

type Props = {
  /** Addresses, on the device or remote. */
  photos: string[];
  onChange: (photos: string[]) => void;
  /** Width and height of a photo. */
  size?: number;
  /** Width of the page's margins, for a row that scrolls up to the edges of the screen. */
  inset?: number;
  /** After the last photo, such as a `PhotoTile` to add one. */
  children?: ReactNode;
};

/** Photos that the user has chosen, each with a button to remove it. */
export function PhotoRow({ photos, onChange, size = PHOTO_SIZE, inset = 0, children }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ marginHorizontal: -inset }}
      contentContainerStyle={[styles.strip, { paddingLeft: inset, paddingRight: Math.max(inset, 8) }]}
    >
      {photos.map((uri) => (
        <View key={uri}>
          <Picture source={uri} alt="Your photo" style={[styles.photo, { width: size, height: size }]} />
          <Press
            aria-label="Remove photo"
            hitSlop={8}
            onPress={() => {
              ignoreTapsForAMoment();
              onChange(photos.filter((other) => other !== uri));
            }}
            style={styles.remove}
          >
            <Icon name="close" size={14} color={colors.white} />
          </Press>
        </View>
      ))}
      {children}
    </ScrollView>
  );
}

export const PHOTO_SIZE = 72;

const styles = StyleSheet.create({
  // Room for the remove buttons on the corners.
  strip: { gap: 12, paddingTop: 8 },
  // Without its edge, a light photo would not stand out from the page.
  photo: { borderWidth: 1, borderColor: colors.mutedBorder, borderRadius: borderRadius.xl },
  remove: { ...disc(24, colors.textMain), position: 'absolute', top: -8, right: -8 },
});
