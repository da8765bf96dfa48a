import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from './CustomText';
import { Icon } from './Icon';
import { ImageSelectionDialog } from './ImageSelectionDialog';
import { Picture } from './Picture';
import { Press } from './Press';

type Props = {
  photos: string[];
  /** How many photos there may be. Then none can be added any more. */
  max: number;
  /** Both ask for the permission first. */
  onCapture: () => void;
  onChoose: () => void;
  onRemove: (photo: string) => void;
};

/** The photos of a form, and a tile that adds more. */
export function PhotoStrip({ photos, max, onCapture, onChoose, onRemove }: Props) {
  const [isChoosing, setIsChoosing] = useState(false);
  const room = max - photos.length;
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.strip}
      >
        {photos.map((photo, index) => (
          <View key={photo}>
            <Picture source={photo} alt={`Photo ${index + 1}`} style={styles.tile} />
            <Press
              aria-label={`Remove photo ${index + 1}`}
              hitSlop={8}
              onPress={() => onRemove(photo)}
              style={styles.remove}
            >
              <Icon name="close" size={14} color={colors.white} />
            </Press>
          </View>
        ))}
        {room > 0 && (
          <Press onPress={() => setIsChoosing(true)} style={[styles.tile, styles.add]}>
            <Icon name="image-plus-outline" size={28} color={colors.primary} />
            <CustomText style={styles.addText}>Add Image</CustomText>
            {photos.length > 0 && <CustomText style={styles.room}>{`${room} remaining`}</CustomText>}
          </Press>
        )}
      </ScrollView>
      <ImageSelectionDialog
        visible={isChoosing}
        onClose={() => setIsChoosing(false)}
        onCameraPress={onCapture}
        onGalleryPress={onChoose}
      />
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 12, paddingTop: 8, paddingRight: 8 },
  tile: { width: 110, height: 110, borderRadius: borderRadius.xl },
  remove: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: 12,
  },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    backgroundColor: colors.surface,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.primary,
  },
  addText: { color: colors.primary, fontFamily: fonts.medium, fontSize: fontSizes.sm },
  room: { color: colors.textMuted, fontSize: fontSizes.xs },
});
