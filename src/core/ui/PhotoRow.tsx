import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors } from '@/core/config/theme';
import { disc } from './disc';
import { Icon } from './Icon';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = {
  /** Addresses, on the device or remote. */
  photos: string[];
  onChange: (photos: string[]) => void;
  /** Width and height of a photo. */
  size?: number;
  /** After the last photo, such as a `PhotoTile` to add one. */
  children?: ReactNode;
};

/** Photos that the user has chosen, each with a button to remove it. */
export function PhotoRow({ photos, onChange, size = PHOTO_SIZE, children }: Props) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.strip}
    >
      {photos.map((uri) => (
        <View key={uri}>
          <Picture source={uri} alt="Your photo" style={[styles.photo, { width: size, height: size }]} />
          <Press
            aria-label="Remove photo"
            hitSlop={8}
            onPress={() => onChange(photos.filter((other) => other !== uri))}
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
  strip: { gap: 12, paddingTop: 8, paddingRight: 8 },
  photo: { borderRadius: borderRadius.xl },
  remove: { ...disc(24, colors.textMain), position: 'absolute', top: -8, right: -8 },
});
