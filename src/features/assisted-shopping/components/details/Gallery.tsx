import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { useTranslate } from '@/core/i18n/useTranslate';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { ImageViewerModel } from '@/core/ui/ImageViewerModel';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';
import type { GalleryImage } from './galleryOf';

/** One large photo, and all of them to choose from. */
export function Gallery({ images }: { images: GalleryImage[] }) {
  const t = useTranslate();
  const [chosenUrl, setChosenUrl] = useState<string | null>(null);
  const [isFull, setIsFull] = useState(false);
  const { url, category } = images.find((image) => image.url === chosenUrl) ?? images[0];
  return (
    <View style={styles.gallery}>
      <Press onPress={() => setIsFull(true)} style={styles.preview}>
        <Picture source={url} style={StyleSheet.absoluteFill} />
        <CustomText style={styles.category}>{t(category)}</CustomText>
        <View style={styles.hint}>
          <Icon name="arrow-expand" size={14} color={colors.white} />
          <CustomText style={styles.hintText}>{t('ruvoTandle.details.mediaTapToFullScreen')}</CustomText>
        </View>
      </Press>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
        {images.map((image) => (
          <Press
            key={image.key}
            aria-label={t(image.category)}
            aria-selected={image.url === url}
            onPress={() => setChosenUrl(image.url)}
            style={[styles.thumbnail, image.url === url && styles.chosen]}
          >
            <Picture source={image.url} style={StyleSheet.absoluteFill} />
          </Press>
        ))}
      </ScrollView>
      <ImageViewerModel isVisible={isFull} onClose={() => setIsFull(false)} imageUri={url} />
    </View>
  );
}

const styles = StyleSheet.create({
  gallery: { gap: 10 },
  preview: { height: 220, overflow: 'hidden', backgroundColor: colors.card, borderRadius: borderRadius.xl },
  category: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: `${colors.black}99`,
    fontFamily: fonts.medium,
    fontSize: fontSizes.sm,
    borderRadius: borderRadius.full,
  },
  hint: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    backgroundColor: `${colors.black}99`,
    borderRadius: borderRadius.full,
  },
  hintText: { color: colors.white, fontSize: fontSizes.xs },
  strip: { gap: 8 },
  thumbnail: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.mutedBorder,
    borderRadius: borderRadius.lg,
  },
  chosen: { borderColor: colors.primary },
});
