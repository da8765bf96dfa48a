import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

type Props = {
  picture: number;
  /** Colour until the picture is loaded. */
  ground: string;
  title: string;
  subtitle: string;
  onPress: () => void;
  children?: ReactNode;
};

export function ServiceTile({ picture, ground, title, subtitle, onPress, children }: Props) {
  return (
    <Press onPress={onPress} style={[styles.tile, { backgroundColor: ground }]}>
      <Picture source={picture} priority="high" style={StyleSheet.absoluteFill} />
      <LinearGradient
        colors={[`${colors.black}00`, `${colors.black}4D`]}
        locations={[0, 0.4]}
        style={styles.veil}
      >
        <CustomText numberOfLines={2} style={styles.title}>
          {title.toUpperCase()}
        </CustomText>
        <CustomText numberOfLines={2} style={styles.subtitle}>
          {subtitle}
        </CustomText>
      </LinearGradient>
      {children}
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { flex: 1, justifyContent: 'flex-end', borderRadius: borderRadius['2xl'], overflow: 'hidden' },
  /** Darkens only the texts' background, so the picture stays bright. */
  veil: { padding: 10, paddingTop: 40 },
  title: { color: colors.white, fontFamily: fonts.bold, fontSize: fontSizes.base },
  subtitle: { color: colors.white, fontFamily: fonts.medium, fontSize: fontSizes.sm },
});
