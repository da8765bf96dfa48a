/*
 * Shows a service's description followed by its gallery, and disappears when neither has anything
 * to show. Pictures that fail to load drop out one by one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, fontSizes, SCREEN_WIDTH } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { SectionTitle } from '@/core/ui/SectionTitle';
import type { ServiceDetailsResponse } from './types';

type Props = {
  description?: string | null;
  galleryImages?: ServiceDetailsResponse['previousServiceImagesProof'];
};

/** The description of a service, and pictures of earlier work. */
export function ServiceDetailsSection({ description, galleryImages }: Props) {
  /** Pictures that could not be loaded are left out. */
  const [brokenURLs, setBrokenURLs] = useState<string[]>([]);
  // With addresses a, b and c, a failure of b leaves a and c. Filtering by address also removes a
  // second entry with the same one.
  const pictures = (galleryImages ?? []).filter(({ imageURL }) => !brokenURLs.includes(imageURL));
  // Checked after the filter, so that the title goes too once the last picture has failed and
  // there is no description.
  if (!description && pictures.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="SERVICE DETAILS" />
      {Boolean(description) && <CustomText style={styles.text}>{description}</CustomText>}
      {pictures.map(({ id, imageURL }) => (
        <Picture
          key={id}
          source={imageURL}
          onError={() => setBrokenURLs((broken) => [...broken, imageURL])}
          style={styles.picture}
        />
      ))}
    </View>
  );
}

/**
 * The screen less the section's padding of 16 on both sides: a screen of 392 gives pictures of 360
 * by 202.5.
 */
const WIDTH = SCREEN_WIDTH - 32;

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 16 },
  text: { marginBottom: 12, color: colors.muted, fontSize: fontSizes.base, lineHeight: fontSizes.base * 1.5 },
  picture: { width: WIDTH, height: (WIDTH * 9) / 16 },
});
