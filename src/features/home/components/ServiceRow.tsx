/*
 * Draws one service as a row with picture, title and text, either as a button or, without a
 * handler, as a plain announcement.
 */
import { StyleSheet, View } from 'react-native';
import { borderRadius, colors, fontSizes, fonts } from '@/core/config/theme';
import { CustomText } from '@/core/ui/CustomText';
import { Icon } from '@/core/ui/Icon';
import { Picture } from '@/core/ui/Picture';
import { Press } from '@/core/ui/Press';

type Props = {
  /**
   * An imported picture, which React Native handles as a numeric asset id.
   */
  picture: number;
  title: string;
  text: string;
  /** Without it, the row says "coming soon". */
  onPress?: () => void;
};

export function ServiceRow({ picture, title, text, onPress }: Props) {
  // Shared by both forms, so they differ only in their wrapper and in what stands at the right
  // end.
  const content = (
    <>
      <Picture source={picture} fit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <CustomText style={styles.title}>{title}</CustomText>
        <CustomText style={styles.text}>{text}</CustomText>
      </View>
    </>
  );
  // A plain view instead of a disabled button, so the row gives no response to touch.
  if (!onPress) {
    return (
      <View style={styles.row}>
        {content}
        <CustomText style={styles.tag}>COMING SOON</CustomText>
      </View>
    );
  }
  return (
    <Press onPress={onPress} style={styles.row}>
      {content}
      <Icon name="chevron-right" size={22} color={colors.textMuted} />
    </Press>
  );
}

/**
 * The texts take all spare width, which pushes the tag or the arrow to the right edge. The tag is
 * a text with its own ground, and iOS rounds that only with `overflow` hidden.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    backgroundColor: colors.background,
    borderRadius: borderRadius['2xl'],
  },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.textMain, fontFamily: fonts.semiBold, fontSize: fontSizes.lg },
  text: { color: colors.muted, fontSize: fontSizes.sm },
  tag: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    color: colors.primaryDark,
    backgroundColor: colors.surfaceDark,
    fontFamily: fonts.semiBold,
    fontSize: fontSizes.xs,
    borderRadius: borderRadius.md,
    overflow: 'hidden',
  },
});
